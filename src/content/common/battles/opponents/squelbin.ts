/*
 * Defines Squelbin, a jelly that can be calmed by kindness or frightened by slaps. Fear is kept in
 * `vars.afraid`, while `sparable` tells whether it may go; a hard slap sets both, so the texts and
 * the trembling have to look at each of them. Bimm's turn is added through the hooks of
 * `withBimm`.
 */
import { content } from '#assets';
import { KintarMath } from '#engine/core';
import { FEET, KintarSprite } from '#engine/scene';
import { battler, oops } from '#framework';
import { renderer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { isPlayerCruel, isTavrinAlong } from '../../story/run';
import { commonText } from '../../text';
import { enlighten } from '../epiphany';
import type { Noted } from '../notes';
import { withBimm } from '../party';
import { charm, isPerishing, resident } from '../resident';

const text = commonText.b_opponent_squelbin;

const vars = {
  /** Squelbin was slapped hard, and expects more. */
  afraid: false,
};

/**
 * Near death it counts as afraid even if it was never slapped.
 */
const isAfraid = (entry: Noted<typeof vars>) => entry.vars.afraid || isPerishing(entry);
/** A slap is hard from a player who has done worse. */
const isSlappedHard = ({ hp, opponent }: BattleEntry) => isPlayerCruel() || hp < opponent.hp;

/**
 * The first match wins: Tavrin's presence hides everything else, and being near death hides a
 * flirt or a calmed state.
 */
function check(entry: BattleEntry): string[] {
  if (isTavrinAlong()) return text.act_check0;
  if (isPerishing(entry)) return text.act_check4;
  if (entry.flirted) return text.act_check3;
  return entry.sparable ? text.act_check2 : text.act_check;
}

/**
 * Asks the same questions in the same order as the `slap` answer below, so that text and effect
 * agree. A change to one needs the same change in the other.
 */
function slap(entry: Noted<typeof vars>): string[] {
  if (isAfraid(entry)) return text.act_slap3;
  return isSlappedHard(entry) ? text.act_slap2 : text.act_slap;
}

/** It trembles until it has been calmed, or has no strength left for it. */
const isTrembling = (entry: BattleEntry): boolean =>
  !isPerishing(entry) && (!entry.sparable || (entry.vars as Partial<typeof vars>).afraid === true);

/** How many pixels it trembles to each side. */
const TREMBLE = 0.5;

/**
 * A function, because the battle and the farewell each need a sprite of their own. The farewell's
 * has no tick listener, so it neither breathes nor trembles.
 */
const figure = () => new KintarSprite({ anchor: FEET, frames: [content.ibcSquelbin] });

/** A jelly that stops trembling when it is patted, or praised. */
export const squelbin = resident('squelbin', {
  acts: [
    ['check', check],
    ['pat', () => text.act_imitate],
    ['slap', slap],
    ['flirt', () => text.act_flirt],
  ],
  assets: [content.ibcSquelbin, content.ibbOctagon, content.ibbGelatin, content.asAppear],
  exp: 3,
  g: 6,
  goodbye: figure,
  hp: 50,
  mouth: { x: 28, y: -54 },
  name: () => text.name,
  /** It breathes. */
  sprite(entry) {
    const jelly = figure();
    // Makes the breathing begin at the start of its cycle, whatever the renderer's clock shows.
    // 4500 later the remainder is 1500, which is 0.5 of a cycle.
    const start = renderer.time;
    let side = TREMBLE;
    jelly.on('tick', () => {
      jelly.scale.y = 0.9 + 0.1 * KintarMath.wave(((renderer.time - start) % 3000) / 3000);
      // The side flips on every tick, also while the jelly is calm; then x is simply held at 0.
      // Trembling therefore moves it between 0.5 and -0.5.
      side *= -1;
      jelly.position.x = isTrembling(entry) ? side : 0;
    });
    return jelly;
  },
  answers: {
    vars,
    defaultTalk: () => [text.idleTalk1, text.idleTalk2, text.idleTalk3],
    defaultStatus({ pacify, vars, volatile: entry }) {
      // `sparable` alone doesn't mean calm, since a hard slap sets it together with `afraid`.
      if ((pacify || entry.sparable) && !vars.afraid) return [text.calmStatus, text.calmStatus2];
      return [text.status2, text.status3, text.status4, text.status5];
    },
    act: {
      flirt(answer) {
        charm('squelbin', answer.volatile);
        answer.talk = text.sexyChat;
      },
      // Works in two steps. A hard slap, for instance at 49 of 50 hp, makes it afraid and
      // sparable; the next one finds it afraid and drives it off. A slap at full hp from a player
      // who isn't cruel changes nothing here.
      slap({ target, vars, volatile: entry }) {
        if (isAfraid(entry)) {
          oops();
          entry.sparable = true;
          battler.spare(target);
        } else if (isSlappedHard(entry)) {
          entry.sparable = vars.afraid = true;
        }
      },
    },
    // Patting and flirting have the same result, so it is handled once here. Other acts, above all
    // the slap, must not mark it as spared.
    postact(answer, act) {
      if (act !== 'flirt' && act !== 'pat') return;
      SAVE.data.b.spared_squelbin = answer.pacify = true;
    },
    item: { epiphany: enlighten('squelbin', () => text.epiphany) },
    ...withBimm('squelbin'),
    // Being near death replaces whatever status was due, including the calm one.
    prestatus(answer) {
      if (isPerishing(answer.volatile)) answer.status = () => text.perilStatus;
    },
  },
});
