// Sullimoop plays for everybody who is left in the Outlands.
import { content, music, sounds } from '#assets';
import { characters } from '#content/common';
import {
  blackout,
  type Camera,
  fadeOut,
  lookAway,
  pictureWith,
  Spotlight,
  sayAbove,
  sayBelow,
  tagged,
} from '#content/common/stage';
import { type KintarAnimationResources, KintarInventory } from '#engine/assets';
import { FEET, KintarAnimation, type KintarCharacter, KintarSprite } from '#engine/scene';
import { character, player, quickresume, teleport, world } from '#framework';
import { game, renderer } from '#game/core';
import { outlandsText } from '../text';

const FADE = 1250;
/** Where the camera stands. */
const HALL = 210;

/** Who listens, and from where. */
const listeners = {
  morvena: [140, 256, content.iocMorvenaUp],
  plugbelly: [232, 246, content.ionOPlugbellyBack],
  salesman: [88, 245, content.ionOSteaksalesmanBack],
  pellaya: [190, 245, content.ionOPellayaBack],
  mutelo: [235, 112, content.ionOMuteloBack],
  yorv: [108, 280, content.ionOYorvBack],
  tadrook: [210, 277, content.ionOTadrookBack],
  pobbet: [164, 290, content.ionOPobbetBack],
  lavvik: [234, 336, content.ionOLavvikBack],
} as const;

type Listener = keyof typeof listeners;

/** Seconds into the piece at which a listener can't sit still anymore, the line said then, and who it is. */
const beats = [
  [5, 'c1', 'pellaya'],
  [10, 'c2', 'plugbelly'],
  [21, 'c3', 'salesman'],
  [30, 'c4', 'mutelo'],
  [35, undefined, 'pobbet'],
] as const satisfies readonly (readonly [at: number, line: string | undefined, who: Listener])[];

function seat(name: Listener): KintarSprite {
  const [x, y, picture] = listeners[name];
  const place = { anchor: FEET, position: { x, y }, priority: y };
  if (!('data' in picture)) return new KintarSprite({ ...place, frames: [picture] });
  return new KintarAnimation({ ...place, active: name === 'lavvik', resources: picture as KintarAnimationResources });
}

/** How dark the hall is while the listeners dance, and when they have stopped: factors on the darkness at the start. */
const [DANCE, HUSH] = [0.2, 0.55];

/** How far the stage sinks for Mutelo, who looks on from above it, and for words at the top. */
const SINK = { mutelo: 16, words: 55 };

/** Lets everybody move as the piece goes on, and be seen at it. Done when it has ended. */
async function perform(
  table: KintarSprite | undefined,
  audience: Readonly<Record<Listener, KintarSprite>>,
  light: Spotlight,
  sink: (depth: number) => void,
) {
  const { supervisor } = outlandsText.a_outlands;
  const start = renderer.time;
  const reached = (seconds: number) => renderer.when(() => renderer.time - start > 1000 * seconds);
  for (const [at, line, who] of beats) {
    await reached(at);
    void light.alpha.modulate(renderer, FADE, DANCE);
    if (who === 'mutelo') sink(SINK.mutelo);
    if (line) await sayBelow(...supervisor[line]);
    audience[who].enable();
  }
  await reached(49);
  void light.alpha.modulate(renderer, FADE, HUSH);
  for (const listener of Object.values(audience)) {
    listener.reset();
    await renderer.pause(66);
  }
  await reached(51);
  table?.disable();
  await reached(53);
}

/** Takes the child to the party room and plays the concert. Afterwards the child is still there, and can walk about. */
export async function playConcert(morvena: KintarCharacter): Promise<void> {
  await lookAway(camera => watchConcert(morvena, camera));
  pictureWith('w_djtable')?.reset();
  void renderer.alpha.modulate(renderer, 300, 1);
  quickresume(true);
}

async function watchConcert(morvena: KintarCharacter, camera: Camera): Promise<void> {
  const { supervisor } = outlandsText.a_outlands;
  const guests = new KintarInventory(
    content.iocSullimoopBody,
    ...Object.values(listeners).map(([, , picture]) => picture),
  );
  guests.name = 'djAssets';
  const arriving = guests.load();
  const tuning = content.amDjbeat.load();
  void fadeOut(game.music, FADE);
  const { residents, seats, sullimoop } = await blackout({ fall: FADE, rise: FADE }, async () => {
    renderer.detach('main', morvena);
    world.cutscene_override = true;
    await Promise.all([renderer.pause(850), teleport('w_party', 'down', 0, 0, world)]);
    world.cutscene_override = false;
    const residents = [...tagged('w2_steaksalesman'), ...tagged('w_bpatron')];
    await sayBelow(...supervisor.a);
    for (const resident of residents) resident.alpha.value = 0;
    player.position.set(180, 178);
    player.face = 'down';
    camera.position.set(0, HALL);
    await arriving;
    const seats = Object.fromEntries(Object.keys(listeners).map(name => [name, seat(name as Listener)])) as Record<
      Listener,
      KintarSprite
    >;
    renderer.attach('main', ...Object.values(seats));
    return { residents, seats, sullimoop: character('sullimoop', characters.sullimoop, { x: 140, y: 162 }, 'down') };
  });
  await renderer.pause(850);

  const light = new Spotlight({ at: { x: 132, y: 70 }, radii: { x: 60, y: 45 } });
  renderer.attach('menu', light);
  sounds.noise.instance(renderer);
  await renderer.pause(FADE);
  // Words at the top would hide the stage, if it didn't sink, and its light with it.
  const sink = (depth: number) => {
    void camera.look(450, { y: HALL - depth });
    void light.position.modulate(renderer, 450, { x: 0, y: depth });
  };
  await sayBelow(...supervisor.b);
  await tuning;
  const table = pictureWith('w_djtable');
  table?.enable();
  seats.tadrook.enable();
  const beat = music.djbeat.instance(renderer);
  await perform(table, seats, light, sink);
  sink(SINK.words);
  await sayAbove(...supervisor.c5);
  sink(0);
  await renderer.pause(1000);
  await sayBelow(...supervisor.d);
  void sullimoop.alpha.modulate(renderer, 500, 0);
  await renderer.pause(250);
  renderer.detach('menu', light);
  sounds.noise.instance(renderer);
  // Below the words the stage comes into view, which is empty.
  await camera.look(450, { y: 165 });
  await sayAbove(...supervisor.e);

  await renderer.alpha.modulate(renderer, FADE, 0);
  renderer.detach('main', sullimoop, ...Object.values(seats));
  beat.stop();
  guests.unload();
  content.amDjbeat.unload();
  await renderer.pause(1650);
  for (const resident of residents) resident.alpha.value = 1;
}
