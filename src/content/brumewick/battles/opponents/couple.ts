/*
 * Builds the guards Tarrak and Tarrelina as two separate opponents, and a joint picture of them
 * for scenes. Both take their act menu and their figure from the same helpers and differ only in
 * texts, pictures and numbers. Here only "check" has words of its own, while the other acts are
 * left empty for the group's handler to answer. The death of one reaches the other's looks in two
 * ways: the living figure watches a metadata flag on each tick, and the goodbye picture looks at
 * hit points when it is made.
 */
import { content } from '#assets';
import type { ActKey } from '#content/common';
import { isTavrinAlong } from '#content/common/story/run';
import type { KintarAnimationResources, KintarImage } from '#engine/assets';
import { KintarInventory } from '#engine/assets';
import { KintarAnimation, KintarObject, KintarSprite } from '#engine/scene';
import { battler } from '#framework';
import { type Act, type BattleEntry, ZorvaneOpponent } from '#game/records';
import { SAVE } from '#game/save';
import { brumewickText } from '../../text';
import { guard } from './guard';

const { b_opponent_tarrak, b_opponent_tarrelina } = brumewickText;

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** On Tarrak or Tarrelina, who share an axe: the other one is dead. */
    alt?: boolean;
  }
}

/**
 * One anchor for every picture, so that swapping one for another keeps the dog in its place.
 */
const corner = { x: -1, y: 1 };

interface Looks {
  calm: KintarAnimationResources;
  alone: KintarImage;
}

/** Changes for good when the other one has died. */
function figure({ alone, calm }: Looks): KintarAnimation {
  // Hidden from the start and attached to the dog, so that the change only has to reveal it.
  const grief = new KintarSprite({ alpha: 0, anchor: corner, frames: [alone] });
  const dog = new KintarAnimation({ active: true, anchor: corner, objects: [grief], resources: calm });
  return dog.on('tick', () => {
    // The alpha of the grief picture doubles as the mark that the change is done, so the steps
    // below run once.
    if (!dog.metadata.alt || grief.alpha.value === 1) return;
    grief.alpha.value = 1;
    dog.reset();
    dog.resources = undefined;
    dog.fix(true);
  });
}

/**
 * Goes through all entries of the battle, not just the living. A partner who was spared with hit
 * points left doesn't count as dead.
 */
const isWidowed = (entry: BattleEntry) => battler.volatile.some(other => other !== entry && other.hp <= 0);

const goodbye = (entry: BattleEntry, hurt: KintarImage, alone: KintarImage) =>
  new KintarSprite({ anchor: corner, frames: [isWidowed(entry) ? alone : hurt] });

type Words = typeof b_opponent_tarrak | typeof b_opponent_tarrelina;

/** What they can be offered. How they answer, their group decides: what one of them has learned the other one knows. */
const acts = (text: Words, other: number): readonly Act<ActKey>[] => [
  [
    'check',
    entry => {
      if (isTavrinAlong()) return text.act_check();
      // Comes before flirting and mercy, so a dog left alone gets this text whatever happened
      // earlier.
      if (battler.alive.length < 2) return text.act_check2;
      if (entry.flirted) return text.act_check4;
      if (entry.sparable) return text.act_check3;
      // `other` is the partner's place in the battle, which rests on the order in the group:
      // Tarrak stands at 0 and passes 1, Tarrelina the reverse.
      return battler.hurt.includes(battler.volatile[other]) ? text.act_check5 : text.act_check();
    },
  ],
  ['flirt', []],
  ['roll', []],
  ['resniff', []],
  ['pet', []],
];

const both = { df: 4, exp: 30, g: 50, hp: 108 };

/** Tarrak and Tarrelina, two guards with one nose between them, and one axe. */
export const tarrak = guard('tarrak', {
  ...both,
  acts: acts(b_opponent_tarrak, 1),
  assets: [
    content.ibbAx,
    content.ibcDogsAxe,
    content.ibcDogsTarrak,
    content.ibcDogsTarrakDesolate,
    content.ibcDogsTarrakHurt,
    content.ibbPomSad,
    content.ibbPombarkSad,
    content.asBomb,
    content.asWhimper,
    content.asAppear,
  ],
  goodbye: entry => goodbye(entry, content.ibcDogsTarrakHurt, content.ibcDogsTarrakDesolate),
  name: () => b_opponent_tarrak.name,
  sprite: () => figure({ alone: content.ibcDogsTarrakDesolate, calm: content.ibcDogsTarrak }),
});

export const tarrelina = guard('tarrelina', {
  ...both,
  acts: acts(b_opponent_tarrelina, 0),
  assets: [
    content.ibcDogsTarrelina,
    content.ibcDogsTarrelinaHurt,
    content.ibcDogsTarrelinaRabid,
    content.ibbHeart,
    content.ibbPombark,
    content.ibbPomwag,
    content.asBark,
    content.ibbPomjumpSad,
    content.ibbPomwalkSad,
  ],
  goodbye: entry => goodbye(entry, content.ibcDogsTarrelinaHurt, content.ibcDogsTarrelinaRabid),
  name: () => b_opponent_tarrelina.name,
  sprite: () => figure({ alone: content.ibcDogsTarrelinaRabid, calm: content.ibcDogsTarrelina }),
});

/** Both as one picture, for scenes that only show them. */
export const dogs = new ZorvaneOpponent({
  assets: new KintarInventory(content.ibcDogsAxe, content.ibcDogsTarrak, content.ibcDogsTarrelina),
  // Both flags must be set. One dog alone doesn't count for the pair.
  bullied: () => SAVE.data.b.bullied_tarrak && SAVE.data.b.bullied_tarrelina,
  flirted: () => SAVE.data.b.flirt_tarrak && SAVE.data.b.flirt_tarrelina,
  // The dogs stand 25 apart, from -12.5 to 12.5, just as at 100 and 125 in their battle. The axe
  // shares Tarrak's position.
  sprite: () =>
    new KintarObject({
      objects: [
        new KintarAnimation({ active: true, anchor: corner, position: { x: -12.5 }, resources: content.ibcDogsTarrak }),
        new KintarAnimation({
          active: true,
          anchor: corner,
          position: { x: 12.5 },
          resources: content.ibcDogsTarrelina,
        }),
        new KintarSprite({ anchor: corner, frames: [content.ibcDogsAxe], position: { x: -12.5 }, priority: 200 }),
      ],
    }),
});
