// What happens under the last title, for players who stay and watch: Bimm, Tavrin and Tamsel at night.
import { AlphaFilter } from 'pixi.js';
import { content, inventories, tints } from '#assets';
import { type KintarAsset, KintarInventory } from '#engine/assets';
import { KintarValueLinked } from '#engine/core';
import { FEET, KintarAnimation, KintarCharacter, KintarEntity, KintarObject } from '#engine/scene';
import { renderer } from '#game/core';
import type { Facing } from '#game/records';
import { SAVE } from '#game/save';
import { characters } from '../../characters';
import { figure, picture, sides } from '../../pictures';
import { tripper } from '../../stage';

const FLOOR = 210;
/** Just out of sight. */
const LEFT = -20;
const RIGHT = 340;

/**
 * There is no picture from behind, which is why `tamselInTheWings` leaves out `up`.
 */
const cardigan = [content.iocTamselDownHome, content.iocTamselLeftHome, content.iocTamselRightHome];
const bedroom = [
  content.iocTamselPat,
  content.iocTavrinSleepingbeauty,
  content.iocTavrinSleepingsadly,
  content.iooBed,
  content.iooBedcoverFinal,
];

interface Tableau {
  play: () => Promise<void>;
  /**
   * Loaded before `play` begins, so every picture that it shows from the catalog has to be listed
   * here.
   */
  pictures: readonly KintarAsset[];
  /** Whether it remains in sight for good. */
  stays?: boolean;
}

/**
 * The order decides: `svr` wins over both other flags. If Bimm has betrayed and the run is bleak
 * as well, nobody is left to come and nothing is played.
 */
function choose(): Tableau | undefined {
  const { f_state_bimm_betray: betrayed, svr, ufokinwotm8: bleak } = SAVE.data.b;
  if (svr) return { play: keepWatch, pictures: [...cardigan, ...bedroom], stays: true };
  if (betrayed) return bleak ? undefined : { play: waitForNobody, pictures: cardigan };
  if (bleak) return { play: waitInVain, pictures: [inventories.iocBimm, inventories.iocBimmSad] };
  return { play: fetchBimm, pictures: [...cardigan, inventories.iocBimm] };
}

/**
 * Runs while `returnToTitle` waits for a key, so a reload can end it at any point.
 */
export async function playTableau(): Promise<void> {
  const tableau = choose();
  if (!tableau) return;
  const pictures = new KintarInventory(...tableau.pictures);
  // Loading uses the half minute in which only the title is seen. If it takes longer, the scene
  // waits for it.
  await Promise.all([pictures.load(), renderer.pause(30000)]);
  await tableau.play();
  // The other scenes have detached their figures by now. One that stays is still being drawn and
  // needs its pictures.
  if (!tableau.stays) pictures.unload();
}

/**
 * Not attached yet: `enterTamsel` puts her on the layer itself, `keepWatch` into the room that
 * fades as a whole.
 */
function tamselInTheWings(): KintarEntity {
  const sprites = figure({ ...sides('Tamsel', 'Home'), up: undefined }, { extrapolate: false });
  return new KintarEntity({ face: 'right', position: { x: LEFT, y: FLOOR }, sprites, tint: tints.dark03 });
}

async function enterTamsel(): Promise<KintarEntity> {
  const tamsel = tamselInTheWings();
  renderer.attach('menu', tamsel);
  await tamsel.walk(renderer, 3, { x: 40 });
  return tamsel;
}

async function enterBimm(): Promise<KintarCharacter> {
  const position = { x: RIGHT, y: FLOOR };
  const bimm = new KintarCharacter({
    face: 'left',
    key: 'bimm',
    position,
    preset: characters.bimm,
    tint: tints.dark03,
  });
  renderer.attach('menu', bimm);
  await bimm.walk(renderer, 4, { x: 178 });
  // The trip is drawn from the left, the way he walks, so he turns to the front only afterwards.
  await tripper(bimm, content.iocBimmLeftTrip, 'menu');
  bimm.face = 'down';
  return bimm;
}

/** Lets somebody stand for so long, and then turn. */
async function turnAfter(ms: number, somebody: KintarEntity, face: Facing): Promise<void> {
  await renderer.pause(ms);
  somebody.face = face;
}

/**
 * Takes the figure off the layer once it is out of sight, so that `playTableau` can unload the
 * pictures.
 */
async function exit(somebody: KintarEntity): Promise<void> {
  await somebody.walk(renderer, 3, { x: LEFT });
  renderer.detach('menu', somebody);
}

/** Bimm has fallen behind, and Tamsel comes back for him. */
async function fetchBimm(): Promise<void> {
  const bimm = await enterBimm();
  await renderer.pause(2000);
  const tamsel = await enterTamsel();
  await turnAfter(500, bimm, 'left');
  await renderer.pause(1000);
  // Both walk at the same speed, so Tamsel stays 138 pixels ahead, from 40 against 178. The scene
  // ends when Bimm is out, too.
  await Promise.all([exit(tamsel), exit(bimm)]);
}

/** Bimm has fallen behind, and nobody comes back for him. */
async function waitInVain(): Promise<void> {
  const bimm = await enterBimm();
  await turnAfter(10000, bimm, 'left');
  await turnAfter(2000, bimm, 'right');
  await turnAfter(4000, bimm, 'down');
  bimm.preset = characters.bimmSad;
  await renderer.pause(6000);
  await exit(bimm);
}

/** Tamsel comes back for Bimm, who never came along. */
async function waitForNobody(): Promise<void> {
  const tamsel = await enterTamsel();
  await turnAfter(1500, tamsel, 'down');
  await renderer.pause(20000);
  await exit(tamsel);
}

/** Tavrin has shut his eyes at last, and dreams badly. Tamsel mends that, too. */
async function keepWatch(): Promise<void> {
  const tamsel = tamselInTheWings();
  // In front of the cover at 3, while Tavrin at 2 lies beneath it.
  tamsel.priority.value = 4;
  const tavrin = picture('iocTavrinSleepingsadly', {
    anchor: FEET,
    position: { x: 152, y: 216 },
    priority: 2,
    scale: { x: -1 },
  });
  // The room fades as one picture, or the sleeper would show through his blanket.
  const veil = new AlphaFilter({ alpha: 0 });
  // Lets `modulate` drive the alpha of the filter. It starts at 0, so the room is attached unseen.
  const light = new KintarValueLinked({
    get value() {
      return veil.alpha;
    },
    set value(alpha) {
      veil.alpha = alpha;
    },
  });
  const bed = picture('iooBed', { anchor: FEET, position: { x: 160, y: 245 } });
  const cover = picture('iooBedcoverFinal', { position: { x: 134, y: 205 }, priority: 3 });
  const objects = [bed, tamsel, tavrin, cover];
  renderer.attach('menu', new KintarObject({ area: renderer.area, filters: [veil], objects, tint: tints.dark03 }));
  await light.modulate(renderer, 1000, 1);
  await renderer.pause(2000);
  await tamsel.walk(renderer, 3, { x: 40 });
  await turnAfter(1000, tamsel, 'down');
  await turnAfter(1250, tamsel, 'right');
  await renderer.pause(1750);
  await tamsel.walk(renderer, 2, { x: 128 });

  // Kept to be put back after the stroking. Tamsel faces right here, so swapping the `right`
  // sprite is enough to change what is seen.
  const standing = tamsel.sprites.right;
  const stroking = new KintarAnimation({ active: true, anchor: FEET, resources: content.iocTamselPat });
  // The first frame only lifts the hand.
  stroking.on('tick', () => {
    // From 3 it goes back to 1, so frame 0 plays once and the strokes repeat without it.
    if (stroking.index === 3) stroking.index = 1;
  });
  tamsel.sprites.right = stroking;
  tavrin.frames = [content.iocTavrinSleepingbeauty];
  await renderer.pause(60000);

  // All is rearranged while the room is invisible, or the two would be seen to jump.
  await light.modulate(renderer, 2000, 0);
  tavrin.position.set(171, 216);
  tavrin.scale.x = 1;
  tamsel.sprites.right = standing;
  tamsel.position.set(149, 219);
  // Between Tavrin at 2 and the cover at 3, so Tamsel now lies under the blanket as well.
  tamsel.priority.value = 2.5;
  await renderer.pause(2000);
  // Nothing is detached after this; the picture remains until the game reloads, hence `stays`.
  await light.modulate(renderer, 2000, 1);
}
