// The wall of the laboratory shows the laboratory, live, with the wall in it. Three of them are drawn.
import { content, filters } from '#assets';
import { hornkin } from '#content/common';
import { pictureWith } from '#content/common/stage';
import { isTavrinAlong } from '#content/common/story/run';
import type { KintarAnimationResources } from '#engine/assets';
import { FEET, KintarAnimation, KintarObject, KintarRectangle, type KintarSprite } from '#engine/scene';
import { KintarText } from '#engine/text';
import { backSprite, player, saver, temporary } from '#framework';
import { maps } from '#game/core';
import { SAVE } from '#game/save';
import { halcyraStates } from '../states';
import { halcyraText } from '../text';

/** Numbers that have more digits are not believed. */
const MOST = 99_999;

/** From where the player's distance is measured. */
const HOME = { x: 210, y: 123 };

/** How well one can read them. */
const CLEARNESS = 0.8;

function readings(): string {
  const values = {
    x: Math.min(SAVE.data.n.exp, MOST),
    y: Math.min(SAVE.data.n.hp, MOST),
    z: Math.min(saver.gold, MOST),
    w: Math.floor(player.position.extentOf(HOME) / 20),
  };
  return halcyraText.a_halcyra.overworld.labdisplay.replace(
    /\$\((\w)\)/g,
    (_, key: keyof typeof values) => `${values[key]}`,
  );
}

/** What the machine makes of the player: a few numbers, and a figure that walks when they do. */
function createReadings(): KintarText {
  const figure = new KintarAnimation({ anchor: FEET, position: { x: 45, y: 35 }, resources: content.iooAMonitorguy });
  figure.on('tick', () => {
    const look = SAVE.data.b.water ? content.iooAMonitorguyWater : content.iooAMonitorguy;
    if (figure.resources !== look) figure.use(look);
    if (player.sprite.active) figure.enable();
    else figure.reset();
  });
  const text = new KintarText({
    alpha: CLEARNESS,
    fill: 0xffffff,
    filters: [filters.crt],
    fontFamily: content.fKorrimono,
    fontSize: 8,
    objects: [figure],
    position: { x: 185, y: 50 },
    stroke: -1,
  });
  return text.on('tick', () => {
    text.content = readings();
  });
}

/** Follows what a figure looks like and where they are. */
class Double extends KintarAnimation {
  constructor(readonly whom: () => KintarObject & { sprite: KintarSprite }) {
    super({ anchor: FEET });
  }
  reflect(): void {
    const figure = this.whom();
    const { sprite } = figure;
    if (sprite instanceof KintarAnimation) {
      const { resources } = sprite;
      if (resources !== this.resources) this.use(resources as KintarAnimationResources);
    }
    this.index = sprite.index;
    this.position.set(figure.position);
    this.priority.value = figure.y;
    this.fix();
  }
}

/** A figure that stands farther back is drawn first. */
function party(rank: 0 | 1): KintarObject & { sprite: KintarSprite } {
  if (!isTavrinAlong()) return player;
  return [player, hornkin].sort((a, b) => a.y - b.y)[rank];
}

const LEVELS = 3;

/** The belt beside the door, as it runs at the moment. */
const createBelt = () =>
  [10, 30, 50, 70, 90, 110].map(
    y => new KintarAnimation({ anchor: FEET, position: { x: 60, y }, resources: content.iooAConveyor }),
  );

/** From which line on each picture in the picture is in view. */
const sight = [Infinity, 150, 125];

class Picture extends KintarObject {
  readonly #belt: KintarAnimation[] = [];
  readonly #doubles: Double[] = [];
  readonly #desk = new KintarAnimation({ anchor: FEET, position: { x: 324, y: 147 }, resources: content.iooALabtable });
  readonly #inner: Picture | undefined;
  readonly #readings: KintarText | undefined;
  readonly #scientist: Double | undefined;

  constructor(readonly depth: number) {
    super({ filters: [filters.crt], priority: -1, scale: 0.5 });
    this.attach(backSprite(maps.of('halcyra-a'), 'a_lab_main'));
    if (depth === LEVELS - 1) return;
    this.#belt = createBelt();
    this.attach(...this.#belt);
    if (depth === 0) {
      this.#readings = createReadings();
      this.#scientist = new Double(() => halcyraStates.room('a_lab_main').tsop!);
      this.attach(this.#desk, this.#readings, this.#scientist);
    }
    this.#doubles = (isTavrinAlong() ? ([0, 1] as const) : ([0] as const)).map(rank => new Double(() => party(rank)));
    this.#inner = new Picture(depth + 1);
    this.attach(...this.#doubles, this.#inner);
  }

  /** It pans with the player, as if somebody held the camera. */
  reflect(): void {
    const { x, y } = player;
    const isSeen = y < sight[this.depth];
    this.alpha.value = isSeen ? 1 : 0;
    if (!isSeen) return;
    this.position.set(100 - Math.max(x - 60, 0) / 2, 47 - Math.max(Math.min(y, 185) - 65, 0) / 2);
    for (const double of this.#doubles) double.reflect();
    const belt = pictureWith('leadbelt', 'below');
    for (const part of this.#belt) {
      part.alpha.value = x < 140 ? 1 : 0;
      if (belt) part.index = belt.index;
    }
    const desk = pictureWith('labdesk', 'below');
    this.#desk.alpha.value = x > 218 ? 1 : 0;
    if (desk) this.#desk.index = desk.index;
    if (this.#readings) this.#readings.alpha.value = x > 125 && y < 147 ? CLEARNESS : 0;
    if (this.#scientist) {
      const isThere = Boolean(halcyraStates.room('a_lab_main').tsop);
      this.#scientist.alpha.value = isThere ? 1 : 0;
      if (isThere) this.#scientist.reflect();
    }
    this.#inner?.reflect();
  }
}

/** Switches the screen on, until the player leaves the room. */
export function showLaboratory(): void {
  filters.crt.time = 0;
  const picture = new Picture(0);
  const move = () => {
    filters.crt.time += 0.5;
    picture.reflect();
  };
  picture.on('tick', move);
  temporary(picture, 'below');
  // Without it, the numbers would be lost among what is white in the picture.
  const shade = { alpha: 0.75, fill: 0, position: { x: 182, y: 49 }, size: { x: 48, y: 31 } };
  temporary(new KintarRectangle(shade), 'below');
  temporary(createReadings(), 'below');
}
