// What the menu tells during Vexalon's last show: something that will be liked now.
import { hasGoneOnKilling, isKillingRoute } from '#content/common/story/run';
import { battler, type StatusLines } from '#framework';
import { typer } from '#game/core';
import { SAVE } from '#game/save';
import { halcyraText } from '../../text';
import { hasOutfit } from './audience';
import { graphMetadata } from './ratings';
import type { ShowNotes } from './vars';

const text = halcyraText.b_opponent_vexalon2;

/** The rating that ends the show: the longer it lasts, the less will do. */
export const goal = (turns: number): number => (turns < 12 ? 14_000 : turns < 18 ? 12_000 : 10_000);

const isLimping = () => SAVE.data.n.hp <= 2 * battler.bonus_var(6);

const isHostHurt = () => battler.alive.some(({ hp, opponent }) => hp < opponent.hp);
const isHostFailing = () => battler.alive.some(({ hp, opponent }) => hp < opponent.hp / 4);

/** What the audience would like to see now, without what it has just seen. */
function wishes(notes: ShowNotes): StatusLines[] {
  const { boast, flirt, heel, limp, outfit, pose, scream, struck } = text.wish;
  const { act } = notes;
  return [
    ...(hasOutfit(notes) ? outfit : []),
    ...(act.scream < 1 ? scream : []),
    ...(act.flirt < 1 ? flirt() : []),
    ...(act.pose < 1 ? (isLimping() ? limp() : pose) : []),
    ...boast,
    ...(act.heel < 1 ? (isHostHurt() ? struck : heel()) : []),
  ];
}

/** What Vexalon's cables do for him, or their absence. */
function cables(notes: ShowNotes): StatusLines[] {
  const { wireprogress, wires } = notes;
  typer.variables.x = `${wires}`;
  if (wires === 0) {
    // The first time it has to be said what that means.
    if (!notes.looseTalks) return text.statusY.slice(0, 1);
    return isHostFailing() ? text.statusLow : text.statusY;
  }
  if (wires < notes.toldWires) {
    notes.toldWires = wires;
    return [text.statusCut[wires - 1]];
  }
  if (wires === 1) return text.statusCable;
  return wireprogress > 0 ? text.statusFrayed : text.statusCables;
}

/** What Vexalon's armor still holds. */
function armor({ ap }: ShowNotes): StatusLines[] {
  if (isHostFailing()) return text.statusWeak;
  if (ap >= 1) return text.statusBare;
  if (ap >= 1 / 2) return text.statusHalf;
  return ap > 0 ? text.statusCrack : text.statusShield;
}

function news(notes: ShowNotes): StatusLines[] {
  if (isKillingRoute()) return armor(notes);
  if (hasGoneOnKilling()) return cables(notes);
  if (graphMetadata.ratingsbase > goal(notes.turns + 1) - 600) return text.nearly;
  if (notes.turns === 11) return [text.late];
  if (notes.turns === 17) return [text.later];
  return wishes(notes);
}

/** Tells something after a turn of the program. */
export const tellWish = (notes: ShowNotes): void => battler.tellNext(news(notes));
