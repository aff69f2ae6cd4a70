import { KintarEventHost, KintarValueLinked, type ValueHolder } from '#engine/core';
import type { KintarDaemon } from './daemon';

/** What playing sounds follow: the renderer with its game speed. */
export interface Pacemaker {
  readonly ticks: number;
  readonly speed: Readonly<ValueHolder>;
  /** Called whenever the speed is written. */
  readonly speeders: (() => void)[];
}

/** How long a sound takes to fall silent when it is stopped, in seconds: cut off in the middle of a wave, it would click. */
const RELEASE = 0.01;

/** One-shots shorter than this, in seconds, aren't worth hearing late. */
const BRIEF = 5;

/** Sounds that were started while the audio context was suspended, such as before the player's first key press. */
const unheard = new Set<KintarInstance>();

/**
 * Drops the brief sounds that have gathered because the player hadn't acted yet: all of them would be heard at once.
 * Music begins when it can.
 */
export function dropUnheard(): void {
  for (const sound of unheard) if (!sound.loop && sound.source!.buffer!.duration < BRIEF) sound.stop();
  unheard.clear();
}

interface PlayingNodes {
  gain: GainNode;
  merger: ChannelMergerNode;
  /** Fades the last moment of the sound. */
  release: GainNode;
  splitter: ChannelSplitterNode;
  /** Hears the channel of frame numbers; made when the position is first asked for. */
  analyser?: AnalyserNode;
  /** The place of the start in seconds, until the first frame number has come through. */
  offset: number;
  /** The sound's own rate, before the game speed. */
  rate: number;
  /** When the sound was started, by the context's clock, which stands still while the context is suspended. */
  readonly start: number;
}

const sample = new Float32Array(1);

function createSource({ audio, context, loop, loopEnd, loopStart }: KintarDaemon): AudioBufferSourceNode {
  const buffer = audio.value;
  const source = context.createBufferSource();
  source.buffer = buffer;
  source.loop = loop;
  source.loopStart = loopStart + (loopStart < 0 ? buffer.duration : 0);
  source.loopEnd = loopEnd + (loopEnd <= 0 ? buffer.duration : 0);
  return source;
}

/** Leads all channels of a source to where the sound is heard, but the last, which holds the frame numbers. */
function connect(source: AudioBufferSourceNode, daemon: KintarDaemon) {
  const { context } = daemon;
  const heard = source.buffer!.numberOfChannels - 1;
  const splitter = context.createChannelSplitter(heard + 1);
  const merger = context.createChannelMerger(heard);
  const release = context.createGain();
  const gain = context.createGain();
  source.connect(splitter);
  for (let channel = 0; channel < heard; channel++) splitter.connect(merger, channel, channel);
  merger.connect(release);
  release.connect(gain);
  daemon.router(gain);
  return { gain, merger, release, splitter };
}

/** A sound that is playing, until it ends or is stopped; to hear it again, start another. */
export class KintarInstance extends KintarEventHost<{ stop: [] }> {
  source: AudioBufferSourceNode | undefined;
  instance: PlayingNodes | undefined;
  /** The loudness, relative to the level of the sound's file. */
  readonly gain: KintarValueLinked;
  /** The playback rate at normal game speed. */
  readonly rate: KintarValueLinked;

  constructor(
    readonly daemon: KintarDaemon,
    readonly renderer: Pacemaker,
    offset = 0,
    trackPosition = false,
  ) {
    super();
    const { audio, context } = daemon;
    const source = createSource(daemon);
    const { gain, merger, release, splitter } = connect(source, daemon);
    const nodes: PlayingNodes = {
      gain,
      merger,
      release,
      splitter,
      offset,
      rate: daemon.rate,
      start: context.currentTime,
    };
    this.source = source;
    this.instance = nodes;
    // Fades may outlast the sound, so these values stay readable and writable when it has stopped.
    this.gain = new KintarValueLinked({
      get value() {
        return gain.gain.value / audio.gain;
      },
      set value(value) {
        gain.gain.value = value * audio.gain;
      },
    });
    const { tick } = this;
    this.rate = new KintarValueLinked({
      get value() {
        return nodes.rate;
      },
      set value(value) {
        nodes.rate = value;
        tick();
      },
    });
    this.gain.value = daemon.gain;
    tick();

    if (daemon.instances.length >= daemon.max) daemon.instances[0]?.stop();
    daemon.instances.push(this);
    renderer.speeders.push(tick);
    source.addEventListener('ended', () => {
      this.stop();
      source.buffer = null;
      for (const node of [source, splitter, merger, release, gain, nodes.analyser]) node?.disconnect();
    });
    source.start(0, offset);
    if (context.state === 'suspended') unheard.add(this);
    if (trackPosition) this.#listen(nodes);
  }

  get loop(): boolean {
    return this.source?.loop ?? false;
  }
  set loop(loop: boolean) {
    if (this.source) this.source.loop = loop;
  }

  /** The place in the file in seconds, whatever looping and changes of speed have led there; some 50 ms late. */
  get position(): number {
    if (!this.source?.buffer || !this.instance) return 0;
    const nodes = this.instance;
    this.#listen(nodes).getFloatTimeDomainData(sample);
    if (sample[0] === 0) return nodes.offset;
    nodes.offset = 0;
    return sample[0] / this.source.buffer.sampleRate;
  }

  get stopped(): boolean {
    return !this.source;
  }

  readonly stop = (): void => {
    const { source, instance } = this;
    if (!source || !instance) return;
    this.source = undefined;
    this.instance = undefined;
    unheard.delete(this);
    const { currentTime } = this.daemon.context;
    const end = currentTime + (currentTime > instance.start ? RELEASE : 0);
    instance.release.gain.setValueAtTime(1, currentTime).linearRampToValueAtTime(0, end);
    source.stop(end);
    remove(this.renderer.speeders, this.tick);
    remove(this.daemon.instances, this);
    this.fire('stop');
  };

  /** Follows the game speed. */
  readonly tick = (): void => {
    if (!this.source || !this.instance) return;
    const { playbackRate } = this.source;
    const rate = Math.fround(this.instance.rate * this.renderer.speed.value);
    if (playbackRate.value !== rate) playbackRate.value = rate;
  };

  /**
   * Each instance has an analyser of its own: one that another sound has used would still hold that sound's position.
   */
  #listen(nodes: PlayingNodes): AnalyserNode {
    if (!nodes.analyser) {
      nodes.analyser = this.daemon.context.createAnalyser();
      nodes.splitter.connect(nodes.analyser, this.source!.buffer!.numberOfChannels - 1);
    }
    return nodes.analyser;
  }
}

function remove<Entry>(list: Entry[], entry: Entry): void {
  const index = list.indexOf(entry);
  if (index !== -1) list.splice(index, 1);
}
