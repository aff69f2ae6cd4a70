/*
 * Defines the crystal that is left of a Gyrolla, as an opponent that can be reassured, bullied or
 * killed. What it says and what the menu tells depend on two notes: `tookit` keeps it silent at
 * first, and `happy` changes its lines for good once it was reassured. The bullying and the
 * sparing are also written to the save.
 */
import { content } from '#assets';
import { FEET, KintarSprite } from '#engine/scene';
import { battler, type OpponentAnswer, world } from '#framework';
import { SAVE } from '#game/save';
import { isTavrinAlong } from '../../story/run';
import { commonText } from '../../text';
import { createOpponent } from '../create-opponent';
import { enlighten } from '../epiphany';
import { isPerishing, takeBlow } from '../resident';

const text = commonText.b_opponent_space;

interface Notes {
  /** The crystal has only just lost its antenna, and has no words yet. */
  tookit?: boolean;
  /** The player has told the crystal that it did nothing wrong. */
  happy?: boolean;
}

/**
 * Happiness goes before silence. An empty list means that it says nothing, which needs both a turn
 * without a choice and a fresh loss.
 */
function talk({ choice, vars }: OpponentAnswer<Notes>): string[][] {
  if (vars.happy) return [text.happyTalk1, text.happyTalk2, text.happyTalk3, text.happyTalk4];
  if (choice.type === 'none' && vars.tookit) return [];
  return [text.idleTalk1, text.idleTalk2, text.idleTalk3, text.idleTalk4];
}

/** What stays behind when a Gyrolla's antenna is taken. Its picture comes with the Gyrolla. */
export const space = createOpponent({
  acts: [
    ['check', () => text.act_check()],
    ['reassure', () => text.act_reassure],
  ],
  bullied: () => SAVE.data.b.bullied_gyrolla,
  bully() {
    SAVE.data.b.bullied_gyrolla = true;
    world.bully();
  },
  bullyable: true,
  df: -100,
  exp: 25,
  g: 12,
  hp: 48,
  metadata: { automusic: true },
  name: () => text.name,
  sprite: () => new KintarSprite({ anchor: FEET, frames: [content.ibcGyrollaCrystal] }),
  answers: {
    bubble: ({ x, y }) => [{ x: x + 23, y: y - 54 }, battler.bubbles.dummy],
    defaultTalk: talk,
    // The order matters: a reassured crystal shows its happy status even when it is nearly dead,
    // and its injury goes before Tavrin's presence.
    defaultStatus({ vars, volatile: entry }) {
      if (vars.happy) return () => text.happyStatus;
      if (isPerishing(entry)) return text.hurtStatus;
      if (isTavrinAlong()) return () => text.genoStatus;
      return [() => text.randStatus1, () => text.randStatus2];
    },
    // Ends the silence of the fresh loss before the player's choice is dealt with.
    prechoice({ vars }) {
      vars.tookit = false;
    },
    fight: takeBlow,
    kill: () => world.kill(),
    act: {
      reassure(answer) {
        // One assignment for three readers: the texts of this battle, the handling of this turn,
        // and the save.
        answer.vars.happy = answer.pacify = SAVE.data.b.spared_gyrolla = true;
      },
    },
    item: { epiphany: enlighten('gyrolla', () => text.epiphany) },
  },
});
