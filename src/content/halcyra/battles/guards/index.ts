// The royal guards, who are only ever met together.
import { content, music } from '#assets';
import { isPerishing } from '#content/common';
import { KintarInventory } from '#engine/assets';
import { KintarObject } from '#engine/scene';
import { battler } from '#framework';
import { renderer } from '#game/core';
import { type BattleEntry, ZorvaneGroup, ZorvaneOpponent } from '#game/records';
import { SAVE } from '#game/save';
import { isWarned } from '../../story';
import { halcyraText } from '../../text';
import { type Pair, takeTurn } from './fight';
import { handInHand, rg, struck } from './figure';

const texts = [halcyraText.b_opponent_rg01, halcyraText.b_opponent_rg02] as const;

/** What there is to see changes with the two of them. */
function check(index: 0 | 1, entry: BattleEntry): string[] {
  const text = texts[index];
  // The progress of both is kept with the first guard, so it is read there whichever of them is
  // checked, even when he is dead.
  const { progress } = battler.volatile[0].vars as object as Pair;
  // The order decides: a death comes before love, love before wounds, and wounds before nerves. A
  // perishing guard at progress 1 therefore gets act_check2, not act_check5.
  if (battler.alive.length < 2) return progress === 2 ? text.act_check4() : text.act_check6();
  if (progress === 2) return text.act_check3();
  if (isPerishing(entry)) return text.act_check2();
  return progress === 1 ? text.act_check5() : text.act_check();
}

/**
 * Both pairs of heads are in here, because which pair is worn is decided when a figure is built.
 */
const armor = new KintarInventory(
  content.ibcRoyalguardBall,
  content.ibcRoyalguardBugFist,
  content.ibcRoyalguardBugHead,
  content.ibcRoyalguardCatFist,
  content.ibcRoyalguardCatHead,
  content.ibcRoyalguardChestplate,
  content.ibcRoyalguardDragonHead,
  content.ibcRoyalguardFalchion,
  content.ibcRoyalguardFist,
  content.ibcRoyalguardFlag,
  content.ibcRoyalguardHurt,
  content.ibcRoyalguardLegs,
  content.ibcRoyalguardRabbitHead,
  content.ibcRoyalguardShoes,
  content.ibcRoyalguardSweat,
);

/**
 * The confession marks both as sparable, so a picture built after it must show joined hands and no
 * falchion, as the fight left them.
 */
const figure = (index: 0 | 1, { sparable }: BattleEntry) => (sparable ? handInHand(index) : rg(index));

/**
 * The index picks texts and figure, the key picks the flags in the save. The two must stay paired
 * as below, since the fight writes flirt_rg03 for target 0 and flirt_rg04 for target 1. Apart from
 * the check, the acts have no lines here, because the turn handler speaks them.
 */
const guard = (index: 0 | 1, key: 'rg03' | 'rg04') =>
  new ZorvaneOpponent({
    acts: [
      ['check', entry => check(index, entry)],
      ['tug', []],
      ['whisper', []],
      ['flirt', []],
    ],
    bullied: () => SAVE.data.b[`bullied_${key}`],
    bully() {
      SAVE.data.b[`bullied_${key}`] = true;
    },
    df: 2,
    exp: 100,
    flirted: () => SAVE.data.b[`flirt_${key}`],
    g: 60,
    // A guard who is spared no longer counts as alive here, and leaves as he stood there.
    goodbye: entry => (entry.alive ? struck(index) : figure(index, entry)),
    hp: 80,
    name: () => texts[index].name(),
    sprite: entry => figure(index, entry),
  });

export const rg01 = guard(0, 'rg03');
export const rg02 = guard(1, 'rg04');

declare module '#game/records/battle' {
  interface BattleVars {
    /** Steam comes out of the guards, where they are shown outside of battles. */
    spew?: boolean;
  }
}

/** Both as one picture, for scenes that only show them. */
export const bothGuards = new ZorvaneOpponent({
  assets: armor,
  // One guard alone isn't enough: the picture stands for both, so both flags must be set.
  bullied: () => rg01.bullied() && rg02.bullied(),
  flirted: () => rg01.flirted() && rg02.flirted(),
  sprite: ({ vars }) =>
    new KintarObject({
      objects: ([0, 1] as const).map(index => {
        // The scene may change its wish at any time, so it is copied to the figure on every tick,
        // where the guard's own tick looks for it.
        const figure = rg(index);
        figure.on('tick', () => {
          figure.metadata.spew = Boolean(vars.spew);
        });
        // The place belongs to a holder around the guard. A sweating guard sets his own x to a
        // shiver around 0, and would jump to the middle if 45 or -45 were set on him directly.
        return new KintarObject({ objects: [figure], position: { x: index ? 45 : -45 } });
      }),
    }),
});

export const guardGroups = {
  rg: new ZorvaneGroup({
    assets: new KintarInventory(
      armor,
      content.ibbFalchion,
      content.ibbHaymaker,
      content.ibbMorningstar,
      content.ibbMorningstarChain,
      content.ibbMorningstarSpike,
      content.amBattle3,
      content.amConfession,
      content.asAppear,
      content.asBell,
      content.asGrab,
      content.asStab,
      content.asSword,
    ),
    grid: content.ibuGrid1,
    flee: false,
    handler: takeTurn,
    opponents: [
      [rg01, { x: 80, y: 104 }],
      [rg02, { x: 240, y: 104 }],
    ],
    status: () => halcyraText.b_group_halcyra.rg(),
    init() {
      battler.multitext.active = false;
      battler.music = music.battle3.instance(renderer);
      if (isWarned()) battler.music.rate.value *= 0.9;
      // Both gloves are on and nothing is tugged yet. These notes must lie on the first guard
      // before a turn or a check, which read them there. Two tugs that gain 0.5 each bring the
      // score from 0 to 1, past the 0.999 that makes the guards nervous.
      const notes: Pair = { glove1: true, glove2: true, progress: 0, totalTugScore: 0 };
      Object.assign(battler.volatile[0].vars, notes);
      return true;
    },
  }),
};
