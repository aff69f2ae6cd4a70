// The way into the archive, with empty pockets, and out of it again, with all that was in them.
import { inventories, music, sounds } from '#assets';
import { characters } from '#content/common';
import { fadeAway, fadeOut, held, sayBelow, wait, whiteout } from '#content/common/stage';
import { KintarInventory } from '#engine/assets';
import { antifreeze, character, choicer, disengageDelay, player, teleport, updateArmor, world } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { archiver } from '../../stage';
import { haveAllWoken } from '../../story';
import { citadelText } from '../../text';

const { overworld, story } = citadelText.a_citadel;

/** The one item that isn't given back: it has been used for something else meanwhile. */
const DOLL = 'qox_purrla';

const empty = (): void => {
  const { inventory } = SAVE.storage;
  while (inventory.size > 0) inventory.remove(0);
};

/** The player falls asleep and stands in the archive, without their items. */
export async function fallAsleep(): Promise<void> {
  const { n, s } = SAVE.data;
  const { inventory } = SAVE.storage;
  n.state_citadel_hp = n.hp;
  n.hp = 20;
  s.state_citadel_armor = s.armor;
  updateArmor('archive_armor');
  s.state_citadel_weapon = s.weapon;
  s.weapon = 'archive_weapon';
  s.state_citadel_inventory = inventory.contents.join(',');
  empty();
  const options = { cutscene: true, fade: false, fast: true };
  await Promise.all([wait(2500), teleport('c_archive_start', 'down', 50, 430, options)]);
  game.music = music.archive.instance(renderer, 0, true);
}

/** Gives back what was put aside, but for one thing. Tells whether that was found anywhere. */
function takeBack(): boolean {
  const { n, s } = SAVE.data;
  const { dimboxA, dimboxB, inventory } = SAVE.storage;
  empty();
  const kept = s.state_citadel_inventory.split(',').filter(key => key);
  for (const key of kept) if (key !== DOLL) inventory.add(key);
  const box = kept.includes(DOLL) ? undefined : [dimboxA, dimboxB].find(({ contents }) => contents.includes(DOLL));
  box?.remove(box.contents.indexOf(DOLL));
  n.hp = n.state_citadel_hp;
  updateArmor(s.state_citadel_armor);
  s.weapon = s.state_citadel_weapon;
  return kept.includes(DOLL) || box !== undefined;
}

async function wakeUp(): Promise<void> {
  const assets = new KintarInventory(inventories.idcTessop, inventories.iocTessop);
  assets.name = 'epicAzzets';
  const loading = assets.load();
  const cymbal = sounds.cymbal.instance(renderer);
  const silence = fadeOut(game.music, 5000);
  const { hasDoll, tessop } = await whiteout({ fall: 1000, rise: 5000 }, async light => {
    await silence;
    cymbal.stop();
    light.fill = 0;
    const hasDoll = takeBack();
    SAVE.data.n.plot = at.archiveEnd;
    world.cutscene_override = false;
    await Promise.all([wait(3000), teleport('c_bastion', 'down', 275, 130, { fade: false, fast: true })]);
    archiver.calm();
    void disengageDelay();
    return { hasDoll, tessop: character('tessop', characters.tessop, { x: 170, y: 130 }, 'down') };
  });
  await antifreeze([loading, wait(1000)]);
  tessop.face = 'right';
  player.face = 'left';
  await sayBelow(...story.smasher1(hasDoll));
  await tessop.walk(renderer, 3, { y: 105 });
  await fadeAway(tessop);
  assets.unload();
}

/** The terminal at the end lets nobody go who hasn't seen everything. */
export const exitarchive = held(async () => {
  if (!haveAllWoken()) return sayBelow(...overworld.statusterminal1);
  await sayBelow(...overworld.statusterminal2());
  if (choicer.result === 0) await wakeUp();
});
