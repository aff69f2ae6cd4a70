// A question with four answers, and ten seconds to pick one.
import { content, sounds } from '#assets';
import { KintarAnimation, KintarHitbox } from '#engine/scene';
import { KintarText } from '#engine/text';
import { battler, box } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { halcyraText } from '../../../text';
import { speakAside } from '../figure';
import { applaud } from '../ratings';
import type { Piece, Show } from './score';

const text = halcyraText.b_opponent_vexalon2;

const WHITE = 0xffffff;
const YELLOW = 0xffff00;
const GREEN = 0x00ff00;
const RED = 0xff0000;

/** How long Vexalon waits, in milliseconds. */
const TIME = 10_000;

const letters = { fontFamily: content.fKorrimono, fontSize: 16, stroke: -1 } as const;

/** By whole pixels of the canvas: letters that lie between them show parts of their neighbors. */
const tremble = () => Math.round(4 * Math.random() - 2) / 2;

/** A button with its answer beside it, further out. */
function button(answer: string, index: number) {
  // Even answers go left and odd ones right. The label is anchored at its inner edge, so a longer
  // answer grows away from the knob.
  const side = index % 2 ? 1 : -1;
  const label = new KintarText({
    ...letters,
    anchor: { x: -side, y: 0 },
    content: answer,
    fill: WHITE,
    position: { x: 20 * side },
  });
  label.on('tick', () => {
    label.offsets[0].set(tremble(), tremble());
  });
  const knob = new KintarAnimation({
    anchor: 0,
    index,
    resources: content.ibcVexalonQuizbutton,
    scale: 0.5,
    tint: GREEN,
  });
  // The first two answers form the upper row: answer 0 sits at (135, 145), answer 3 at (185, 175).
  const position = { x: 160 + 25 * side, y: 160 + (index < 2 ? -15 : 15) };
  return { knob, label, spot: new KintarHitbox({ anchor: 0, objects: [knob, label], position, size: 20 }) };
}

async function ask({ turn }: Show): Promise<void> {
  const question = new KintarText({
    ...letters,
    anchor: { x: 0 },
    content: text.qq(),
    fill: WHITE,
    position: { x: 160, y: box.y1 + 10 },
  });
  const buttons = text.qa().map(button);
  const spots = buttons.map(({ spot }) => spot);
  renderer.attach('menu', question, ...spots);

  // -1 stands for no answer, which is also what findIndex gives while the SOUL touches no button.
  let answer = -1;
  const end = renderer.time + TIME;
  await renderer.when(() => {
    // The buttons are tested before the clock, so a touch on the very tick when time runs out
    // still counts.
    answer = spots.findIndex(spot => battler.SOUL.calculate().detect(spot.calculate()));
    return answer !== -1 || renderer.time >= end;
  });
  // Stored from 1 on, with 0 for silence: the third button has index 2 and is saved as 3.
  SAVE.data.n.state_halcyra_vxoanswer = answer + 1;

  const isAnswered = answer !== -1;
  question.fill = isAnswered ? YELLOW : RED;
  // The knobs vanish, but the labels stay until Vexalon has spoken: the chosen one green and the
  // others yellow, or all of them red if time ran out.
  for (const [index, { knob, label }] of buttons.entries()) {
    knob.alpha.value = 0;
    label.fill = isAnswered ? (index === answer ? GREEN : YELLOW) : RED;
  }
  if (isAnswered) {
    sounds.buhbuhbuhdaadodaa.instance(renderer);
    applaud('smooch', 100);
  } else if (!SAVE.data.b.a_state_wendimoop) {
    sounds.shock.instance(renderer);
    applaud('nosmooch', -100);
  }
  // The same shift by one picks the reply, so q0 is the one for silence.
  await speakAside(turn.volatile)(true, ...[text.q0, text.q1, text.q2, text.q3, text.q4][answer + 1]());
  renderer.detach('menu', question, ...spots);
}

export const quiz: Piece = { height: 90, steps: [ask], width: 282.2 };
