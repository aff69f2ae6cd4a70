// What is said of things that can be carried.
import { battler, calcHP, fetchCharacters } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { isRescue } from '../story/run';
import { tell, think } from './lines';

export interface Words {
  name: string;
  /** What the narrow list in a battle has room for. */
  short?: string;
  /** What it does. "$(hp)", "$(df)" and "$(at)" stand for the number in its row. */
  effect: string;
  /** Why one would keep it. */
  note: string;
  /** What the player thinks in a bleak run (see `isBleak`), if the item has no number. By default it is `effect`. */
  bleak?: string;
  use: string[] | (() => string[]);
  drop: string;
}

/** Whether items are described by their number only, since everybody has gone ahead or been left behind. */
export const isBleak = () => isRescue() || SAVE.data.b.ufokinwotm8;

export const item = ({ drop, effect, bleak = effect, name, note, short = name, use }: Words) => ({
  name,
  battle: { name: short, description: `${effect}. ${note}` },
  info: () => (isBleak() ? think(bleak) : tell(`"${name}" (${effect})\n* ${note}`)),
  use,
  drop: think(drop),
});

/** What food is like, and what it is like for somebody who has all their HP already. */
export interface Taste {
  use: string;
  spare: string;
}

export const eat =
  ({ use, spare }: Taste) =>
  () =>
    think(SAVE.data.n.hp < calcHP() ? use : spare);

/** What heals when it's used, or hurts. */
export const edible = (words: Omit<Words, 'effect'>) => item({ ...words, effect: '$(hp) HP' });

export const food = ({ use, spare, ...words }: Omit<Words, 'effect' | 'use'> & Taste) =>
  edible({ ...words, use: eat({ use, spare }) });

export const armor = (words: Omit<Words, 'effect'>) => item({ ...words, effect: 'DF $(df)' });

export const weapon = (words: Omit<Words, 'effect'>) => item({ ...words, effect: 'AT $(at)' });

/** Whether an opponent in this battle has a mark in its metadata, and so reacts to the item. */
export const minds = (mark: string) => battler.active && battler.opponents.some(({ metadata }) => metadata[mark]);

/** Whether somebody with that name is close enough to a place to see what becomes of a plate there. */
export function isNear(name: string, place = game.camera.position.clamp(...renderer.region)): boolean {
  return fetchCharacters().some(({ key, position }) => key === name && place.extentOf(position) < 240);
}

interface Slowing {
  drink: string;
  /** Where nobody fights. */
  idle: string;
  begins: string;
  effect: string;
  /** When time is slow already. */
  slowed: string;
}

/** A drink that slows a fight down. */
export const slowing =
  ({ begins, drink, effect, idle, slowed }: Slowing) =>
  () => [
    ...think(drink),
    ...(!battler.active ? think(idle) : game.vortex ? think(slowed) : [...think(begins), effect]),
  ];
