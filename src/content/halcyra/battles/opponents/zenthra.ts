import { content } from '#assets';
import { befriend, charm, checkUp, enlighten, isPerishing, resident } from '#content/common';
import { isTavrinAlong } from '#content/common/story/run';
import { KintarMath } from '#engine/core';
import { FEET, KintarAnimation } from '#engine/scene';
import { battler, box, choicer, type OpponentAnswer } from '#framework';
import { halcyraText } from '../../text';

const text = halcyraText.b_opponent_zenthra;

const vars = {
  /** How many verses Zenthra has had company for. */
  verses: 0,
  danced: false,
};

/** Each verse has one ending that rhymes. Zenthra likes the other one, too, as soon as she has got over it. */
const verses = [
  { ask: text.rapText1, rhyme: 0, talk: text.rhymeTalk1, other: text.soupTalk1, status: text.rapStatus1 },
  { ask: text.rapText2, rhyme: 1, talk: text.rhymeTalk2, other: text.soupTalk2, status: text.rapStatus2 },
];

async function rap(answer: OpponentAnswer<typeof vars>): Promise<void> {
  const { vars, volatile: entry } = answer;
  const verse = verses[vars.verses++];
  if (!verse) {
    await battler.human(...text.rapText3);
    answer.talk = text.rapTalk3;
    return;
  }
  await battler.human(...verse.ask());
  answer.talk = choicer.result === verse.rhyme ? verse.talk : verse.other;
  answer.status = () => verse.status;
  if (vars.verses === verses.length) befriend('zenthra', entry);
}

/** Zenthra's box is as tall as she is. She steps aside while it's open, and sings into it from there. */
function figure(): KintarAnimation {
  const bird = new KintarAnimation({ active: true, anchor: FEET, resources: content.ibcZenthraBody });
  return bird.on('tick', () => {
    bird.position.x = -KintarMath.linear(Math.min(Math.max(box.sy - 65, 0) / 75, 1), 0, 68);
  });
}

/** Zenthra, a bird who has written both halves of every duet. */
export const zenthra = resident('zenthra', {
  acts: [
    ['check', checkUp(text)],
    ['rap', []],
    ['dance', ({ vars }) => (vars.danced ? text.danceTextAgain : text.danceText)],
    ['flirt', () => text.flirtText],
  ],
  assets: [content.ibcZenthraBody, content.ibcZenthraHurt, content.ibbBird, content.ibbBirdfront, content.ibbFeather],
  beaten: content.ibcZenthraHurt,
  df: 4,
  exp: 76,
  g: 60,
  hp: 128,
  mouth: { x: 30, y: -74 },
  name: () => text.name,
  sprite: figure,
  answers: {
    vars,
    defaultTalk: () => [text.idleTalk1, text.idleTalk2, text.idleTalk3, text.idleTalk4],
    defaultStatus: () =>
      isTavrinAlong() ? text.genoStatus : [text.randStatus1, text.randStatus2, text.randStatus3, text.randStatus4],
    act: {
      rap,
      dance(answer) {
        const { vars } = answer;
        answer.talk = vars.danced ? text.danceTalkAgain : text.danceTalk;
        if (!vars.danced) answer.status = () => text.danceStatus;
        vars.danced = true;
      },
      flirt(answer) {
        charm('zenthra', answer.volatile);
        answer.talk = text.flirtTalk;
      },
    },
    item: { epiphany: enlighten('zenthra', () => text.epiphany) },
    prestatus(answer) {
      if (isPerishing(answer.volatile)) answer.status = () => text.hurtStatus;
    },
  },
});
