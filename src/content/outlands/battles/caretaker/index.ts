/*
 * Puts Morvena together as an opponent: her numbers, pictures, sounds and menu acts, with the
 * course of the fight taken from `answers`. `standing` draws her while she fights and `struck`
 * once she is hit. These parts and `check` share the notes kept on her entry, so what one of them
 * writes there shows in the others. The reply to 'talk' is empty here because `answers` gives it.
 */
import { content } from '#assets';
import { createOpponent } from '#content/common';
import { flirtCount } from '#content/common/story/run';
import { KintarInventory } from '#engine/assets';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { isEstranged } from '../../story/morvena';
import { outlandsText } from '../../text';
import { isFaint } from '../patterns/morvena';
import { answers } from './fight';
import { standing, struck } from './figure';
import { notesOn } from './notes';

const text = outlandsText.b_opponent_morvena;

/**
 * The first condition that holds decides, so the order is a ranking: having given up hides
 * faintness, and faintness hides estrangement.
 */
function check(entry: BattleEntry): string[] {
  const { b } = SAVE.data;
  if (notesOn(entry).vulnerable) return text.act_check4;
  if (isFaint()) return text.act_check3;
  if (isEstranged()) return text.act_check2;
  // Any HP lost spoils this: with five flirts she must still have 440 of 440.
  const isFlattered = b.cell_flirt && flirtCount() >= 5 && entry.hp === entry.opponent.hp;
  return isFlattered ? text.act_check5 : text.act_check;
}

/** Morvena, the caretaker, who knows the way out and stands in it. */
export const morvena = createOpponent({
  acts: [
    ['check', check],
    ['talk', []],
  ],
  assets: new KintarInventory(
    content.ibcMorvenaBattle1,
    content.ibcMorvenaBattle2,
    content.ibbFirebol,
    content.ibbPaw,
    content.ibbPawInverted,
    content.asBomb,
    content.asSword,
    // Morvena's end, and Zimble, who waits for it.
    content.ibuBossSOUL,
    content.ibuBossbreak,
    content.ibuBossshatter,
    content.ibuMercydud,
    content.ibcTavrinCutscene1,
    content.ibcTavrinMagic,
    content.ibuBubbleZimble,
    content.idcTavrinEvil,
    content.idcTavrinEvilClosed,
    content.idcTavrinPlain,
    content.idcTavrinPlainClosed,
    content.idcTavrinSmirk,
    content.idcZimbleCapping,
    content.idcZimbleLaugh,
    content.avTavrin2,
    content.avZimble1,
    content.asCymbal,
    content.asLanding,
    content.asSavior,
    content.asShatter,
    content.asZimbleLaugh,
  ),
  df: 1,
  dramatic: true,
  // Asked anew at each call, and from the same flag that `check` reads.
  flirted: () => SAVE.data.b.cell_flirt,
  goodbye: struck,
  hp: 440,
  // Things that Morvena has something to say to when they are used.
  metadata: { reactChocolate: true, reactSpanner: true },
  name: () => text.name,
  sprite: standing,
  answers: answers,
});
