// Halls in which light has to be led to its mark: push the pylons, throw the switch, watch how far it comes.
import { sounds } from '#assets';
import { picture } from '#content/common';
import { drawBeam, drawGleam, lamp, looks } from '#content/common/beams';
import { announceWay, fadeAway, held, lookAway, type Scenes, say, skipPuzzle } from '#content/common/stage';
import { isKillingRoute, isOsbrickDoomed, killCount } from '#content/common/story/run';
import { KintarUtils } from '#engine/core';
import { KintarHitbox, KintarObject } from '#engine/scene';
import { choicer, instance, temporary, world } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at, evening } from '#game/story';
import { foundryText } from '../../text';
import { type PuzzleRoom, puzzles } from './hall';
import { pylonsHere } from './pylon';
import { beamcast, failPuzzle, type Layout, layoutOf, passPuzzle, prepareTrace } from './show';

const text = foundryText.a_foundry;

const isSolved = (room: PuzzleRoom) => SAVE.data.n.plot >= puzzles[room].solved;

/** Throws the switch where the player can see what comes of it. */
const tryLight = (room: PuzzleRoom): Promise<void> =>
  lookAway(async camera => {
    const { view } = puzzles[room];
    const start = camera.position.value();
    await camera.look(400, view, view);
    await throwSwitch(room);
    await camera.look(400, start, start);
  });

/** Lets the light out, and sees where it ends. */
async function throwSwitch(room: PuzzleRoom): Promise<void> {
  const handle = instance('main', `${room}_switch`)!.picture;
  handle.index = 1;
  sounds.noise.instance(renderer);
  const trace = prepareTrace(pylonsHere());
  const { anims, discovery, mirrors, overs, rects } = trace;
  const ends = await Promise.all(puzzles[room].lamps.map(lamp => beamcast(trace, lamp, 'down', true)));
  const isLed = ends.every(Boolean);
  if (isLed && discovery.length === mirrors.length) {
    await passPuzzle(rects, anims);
    SAVE.data.s[`state_foundry_${room}`] = KintarUtils.serialize(layoutOf(trace));
    SAVE.data.n.plot = puzzles[room].solved;
    announceWay();
  } else {
    await failPuzzle(rects, anims, isLed);
    renderer.detach('main', ...overs);
  }
  handle.index = 0;
}

/** What the switch does when the player throws it, and when Bimm does in a scene. */
const puzzleSwitch =
  (room: PuzzleRoom, words: () => string[]) =>
  (from?: string): Promise<void> | undefined => {
    if (isSolved(room)) return held(() => say(...words()))() as Promise<void>;
    return from === 'cutscene' ? throwSwitch(room) : (held(() => tryLight(room))() as Promise<void>);
  };

/** Whether the player has the number of Osbrick, who knows the code. */
const knowsOsbrick = () => SAVE.data.n.plot_date > evening.inHisRoom && !isOsbrickDoomed();

/** A player who knows the code can do without the pylons. */
async function enterCode(): Promise<void> {
  if (isSolved('f_puzzle3')) return say(...text.quicksolve3());
  await say(...text.quicksolve4);
  if (!SAVE.data.b.f_state_password) return say(...(knowsOsbrick() ? text.quicksolve5 : text.quicksolve5x));
  await say(...text.quicksolve6());
  if (choicer.result !== 0) return say(...text.quicksolve7);
  SAVE.data.b.f_state_quicksolve = true;
  SAVE.data.n.plot = at.thirdBeams;
  announceWay();
  await renderer.pause(1650);
  return say(...text.quicksolve8);
}

export const beams = {
  puzzle1: puzzleSwitch('f_puzzle1', () => text.puzzle1switch()),
  puzzle2: puzzleSwitch('f_puzzle2', () => text.puzzle2switch()),
  puzzle3: puzzleSwitch('f_puzzle3', () => text.puzzle3switch()),
  quicksolve: held(enterCode),
} satisfies Scenes;

/** Whether Bimm solves the hall: only the third one, and only for a player who has killed fewer than 30. */
export const hasHelp = (room: PuzzleRoom): boolean =>
  room === 'f_puzzle3' && !isSolved(room) && !isKillingRoute() && killCount() < 30;

/** Puts two pylons of the third hall into place, so that Bimm only has to push the last one. */
function prepare(): void {
  Object.assign(SAVE.data.n, {
    state_foundry_puzzlepylon3Ax: 610,
    state_foundry_puzzlepylon3Ay: 200,
    state_foundry_puzzlepylon3Dx: 790,
    state_foundry_puzzlepylon3Dy: 200,
  });
}

/** Sets up a hall: pylons that can be pushed and a shut way on, or the light as it has been led. */
export const enterHall = (room: PuzzleRoom) => () => {
  const { gate, solved } = puzzles[room];
  if (hasHelp(room)) prepare();
  else skipPuzzle(room, solved);
  const pylons = pylonsHere();
  const isSkipped = world.nootflags.has(room) || (room === 'f_puzzle3' && SAVE.data.b.f_state_quicksolve);
  for (const pylon of pylons) pylon.lamp.index = isSolved(room) && !isSkipped ? lamp.lit : lamp.dark;
  if (isSolved(room)) {
    showLayout(room);
    return;
  }

  const door = new KintarObject({ position: { x: gate.x, y: gate.y }, priority: 8000 });
  door.attach(
    picture(gate.picture),
    new KintarHitbox({ metadata: { barrier: true }, position: { y: 80 }, size: { x: 20, y: gate.height } }),
  );
  temporary(door, 'main');

  const watch = new KintarObject();
  watch.on('tick', () => {
    if (isSolved(room)) {
      renderer.detach('main', watch);
      door.objects = door.objects.slice(0, 1);
      void fadeAway(door, 500);
    } else if (game.movement) for (const pylon of pylons) pylon.yield(pylons.filter(other => other !== pylon));
  });
  temporary(watch, 'main');
};

function showLayout(room: PuzzleRoom): void {
  const [beams, gleams] = KintarUtils.parse<Layout>(SAVE.data.s[`state_foundry_${room}`], [[], []]);
  for (const [index, beam] of beams.entries()) {
    const shown = drawBeam(beam, index === 0);
    shown.fill = looks.solved.color;
    temporary(shown, 'main');
  }
  for (const gleam of gleams) temporary(drawGleam(gleam), 'main');
}
