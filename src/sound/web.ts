import type { SoundBackend, SoundHandle, SoundLevel } from './sound.ts';

/** Where in its decoded file a sound begins, and how long it is, in seconds: MP3 adds silence. */
interface SoundTimes {
  delay: number;
  seconds: number;
}

/** Of one sound; the newest then makes room for the next. */
const MOST_AT_ONCE = 12;
/** A sound begun by the very press that allows sound is heard from its start. */
const SAME_PRESS = 0.4;
/** Time constants of fades too short to notice, which spare the ear a click. */
const STOP_FADE = 0.008;
const LEVEL_FADE = 0.02;
/** A context that says it runs has moved on by then, even if it was only waking up. */
const STANDS_STILL = 1;
/** One that has never run may have no loudspeaker, and the next would have none either. */
const NEVER_RAN = 10;
/** The highest that any file has. At a device's own rate, decoded sound would be half as large again. */
const SAMPLE_RATE = 32_000;
/** Decoded sound is some 27 times as large as its file: of what is silent, only this much is kept. */
const MOST_SILENT_BYTES = 5_000_000;

class Sounding implements SoundHandle {
  isStopped = false;
  private own = 1;
  private source: AudioBufferSourceNode | undefined;
  private gain: GainNode | undefined;

  constructor(
    readonly id: string,
    readonly loop: boolean,
    readonly since: number,
    private readonly onEnd: (self: Sounding) => void,
  ) {}

  get volume(): number {
    return this.own;
  }
  set volume(volume: number) {
    this.own = volume;
    if (this.gain) this.gain.gain.value = volume;
  }

  /** Joins in where the sound would be by now. */
  begin(buffer: AudioBuffer, into: AudioNode, passed: number, times: SoundTimes): void {
    // In a closed context nothing ends, so what has played it there would be kept.
    this.source = this.gain = undefined;
    const { context } = into;
    const { delay, seconds } = times;
    const late = passed < SAME_PRESS ? 0 : passed;
    if (this.isStopped || (!this.loop && late >= seconds)) {
      this.onEnd(this);
      return;
    }
    const gain = new GainNode(context, { gain: this.own });
    const source = new AudioBufferSourceNode(context, {
      buffer,
      loop: this.loop,
      loopStart: delay,
      loopEnd: delay + seconds,
    });
    source.connect(gain).connect(into);
    source.onended = () => {
      gain.disconnect();
      // A handle is kept long after, and must not keep the decoded sound with it.
      this.source = this.gain = undefined;
      this.onEnd(this);
    };
    source.start(0, delay + (late % seconds));
    this.source = source;
    this.gain = gain;
  }

  stop(): void {
    if (this.isStopped) return;
    this.isStopped = true;
    this.onEnd(this);
    if (!this.source || !this.gain) return;
    const now = this.gain.context.currentTime;
    this.gain.gain.setTargetAtTime(0, now, STOP_FADE);
    this.source.stop(now + 6 * STOP_FADE);
  }
}

/**
 * Plays loaded sound files in the browser. A page may make itself heard only after the first
 * press on it; what is playing then is heard from the place that it has reached.
 */
export class WebSound implements SoundBackend {
  private readonly files = new Map<string, ArrayBuffer>();
  /** Those played last stand last. */
  private readonly decoded = new Map<string, { sound: Promise<AudioBuffer>; bytes: number }>();
  private readonly playing = new Set<Sounding>();
  /** Those that were to begin while the page could not be heard, or before their file had come. */
  private readonly waiting = new Set<Sounding>();
  private level: SoundLevel = { volume: 1, muted: false };
  private master: GainNode | undefined;
  /** What the clock of the context showed when it was last seen to have moved, and when that was. */
  private clock = { time: 0, seen: 0 };

  constructor(private readonly times: Readonly<Record<string, SoundTimes>> = {}) {}

  addFile(id: string, file: ArrayBuffer): void {
    this.files.set(id, file);
    this.beginWaiting();
  }

  /** To be called on presses. Phones take the sound away at times, so not on the first one only. */
  allow(): void {
    const old = this.master?.context as AudioContext | undefined;
    if (old && !this.noticeLoss(old)) {
      if (old.state !== 'running') void old.resume();
      return;
    }
    // Phones allow few at once.
    if (old && old.state !== 'closed') void old.close();
    for (const sounding of this.playing) this.waiting.add(sounding);
    const context = new AudioContext({ sampleRate: SAMPLE_RATE });
    this.master = new GainNode(context, { gain: this.gain });
    this.master.connect(context.destination);
    context.onstatechange = () => this.beginWaiting();
    this.clock = { time: 0, seen: performance.now() / 1000 };
    this.beginWaiting();
  }

  /** After a call a context may be closed, or say that it runs and stand still between two presses. */
  private noticeLoss({ state, currentTime }: AudioContext): boolean {
    const now = performance.now() / 1000;
    if (state !== 'running' || currentTime !== this.clock.time) {
      this.clock = { time: currentTime, seen: now };
    }
    const patience = currentTime > 0 ? STANDS_STILL : NEVER_RAN;
    return state === 'closed' || now - this.clock.seen > patience;
  }

  private beginWaiting(): void {
    if (this.master?.context.state !== 'running') return;
    for (const sounding of this.waiting) {
      if (!this.files.has(sounding.id)) continue;
      this.waiting.delete(sounding);
      void this.begin(sounding);
    }
  }

  play(id: string, loop: boolean): SoundHandle {
    const end = (ended: Sounding) => {
      this.playing.delete(ended);
      this.waiting.delete(ended);
    };
    const sounding = new Sounding(id, loop, performance.now() / 1000, end);
    const same = [...this.playing].filter((other) => other.id === id);
    if (same.length >= MOST_AT_ONCE) same.at(-1)?.stop();
    this.playing.add(sounding);
    this.waiting.add(sounding);
    this.beginWaiting();
    return sounding;
  }

  setLevel(level: SoundLevel): void {
    this.level = level;
    const { master } = this;
    master?.gain.setTargetAtTime(this.gain, master.context.currentTime, LEVEL_FADE);
  }

  private get gain(): number {
    return this.level.muted ? 0 : this.level.volume;
  }

  private async begin(sounding: Sounding): Promise<void> {
    const master = this.master as GainNode;
    try {
      const buffer = await this.decode(sounding.id, master.context);
      // Another context has taken over meanwhile, and begins it itself.
      if (master !== this.master) return;
      const passed = performance.now() / 1000 - sounding.since;
      const times = this.times[sounding.id] ?? { delay: 0, seconds: buffer.duration };
      sounding.begin(buffer, master, passed, times);
    } catch (error) {
      this.playing.delete(sounding);
      console.error(`sound ${sounding.id} cannot be played`, error);
    }
  }

  private async decode(id: string, context: BaseAudioContext): Promise<AudioBuffer> {
    // Decoding takes the bytes away, so it gets a copy.
    const file = this.files.get(id) as ArrayBuffer;
    const known = this.decoded.get(id);
    const entry = known ?? { sound: context.decodeAudioData(file.slice(0)), bytes: 0 };
    this.decoded.delete(id);
    this.decoded.set(id, entry);
    // What has failed once, for want of memory say, may do the next time.
    entry.sound.catch(() => this.decoded.delete(id));
    const sound = await entry.sound;
    entry.bytes = sound.length * sound.numberOfChannels * 4;
    this.forgetOldest();
    return sound;
  }

  private forgetOldest(): void {
    const playing = new Set([...this.playing].map(({ id }) => id));
    let silent = 0;
    for (const [id, entry] of [...this.decoded].reverse()) {
      if (playing.has(id)) continue;
      silent += entry.bytes;
      if (silent > MOST_SILENT_BYTES) this.decoded.delete(id);
    }
  }
}
