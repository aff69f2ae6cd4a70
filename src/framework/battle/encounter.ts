// The way from the overworld into a battle, and back.
import { musicConvolver, musicFilter, sounds } from '#assets';
import type { PointLike } from '#engine/core';
import { type KintarObject, KintarRectangle } from '#engine/scene';
import { events, game, renderer } from '#game/core';
import type { ZorvaneGroup } from '#game/records';
import { exclaim } from '../effects/notifier';
import { resumeMusic } from '../effects/room-music';
import { antifreeze } from '../run/real-clock';
import { world } from '../run/world';
import { computeButtons, ON_BUTTON } from './buttons';
import { load, unload } from './field';
import { start } from './run';
import { battle } from './state';

export interface EncounterOptions {
  /** Whether a "!" appears over the source. */
  notify?: boolean;
  /** Whether the room's music goes on. */
  keepMusic?: boolean;
  /** Where the heart goes; by default to the first button. */
  destination?: PointLike | null;
}

/** Takes the player from the overworld into a battle and back. The source is whom it happens to: the player, mostly. */
export async function encounter(
  source: KintarObject,
  group: ZorvaneGroup,
  options: EncounterOptions = {},
): Promise<void> {
  battle.encounter_state.active = true;
  try {
    await meet(source, group, options);
  } finally {
    battle.encounter_state.active = false;
  }
  events.fire('tick');
}

async function meet(
  source: KintarObject,
  group: ZorvaneGroup,
  { notify = true, keepMusic = false, destination = null }: EncounterOptions,
): Promise<void> {
  const loading = load(group);
  const { music } = game;
  const gain = music?.gain.value;
  if (!keepMusic) music?.stop();
  if (notify) {
    sounds.notify.instance(renderer);
    await exclaim(() => source.position.subtract(0, 32), 850);
  }
  await antifreeze([loading, battlefall(source, destination)]);

  // The echo and the muffling of the room aren't for the battle's music.
  const effects = [musicConvolver, musicFilter].map(effect => [effect, effect.value] as const);
  for (const [effect] of effects) effect.value = 0;
  await start(group);
  for (const [effect, value] of effects) effect.value = value;
  if (!keepMusic && music) resumeMusic({ gain, rate: world.ambiance });
  unload(group);
}

/** The world goes dark, and the heart goes from the source to its place in the battle. Ends before the battle begins. */
export async function battlefall(source: KintarObject, destination: PointLike | null = null): Promise<void> {
  computeButtons();
  const { SOUL, buttons } = battle;
  const goal = destination ?? buttons[world.archive ? 1 : 0].position.add(ON_BUTTON);
  const cover = new KintarRectangle({ anchor: 0, fill: 0, priority: 999, size: 1000 });
  const center = () => {
    cover.position.set(renderer.position.clamp(...renderer.region));
  };
  const follow = () => {
    SOUL.position.set(renderer.projection(source.position.subtract(0, 15)));
  };
  const { value: priority } = source.priority;

  center();
  cover.on('tick', center);
  source.priority.value = 1000;
  renderer.detach('main', source);
  renderer.attach('above', cover, source);
  SOUL.on('pre-render', follow);
  renderer.attach('menu', SOUL);
  await blink(SOUL);

  renderer.detach('above', source);
  source.priority.value = priority;
  SOUL.off('pre-render', follow);
  sounds.battlefall.instance(renderer);
  await SOUL.position.modulate(renderer, 600, goal);

  void events.on('battle').then(async () => {
    cover.off('tick', center);
    renderer.detach('above', cover);
    cover.position.set(160, 120);
    renderer.attach('menu', cover);
    renderer.attach('main', source);
    await cover.alpha.modulate(renderer, 600, 0);
    renderer.detach('menu', cover);
  });
}

async function blink(heart: KintarObject): Promise<void> {
  heart.alpha.value = 1;
  sounds.noise.instance(renderer);
  for (let count = 0; count < 2; count++) {
    await renderer.pause(66);
    heart.alpha.value = 0;
    await renderer.pause(66);
    heart.alpha.value = 1;
    sounds.noise.instance(renderer);
  }
}

/** Loads the group while something shatters. */
export async function shatter(group: ZorvaneGroup): Promise<void> {
  void load(group);
  sounds.shatter.instance(renderer);
  await renderer.pause(1000);
}
