/*
 * Defines the mad dummy as an opponent: its menu of acts, the assets it needs, its figure and its
 * rewards. It holds no battle logic itself. Each choice of the player is passed on to one of two
 * handlers, depending on whether the Outlands are empty, and both work on the same kind of notes.
 */
import { content } from '#assets';
import { KintarInventory } from '#engine/assets';
import { ZorvaneOpponent } from '#game/records';
import { SAVE } from '#game/save';
import { commonText } from '../../../text';
import { createFigure } from './figure';
import { answerGladly } from './glad';
import { answerMadly } from './mad';
import { dummyNotes, isGlad } from './notes';

const text = commonText.b_opponent_maddummy;

/** The youngest cousin of the ghosts, in a practice dummy. */
export const maddummy = new ZorvaneOpponent({
  acts: [
    ['check', () => text.act_check()],
    [
      'talk',
      entry => {
        // Without an earlier talk the first text is given; after that the list goes round. With
        // three entries, 1 to 3 talks give entries 0 to 2, and a fourth starts again at 0.
        const { talks } = dummyNotes(entry);
        return talks > 0 ? text.act_talk2[(talks - 1) % text.act_talk2.length] : text.act_talk();
      },
    ],
    ['hug', () => text.act_hug()],
    ['slap', () => text.act_slap()],
    ['flirt', () => text.act_flirt()],
  ],
  assets: new KintarInventory(
    content.ibcDummy,
    content.ibcDummyGlad,
    content.ibcDummyShock,
    content.ibcDummyGladHugged,
    content.ibcDummyMadBase,
    content.ibcDummyMadBody,
    content.ibcDummyMadHead,
    content.ibcDummyMadTorso,
    content.ibcSullimoopBattle,
    content.ibbTear,
    content.asLanding,
    content.ibbMissile,
    content.ibbDummy,
    content.ibbDummyknife,
    content.ibbScribble,
    content.asArrow,
    content.asBell,
    content.asSlidewhistle,
    content.ibbFrogstar,
    content.avSullimoop,
  ),
  exp: 42,
  flirted: () => SAVE.data.b.flirt_maddummy,
  ghost: true,
  // It leaves in the pose that it has just now.
  goodbye: entry => entry.figure,
  hp: 1,
  metadata: { nootexempt: true },
  name: () => text.name(),
  sprite: createFigure,
  // A method and not an arrow function, because the chosen handler needs the `this` that this one
  // was called with.
  handler(...choice) {
    return (isGlad() ? answerGladly : answerMadly).apply(this, choice);
  },
});
