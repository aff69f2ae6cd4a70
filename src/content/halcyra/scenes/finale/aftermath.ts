// Vexalon's last show is over. Tessop comes to see who is still in one piece.
import { characters, picture } from '#content/common';
import { sayBelow, wait } from '#content/common/stage';
import { hasTessopTurnedAway, isTessopGrieving } from '#content/common/story/run';
import { FEET, type KintarCharacter, KintarHitbox } from '#engine/scene';
import { character, player, temporary } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { says } from '../../stage/things';
import { halcyraText } from '../../text';

const text = halcyraText.a_halcyra.story;

/** Where Vexalon stands, and what is left of him lies. */
export const spot = { x: 160, y: 130 };

/** Vexalon has taken off nearly everything. */
export function layRemains(): void {
  const remains = new KintarHitbox({
    anchor: FEET,
    metadata: says('deadbot2'),
    objects: [picture('iocVexalonBro', { anchor: FEET })],
    position: spot,
    // Tessop stands beside them, and her tail lies behind.
    priority: spot.y + 1,
    size: { x: 20, y: 5 },
  });
  temporary(remains, 'main');
}

/** Tessop steps back from the place where he was, and leaves the way on which the player has come. */
async function mourn(tessop: KintarCharacter, isTurned: boolean): Promise<void> {
  await wait(1500);
  await sayBelow(...text.end6());
  tessop.face = isTurned ? 'down' : 'up';
  await tessop.position.modulate(renderer, 1000, { y: tessop.y + (isTurned ? -10 : 10) });
  await wait(1500);
  await sayBelow(...text.end7());
  tessop.preset = characters.tessopSad;
  // Not through the player.
  if (isTurned)
    await tessop.walk(renderer, 3, { x: player.x - 30 }, { x: player.x - 30, y: player.y + 40 }, { x: player.x });
  await tessop.walk(renderer, 4, { y: 360 });
  renderer.detach('main', tessop);
}

async function inspect(tessop: KintarCharacter, isTurned: boolean): Promise<void> {
  const look = async (right: number, down: number) => {
    tessop.face = 'right';
    await wait(right);
    tessop.face = 'down';
    await wait(down);
  };
  if (isTurned) {
    await wait(800);
    await look(1800, 2700);
  } else {
    await tessop.walk(renderer, 3, { x: player.x - 30 });
    player.face = 'up';
    await tessop.walk(renderer, 3, { y: spot.y });
    await look(850, 1200);
  }
  if (isTessopGrieving()) tessop.preset = characters.tessopSad;
  await sayBelow(...text.end6());
  if (isTurned) await wait(1200);
  else {
    await tessop.walk(renderer, 3, { y: spot.y + 10 }, { x: player.x }, { y: player.y - 30 });
    await sayBelow(...text.end7());
    await wait(1500);
    await sayBelow(...text.end8);
    await wait(1500);
    await sayBelow(...text.end9);
    await wait(1200);
    await tessop.walk(renderer, 3, { x: spot.x - 30 }, { y: spot.y - 20 }, { x: spot.x });
  }
  await tessop.walk(renderer, 4, { y: 0 });
  renderer.detach('main', tessop);
  await sayBelow(...text.end10());
  if (!SAVE.data.b.oops) await sayBelow(...text.end11());
}

export async function lookBack(): Promise<void> {
  const { killed_vexalon: isDead } = SAVE.data.b;
  const isTurned = hasTessopTurnedAway();
  if (!isDead) layRemains();
  const tessop = character('tessop', characters.tessop, { x: spot.x, y: isTurned ? 0 : 360 }, 'down');
  // Any lower, and the box would hide Tessop.
  await tessop.walk(renderer, 3, { y: player.y + (isTurned ? -80 : 30) });
  if (isTurned) await wait(2500);
  else player.face = 'down';
  await sayBelow(...text.end5());
  await (isDead ? mourn : inspect)(tessop, isTurned);
}
