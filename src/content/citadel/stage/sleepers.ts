// The six who said yes to Orvald before the player came: in their beds of light, and on their feet.
import { content } from '#assets';
import { figure, sides } from '#content/common';
import type { PlainPoint } from '#engine/core';
import { type CharacterPreset, FEET, KintarAnimation, KintarObject, KintarSprite } from '#engine/scene';
import { KintarText } from '#engine/text';
import { character, player, sineWaver } from '#framework';
import type { Facing } from '#game/records';
import { SAVE } from '#game/save';

/** In the order in which they said it, and in which their dreams can be entered. */
const names = ['Patience', 'Bravery', 'Integrity', 'Perserverance', 'Kindness', 'Justice'] as const;

export const colors = [0x42fcff, 0xff993d, 0x5c8cff, 0xd535d9, 0x40e060, 0xfaff29];
const FREE = names.length;

/** They keep still when they talk: they have only just woken up. */
const looks = names.map((name): CharacterPreset => {
  const walk = figure(sides(`Humans${name}`));
  return { talk: walk, walk };
});

/** One of them, awake. */
export const guest = (index: number, position: PlainPoint, face: Facing) =>
  character(`guest${index}`, looks[index], position, face);

const hasWoken = (index: number) => SAVE.data.n.state_citadel_archive > index;

/** How near one has to be to hear one of them mumble. */
const EARSHOT = 90;

/** One of them asleep, or the light that they have left on. One who has something to call stands up in it. */
export function bed(index: number, position: PlainPoint, mumbled: string, called = ''): KintarObject {
  const light = new KintarAnimation({ anchor: 0, resources: content.iooCArchiveSleeper });
  const words = new KintarText({
    alpha: 0,
    anchor: { x: 0, y: -1 },
    fill: colors[index],
    fontFamily: content.fCryptOfTomorrow,
    fontSize: 8,
    position: { y: 28 },
    spacing: { y: 2 },
    stroke: -1,
  });
  const child = new KintarSprite({
    anchor: FEET,
    frames: [content[`iocHumans${names[index]}Down`]],
    position: { y: 12 },
  });
  return new KintarObject({ objects: [light, child, words], position }).on('tick', () => {
    const isAwake = hasWoken(index);
    child.alpha.value = isAwake && called ? 1 : 0;
    words.content = isAwake ? called : mumbled;
    light.index = isAwake ? FREE : index;
    light.position.y = isAwake ? 0 : sineWaver(0, 3600, -2, 2, index / FREE);
    const isHeard = Math.abs(player.y - position.y) < EARSHOT && Math.abs(player.x - position.x) < 2 * EARSHOT;
    words.alpha.value += ((isHeard ? 1 : 0) - words.alpha.value) / 8;
  });
}
