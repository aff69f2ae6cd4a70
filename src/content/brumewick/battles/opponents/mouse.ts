/*
 * Runs an opponent whose mood hangs on two counters, remind and disown, and on the entry's
 * sparable flag. Questions raise remind until the mask falls and the mouse is befriended; pulling
 * sets remind back, and a repeated pull spares the opponent instead. The acts write their reply
 * into the answer's talk and status, while the default lines are picked by sparable first and then
 * by remind or the route.
 */
import { content, sounds } from '#assets';
import { befriend, charm, checkUp, isPerishing, resident } from '#content/common';
import { whiteout } from '#content/common/stage';
import { isTavrinAlong } from '#content/common/story/run';
import { FEET, KintarAnimation } from '#engine/scene';
import { battler, type OpponentAnswer, oops } from '#framework';
import { renderer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { brumewickText } from '../../text';

const text = brumewickText.b_opponent_mouse;

const vars = {
  /** How many questions have reminded it of itself; at two it knows. */
  remind: 0,
  /** How often the player has pulled at the mane. */
  disown: 0,
};

type Answer = OpponentAnswer<typeof vars>;

/** In a flash of white, the mask comes down. */
async function unmask(entry: BattleEntry): Promise<void> {
  await whiteout({ fall: 300, priority: 1000, rise: 300 }, async () => {
    sounds.upgrade.instance(renderer);
    await renderer.pause(300);
    // The running figure is swapped here, because the sprite function below picks the head or the
    // body only when it builds a figure.
    entry.figureAs(KintarAnimation).reset().use(content.ibcMouseHead).enable();
  });
  await renderer.pause(1000);
}

async function askTrivia(answer: Answer): Promise<void> {
  const { vars, volatile: entry } = answer;
  // Two questions without a first pull between them reach the unmasking. Later ones only tell
  // act_direct3 and leave talk and status alone.
  switch (vars.remind) {
    case 0:
      vars.remind = 1;
      await battler.human(...text.act_direct);
      answer.talk = [text.remindTalk1, text.remindTalk2];
      answer.status = () => text.remindStatus;
      return;
    case 1:
      vars.remind = 2;
      await battler.human(...text.act_direct2);
      await unmask(entry);
      befriend('mouse', entry);
      answer.talk = text.remindTalk3;
      return;
    default:
      await battler.human(...text.act_direct3);
  }
}

async function pluck(answer: Answer): Promise<void> {
  const { target, vars, volatile: entry } = answer;
  if (vars.remind === 2) return battler.human(...text.act_disown3);
  // The old count is compared: the first pull sees 0 and goes on below, leaving 1, so the second
  // sees 1 and spares the mouse. Pulls after the unmasking return earlier and aren't counted.
  if (vars.disown++ > 0) {
    await battler.human(...text.act_disown2);
    oops();
    entry.sparable = true;
    battler.spare(target);
    return;
  }
  // The questions start over. Trivia, pluck, trivia, trivia takes remind through 1, 0, 1 and 2, so
  // the mask falls at the third question.
  vars.remind = 0;
  await battler.human(...text.act_disown);
  answer.talk = text.disownTalk1;
  answer.status = () => text.disownStatus;
}

/** The mouse has forgotten that it is one, until it is asked the right questions. */
export const mouse = resident('mouse', {
  acts: [
    ['check', checkUp(text, 'flirted')],
    ['pluck', []],
    ['trivia', []],
    ['flirt', () => text.act_flirt],
  ],
  assets: [
    content.ibcMouseHead,
    content.ibcMouseBody,
    content.ibcMouseHurt,
    content.ibbMouse,
    content.ibbCheese,
    content.ibbFrogstar,
    content.asUpgrade,
    content.asArrow,
    content.asBomb,
    content.asSqueak,
  ],
  df: 3,
  exp: 35,
  g: 25,
  beaten: content.ibcMouseHurt,
  hp: 114,
  mouth: { x: 22, y: -55 },
  name: () => text.name,
  sprite: ({ sparable }) =>
    new KintarAnimation({
      active: true,
      anchor: FEET,
      resources: sparable ? content.ibcMouseHead : content.ibcMouseBody,
    }),
  answers: {
    vars,
    defaultTalk({ vars, volatile: entry }) {
      if (entry.sparable) return [text.safeTalk1, text.safeTalk2];
      return vars.remind > 0
        ? [text.idleTalk1, text.idleTalk2, text.idleTalk3, text.idleTalk4]
        : [text.initTalk1, text.initTalk2, text.initTalk3, text.initTalk4];
    },
    defaultStatus({ volatile: entry }) {
      if (entry.sparable) return [text.safeStatus, text.safeStatus2];
      if (isTavrinAlong()) return [() => text.genoStatus, () => text.genoStatus2];
      return [() => text.randStatus1, () => text.randStatus2, () => text.randStatus3, () => text.randStatus4];
    },
    act: {
      pluck,
      trivia: askTrivia,
      flirt(answer) {
        answer.talk = answer.volatile.sparable ? text.flirtTalk2 : text.flirtTalk;
        // Before the mouse is sparable, flirting changes its talk but doesn't charm it.
        if (answer.volatile.sparable) charm('mouse', answer.volatile);
      },
    },
    prestatus(answer) {
      // A status set on the answer earlier gives way to the hurt one.
      if (isPerishing(answer.volatile)) answer.status = () => text.hurtStatus;
    },
  },
});
