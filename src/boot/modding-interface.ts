import * as assets from '#assets';
import * as brumewick from '#content/brumewick';
import * as citadel from '#content/citadel';
import * as machines from '#content/citadel/battles/kit';
import * as common from '#content/common';
import * as stage from '#content/common/stage';
import * as foundry from '#content/foundry';
import * as halcyra from '#content/halcyra';
import * as outlands from '#content/outlands';
import * as devtools from '#devtools';
import { mythwright } from '#engine';
import * as framework from '#framework';
import * as core from '#game/core';
import type { ZorvaneShop } from '#game/records';
import * as records from '#game/records';
import * as save from '#game/save';
import { languageControls, systemsText } from '#game/texts';
import { translator } from '#game/translator';
import { libraries } from './libraries';
import * as parts from './parts';
import { saveSelector } from './selector';

/** What the areas bring besides their battles, in one table of each kind. */
const tables = {
  shops: {
    ...common.commonShops,
    ...outlands.outlandsShops,
    ...brumewick.brumewickShops,
    ...foundry.foundryShops,
    ...halcyra.halcyraShops,
    ...citadel.citadelShops,
  } as Record<string, ZorvaneShop>,
  text: {
    ...systemsText,
    ...common.commonText,
    ...outlands.outlandsText,
    ...brumewick.brumewickText,
    ...foundry.foundryText,
    ...halcyra.halcyraText,
    ...citadel.citadelText,
  },
};

/**
 * The whole game by the names of its parts, as modifications get it. They change what the parts hold, listen to events
 * or register more; an entry that is replaced in this record changes nothing in the game.
 */
export const moddingInterface = {
  ...libraries,
  ...assets,
  ...core,
  ...framework,
  ...stage,
  ...machines,
  ...common,
  ...outlands,
  ...brumewick,
  ...foundry,
  ...halcyra,
  ...citadel,
  ...devtools,
  ...parts,
  saveSelector,
  ...records,
  ...save,
  ...mythwright,
  translator,
  languageControls,
  ...tables,
};

export type ModdingInterface = typeof moddingInterface;
