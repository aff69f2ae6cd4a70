// The two doors of the new home that lead outside.
import { KintarObject, KintarRectangle } from '#engine/scene';
import { choicer, player, quickresume, splash, teleport, temporary, world } from '#framework';
import { game, renderer } from '#game/core';
import { blackout } from '../../stage/blackout';
import { say } from '../../stage/say';
import { commonText } from '../../text';

/** Where a dog has stepped into the wet step: once more at each of the first two looks. */
const PAWS = [
  { x: 146, y: 243 },
  { x: 167, y: 244 },
] as const;
let paws = 0;

function showPaw(): void {
  const position = PAWS[paws];
  if (!position) return;
  paws++;
  const dot = (x: number, y: number, width = 1, height = 1) =>
    new KintarRectangle({ anchor: -1, fill: 0x2a3147, position: { x, y }, size: { x: width, y: height } });
  const print = new KintarObject({ objects: [dot(0, 1), dot(2, 0), dot(4, 1), dot(1, 3, 3, 2)], position });
  temporary(print, 'below', () => {
    paws = 0;
  });
}

export async function tryFrontDoor(): Promise<void> {
  showPaw();
  await say(...commonText.a_common.frontstop());
  player.position.y -= 3;
  player.face = 'up';
}

/** Leads out to the balcony, where the game ends. */
export async function tryBalconyDoor(): Promise<void> {
  await say(...commonText.a_common.view());
  if (choicer.result === 1) {
    player.position.y += 3;
    player.face = 'down';
    return;
  }

  void game.music?.gain.modulate(renderer, 3000, 0);
  await blackout({ rise: 3000 }, async () => {
    await renderer.pause(1000);
    await splash();
    await renderer.pause(2000);
    await teleport('_frontier8', 'up', 149.5, 230, world);
  });
  quickresume(true);
}
