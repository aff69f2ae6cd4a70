// The six sleepers can be seen in the dark: all of them where the archive begins and ends, and each beside the ring of
// their dream.
import { inventories, sounds } from '#assets';
import { type Camera, lookAway, sayBelow, tagged, wait } from '#content/common/stage';
import { KintarObject, KintarRectangle } from '#engine/scene';
import { player, temporary } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { bed, colors } from '../../stage';
import { citadelText } from '../../text';

const { called, mumbled, whyHere } = citadelText.a_citadel.story.sleepers;

/** The y of each pair of beds, beginning at the entrance. */
const rows = { c_archive_exit: [415, 270, 120], c_archive_start: [390, 225, 60] } as const;
const sides = [-50, 150];

/** The place of the bed beside each ring, in the order of the rings. */
const besideRings = [
  [340, 350],
  [180, 80],
  [780, 185],
  [200, 310],
  [600, 190],
  [230, 300],
] as const;

let beds: readonly KintarObject[] = [];

/** A sleeper who has woken up has drawn a line from their light to the way out. */
function showWays(): void {
  const done = SAVE.data.n.state_citadel_archive;
  for (const [index, fill] of colors.slice(0, done).entries()) {
    const y = rows.c_archive_exit[index >> 1];
    const isLeft = index % 2 === 0;
    // The lines of later sleepers run nearer to the rim, so that none crosses another.
    const lane = 50 + (isLeft ? -1 : 1) * (8 + 7 * (index >> 1));
    const edge = isLeft ? 20 : 80;
    const line = (x: number, y: number, width: number, height: number) =>
      new KintarRectangle({ anchor: -1, fill, position: { x, y }, size: { x: width, y: height } });
    const objects = [line(Math.min(lane, edge), y, Math.abs(lane - edge) + 2, 2), line(lane, 20, 2, y - 20)];
    temporary(new KintarObject({ objects }), 'below');
  }
}

export function showBeds(hall: keyof typeof rows): void {
  // Their own lights are enough.
  renderer.detach('below', ...tagged('archiveLight'));
  if (hall === 'c_archive_exit') showWays();
  beds = mumbled.map((words, index) => {
    const place = { x: sides[index % 2], y: rows[hall][index >> 1] };
    return temporary(bed(index, place, words, hall === 'c_archive_exit' ? called[index] : ''), 'below');
  });
}

export function showSleeper(index: number): void {
  const [x, y] = besideRings[index];
  const isNear = ({ position }: KintarObject) => Math.hypot(position.x - x, position.y - y) < 60;
  renderer.detach('below', ...tagged('archiveLight').filter(isNear));
  temporary(bed(index, { x, y }, mumbled[index]), 'below');
}

/** One light after the other goes on, and Tessop tells what they are. */
export async function meetSleepers(): Promise<void> {
  const voice = inventories.tessopAssets.load();
  await lookAway(async camera => {
    await lightBeds(camera);
    await Promise.all([wait(900), voice]);
    await camera.look(1400, { y: player.y });
  });
  player.face = 'up';
  await sayBelow(...whyHere);
  inventories.tessopAssets.unload();
}

async function lightBeds(camera: Camera): Promise<void> {
  for (const { alpha } of beds) alpha.value = 0;
  await wait(600);
  for (const [index, { alpha, position }] of beds.entries()) {
    if (index % 2 === 0) await camera.look(index ? 900 : 300, { y: Math.max(position.y, 120) });
    void alpha.modulate(renderer, 700, 1);
    sounds.menu.instance(renderer).rate.value = 2 ** ([0, 4, 7, 12, 16, 19][index] / 12) / 2;
    await wait(350);
  }
}
