import type { KintarAudio } from './audio';
import { KintarInstance, type Pacemaker } from './instance';

/** Connects the last node of a playing sound onward. */
export type AudioRouter = (node: AudioNode) => void;

export interface DaemonOptions {
  context: BaseAudioContext;
  gain?: number;
  loop?: boolean;
  /** In seconds; 0 and less count back from the end of the file. */
  loopEnd?: number;
  /** In seconds; a negative number counts back from the end of the file. */
  loopStart?: number;
  /** How many instances may play at once; one more stops the oldest. */
  max?: number;
  rate?: number;
  /** By default the sound goes straight to the context's output, past every mixer. */
  router?: AudioRouter;
}

/** A sound that can be played: a file and the way it is played. The settings are read at each start. */
export class KintarDaemon {
  context: BaseAudioContext;
  gain: number;
  loop: boolean;
  loopEnd: number;
  loopStart: number;
  max: number;
  rate: number;
  router: AudioRouter;
  /** The playing instances, oldest first. */
  instances: KintarInstance[] = [];
  /** The sub-tick of the last start, by which callers avoid starting a sound twice at once. */
  lastPlayed = -1;

  constructor(
    public audio: KintarAudio,
    options: DaemonOptions,
  ) {
    this.context = options.context;
    this.gain = options.gain ?? 1;
    this.loop = options.loop ?? false;
    this.loopEnd = options.loopEnd ?? 0;
    this.loopStart = options.loopStart ?? 0;
    this.max = options.max ?? Infinity;
    this.rate = options.rate ?? 1;
    this.router = options.router ?? (node => node.connect(this.context.destination));
  }

  /** Starts playing, `offset` seconds into the file. Track the position from the start if it will be asked for. */
  instance(renderer: Pacemaker, offset = 0, trackPosition = false): KintarInstance {
    this.lastPlayed = renderer.ticks;
    return new KintarInstance(this, renderer, offset, trackPosition);
  }

  stop(): this {
    for (const instance of [...this.instances]) instance.stop();
    return this;
  }
}
