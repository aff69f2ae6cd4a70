// What follows when something from Brumewick is used, eaten or thrown away, wherever the player is.
import { sounds } from '#assets';
import { slowDown } from '#content/common';
import { sayAs, talkWith } from '#content/common/stage';
import { haveAllFled, isOver } from '#content/common/story/run';
import { battler, heal, instance, oops, player, type RoomKey, saver, teleport, world } from '#framework';
import { game, renderer, rooms } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { noFrostelloForU } from '../story';
import { brumewickText } from '../text';

const text = brumewickText.a_brumewick;

/** The robot sees what becomes of its memory. */
async function loseChip(words: string[]): Promise<void> {
  const { n } = SAVE.data;
  if (game.room !== 's_robot' || player.y <= 160 || isOver() || haveAllFled()) return;
  if (n.state_brumewick_npc98 === outcome.brumewick_npc98.oneChip)
    n.state_brumewick_npc98 = outcome.brumewick_npc98.betrayed;
  else if (n.state_brumewick_npc98 === outcome.brumewick_npc98.twoChips)
    n.state_brumewick_npc98 = outcome.brumewick_npc98.betrayedTwice;
  await talkWith(instance('main', 's_npc98')?.object, 'dialoguerTop', ...words);
  oops();
}

async function tellVendor(words: string[]): Promise<void> {
  if (!noFrostelloForU()) await sayAs('s_frostello', ...words);
}

/** Takes the player to the sanctuary, a quiet room outside the areas, or back from there. */
async function enterSanctuary(): Promise<void> {
  const { metadata } = player;
  const { room } = game;
  if (room === '_void') {
    if (!metadata.voidkey) return;
    const { face, position, room } = metadata.voidkey;
    metadata.voidkey = null;
    return teleport(room as RoomKey, face, position.x, position.y, world);
  }
  metadata.voidkey = { room, face: player.face, position: player.position.value() };
  rooms.of('_void').neighbors = [room, ...rooms.of(room).neighbors];
  await (metadata.reverse ? teleport('_void', 'up', 180, 10, world) : teleport('_void', 'up', 140, 230, world));
}

/** Slows a battle down for two turns. A second item meanwhile adds nothing. */
const slowTurns = (factor: number) => () => {
  // Not awaited, since the battle goes on while time is slow.
  if (!game.vortex) void slowDown(factor, 2);
};

const uses: Readonly<Record<string, (slot: number) => unknown>> = {
  burgerz: () => saver.add('burgerz_use1'),
  burgerz_use1: () => saver.add('burgerz_use2'),
  pop: slowTurns(0.85),
  super_pop: slowTurns(0.7),
  corndog_sword(slot) {
    if (SAVE.data.n.corndogger === 5) SAVE.storage.inventory.remove(slot);
  },
  voidy: () => battler.active || enterSanctuary(),
  chip: () => battler.active || loseChip(text.eat_chip),
  frostello: () => battler.active || tellVendor(text.eat_cream),
};

const drops: Readonly<Record<string, () => unknown>> = {
  chip: () => loseChip(text.drop_chip),
  frostello: () => tellVendor(text.drop_cream),
  // The sword can't be thrown away.
  corndog_sword: () => saver.add('corndog_sword'),
};

export const followUse = (item: string, slot: number): unknown => uses[item]?.(slot);
export const followDrop = (item: string): unknown => drops[item]?.();

/** A bite of the sword heals completely, if the fight is with an opponent that takes this sword to beat. */
export function followBite(item: string): void {
  if (item !== 'corndog_sword' || !battler.active || !battler.alive[0]?.opponent.metadata.corndogger) return;
  sounds.swallow.instance(renderer);
  void renderer.pause(300).then(() => heal(undefined, sounds.dogsword));
}
