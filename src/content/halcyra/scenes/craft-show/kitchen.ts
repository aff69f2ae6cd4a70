// Vexalon's kitchen: what stands about in it, and what the player can do there.
import { content, sounds } from '#assets';
import { picture } from '#content/common';
import { say, sayBelow, sayBelowAs } from '#content/common/stage';
import { isKillingRoute } from '#content/common/story/run';
import { FEET, KintarAnimation, KintarHitbox, type KintarSprite } from '#engine/scene';
import { instances, player, trivia } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { plays } from '../../stage/things';
import { halcyraStates } from '../../states';
import { halcyraText } from '../../text';

const { overworld, story, trivia: sights } = halcyraText.a_halcyra;

/** Where an ingredient is. One without an entry is still on its shelf. */
export const place = { shelf: 0, hands: 1, counter: 2, cake: 3 } as const;

const ingredients = {
  hexogen: { slot: 'ingredient1', words: () => overworld.ingredient1() },
  beaker: { slot: 'ingredient2', words: () => overworld.ingredient2() },
  oil: { slot: 'ingredient3', words: () => overworld.ingredient3() },
} as const;

const slots = Object.values(ingredients).map(({ slot }) => slot);

export const kitchen = () => halcyraStates.room('a_vexalon1');

/** How many of the ingredients have come so far. */
export const countAt = (least: number): number => slots.filter(slot => (kitchen()[slot] ?? 0) >= least).length;

/** All that was on the counter is in the bowl. */
export function stirIn(): void {
  for (const slot of slots) kitchen()[slot] = place.cake;
}

/** Whether the player is to fetch things, and nothing worse. */
const isGathering = () => SAVE.data.n.plot === at.craftShow && !kitchen().danger;

async function take(tag: keyof typeof ingredients): Promise<void> {
  const { slot, words } = ingredients[tag];
  const [thing] = [...instances('main', 'ingredient')].filter(({ tags }) => tags.includes(tag));
  if (!thing) return;
  thing.destroy();
  sounds.equip.instance(renderer);
  kitchen()[slot] = place.hands;
  await say(...words());
}

/** What Vexalon is asked about for the first time while he is on air, he explains himself. */
async function lookAt(key: string): Promise<void> {
  const seen = halcyraStates.script('vxotrivia');
  const isNew = isGathering() && !isKillingRoute() && !seen[key];
  await trivia(...sights[key as 'labsink'](isNew));
  if (isNew) seen[key] = true;
}

function unload(): Promise<void> | undefined {
  const memory = kitchen();
  const carried = isGathering() ? slots.filter(slot => memory[slot] === place.hands) : [];
  if (carried.length === 0) return lookAt('labcounter');
  for (const slot of carried) memory[slot] = place.counter;
  sounds.noise.instance(renderer);
  return undefined;
}

/** Vexalon reminds a player who asks of what is missing. */
async function askHost(): Promise<void> {
  if (!game.movement) return;
  const found = countAt(place.hands);
  const { vexalcrafter1a, vexalcrafter1b, vexalcrafter1c, vexalcrafter2a, vexalcrafter2b, vexalcrafter2c } = overworld;
  await sayBelow(
    ...(found < 3
      ? [vexalcrafter1a, vexalcrafter1b, vexalcrafter1c][found]
      : [vexalcrafter2a, vexalcrafter2b, vexalcrafter2c][countAt(place.counter)]),
  );
}

/** What can be used and talked to there. */
export const things = {
  ingredient: take,
  labcounter: unload,
  vxotrivia: lookAt,
  vexalcrafter: askHost,
  laserbarrrier: () => say(...(kitchen().danger ? overworld.laserbarrrier2() : overworld.laserbarrrier1())),
  whatthefuck: () => sayBelowAs('whatthefuck', ...story.whatthefuck),
};

/** Closes the set with bars of light, which are seen by a player who comes near. */
export function closeOff(x: number): KintarHitbox {
  const bars = picture('iooAShowbarrier', { active: true });
  const gate = new KintarHitbox({
    metadata: plays('laserbarrrier'),
    objects: [bars],
    position: { x, y: 180 },
    size: { x: 20, y: 80 },
  });
  gate.on('tick', () => {
    const distance = Math.abs(gate.x + 10 - player.x);
    bars.alpha.value = Math.min(Math.max((50 - distance) / 30, 0), 1);
  });
  renderer.attach('main', gate);
  return gate;
}

/** Shows on the counter what has been put there. */
export function layOut(): KintarSprite[] {
  const markers = [
    { key: 'iooAHexogen', position: { x: 214, y: 226 }, priority: 251, slot: 'ingredient1' },
    { key: 'iooABeaker', position: { x: 231, y: 222 }, priority: 250.5, slot: 'ingredient2' },
    { key: 'iooAOneOilyBoi', position: { x: 198, y: 222 }, priority: 251, slot: 'ingredient3' },
  ] as const;
  return markers.map(({ key, slot, ...look }) => {
    const marker = picture(key, { ...look, alpha: 0, anchor: FEET });
    marker.on('tick', () => {
      marker.alpha.value = kitchen()[slot] === place.counter ? 1 : 0;
    });
    renderer.attach('main', marker);
    return marker;
  });
}

/** The title of the show. As long as it is on, it sheds sparks. */
export class TitleCard {
  isOn = true;
  readonly #title = picture('iooAArtsncrafts', { alpha: 0, anchor: 0, position: { x: 160, y: 80 } });

  constructor() {
    this.#title.on('tick', () => void (this.isOn && this.#spark()));
    renderer.attach('menu', this.#title);
    void this.#title.alpha.modulate(renderer, 1000, 1);
  }

  async remove(): Promise<void> {
    this.isOn = false;
    await this.#title.alpha.modulate(renderer, 1000, 0);
    renderer.detach('menu', this.#title);
  }

  async #spark(): Promise<void> {
    const { x: width, y: height } = this.#title.compute();
    const spark = new KintarAnimation({
      active: true,
      alpha: 0,
      anchor: 0,
      duration: 3 + Math.floor(6 * Math.random()),
      extrapolate: false,
      position: { x: (Math.random() - 0.5) * width, y: -height / 2 },
      resources: content.iooASparkler,
      scale: 0.5 + Math.random() / 2,
      velocity: { x: 0, y: 2 },
    });
    spark.on('tick', () => {
      const way = spark.y / height + 0.5;
      spark.alpha.value = Math.max(Math.min(5 * way, 5 * (1 - way), 1), 0);
      if (way >= 1) this.#title.detach(spark);
    });
    // The list that it joins is being ticked.
    await renderer.post();
    this.#title.attach(spark);
  }
}
