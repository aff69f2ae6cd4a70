import { content, tints } from '#assets';
import { picture } from '#content/common';
import { type Arrivals, pictureWith } from '#content/common/stage';
import { cart, isCartOpen } from '#content/common/story/cart';
import { isKillingRoute, isVexalonOffAir } from '#content/common/story/run';
import { FEET, KintarAnimation, KintarHitbox, KintarObject, KintarRectangle } from '#engine/scene';
import { instance, instances, player, type Tag, temporary } from '#framework';
import { SAVE } from '#game/save';
import { at, outcome, tome } from '#game/story';
import { enterHall } from '../scenes/beams';
import { flickerTable } from '../stage/cheese';
import { litBy } from '../stage/darkness';
import { growGrass } from '../stage/grass';
import { reopenHoles, stabbieHole } from '../stage/holes';
import { ferryWindows, glowWorms, HONEY, mazeLamps } from '../stage/maze-lamps';
import { plays, says } from '../stage/things';
import { showHole } from '../stage/village';
import { resumeVision } from '../stage/vision';

/** Whether Nereth's spears have come down on the road to the pit, which nobody has mended since. */
const hasRained = () => SAVE.data.n.plot >= at.bimmHanging && !isKillingRoute();

/** How rooms look that change with the story, by their keys. Their scenes begin after this. */
export const dressings: Arrivals = {
  f_puzzle1: enterHall('f_puzzle1'),
  f_puzzle2: enterHall('f_puzzle2'),
  f_puzzle3: enterHall('f_puzzle3'),
  f_corridor() {
    for (const { object } of instances('main', 'dark2')) object.tint = tints.dark02;
  },
  f_quiche() {
    if (SAVE.data.n.plot < at.fexa) layDownDog();
  },
  f_entrance: growGrass,
  f_chase() {
    closeIn();
    reopenHoles();
  },
  f_village: showHole,
  f_lobby: flickerTable,
  f_stand: parkCart,
  f_quavra() {
    // The frame of a machine that is switched off.
    if (isVexalonOffAir()) instance('main', 'vending_machine')!.picture.reset().index = 6;
  },
  f_piano() {
    if (!SAVE.data.b.f_state_piano) wallUp('pianobarrier', 'iooFPianoOver1', 40, 60);
    if (!SAVE.data.b.f_state_truth) wallUp('truthbarrier', 'iooFPianoOver2', 240, 240);
  },
  f_artifact() {
    if (SAVE.data.b.item_artifact) instance('main', 'artifactbox')!.picture.index = 1;
  },
  f_truth() {
    if (SAVE.data.n.epiphany === tome.shining) resumeVision();
    if (SAVE.data.n.epiphany === tome.taken) instance('main', 'tomebox')!.picture.index = 1;
  },
  f_prespear() {
    if (hasRained()) for (const y of [120, 140, 160]) stabbieHole({ x: 180, y });
  },
  f_corner() {
    if (hasRained()) for (const x of [120, 140, 160, 180]) stabbieHole({ x, y: 240 });
  },
  f_bird() {
    for (const { object } of instances('main', 'hovercrystal')) object.priority.value = -999999;
  },
  f_exit() {
    if (SAVE.data.n.plot < at.tessop && SAVE.data.n.state_foundry_nereth === outcome.foundry_nereth.leftLying)
      layDownCaptain();
  },
};

/** Fexa, the guard dog, dreams of charging at the player. */
function layDownDog(): void {
  const dog = new KintarAnimation({
    active: true,
    duration: 20,
    extrapolate: false,
    anchor: FEET,
    position: { x: 160, y: 90 },
    tint: tints.dark02,
    resources: content.ionFFexa,
  });
  dog.attach(
    new KintarHitbox({
      anchor: FEET,
      metadata: says('sleepingdogs'),
      size: { x: 20, y: 4 },
    }),
  );
  temporary(dog, 'main');
}

function layDownCaptain(): void {
  const captain = new KintarHitbox({
    anchor: 0,
    metadata: plays('fallenfish2'),
    position: { x: 60, y: 100 },
    size: { x: 49, y: 5 },
  });
  captain.attach(picture('iocNerethFallen', { anchor: FEET }));
  temporary(captain, 'main');
}

/** The strength of a lamp that can be seen, but lights up nothing around it. */
const GLIMMER = 0.12;

/** In the maze nobody sees farther than a few steps. */
function closeIn(): void {
  const night = new KintarAnimation({ active: true, anchor: 0, resources: content.iooFMazeshadow });
  // At the doors the player is so near to the upper edge of the screen that the picture doesn't reach the lower one.
  night.attach(
    new KintarRectangle({ anchor: { x: 0, y: -1 }, fill: 0, position: { y: 240 }, size: { x: 640, y: 40 } }),
  );
  const follow = () => night.position.set(player.x, player.y - 15);
  night.on('tick', follow);
  follow();
  const lights = [
    // Only the lamp at the way out lights up its surroundings. All others just glimmer.
    ...mazeLamps.map(([x, y, color]) => [x, y, color === HONEY ? 1 : GLIMMER] as const),
    ...ferryWindows.map(([x, y]) => [x, y, GLIMMER] as const),
    ...glowWorms,
  ];
  temporary(litBy(night, lights), 'above');
}

/** A wall from `x` to the right. Its doorway at `door` stays shut until the right tune is played. */
function wallUp(tag: Tag, over: 'iooFPianoOver1' | 'iooFPianoOver2', x: number, door: number): void {
  const wall = new KintarObject({ metadata: { tags: [tag] }, priority: 8000 });
  wall.attach(
    new KintarHitbox({ metadata: { barrier: true }, position: { x: door, y: 180 }, size: { x: 20, y: 40 } }),
    picture(over, { position: { x, y: 100 } }),
  );
  temporary(wall, 'main');
}

/** Frostello, the ice-cream vendor of Brumewick, has moved on to where people work. Behind his sign is another one. */
function parkCart(): void {
  if (cart.f_stand.isGone()) {
    const sign = pictureWith('21flavors', 'below');
    if (sign) sign.frames = [content.iooFWallsign];
    return;
  }
  const mood = SAVE.data.b.f_state_frostello_purchase ? content.ionSFrostelloHappi : content.ionSFrostelloSad;
  pictureWith('s_frostello')?.use(isCartOpen() ? mood : content.ionSFrostello);
}
