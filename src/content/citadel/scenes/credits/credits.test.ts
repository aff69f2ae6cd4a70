/*
 * Builds the card of one role at a time from a save made by hand, and checks the caption and the
 * colour that come out. The roles of two pages go into a map by key, and a row names one of them.
 * The row's save is put in place before castCard runs, since what a role tells of itself is read
 * from SAVE.
 */
import { beforeEach, expect, test } from 'vitest';
import '#areas';
import { KintarObject } from '#engine/scene';
import { KintarText } from '#engine/text';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { castCard } from './cards';
import { brumewick, outlands, type Role } from './roles';

const page = new KintarObject();
const cast = new Map<Role['key'], Role>([...outlands, ...brumewick].map(role => [role.key, role]));

beforeEach(() => {
  SAVE.ready = true;
  SAVE.state = {};
});

test.each<[key: Role['key'], data: object, caption: string, fill: number]>([
  ['tadrook', {}, 'Excellent speaker.', 0xffffff],
  ['tadrook', { b: { spared_tadrook: true } }, 'Understood,', 0xffff00],
  ['tadrook', { b: { bullied_tadrook: true, spared_tadrook: true } }, 'Says good morning', 0x3f00ff],
  ['glimwyrm', { b: { s_state_rimewyrm: true } }, 'RIMEWYRM', 0xffffff],
  ['finalghost', { n: { state_wastelands_dummy: outcome.wastelands_dummy.hugged } }, 'Sat with you', 0xffff00],
])('what is said of %s, given %o', (key, data, words, fill) => {
  SAVE.state = data;
  const { card } = castCard(cast.get(key)!, page);
  const texts = card.objects.filter(part => part instanceof KintarText);
  expect(texts.map(({ content }) => content)).toContain(words);
  // A text without a fill of its own counts as white, so the white rows pass with or without one.
  expect(texts.find(({ content }) => content === words)?.fill ?? 0xffffff).toBe(fill);
});
