// Gribb says good evening to everybody who is left.
import { sounds } from '#assets';
import { characters } from '#content/common';
import { pictureWith, say, sayBelow, sayBelowAs, talkInTurn } from '#content/common/stage';
import type { KintarCharacter } from '#engine/scene';
import { instance, player, type Tag, world } from '#framework';
import { renderer } from '#game/core';
import { foundryText } from '../../text';

const text = foundryText.a_foundry;

const isHere = (tag: Tag) => instance('main', tag) !== undefined;

/** Everybody who has a sense of humor. */
const laughers = ['g_beautifulfish', 'g_hoppet', 'g_bigmouth', 'g_tarrak', 'g_tarrelina'] as const;

/** A drum comments on it, and all laugh for as long as it takes. */
async function laugh(gribb: KintarCharacter): Promise<void> {
  const faces = laughers.flatMap(tag => pictureWith(tag) ?? []);
  gribb.preset = characters.gribbSpecial;
  gribb.face = 'down';
  for (const face of faces) Object.assign(face, { duration: 2, extrapolate: false }).enable();
  const drum = sounds.rimshot.instance(renderer);
  await renderer.pause(3000);
  drum.stop();
  for (const face of faces) Object.assign(face, { extrapolate: true }).reset();
  gribb.preset = characters.gribb;
}

/** On Gribb's way from the door to the bar. */
export async function greetGuests(gribb: KintarCharacter): Promise<void> {
  await say(...text.spookydate4);
  gribb.face = 'up';
  await say(...text.spookydate5);
  await gribb.walk(renderer, 3, { x: 156.5 });
  gribb.face = 'left';
  if (isHere('g_tarrak')) await talkInTurn('g_tarrak', 'g_tarrelina', 'auto', ...text.spookydate7);
  else await renderer.pause(450);
  await gribb.walk(renderer, 3, { x: 213.5 });
  gribb.face = 'right';
  if (isHere('g_bigmouth') && isHere('g_hoppet'))
    await talkInTurn('g_bigmouth', 'g_hoppet', 'auto', ...text.spookydate6);
  else await renderer.pause(450);
  // At the door the player would be behind the words.
  void player.walk(renderer, 3, { y: 152 });
  await gribb.walk(renderer, 3, { y: 130 });
  if (world.population < 2) return missGuests(gribb);
  if (!isHere('g_beautifulfish')) return renderer.pause(850);
  gribb.face = 'left';
  await sayBelowAs('g_beautifulfish', ...text.spookydate8);
  await sayBelow(...text.spookydate9);
  return laugh(gribb);
}

/** Nobody is left but Torvash, and Redbird, who speaks for him. */
async function missGuests(gribb: KintarCharacter): Promise<void> {
  await renderer.pause(650);
  gribb.face = 'left';
  await renderer.pause(1350);
  await sayBelow(...text.spookydate9x);
  if (isHere('g_redbird')) {
    await sayBelowAs('g_redbird', ...text.spookydate9y());
    await sayBelow(...text.spookydate9z);
  }
  await renderer.pause(1250);
}
