import { content } from '#assets';
import { befriend, charm, checkUp, enlighten, isPerishing, resident } from '#content/common';
import { isTavrinAlong } from '#content/common/story/run';
import { KintarMath, KintarValue } from '#engine/core';
import { FEET, KintarAnimation, KintarSprite } from '#engine/scene';
import { battler, type StatusLines } from '#framework';
import { renderer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { isBereft, isPair } from '../../story';
import { halcyraText } from '../../text';
import { countLoss } from '../loss';
import { inTurn } from './rounds';

const text = halcyraText.b_opponent_blinkrel;

declare module '#game/records/battle' {
  interface BattleVars {
    /** For how many more turns Blinkrel's eye waters, and stays shut. */
    shut?: number;
  }
}

const vars = {
  /** How many dances it has had. */
  dances: 0,
};

/** Whether its eye is shut. It trusts a player with whom it dances. Outside of battles there may be no notes on it. */
const isBlind = ({ sparable, vars }: BattleEntry): boolean => sparable || Boolean(vars?.shut);

/** Whether it sees what the others do. */
export const isWatching = (entry: BattleEntry): boolean => entry.alive && !isBlind(entry);

/** What there is to see while its eye is shut: Yurvoel waits for a tune, dances, or isn't there. */
function tellBlind(entry: BattleEntry): StatusLines {
  const partner = battler.alive.find(other => other !== entry);
  if (!partner) return text.shutStatus2;
  return partner.sparable ? halcyraText.b_opponent_yurvoel.spareStatus : text.shutStatus;
}

/** The picture of the body on which the eye is shut. With it, the limbs go round. */
const SHUT = 10;

/** It looks around, and dances whenever it shuts its eye. */
function figure(entry: BattleEntry): KintarSprite {
  const speed = new KintarValue();
  const reach = new KintarValue();
  const limb = (frame: (typeof content)['ibcBlinkrelArm' | 'ibcBlinkrelLeg'], side: 1 | -1, x: number, y: number) => ({
    home: { x: x * side, y },
    /** A leg moves with the arm of the other side. */
    turn: (frame === content.ibcBlinkrelLeg) === side > 0 ? 0 : 180,
    sprite: new KintarSprite({ frames: [frame], scale: { x: side, y: 1 } }),
  });
  const limbs = [
    limb(content.ibcBlinkrelLeg, 1, 2, -13),
    limb(content.ibcBlinkrelLeg, -1, 2, -13),
    limb(content.ibcBlinkrelArm, 1, 16, -24),
    limb(content.ibcBlinkrelArm, -1, 16, -24),
  ];
  const body = new KintarAnimation({
    active: true,
    anchor: FEET,
    position: { y: -10 },
    resources: content.ibcBlinkrelBody,
  });
  let angle = 0;
  let isDancing = false;
  return new KintarSprite({ objects: [...limbs.map(({ sprite }) => sprite), body] }).on('tick', () => {
    if (isBlind(entry)) body.disable().index = SHUT;
    else body.enable();
    if (isDancing !== body.index >= SHUT) {
      isDancing = !isDancing;
      if (isDancing) {
        void speed.modulate(renderer, 1000, 0, 1.3, 1.3);
        void reach.modulate(renderer, 3000, 0, 1, 1);
      } else {
        void speed.modulate(renderer, 1000, 1, 0, 0);
        void reach.modulate(renderer, 3000, 1, 0, 0);
      }
    }
    angle += 5 * speed.value;
    for (const { home, sprite, turn } of limbs) {
      const { x, y } = KintarMath.ray((angle + turn) % 360, reach.value);
      sprite.position.set(home.x + x, home.y + y);
    }
  });
}

/** A one-eyed dancer without a partner. */
export const blinkrel = resident('blinkrel', {
  acts: [
    ['check', checkUp(text)],
    [
      'dance',
      ({ vars }) => {
        const dances = isBereft()
          ? [text.act_danceGrief1, text.act_danceGrief2]
          : [text.act_dance1, text.act_dance2, text.act_dance3];
        return dances[Math.min(Number(vars.dances ?? 0), dances.length - 1)];
      },
    ],
    ['stare', entry => (isBlind(entry) ? text.act_stareShut : text.act_stare)],
    ['flirt', () => (isBereft() ? text.act_flirtGrief : text.act_flirt)],
  ],
  assets: [
    content.ibcBlinkrelArm,
    content.ibcBlinkrelBody,
    content.ibcBlinkrelHurt,
    content.ibcBlinkrelLeg,
    content.ibbCircle4,
    content.ibbEyecone,
    content.ibbToothsingle,
    content.asAppear,
    content.asBomb,
  ],
  beaten: content.ibcBlinkrelHurt,
  df: 4,
  exp: 92,
  g: 72,
  hp: 115,
  mouth: { x: 26, y: -70 },
  name: () => text.name,
  sprite: figure,
  answers: {
    vars,
    kill: countLoss,
    defaultTalk({ volatile: entry }) {
      if (isBereft()) return [text.griefTalk1, text.griefTalk2, text.griefTalk3];
      if (!isPair()) return [text.loneTalk1, text.loneTalk2, text.loneTalk3];
      return isBlind(entry)
        ? inTurn([text.blindTalk1, text.blindTalk2])
        : inTurn([text.idleTalk1, text.idleTalk2, text.idleTalk3, text.idleTalk4]);
    },
    defaultStatus: ({ volatile: entry }) => {
      if (isTavrinAlong()) return [text.genoStatus1, text.genoStatus2, text.genoStatus3];
      if (entry.sparable) return text.spareStatus;
      return [text.randStatus1, text.randStatus2, text.randStatus3];
    },
    act: {
      dance(answer) {
        const { vars, volatile: entry } = answer;
        const talk = [text.danceTalk1, text.danceTalk2][vars.dances] ?? text.danceTalk3;
        answer.talk = isBereft() ? text.danceGrief : talk;
        vars.dances++;
        if (vars.dances === 1) answer.status = () => text.danceStatus;
        if (vars.dances === 2) befriend('blinkrel', entry);
      },
      stare(answer) {
        if (!isBlind(answer.volatile)) answer.talk = text.stareTalk;
        answer.vars.shut = 2;
        answer.status = () => tellBlind(answer.volatile);
      },
      flirt(answer) {
        if (isBereft()) return;
        answer.talk = text.flirtTalk;
        charm('blinkrel', answer.volatile);
      },
    },
    item: { epiphany: enlighten('blinkrel', () => text.epiphany, countLoss) },
    prestatus(answer) {
      if (isPerishing(answer.volatile)) answer.status = () => text.hurtStatus;
    },
  },
});
