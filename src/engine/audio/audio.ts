import { FileCache, KintarAsset } from '#engine/assets';
import { KintarUtils } from '#engine/core';
import { KintarAudioUtils } from './audio-utils';

/** The sound frames that are prepared between two frames of the display: a whole song at once would hold it up. */
const SLICE = 65536;

/**
 * A decoded sound file. Its buffer has one more channel than the file: the last holds the number of each frame, from
 * which a playing instance reads its position.
 */
export class KintarAudio extends KintarAsset<AudioBuffer> {
  static readonly cache = new FileCache<AudioBuffer>('AUDIO', KintarAudioUtils.EMPTY, async (location, wanted) => {
    const file = await KintarUtils.xhr(location, 'arraybuffer');
    if (!wanted()) return undefined;
    const sound = await KintarAudioUtils.getContext().decodeAudioData(file);
    return wanted() ? numberFrames(sound, wanted) : undefined;
  });

  constructor(
    public source: string,
    /** Levels the file against the others; multiplies the gain of everything that plays it. */
    public gain = 1,
  ) {
    super();
  }

  override get value(): AudioBuffer {
    return super.value ?? KintarAudioUtils.EMPTY;
  }

  protected override loader(): Promise<AudioBuffer> {
    return KintarAudio.cache.open(this);
  }

  protected override unloader(): void {
    KintarAudio.cache.close(this);
  }
}

async function numberFrames(sound: AudioBuffer, wanted: () => boolean): Promise<AudioBuffer | undefined> {
  const { length, numberOfChannels, sampleRate } = sound;
  const buffer = KintarAudioUtils.getContext().createBuffer(numberOfChannels + 1, length, sampleRate);
  const numbers = buffer.getChannelData(numberOfChannels);
  for (let start = 0; start < length; start += SLICE) {
    if (start > 0) {
      await new Promise(requestAnimationFrame);
      if (!wanted()) return undefined;
    }
    const end = Math.min(start + SLICE, length);
    for (let frame = start; frame < end; frame++) numbers[frame] = frame;
    for (let channel = 0; channel < numberOfChannels; channel++)
      buffer.getChannelData(channel).set(sound.getChannelData(channel).subarray(start, end), start);
  }
  return buffer;
}
