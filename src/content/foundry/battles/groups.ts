// Which opponents come together, and what happens when their bullets meet.
import { content, music } from '#assets';
import { makeGroups, standardMusic } from '#content/common';
import { KintarInventory } from '#engine/assets';
import { battler } from '#framework';
import { renderer } from '#game/core';
import { ZorvaneGroup } from '#game/records';
import { badSpider, fexacon } from '../story';
import { foundryText } from '../text';
import { meetCaptain } from './captain';
import { duel } from './date';
import { foundryOpponents } from './opponents';
import { residentPlans } from './residents';

/**
 * Gathers the Foundry's fights into one table of groups. The residents' plans are spread in first,
 * so a later entry with the same key would replace theirs. Fexa, Tibbra and Quavra each get an
 * init that starts the music and returns true, while Nereth's two fights bring theirs from
 * elsewhere: meetCaptain, and the one inside duel.
 */
const { fexa, nereth, quavra, tibbra } = foundryOpponents;

/** All who are met in the Foundry, by chance or because the story wants it. */
export const foundryGroups = makeGroups({
  ...residentPlans,
  fexa: new ZorvaneGroup({
    assets: new KintarInventory(content.amFexabattle),
    flee: false,
    grid: content.ibuGrid2,
    opponents: [[fexa, { x: 160, y: 120 }]],
    status: foundryText.b_opponent_fexa.status1,
    init() {
      battler.music = music.fexabattle.instance(renderer);
      // The factor works on the rate that the new instance already has: 1 would become 0.9. It has
      // to follow the assignment, since it goes through battler.music.
      if (fexacon()) battler.music.rate.value *= 0.9;
      return true;
    },
  }),
  tibbra: new ZorvaneGroup({
    assets: new KintarInventory(content.amSpiderboss),
    flee: false,
    opponents: [[tibbra, { x: 160, y: 120 }]],
    // As a function, this looks the line up when it is called, not when the module loads.
    status: () => foundryText.b_opponent_tibbra.status1,
    init() {
      battler.music = music.spiderboss.instance(renderer);
      if (badSpider()) battler.music.rate.value *= 0.9;
      return true;
    },
  }),
  quavra: new ZorvaneGroup({
    assets: new KintarInventory(content.amBattle1, content.amBattle2),
    flee: false,
    grid: content.ibuGrid1,
    opponents: [[quavra, { x: 135, y: 120 }]],
    status: () => foundryText.b_opponent_quavra.status1(),
    init() {
      standardMusic();
      return true;
    },
  }),
  datenereth: duel,
  nereth: new ZorvaneGroup({ init: meetCaptain, opponents: [[nereth, { x: 160, y: 120 }]] }),
});
