/*
 * Builds Fulgrin for a battle: a moving picture, a text for each act and the notes that carry its
 * progress. The texts are picked from the notes, while the handlers under answers change those
 * notes and set what it says and shows next. Two paths end in befriend: inquire sets read, so that
 * the next burn succeeds, or burn is chosen twice without it. Water and flirt have no part in that
 * progress.
 */
import { content } from '#assets';
import { befriend, charm, checkUp, enlighten, isPerishing, resident } from '#content/common';
import { isTavrinAlong } from '#content/common/story/run';
import { KintarAnimation, KintarSprite } from '#engine/scene';
import { type OpponentAnswer, sineWaver } from '#framework';
import { renderer } from '#game/core';
import { halcyraText } from '../../text';
import { runFromOld } from '../relics';

const text = halcyraText.b_opponent_fulgrin;

const vars = {
  /** Whether Fulgrin knows what it's tied to, and how often it has been told to burn. */
  read: false,
  burns: 0,
  /** Whether it has gone off, and whether water has been poured on it. */
  done: false,
  wet: false,
};

type Answer = OpponentAnswer<typeof vars>;

/** Six rings of rope that hop after each other, two loose ends and a burning head. */
function figure(): KintarSprite {
  const start = renderer.time;
  // The minus and the absolute value fold the wave, so a part only rises from its place and hops
  // twice in each 2000 ms.
  const hop = (reach: number, phase = 0) => -Math.abs(sineWaver(start, 2000, reach, -reach, phase));
  const rings = Array.from({ length: 6 }, (_, index) => {
    const ring = new KintarAnimation({ anchor: { x: 0, y: -1 }, index, resources: content.ibcFulgrinRing });
    return ring.on('tick', () => {
      // Reach grows from 8.75 for the first ring to 16.25 for the sixth, and the phase shifts a
      // little with each, so the hops run through the rope instead of lifting it as one block.
      ring.position.y = hop(8 + 1.5 * (index + 0.5), -0.05 - 0.005 * index);
    });
  });
  // Side mirrors place, scale and rotation together; changing one alone would make the two ends
  // differ.
  const ends = [1, -1].map(side => {
    const end = new KintarSprite({
      anchor: { x: -0.5, y: -3 / 13 },
      frames: [content.ibcFulgrinDrip],
      position: { x: 6.5 * side, y: 43 },
      scale: { x: side, y: 1 },
    });
    return end.on('tick', () => {
      end.position.y = 43 + hop(8);
      end.rotation.value = Math.abs(sineWaver(start, 2000, 25, -25)) * side;
    });
  });
  const head = new KintarAnimation({ active: true, anchor: 0, resources: content.ibcFulgrinHead });
  head.on('tick', () => {
    // The rings' reach carried on to a seventh place: 8 + 1.5 * 6.5 = 17.75. This keeps the head
    // ahead of the last ring's 16.25.
    head.position.y = -16 + hop(17.75, -0.0825);
    head.rotation.value = sineWaver(start, 2000 / 1.5, -4, 4, 1 / 8);
  });
  return new KintarSprite({ objects: [...rings, ...ends, head], position: { y: -50 } });
}

/** Fulgrin burns once it knows that nothing will explode, or when the player stays with it. */
function burn(answer: Answer): void {
  const { vars, volatile: entry } = answer;
  // Counted before the cases below, so a first burn sees 1 and a second sees 2, which passes even
  // when read is false.
  vars.burns++;
  if (vars.done) answer.talk = text.burnTalk4;
  else if (vars.read || vars.burns > 1) {
    answer.talk = vars.read ? text.burnTalk2 : text.burnTalk3;
    answer.status = () => text.glitterStatus;
    // From here on only burnTalk4 is reached, so befriend runs once for these notes.
    vars.done = true;
    befriend('fulgrin', entry);
  } else {
    answer.talk = text.burnTalk1;
    answer.status = () => text.burnStatus;
  }
}

/** A fuse that has never gone off, for fear of what it may be tied to. */
export const fulgrin = resident('fulgrin', {
  acts: [
    ['check', checkUp(text)],
    ['inquire', ({ vars }) => (vars.read ? text.inquireText2 : text.inquireText1)],
    [
      'burn',
      ({ vars }) => {
        // These cases pair with the talks in burn as long as the notes still stand as they did
        // before it counts: burns at 1 gives burnText3, and burn then makes it 2 and picks
        // burnTalk3.
        if (vars.done) return text.burnText4;
        if (vars.read) return text.burnText2;
        return vars.burns ? text.burnText3 : text.burnText1;
      },
    ],
    ['water', ({ vars }) => (vars.wet ? text.waterText2 : text.waterText1)],
    ['flirt', () => text.flirtText],
  ],
  assets: [
    content.ibcFulgrinDrip,
    content.ibcFulgrinHead,
    content.ibcFulgrinHurt,
    content.ibcFulgrinRing,
    content.ibbFulgrinbom,
    content.ibbFulgrinbomb,
    content.ibbFulgrinfire,
    content.ibbRope,
    content.asBomb,
  ],
  beaten: content.ibcFulgrinHurt,
  df: 3,
  exp: 68,
  g: 48,
  hp: 110,
  metadata: { reactOld: true },
  mouth: { x: 20, y: -70 },
  name: () => text.name,
  sprite: figure,
  answers: {
    vars,
    defaultTalk: () => [text.idleTalk1, text.idleTalk2, text.idleTalk3, text.idleTalk4],
    defaultStatus({ vars }) {
      if (isTavrinAlong()) return text.genoStatus;
      const progress = vars.done ? text.glitterStatus : vars.read ? text.inquireStatus : text.randStatus1;
      return [progress, text.randStatus2, text.randStatus3, text.randStatus4];
    },
    act: {
      inquire(answer) {
        if (answer.vars.read) return;
        answer.vars.read = true;
        answer.talk = text.inquireTalk;
        // Fulgrin may have burned without being asked; then its status must not fall back from
        // glittering.
        if (!answer.vars.done) answer.status = () => text.inquireStatus;
      },
      burn,
      water(answer) {
        if (answer.vars.wet) return;
        answer.vars.wet = true;
        answer.talk = text.waterTalk;
        answer.status = () => text.darkStatus;
      },
      flirt(answer) {
        charm('fulgrin', answer.volatile);
        answer.talk = text.flirtTalk;
      },
    },
    item: { epiphany: enlighten('fulgrin', () => text.epiphany), ...runFromOld(() => text.relics) },
    prestatus(answer) {
      if (isPerishing(answer.volatile)) answer.status = () => text.hurtStatus;
    },
  },
});
