import { content } from '#assets';
import { charm, checkUp, enlighten, isPerishing, resident } from '#content/common';
import { isTavrinAlong } from '#content/common/story/run';
import { FEET, KintarAnimation, KintarSprite } from '#engine/scene';
import { sineWaver } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { halcyraText } from '../../text';

const text = halcyraText.b_opponent_blushwing;

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** How red Blushwing is, from 0 to 1. */
    blushFactor?: number;
  }
}

/** How far below her place she hovers: any higher, and her wing would be cut off. */
const DEPTH = 4;

/** Smoke from the engine, left behind in the air. */
function puff(holder: KintarSprite, from: KintarSprite): void {
  const smoke = new KintarSprite({
    anchor: 0,
    frames: [content.ibcBlushwingExhaust],
    position: from.position,
    velocity: { x: -2, y: -1 },
  });
  let age = 0;
  smoke.on('tick', () => {
    if (++age === 2) void smoke.scale.modulate(renderer, 1000, 0.5);
    if (age === 5) void smoke.alpha.modulate(renderer, 500, 0).then(() => holder.detach(smoke));
  });
  holder.attach(smoke);
}

function figure(): KintarSprite {
  const start = renderer.time;
  const exhaust = new KintarSprite({ position: { x: -30, y: -30 } });
  const blush = new KintarAnimation({ active: true, position: { x: 23, y: -9 }, resources: content.ibcBlushwingBlush });
  const body = new KintarSprite({ anchor: FEET, frames: [content.ibcBlushwingBody], objects: [blush] });
  const plane = new KintarSprite({ metadata: { blushFactor: 0 }, objects: [exhaust, body] });
  let ticks = 0;
  return plane.on('tick', () => {
    body.position.y = DEPTH + sineWaver(start, 1500, -1, 1);
    blush.alpha.value = plane.metadata.blushFactor ?? 0;
    if (ticks++ % 5 === 0) puff(exhaust, body);
  });
}

const upgrades = [
  { talk: text.upgradeTalk1, act: text.activateText1 },
  { talk: text.upgradeTalk2, act: text.activateText2 },
  { talk: text.upgradeTalk3, act: text.activateText3 },
];

declare module '#game/records/battle' {
  interface BattleVars {
    /** Blushwing is kind to a player who has guided her. */
    greenmode?: boolean;
  }
}

/** Blushwing has forty buttons, and has only ever pressed "sorry". */
export const blushwing = resident('blushwing', {
  acts: [
    ['check', checkUp(text)],
    ['activate', ({ vars }) => upgrades[Number(vars.upgrade ?? 0)]?.act ?? text.activateText4],
    ['guide', ({ vars }) => (vars.greenmode ? text.guideText2 : text.guideText1)],
    ['flirt', () => text.flirtText],
  ],
  assets: [
    content.ibcBlushwingBlush,
    content.ibcBlushwingBody,
    content.ibcBlushwingExhaust,
    content.ibcBlushwingHurt,
    content.ibbBlushstar,
    content.ibbVertship,
    content.asBell,
    content.asBoom,
    content.asDeeploop2,
    content.asStab,
  ],
  df: 2,
  exp: 64,
  g: 56,
  // She leans over, and flies lower, or her fin would be out of the picture.
  goodbye: () => new KintarSprite({ anchor: FEET, frames: [content.ibcBlushwingHurt], position: { y: DEPTH + 8 } }),
  hp: 96,
  mouth: { x: 40, y: -50 },
  name: () => text.name,
  sprite: figure,
  answers: {
    vars: {
      /** How many of Blushwing's buttons have been pressed. */
      upgrade: 0,
      /** Whether Blushwing's ships do good to a heart that touches their coats. */
      greenmode: false,
    },
    defaultTalk: () => [text.idleTalk1, text.idleTalk2, text.idleTalk3, text.idleTalk4],
    defaultStatus({ vars }) {
      if (isTavrinAlong()) return text.status1;
      // The first button gives her courage.
      const moods = vars.upgrade ? [text.upgradeStatus2, text.upgradeStatus3] : [text.randStatus1, text.randStatus3];
      return [...moods, text.randStatus2, vars.greenmode ? text.guideStatus : text.randStatus4];
    },
    act: {
      activate(answer) {
        const { vars, volatile: entry } = answer;
        if (vars.upgrade >= upgrades.length) return;
        answer.talk = upgrades[vars.upgrade++].talk;
        answer.status = () => [text.upgradeStatus1, text.upgradeStatus2, text.upgradeStatus3];
        if (vars.upgrade === 2) SAVE.data.b.spared_blushwing = answer.pacify = true;
        entry.figure.metadata.blushFactor = vars.upgrade / upgrades.length;
      },
      guide(answer) {
        if (answer.vars.greenmode) return;
        answer.vars.greenmode = true;
        answer.talk = text.guideTalk;
        answer.status = () => text.guideStatus;
      },
      /** Blushwing has to find her radio first. */
      flirt(answer) {
        const { vars, volatile: entry } = answer;
        answer.talk = vars.upgrade ? text.flirtTalk2 : text.flirtTalk1;
        if (vars.upgrade) charm('blushwing', entry);
      },
    },
    item: { epiphany: enlighten('blushwing', () => text.epiphany) },
    prestatus(answer) {
      if (isPerishing(answer.volatile)) answer.status = () => text.hurtStatus;
    },
  },
});
