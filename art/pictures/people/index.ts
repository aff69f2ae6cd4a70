/*
 * Turns a picture key into a drawing: the name picks a person from the cast, and what follows is
 * either one of that person's scenes or a direction with traits. An unknown name, or a key with
 * neither scene nor direction, gives undefined.
 */
import { still } from '#art/kit';
import type { Drawing } from '#art/types';
import * as bimm from './bimm';
import * as gribb from './gribb';
import * as humans from './humans';
import * as morvena from './morvena';
import * as nereth from './nereth-scenes';
import * as orvald from './orvald';
import * as osbrick from './osbrick';
import { type Facing, type Figure, type Person, seen, talking, walking } from './pose';
import * as sullimoop from './sullimoop';
import * as tamsel from './tamsel';
import * as tavrin from './tavrin-scenes';
import * as tessop from './tessop';
import * as torvash from './torvash';
import * as vexalon from './vexalon';
import * as yibbie from './yibbie';
import * as zimble from './zimble';

const cast: Readonly<Record<string, Person>> = {
  Bimm: bimm.person,
  Gribb: gribb.person,
  Humans: humans.person,
  Morvena: morvena.person,
  Nereth: nereth.person,
  Orvald: orvald.person,
  Osbrick: osbrick.person,
  Sullimoop: sullimoop.person,
  Tamsel: tamsel.person,
  Tavrin: tavrin.person,
  Tessop: tessop.person,
  Torvash: torvash.person,
  Vexalon: vexalon.person,
  Yibbie: yibbie.person,
  Zimble: zimble.person,
};

const facings: Readonly<Record<string, Facing>> = { Down: 'down', Left: 'left', Right: 'right', Up: 'up' };

/** The overworld picture of a main character: "ioc", the name, then a scene or a direction with its traits. */
export function drawPerson(key: string): Drawing | undefined {
  // Digits stay with their word: iocGribbIcecream3 gives Gribb and Icecream3.
  const words = key.slice(3).match(/[A-Z][a-z]*\d*/g) ?? [];
  const name = words.shift() ?? '';
  const person = cast[name];
  if (!person) return undefined;
  // The rest of the key is looked up whole and before any direction, so StoolLeft is found as a
  // scene and its Left is not taken for a facing.
  const scene = person.scenes?.[key.slice(3 + name.length)];
  if (scene) return scene();
  const facing = words.map(word => facings[word]).find(found => found !== undefined);
  if (!facing) return undefined;
  const figure: Figure = person.lopsided ? person.figure : pose => seen(person.figure, pose);
  // The words become traits as they are, direction included.
  const pose = { facing, step: 0, talks: false, traits: new Set(words) };
  // Off wins over Talk, and Talk over Run.
  if (pose.traits.has('Off')) return still(figure(pose));
  if (pose.traits.has('Talk')) return talking(figure, pose);
  return walking(figure, pose, pose.traits.has('Run') ? 3 : 5);
}
