// Nereth comes down from the hill: the fight begins wherever the player has got to.
import { inventories, sounds } from '#assets';
import { characters, helmetneth, picture } from '#content/common';
import { doors, sayAbove, still } from '#content/common/stage';
import { isAfterRewind } from '#content/common/story/run';
import { FEET, type KintarCharacter } from '#engine/scene';
import { battler, character, header, player, quickshadow, teleport, temporary, world } from '#framework';
import { game, renderer, typer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { foundryGroups } from '../../battles';
import { onTread } from '../../stage/captain';
import { foundryStates } from '../../states';
import { foundryText } from '../../text';
import { hunt } from './hunt';

const text = foundryText.a_foundry;

/** What the triggers of the last bridge call: behind the hill the fight, and at the far end the way out. */
export function crossBridge(place?: string): unknown {
  if (place === 'truetp') return teleport(...doors['foundry nerethfight truetp'], world);
  if (!game.movement || SAVE.data.n.plot > at.captainSpeech) return undefined;
  return helmetneth() ? stalk() : still(dive);
}

async function dive(): Promise<void> {
  const { n } = SAVE.data;
  const loading = Promise.all([battler.load(foundryGroups.nereth), inventories.chaseAssets.load()]);
  // To where Nereth speaks from.
  player.face = 'up';
  await sayAbove(...text.nerethfinal3());
  foundryStates.script('nerethboss').battlefall = true;
  // Nereth doesn't wait until she has finished.
  const cue = header('x1');
  void sayAbove(...text.nerethfinal3x);
  await cue;
  typer.reset(true);
  await fall();
  await loading;
  await battler.encounter(player, foundryGroups.nereth, { notify: false });

  if (n.plot < at.captain) {
    n.plot = at.captainHunts;
    void hunt();
    return;
  }
  if (isAfterRewind()) world.nootflags.add('nereth');
  inventories.chaseAssets.unload();
}

/** Nereth drops from above the player, head first. */
async function fall(): Promise<void> {
  const diver = picture('iocNerethDive', {
    active: true,
    anchor: FEET,
    velocity: { y: 8 },
    position: player.position.subtract(0, 200),
  });
  diver.on('tick', () => {
    quickshadow(diver, { divisor: 2, minimum: 0.00001, opacity: 0.5, parent: 'main' }).priority.value = -100;
  });
  renderer.attach('main', diver);
  await renderer.when(() => diver.y > player.y - 30);
  renderer.detach('main', diver);
}

/** How fast Nereth walks. */
const PACE = 4;
const HEARD = { near: 20, far: 640 };

/** To a player who has killed so many Nereth has nothing to say. She comes from behind, and walks. */
async function stalk(): Promise<void> {
  SAVE.data.n.plot = at.captainHunts;
  game.menu = false;
  const hunter = character(
    'fish2',
    characters.nerethArmor,
    { x: 400, y: 220 },
    'right',
    { metadata: { tags: ['feesh'] } },
    null,
  );
  hunter.idle = false;
  for (const sprite of Object.values(hunter.preset.walk)) sprite.duration = PACE;
  onTread(hunter, () => {
    const distance = Math.abs(renderer.projection(hunter.position).x - 160);
    const loudness = (HEARD.far - distance) / (HEARD.far - HEARD.near);
    sounds.stomp.instance(renderer).gain.value *= Math.min(Math.max(loudness, 0), 1);
  });
  temporary(hunter, 'main');
  const { room } = game;
  const loading = inventories.chaseAssets.load();
  await renderer.when(subtick => game.room !== room || (!subtick && game.movement && approach(hunter)));
  if (game.room === room) {
    await battler.encounter(player, foundryGroups.nereth, { notify: false });
    renderer.detach('main', hunter);
  }
  await loading;
  const isOver = SAVE.data.n.plot >= at.captain;
  // In the last room another scene waits for them.
  if (!isOver && game.room !== 'f_exit') {
    void hunt();
    return;
  }
  inventories.chaseAssets.unload();
  if (isOver) game.menu = true;
}

/** Forward and down, Nereth walks. Back and up she covers any distance at once, so that nobody slips past her. */
const step = (way: number) => Math.min(way, PACE);

/** One step along the bridge and over its hill. Tells whether Nereth has reached the player. */
function approach(hunter: KintarCharacter): boolean {
  const { x } = hunter.position;
  const ahead = player.position.subtract(hunter.position);
  if (Math.abs(ahead.x) <= 40) hunter.move({ x: step(ahead.x), y: step(ahead.y) });
  else if (x >= 440 && x < 460) hunter.move({ x: PACE, y: -PACE });
  else if (x >= 540 && x < 560) hunter.move({ x: PACE, y: PACE });
  else hunter.move({ x: PACE, y: 0 });
  return hunter.position.extentOf(player.position) < 20;
}
