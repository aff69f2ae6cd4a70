// Nereth's song gets its last verse while the house burns, and then there is one fight more.
import { music, sounds } from '#assets';
import { fadeIn, fadeOut, say, sayBelow } from '#content/common/stage';
import type { KintarKeyboardInput } from '#engine/input';
import { KintarRectangle } from '#engine/scene';
import { battler, player, sineWaver, teleport, temporary, world } from '#framework';
import { events, keys, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { evening } from '#game/story';
import { foundryGroups } from '../../battles';
import { foundryStates } from '../../states';
import { foundryText } from '../../text';
import { Caption } from './caption';
import { partAtDoor } from './farewell';
import type { Hostess } from './hostess';

/**
 * Carries the evening from the end of dinner to the street. calmDown seats the hostess in the
 * glow, starts quiet music and stores it in the room's state with the burning flag; that flag
 * makes the next talk lead to sing. There finishSong fades the stored music and takes one arrow
 * key for each line of the verse, after which come the fight, the teleport and the parting.
 */
const text = foundryText.a_foundry;

const state = () => foundryStates.room('f_kitchen');

/** Nothing flies anymore. The guest can walk about, or go to Nereth. */
export async function calmDown(hostess: Hostess): Promise<void> {
  const start = renderer.time;
  const glow = new KintarRectangle({ fill: 0xff7a1e, size: { x: 320, y: 240 }, stroke: -1 });
  glow.on('tick', () => {
    // The random part is drawn anew on each tick, so the glow flickers on top of its slow wave.
    glow.alpha.value = sineWaver(start, 2300, 0.08, 0.16) + 0.03 * Math.random();
  });
  temporary(glow, 'above');
  await hostess.go(2, 'down 128', 'right 205', 'down');
  hostess.strike('Sit');
  const quiet = fadeIn(music.memory, 3000, 0);
  quiet.rate.value = 0.8;
  void events.on('teleport-start').then(() => fadeOut(quiet));
  // Set last, once she sits: from here on, talking to her starts the song instead of the chat, and
  // sitting down again does nothing.
  Object.assign(state(), { burns: true, song: quiet });
}

const { downKey, leftKey, rightKey, upKey } = keys;
/** The notes of the arrows, in semitones. */
const notes = new Map<KintarKeyboardInput, number>([
  [downKey, 0],
  [leftKey, 3],
  [upKey, 7],
  [rightKey, 5],
]);

/** Waits for one of the arrows, and plays its note. */
function playNote(): Promise<void> {
  return new Promise(resolve => {
    const listeners = [...notes].map(([key, note]) => {
      const press = () => {
        // The first press removes the listeners of all four arrows, so one wait gives exactly one
        // note.
        for (const [key, press] of listeners) key.off('down', press);
        // Twelve semitones double the rate: the up arrow's 7 gives about 1.5, the down arrow's 0
        // leaves the sound as it is.
        sounds.note.instance(renderer).rate.value = 2 ** (note / 12);
        resolve();
      };
      key.on('down', press);
      return [key, press] as const;
    });
  });
}

async function finishSong(): Promise<void> {
  await player.walk(renderer, 3, { y: 126 }, { x: 236 }, { y: 114 });
  player.face = 'up';
  await say(...text.nrtdate33);
  await fadeOut(state().song, 1500);
  const caption = new Caption(text.nrtdate33x);
  for (const line of text.nrtdate34()) {
    caption.alpha.value = 0.8;
    await playNote();
    await renderer.pause(700);
    caption.alpha.value = 0;
    await sayBelow(...line);
  }
  caption.remove();
  await renderer.pause(1800);
}

/** The end of the evening, from the last verse to the street. */
export async function sing(hostess: Hostess): Promise<void> {
  await say(...text.nrtdate32());
  await finishSong();
  const lines = text.nrtdate35();
  await say(...lines.slice(0, 3));
  await renderer.pause(1200);
  hostess.relax();
  hostess.figure.face = 'right';
  player.face = 'left';
  await say(...lines.slice(3));
  await battler.encounter(player, foundryGroups.datenereth, { notify: false });
  // Recorded once the fight has returned and before the room changes; partAtDoor then moves it on
  // to its final value.
  SAVE.data.n.plot_date = evening.captain;
  await teleport('f_nereth', 'down', 136, 150, world);
  await partAtDoor();
}
