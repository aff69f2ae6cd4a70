// What follows when something from the Foundry is used, wherever the player is.
import { content } from '#assets';
import { pickTarget } from '#content/common';
import { isPlayerCruel } from '#content/common/story/run';
import { KintarSprite } from '#engine/scene';
import { battler, choicer, dialogue } from '#framework';
import { atlas, game, keys, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { tome } from '#game/story';
import { beginVision } from '../stage/vision';
import { foundryText } from '../text';

const text = foundryText.a_foundry;

async function raiseArtifact(): Promise<void> {
  if (game.room !== 'f_truth' || SAVE.data.n.epiphany !== tome.hidden || battler.active) return;
  SAVE.storage.inventory.remove('artifact');
  await beginVision();
}

/** The player picks an opponent and a lesson from the tome. Opponents who can learn it react themselves. */
async function openTome(): Promise<void> {
  if (!battler.active) return;
  const target = await pickTarget();
  if (target === undefined) return;
  await dialogue('battlerAdvancedText', ...text.tome4());
  const meant = [text.tome5a, text.tome5b(), text.tome5c, text.tome5d][choicer.result];
  const isDeaf = battler.volatile[target].opponent.metadata.noEpiphany;
  await dialogue('battlerAdvancedText', ...(isDeaf ? [`${meant}${text.tome5f}`] : [meant, text.tome5e]));
  atlas.detach(renderer, 'menu', 'battlerAdvancedText');
}

/** Shows the punch card. A cruel player uses it up instead, which raises their AT until the end of a battle. */
async function punchCard(slot: number): Promise<void> {
  if (isPlayerCruel()) {
    if (battler.active) battler.at += 2 + battler.at_bonus;
    SAVE.storage.inventory.remove(slot);
    return;
  }
  if (battler.active) return;
  await content.iePunchcard.load();
  const card = new KintarSprite({ frames: [content.iePunchcard] });
  renderer.attach('menu', card);
  // The key that closes it is one that an open menu would take as well.
  await renderer.post();
  await keys.specialKey.on('down');
  renderer.detach('menu', card);
  content.iePunchcard.unload();
}

const uses: Readonly<Record<string, (slot: number) => unknown>> = {
  artifact: raiseArtifact,
  epiphany: openTome,
  punchcard: punchCard,
  tea() {
    if (battler.active) battler.stat.speed.modifiers.push(['add', 0.5, Infinity]);
  },
  tzn() {
    if (battler.active) battler.at += 4 + battler.at_bonus;
  },
  sap() {
    if (battler.active) battler.regen.time = 60;
  },
};

export const followUse = (item: string, slot: number): unknown => uses[item]?.(slot);
