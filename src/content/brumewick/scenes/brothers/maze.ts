// Osbrick's maze of fire, in which nobody is supposed to get burned. Gribb lights it.
import { content, music, sounds } from '#assets';
import { characters, hornkin } from '#content/common';
import { atCues, comedy, fadeOut, say, still, walkOff } from '#content/common/stage';
import { isBrumewickWarned, isKillingRoute } from '#content/common/story/run';
import type { KintarCharacter } from '#engine/scene';
import { antifreeze, choicer, notifier, player } from '#framework';
import { game, renderer, speech } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { interlude, osbrickEmotes, reaches } from '../../stage';
import { brumewickStates } from '../../states';
import { brumewickText } from '../../text';
import { enter } from './cast';
import { feelFire, layFire } from './fire';

const text = brumewickText.a_brumewick;

export async function enterMaze(): Promise<void> {
  layFire();
  if (SAVE.data.n.plot >= at.maze) return;
  if (isKillingRoute()) await missBrother();
  else if (isBrumewickWarned()) await showMazeAlone();
  else await showMaze();
}

/** How long the brothers watch the player stand there without a word. */
const PATIENCE = 5000;

/** How far the player can turn back before they are called. */
const BACK = 25;
/** A player to the left of this still stands before the fire. */
const START = 100;
/** A player to the right of this has come through the maze. */
const END = 240;
/** A player who stands higher up than this would be hidden behind Gribb. */
const FRONT = 110;

interface Watchers {
  /** What the brothers do once they have said something. */
  calm?: () => void;
  /** What the brothers say to a player who waits before the fire. */
  remarks?: readonly string[][];
}

/** The child is on their own with the fire, until they have come through it or a flame has got them. */
async function letThrough({ calm = () => {}, remarks = [] }: Watchers): Promise<void> {
  const maze = brumewickStates.room('s_maze');
  let patience = renderer.time + PATIENCE;
  let isOver = false;

  const callBack = async () => {
    patience = Infinity;
    await say(...text.maze6());
    patience = renderer.time + 3000;
    calm();
    player.position.x = Math.max(player.x + 3, BACK);
    player.face = 'right';
  };
  const watch = () => {
    feelFire();
    if (game.movement && player.x < BACK) void callBack();
  };
  const remark = async () => {
    for (const lines of remarks) {
      await renderer.when(() => isOver || (renderer.time > patience && game.movement && player.x < START));
      if (isOver) return;
      await say(...lines);
      calm();
      patience = renderer.time + PATIENCE;
    }
  };

  renderer.on('tick', watch);
  void remark();
  await renderer.when(() => maze.fail || player.x > END);
  isOver = true;
  renderer.off('tick', watch);
  // Whatever is being said is heard to the end.
  await renderer.when(() => game.movement);
  SAVE.data.b.osbrick_fire = maze.fail === true;
  SAVE.data.n.plot = at.maze;
  sounds.noise.instance(renderer);
  maze.ablaze = false;
}

async function light(): Promise<void> {
  const maze = brumewickStates.room('s_maze');
  maze.fail = false;
  await renderer.pause(450);
  sounds.noise.instance(renderer);
  maze.ablaze = true;
  await renderer.pause(850);
}

/** What is said when it is over. */
const verdict = () => (SAVE.data.b.osbrick_fire ? text.maze8 : text.maze9);

/** A child who has come out behind Gribb steps forward. */
async function comeForward(): Promise<void> {
  if (player.x <= END || player.y >= FRONT) return;
  await player.walk(renderer, 3, { y: FRONT });
  player.face = 'right';
}

async function farewell(): Promise<void> {
  const { gribb3, gribb4 } = text.truetext;
  if (!SAVE.data.b.oops) await say(...(SAVE.data.b.osbrick_fire ? gribb3 : gribb4));
}

async function showMaze(): Promise<void> {
  const loading = content.amOsbrick.load();
  const gribb = enter('gribb', [258, 84], 'right');
  const osbrick = enter('osbrick', [291, 110], 'right');
  if (!(await reaches(50))) return;

  const act = osbrickEmotes(osbrick);
  const calm = () => act('x1');
  await interlude(async letGo => {
    await renderer.pause(450);
    gribb.face = osbrick.face = 'left';
    await antifreeze([loading, renderer.pause(850)]);
    const song = music.osbrick.instance(renderer);
    await atCues(act, async () => {
      await present(gribb, calm);
      letGo();
      await letThrough({ calm, remarks: text.maze7 });
    });
    await still(async () => {
      await comeForward();
      await atCues(act, () => judge(osbrick, calm));
      speech.targets.clear();
      void fadeOut(song, 1000).then(() => content.amOsbrick.unload());
      await leaveTwice(osbrick, gribb);
      await farewell();
    });
  });
}

async function present(gribb: KintarCharacter, calm: () => void): Promise<void> {
  await say(...text.maze1());
  await say(...(choicer.result === 0 ? text.maze2a : text.maze2b), ...text.maze3);
  calm();
  await light();
  await say(...text.maze3a);
  gribb.preset = characters.gribbSpecial;
  gribb.face = 'down';
  await comedy({ x: gribb.x, y: gribb.y - 20 }, 450);
  await say(...text.maze4);
  calm();
  gribb.preset = characters.gribb;
  gribb.face = 'left';
  await say(...text.maze5());
  calm();
}

async function judge(osbrick: KintarCharacter, calm: () => void): Promise<void> {
  await say(...verdict());
  // Osbrick has to see whether Gribb has seen it, too.
  calm();
  await renderer.pause(450);
  osbrick.face = 'right';
  await renderer.pause(650);
  osbrick.face = 'left';
  await renderer.pause(850);
  await say(...text.maze10());
  calm();
}

/** Osbrick has one more thing to say. */
async function leaveTwice(osbrick: KintarCharacter, gribb: KintarCharacter): Promise<void> {
  await osbrick.walk(renderer, 4, { x: 340 });
  await renderer.pause(1000);
  osbrick.preset = characters.osbrickMad;
  await osbrick.walk(renderer, 2, { x: 300 });
  osbrick.face = 'left';
  await renderer.pause(850);
  await say(...text.maze11);
  await Promise.all([osbrick, gribb].map(brother => brother.walk(renderer, 4, { x: 340 })));
  renderer.detach('main', osbrick, gribb);
}

/** Gribb has seen to it that Osbrick isn't here. */
async function showMazeAlone(): Promise<void> {
  const loading = content.amMuscle.load();
  const gribb = enter('gribb', [270, 100], 'right');
  if (!(await reaches(50))) return;

  await interlude(async letGo => {
    await renderer.pause(450);
    gribb.face = 'left';
    await antifreeze([loading, renderer.pause(850)]);
    const song = music.muscle.instance(renderer);
    await say(...text.maze1());
    await light();
    await say(...text.maze5());
    letGo();
    await letThrough({});
    await still(async () => {
      await say(...verdict());
      await renderer.pause(850);
      await say(...text.maze10());
      void fadeOut(song, 1000).then(() => content.amMuscle.unload());
      await gribb.walk(renderer, 3, { x: 340 });
      renderer.detach('main', gribb);
      await farewell();
    });
  });
}

/** Osbrick is at his post, and nobody lights the fire. */
async function missBrother(): Promise<void> {
  const loading = content.amOsbrick.load();
  const osbrick = enter('osbrick', [270, 100], 'right', 'osbrickStark');
  if (!(await reaches(50))) return;

  await interlude(async () => {
    if (SAVE.flag.n.ga_tavrin9++ < 1) {
      await renderer.pause(850);
      await say(...text.genotext.tavrin9);
    }
    await renderer.pause(450);
    hornkin.face = 'right';
    await antifreeze([loading, notifier(osbrick, true, 45)]);
    osbrick.face = 'left';
    const song = mourningSong();
    await renderer.pause(1250);
    await say(...text.genotext.osbrickSolo1a);
    void fadeOut(song, 1500).then(() => content.amOsbrick.unload());
    leave(osbrick);
    await renderer.pause(1650);
    await say(...text.genotext.tavrin10());
    SAVE.data.n.plot = at.maze;
  });
}

function leave(osbrick: KintarCharacter): void {
  void walkOff(osbrick, () => osbrick.walk(renderer, 4, { x: 310 }));
}

/** Osbrick's own tune, at a third of its pace. */
export function mourningSong() {
  const song = music.osbrick.instance(renderer);
  song.rate.value = 0.325;
  return song;
}
