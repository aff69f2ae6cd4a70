/*
 * Gathers the record classes, their types and all exports of battle and room behind one import
 * path; loadLine runs last, once the modules re-exported here have been evaluated.
 */
import { loadLine } from '#engine/core';

export * from './battle';
export { ZorvaneBox } from './box';
export { ZorvaneGroup } from './group';
export { ZorvaneInventory } from './inventory';
export { type MapPart, ZorvaneMap } from './map';
export { ZorvaneMultivisualObject } from './multivisual-object';
export { type Act, ZorvaneOpponent } from './opponent';
export * from './room';
export { ZorvaneShop } from './shop';
export { ZorvaneSpeechPreset } from './speech-preset';
export { type StatModifier, ZorvaneStat } from './stat';
export { ZorvaneTranslatable } from './translatable';

loadLine('ZORVANE');
