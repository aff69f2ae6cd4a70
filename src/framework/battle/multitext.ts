// Several opponents who talk at once.
import { soundRegistry } from '#assets';
import type { KintarInstance } from '#engine/audio';
import { KintarMath } from '#engine/core';
import type { KintarSprite } from '#engine/scene';
import { KintarTyper } from '#engine/text';
import { events, renderer, typer } from '#game/core';
import { ZorvaneSpeechPreset } from '#game/records';
import { direct, type Speaker } from '../speech/headers';
import { battle } from './state';

interface BubbleSpeaker extends Speaker {
  words: string;
}

/** Lets one more opponent join the talk. `end` takes it out again, and tells whether it was the last to finish. */
export function joinTalk(): { speaker: BubbleSpeaker; isFirst: boolean; end: () => boolean } {
  const { multitext } = battle;
  // The number of speakers so far; it names the typewriter and goes with the mouth events, and 0
  // marks the first to join.
  const index = multitext.targets.length;
  // The talk and the speaker hold the same set, so a sprite added later through `targets` moves
  // with this speaker's words.
  const mouths = new Set<KintarSprite>();
  const speaker = createSpeaker(index, mouths);
  multitext.targets.push(mouths);
  multitext.typers.push(speaker.typer);
  return {
    speaker,
    isFirst: index === 0,
    end() {
      // To be called once for each speaker. With three, the first two calls return false and the
      // third empties the talk, so the next to join has index 0 again.
      if (++multitext.done < multitext.targets.length) return false;
      multitext.done = 0;
      multitext.targets = [];
      multitext.typers = [];
      return true;
    },
  };
}

function createSpeaker(index: number, mouths: ReadonlySet<KintarSprite>): BubbleSpeaker {
  const { formatter, punctuation, variables } = typer;
  const own = new KintarTyper({ formatter, name: `multitext:${index}`, punctuation, renderer, variables });
  const speaker: BubbleSpeaker = {
    clear() {
      speaker.words = '';
    },
    state: { face: null, preset: new ZorvaneSpeechPreset() },
    typer: own,
    words: '',
  };
  // The face is looked up on each call, since `state.face` can change while the lines are read.
  const eachMouth = (move: (sprite: KintarSprite) => void) => {
    if (speaker.state.face) move(speaker.state.face);
    mouths.forEach(move);
  };
  const shut = () => {
    eachMouth(sprite => sprite.reset());
    events.fire('shut-multi', index);
  };
  own.on('read', () => {
    events.fire('read', own, own.lines);
  });
  own.on('header', header => follow(speaker, header));
  own.on('idle', shut);
  own.on('inst', hush);
  own.on('text', text => {
    speaker.words = text;
    if (own.mode !== 'read' || text === '') return;
    // The mouths close at the end of a sentence; the next letter sets them moving again.
    if ('.!?'.includes(text.at(-1)!)) {
      shut();
      return;
    }
    eachMouth(sprite => sprite.enable());
    events.fire('talk-multi', index);
  });
  return speaker;
}

function follow(speaker: Speaker, header: string): void {
  if (!header.startsWith('s/')) {
    direct(speaker, header);
    return;
  }
  const sound = soundRegistry.of(header.slice(2));
  // Speakers who ask for the same sound in one tick set it off once.
  if (sound.lastPlayed !== renderer.ticks) sound.instance(renderer);
}

/** The same voice is heard once at a time, however many speak with it. */
function hush({ daemon, gain }: KintarInstance): void {
  const { sounds } = battle.multitext;
  if (sounds.has(daemon)) {
    gain.value = 0;
    return;
  }
  // Further instances from the same daemon are muted until a frame has passed; without the
  // removal, the voice would stay silent after its first sound.
  sounds.add(daemon);
  void renderer.pause(KintarMath.FRAME).then(() => sounds.delete(daemon));
}
