/** Files of a program's own little world, by name. */
type Files = Record<string, Uint8Array>;

const OK = 0;
const BAD_FILE = 8;
const NO_SUCH_FILE = 44;
/**
 * Descriptors 0 to 2 are the standard streams, so the one folder takes 3 and opened files count on
 * from 4.
 */
const ROOT = 3;
const CREATES = 1;
const EMPTIES = 8;

/**
 * Thrown by `proc_exit` to unwind the program's stack, and caught again in `run`, where it counts
 * as a normal end.
 */
class Exit {}

interface Open {
  name: string;
  place: number;
}

/**
 * Runs a command-line program that was compiled for WASI, on files in memory. Node.js has such a host
 * too, but it is an experiment there and brings the process down when many programs run in turn.
 */
export function run(
  program: WebAssembly.Module,
  args: string[],
  files: Files,
): { printed: string; files: Files } {
  // A shallow copy is enough to leave the caller's files as they were: `fd_write` puts a new array
  // in the record and never changes an old one.
  const world = { ...files };
  const open = new Map<number, Open>();
  let printed = '';
  const words = args.map((arg) => new TextEncoder().encode(`${arg}\0`));
  // Fetched anew on each use, because an ArrayBuffer is detached when the program's memory grows.
  // `instance` is assigned further down, so this works only once the program runs.
  const memory = (): ArrayBuffer => (instance.exports.memory as WebAssembly.Memory).buffer;
  const put = (address: number, value: number): void =>
    new DataView(memory()).setUint32(address, value, true);
  const putLong = (address: number, value: number): void =>
    new DataView(memory()).setBigUint64(address, BigInt(value), true);

  /** Goes through the pieces of memory that a read or a write names, and tells their whole size. */
  const each = (pieces: number, count: number, act: (piece: Uint8Array) => number): number => {
    // Each piece is described by eight bytes, its address and then its length, so the third
    // description begins at `pieces + 16`.
    let sum = 0;
    for (let i = 0; i < count; i++) {
      const view = new DataView(memory());
      const start = view.getUint32(pieces + 8 * i, true);
      sum += act(new Uint8Array(memory(), start, view.getUint32(pieces + 8 * i + 4, true)));
    }
    return sum;
  };

  const host = {
    args_sizes_get(count: number, size: number): number {
      put(count, words.length);
      // Counts the closing zero bytes too: "flite" and "-o" need 6 + 3 = 9 bytes.
      put(size, words.flatMap((word) => [...word]).length);
      return OK;
    },
    args_get(places: number, start: number): number {
      let address = start;
      words.forEach((word, i) => {
        put(places + 4 * i, address);
        new Uint8Array(memory()).set(word, address);
        address += word.length;
      });
      return OK;
    },
    clock_time_get(_clock: number, _precision: bigint, time: number): number {
      // Time stands still at zero, so a run cannot depend on when it happens.
      putLong(time, 0);
      return OK;
    },
    fd_prestat_get(file: number, about: number): number {
      // A WASI program asks for folders from 3 upwards until it is refused, so this answer also
      // ends its search.
      if (file !== ROOT) return BAD_FILE;
      put(about, 0);
      put(about + 4, 1);
      return OK;
    },
    fd_prestat_dir_name(_file: number, name: number): number {
      new Uint8Array(memory())[name] = '/'.charCodeAt(0);
      return OK;
    },
    fd_fdstat_get(file: number, about: number): number {
      const [device, folder, plain] = [2, 3, 4];
      put(about, file < ROOT ? device : file === ROOT ? folder : plain);
      new Uint8Array(memory(), about + 8, 16).fill(255);
      return OK;
    },
    fd_fdstat_set_flags: (): number => OK,
    path_open(
      _folder: number,
      _follow: number,
      path: number,
      length: number,
      how: number,
      _rights: bigint,
      _inherited: bigint,
      _flags: number,
      opened: number,
    ): number {
      const name = new TextDecoder().decode(new Uint8Array(memory(), path, length));
      // An empty array is still truthy, so a file of no bytes counts as existing.
      if (how & EMPTIES || (how & CREATES && !world[name])) world[name] = new Uint8Array();
      if (!world[name]) return NO_SUCH_FILE;
      // Closing removes nothing from `open`, so its size only grows and no number is given out
      // twice.
      const file = ROOT + 1 + open.size;
      open.set(file, { name, place: 0 });
      put(opened, file);
      return OK;
    },
    fd_close: (): number => OK,
    fd_seek(file: number, offset: bigint, from: number, place: number): number {
      const entry = open.get(file);
      if (!entry) return BAD_FILE;
      // `from` picks the base: start, current place or end. An offset of -4 from the end of 100
      // bytes leads to 96.
      entry.place = Number(offset) + [0, entry.place, world[entry.name].length][from];
      putLong(place, entry.place);
      return OK;
    },
    fd_read(file: number, pieces: number, count: number, size: number): number {
      const entry = open.get(file);
      if (!entry) return BAD_FILE;
      const read = each(pieces, count, (piece) => {
        const part = world[entry.name].subarray(entry.place, entry.place + piece.length);
        piece.set(part);
        entry.place += part.length;
        return part.length;
      });
      put(size, read);
      return OK;
    },
    fd_write(file: number, pieces: number, count: number, size: number): number {
      const entry = open.get(file);
      const written = each(pieces, count, (piece) => {
        if (entry) {
          const end = entry.place + piece.length;
          // Four bytes written at 10 make a file of 12 bytes 14 long, while one of 44 keeps its
          // length and its later bytes.
          const longer = new Uint8Array(Math.max(world[entry.name].length, end));
          longer.set(world[entry.name]);
          longer.set(piece, entry.place);
          world[entry.name] = longer;
          entry.place = end;
        } else if (file === 1) {
          printed += new TextDecoder().decode(piece);
        }
        // Output to other descriptors is dropped but reported as written, so the program does not
        // try again.
        return piece.length;
      });
      put(size, written);
      return OK;
    },
    proc_exit(): never {
      throw new Exit();
    },
  };

  const instance = new WebAssembly.Instance(program, { wasi_snapshot_preview1: host });
  try {
    (instance.exports._start as () => void)();
  } catch (error) {
    if (!(error instanceof Exit)) throw error;
  }
  return { printed, files: world };
}
