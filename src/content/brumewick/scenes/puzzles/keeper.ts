// Osbrick beside his puzzles: he shows them, helps with them, and wants to know how the food was.
import { belowBox, comesTo, say, sayBelow, still, walkOff } from '#content/common/stage';
import { isAfterRewind, isBrumewickWarned, isKillingRoute } from '#content/common/story/run';
import type { KintarCharacter } from '#engine/scene';
import { choicer, notifier, player, ultimaFacer, world } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at, hints, outcome } from '#game/story';
import { reaches } from '../../stage';
import { plays } from '../../stage/things';
import { brumewickStates } from '../../states';
import { trueSpaghettiState } from '../../story';
import { brumewickText } from '../../text';
import { enter, listen } from '../brothers/cast';
import { isPastGap } from './boards';

const text = brumewickText.a_brumewick;

/** Osbrick goes on ahead, and fades into the fog. */
export const goAhead = (osbrick: KintarCharacter, x: number): Promise<void> =>
  walkOff(osbrick, () => osbrick.walk(renderer, 4, { x }));

/** Osbrick has left a plate on the road, and waits behind the gate to hear how the food was. */
export async function askAboutSpaghetti(): Promise<void> {
  const { n } = SAVE.data;
  if (isKillingRoute() || n.state_osbrick_spaghet >= outcome.osbrick_spaghet.shared) return;
  if (isBrumewickWarned()) {
    n.state_osbrick_spaghet = outcome.osbrick_spaghet.refused;
    return;
  }
  const osbrick = enter('osbrick', [565, 80], 'right');
  if (await reaches(osbrick.x - 50)) await still(() => hearAboutSpaghetti(osbrick));
}

async function hearAboutSpaghetti(osbrick: KintarCharacter): Promise<void> {
  const { n } = SAVE.data;
  // Out from between the hedge and the gate's post.
  if (player.y < 72) await player.walk(renderer, 3, { y: 80 });
  player.face = 'right';
  await notifier(osbrick, false, 45);
  osbrick.face = 'left';
  const carried = SAVE.storage.inventory.contents.includes('spaghetti');
  const isGone = !carried && trueSpaghettiState() === outcome.brumewick_spaghetti.taken;
  await say(...(carried ? text.osbrspaghet1a() : text.osbrspaghet1(isGone)));
  const answer = choicer.result;
  n.state_osbrick_spaghet = isGone || answer === 1 ? outcome.osbrick_spaghet.refused : outcome.osbrick_spaghet.shared;
  await say(...(answer === 1 ? text.osbrspaghet2b : text.osbrspaghet2a));
  void goAhead(osbrick, 590);
  if (!SAVE.data.b.oops) await say(...text.truetext.osbrick1);
}

/** How low the camera can be without cutting off Osbrick's head when he stands above his second board. */
const LOWEST = 95;

/** Osbrick shows his second board, and stays to see the player solve it. */
export async function showSecondBoard(): Promise<void> {
  const { n } = SAVE.data;
  if (n.plot >= at.moreChipsSolved || isBrumewickWarned()) return;
  const isNew = n.plot < at.moreChips;
  const osbrick = enter('osbrick', isNew ? [120, 100] : [230, 25], isNew ? 'left' : 'down');
  listen(osbrick, plays('osbrsinter'));
  brumewickStates.room('s_puzzle2').osbrs = osbrick;
  if (isNew) void introduceBoard(osbrick);
  if (!isAfterRewind() && (await comesTo(() => n.plot >= at.moreChipsSolved))) await still(() => congratulate(osbrick));
}

async function introduceBoard(osbrick: KintarCharacter): Promise<void> {
  if (await reaches(60)) await still(() => showBoard(osbrick));
}

async function showBoard(osbrick: KintarCharacter): Promise<void> {
  const { n } = SAVE.data;
  n.plot = at.moreChips;
  player.face = 'right';
  await sayBelow(...text.osbrpuzzle1);
  if (isAfterRewind()) {
    n.plot = at.moreChipsSolved;
    world.nootflags.add('s_puzzle2');
    await osbrick.walk(renderer, 4, { x: 180 });
    await renderer.pause(850);
    osbrick.face = 'left';
    await renderer.pause(1250);
    await sayBelow(...text.osbrpuzzle1b);
    void goAhead(osbrick, 490);
  } else {
    await osbrick.walk(renderer, 4, { x: 230 }, { y: 25 });
    osbrick.face = 'down';
    await renderer.pause(850);
    const { y } = game.camera.position.clamp(...renderer.region);
    await belowBox(() => sayBelow(...text.osbrpuzzle1a), Math.max(0, y - LOWEST));
  }
}

async function congratulate(osbrick: KintarCharacter): Promise<void> {
  const { osbrpuzzle2a: alone, osbrpuzzle2b: helped, osbrpuzzle2c: told } = text;
  const share = [alone, helped, helped, helped, told][SAVE.data.n.plot_puzzlecheck];
  osbrick.face = 'right';
  // Osbrick stands to the left of the last tower, which would stick out of the child's head.
  await player.walk(renderer, 3, { y: 44 }, { x: 264 });
  player.face = 'left';
  await say(...text.osbrpuzzle2, ...share, ...text.osbrpuzzle2d);
  osbrick.metadata.barrier = osbrick.metadata.interact = false;
  void walkOff(osbrick, () => osbrick.walk(renderer, 4, { x: 490, y: 100 }));
}

/** Osbrick helps, and looks out over his board again, or at the tree that is his third hint. */
export async function help(): Promise<void> {
  const osbrick = brumewickStates.room('s_puzzle2').osbrs!;
  await giveHint(osbrick);
  osbrick.face = SAVE.data.n.plot_puzzlecheck === hints.third ? 'right' : 'down';
}

/** Osbrick gives three hints, each a little bigger, and then the answer, if the player really wants it. */
async function giveHint(osbrick: KintarCharacter): Promise<void> {
  const { n } = SAVE.data;
  const lookAtPlayer = () => {
    osbrick.face = ultimaFacer(osbrick);
  };
  /** The one behind which the switch hangs. */
  const lookAtTree = () => {
    osbrick.face = 'right';
  };
  lookAtPlayer();
  if (n.plot_puzzlecheck < hints.second) {
    await say(...(n.plot_puzzlecheck === hints.none ? text.osbrsolu1 : text.osbrsolu2));
    n.plot_puzzlecheck++;
  } else if (n.plot_puzzlecheck < hints.answer) {
    const isNew = n.plot_puzzlecheck === hints.second;
    if (isNew) {
      lookAtTree();
      await say(...text.osbrsolu3);
      lookAtPlayer();
    }
    n.plot_puzzlecheck = hints.third;
    await say(...text.osbrsolu3a());
    if (choicer.result === 0) {
      await say(...text.osbrsolu3a1());
      n.plot_puzzlecheck = hints.answer;
    } else if (isNew) {
      lookAtTree();
      await say(...text.osbrsolu3a2);
    }
  } else await say(...(isPastGap() ? text.osbrsolu5 : text.osbrsolu4));
}
