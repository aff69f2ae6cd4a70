// The tower with a game in it, and what Frostello and Gribb make of a good score.
import { content, sounds } from '#assets';
import { held, pictureWith, type Scenes, say, talkWith } from '#content/common/stage';
import {
  haveAllFled,
  isBrumewickWarnedOrDead,
  isKilled,
  isKillingRoute,
  isRescue,
  isTavrinAlong,
} from '#content/common/story/run';
import { KintarText } from '#engine/text';
import { instance, saver } from '#framework';
import { keys, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { ranking, type Scorer } from '../../story/highscores';
import { brumewickText } from '../../text';
import { react } from './reaction';
import { Shooting } from './shooting';

const text = brumewickText.a_brumewick;

const PRIZE = 10_000;

async function playGame(): Promise<void> {
  // The counter goes up only while Tavrin is along. It is compared before it grows, so he speaks
  // at 0 and not from 1 on.
  if (isTavrinAlong() && SAVE.flag.n.ga_tavrinXtower++ < 1) await say(...text.xtowerTemptation);
  const { n } = SAVE.data;
  const shooting = new Shooting();
  renderer.attach('menu', shooting.screen);
  const score = await shooting.play();
  // Kept before it is overwritten, because the table and the vendor both compare the score with
  // the best one before this game.
  const best = n.state_brumewick_xtower;
  n.state_brumewick_xtower = Math.max(best, score);
  await showTable(shooting, score, best);
  renderer.detach('menu', shooting.screen);
  // Has to come before the reward, which sets `s_state_million`: from then on the vendor says
  // nothing, and he would miss the very game that earned it.
  await hearVendor(score, best);
  if (score > 999_999 && !SAVE.data.b.s_state_million) await rewardMillion();
}

/** The player's own row stands out. */
const mark = (name: Scorer, words: string) => (name === 'you' ? `§fill=#fff12e§${words}§fill=#fff§` : words);

/** Shows who has scored most, until the player has seen enough. */
async function showTable({ display }: Shooting, score: number, best: number): Promise<void> {
  const { xtowerHiscoreNames: names, xtowerMessage1, xtowerMessage2, xtowerMessage3 } = text;
  const top = ranking().slice(0, 5);
  // With a best of 1500, a score of 900 gives the second message, 1500 the third and 2000 the
  // first.
  const message = score < best ? xtowerMessage2 : score === best ? xtowerMessage3 : xtowerMessage1;
  display.fontFamily = content.fKorrimono;
  display.fontSize = 16;
  display.spacing = { x: 0, y: 1 };
  // Shows all names for a moment, only to measure how wide their column has to be. Even names
  // outside the top five count.
  display.content = Object.values(names).join('\n');
  const column = display.compute().x;
  display.content = [...top.map(([name]) => mark(name, names[name])), '', message].join('\n');
  await Promise.all([display.alpha.modulate(renderer, 0, 1), display.scale.modulate(renderer, 0, 1)]);
  // Measured anew, since the message may be wider than the names. The text is centred on its
  // position, so its left edge is at minus half the width: with a width of 200 and a column of 80,
  // the points start at -20.
  const { x: width, y: height } = display.compute();
  const scores = new KintarText({
    content: top.map(([name, points]) => mark(name, `  -  ${points}`)).join('\n'),
    position: { x: column - width / 2, y: -height / 2 },
    spacing: { x: 0, y: 1 },
  });
  display.attach(scores);
  // If the points stick out on the right, everything moves left by half of that. With a width of
  // 200 and a right edge at 120, x becomes 150, and the whole reaches from 50 to 270, centred on
  // 160.
  const right = Math.max(width / 2, scores.x + scores.compute().x);
  display.position.set(160 - (right - width / 2) / 2, 120);
  await keys.specialKey.on('down');
}

/** Frostello, the ice-cream vendor, has watched, if he is there. */
async function hearVendor(score: number, best: number): Promise<void> {
  const vendor = pictureWith('s_frostello');
  if (score < 500 || SAVE.data.b.s_state_million || !vendor) return;
  if ([content.ionSFrostello, content.ionSFrostelloShocked].some(look => look === vendor.resources)) return;
  // Marks lines as said, so it must not be called before it is certain that the vendor is there to
  // say them.
  const reaction = react(score, best);
  if (!reaction) return;
  // Remembered now, because the look changes below, while the choice of lines and the way back
  // still depend on it.
  const isSad = vendor.resources === content.ionSFrostelloSad;
  if (isSad) vendor.use(content.ionSFrostelloCurious);
  const lines = text[`frostelloScoreReaction${reaction}${isSad ? 'a' : 'b'}`];
  await talkWith(instance('main', 's_frostello')?.object, 'auto', ...lines);
  if (isSad) vendor.use(content.ionSFrostelloSad);
}

/** Gribb, who held the record, calls. He has left something in the machine. */
async function rewardMillion(): Promise<void> {
  const { b } = SAVE.data;
  // Set before any of the returns, so that the reward is settled even if nobody calls.
  b.s_state_million = true;
  if (isRescue()) return say(...text.xtowerTavrin);
  if (haveAllFled()) return;
  // On the killing route all gold is lost. Otherwise the prize is paid, unless the town is warned
  // or dead or Osbrick was killed; then the gold stays as it is.
  if (isKillingRoute()) saver.gold = 0;
  else if (!isBrumewickWarnedOrDead() && !isKilled('brumewick_osbrick')) saver.gold += PRIZE;
  sounds.phone.instance(renderer);
  await say(...text.xtowerGribb());
}

export const arcade = { xtower: held(playGame) } satisfies Scenes;
