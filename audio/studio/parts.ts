import { readFileSync } from 'node:fs';
import onnx from 'onnx-proto';

type Graph = onnx.onnx.GraphProto;
type Tensor = onnx.onnx.ITensorProto;

const { ModelProto, ValueInfoProto, TensorProto } = onnx.onnx;
const { FLOAT, INT8 } = TensorProto.DataType;

/** Where the model's own ideas come out, and its wave. */
export const RESULTS = {
  lengths: '/encoder/Div_output_0',
  pitch: '/encoder/F0_proj/Conv_output_0',
  force: '/encoder/N_proj/Conv_output_0',
  wave: 'audio',
};

/** Where the ideas can be handed back, changed. */
const DOORS = {
  lengths: '/encoder/Cast',
  pitch: '/encoder/Squeeze',
  force: '/encoder/Squeeze_1',
};

export interface Part {
  doors: (keyof typeof DOORS)[];
  results: string[];
}

/** Cuts out of the model what leads from the doors to the results. */
export function cutOut(file: string, { doors, results }: Part): Uint8Array {
  const model = ModelProto.decode(readFileSync(file));
  const graph = model.graph as Graph;
  const value = (name: string) =>
    new ValueInfoProto({ name, type: { tensorType: { elemType: FLOAT } } });
  for (const door of doors) {
    const node = graph.node.find(({ name }) => name === DOORS[door]);
    (node?.input as string[])[0] = door;
    graph.input.push(value(door));
  }
  unround(graph);
  graph.output = results.map(value);
  const needed = new Set(results);
  graph.node = graph.node.reverse().filter(({ input, output }) => {
    const isNeeded = output?.some((name) => needed.has(name));
    if (isNeeded) for (const name of input ?? []) needed.add(name);
    return isNeeded;
  });
  graph.node.reverse();
  graph.initializer = graph.initializer.filter(({ name }) => needed.has(name as string));
  graph.input = graph.input.filter(({ name }) => needed.has(name as string));
  return ModelProto.encode(model).finish();
}

/**
 * The model is stored in 8 bits to be small, and then rounds to 8 bits all that flows through it. That
 * takes twice as long as to let it flow as it is, so only the stored weights stay round.
 */
function unround(graph: Graph): void {
  const nodes = graph.node;
  const stored = new Map(graph.initializer.map((tensor) => [tensor.name, tensor]));
  const opened = new Set<string>();

  /** Stored weights as plain numbers, still in their own small steps: the model scales them later. */
  const weights = (name: string, zero?: string): string => {
    const own = `${name}_exact`;
    if (opened.has(own)) return own;
    opened.add(own);
    const tensor = stored.get(name) as Tensor;
    const zeros = zero ? valuesOf(stored.get(zero) as Tensor) : [0];
    const values = Float32Array.from(
      valuesOf(tensor),
      (value, i) => value - zeros[i % zeros.length],
    );
    graph.initializer.push({
      name: own,
      dims: tensor.dims ?? [],
      dataType: FLOAT,
      rawData: new Uint8Array(values.buffer),
    });
    return own;
  };

  graph.valueInfo = [];
  for (const node of nodes) {
    const inputs = node.input as string[];
    const outputs = node.output as string[];
    if (node.opType === 'DynamicQuantizeLinear') {
      // Nothing was made smaller, so nothing has to be made larger again.
      graph.initializer.push({
        name: outputs[1],
        dims: [],
        dataType: FLOAT,
        floatData: [1],
      });
      Object.assign(node, { opType: 'Identity', output: [outputs[0]] });
    } else if (node.opType === 'ConvInteger' || node.opType === 'MatMulInteger') {
      const opType = node.opType.replace('Integer', '');
      Object.assign(node, { opType, input: [inputs[0], weights(inputs[1], inputs[3])] });
    } else if (/bias_quant_rounded$/.test(node.name ?? '')) {
      node.opType = 'Identity';
    } else if (/bias_quantized_node$/.test(node.name ?? '')) {
      Object.assign(node, { opType: 'Identity', attribute: [] });
    }
  }
}

function valuesOf({ dataType, rawData, int32Data }: Tensor): ArrayLike<number> {
  if (!rawData?.length) return int32Data ?? [];
  const { buffer, byteOffset, length } = rawData;
  return dataType === INT8 ? new Int8Array(buffer, byteOffset, length) : rawData;
}
