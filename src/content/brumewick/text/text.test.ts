import { beforeEach, expect, test } from 'vitest';
import { characters } from '#content/common';
import { slips } from '#content/common/text/slips.fixture';
import { character, pager } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { brumewickText } from '.';
import '..';

beforeEach(() => {
  SAVE.ready = true;
  pager.reset();
});

test.for<[story: string, state: typeof SAVE.state]>([
  ['at first', { n: { plot: 16 } }],
  [
    'half way, after a first blow',
    { b: { flirt_osbrick: true, oops: true }, n: { plot: 24, state_osbrick_spaghet: 1 } },
  ],
  ['with everybody chased away', { b: { oops: true }, n: { bully: 13, bully_brumewick: 13, plot: 28 } }],
  ['with nobody left', { b: { oops: true }, n: { kills: 13, kills_brumewick: 13, plot: 28 } }],
  ['with Tavrin along', { b: { genocide: true, oops: true }, n: { kills_wastelands: 16, plot: 20 } }],
  ['with Osbrick dead', { b: { oops: true }, n: { kills: 1, plot: 33, state_brumewick_osbrick: 1 } }],
  ['with the captain dead', { b: { oops: true }, n: { kills: 1, plot: 50, state_foundry_nereth: 2 } }],
  ['on television', { n: { plot: 66, state_brumewick_vesto: 2 } }],
  ['while everybody packs', { n: { plot: 72 } }],
  ['on the way home', { b: { svr: true }, n: { plot: 72 } }],
])('%s, every line fits its box, and whoever speaks has a face for it', ([, state]) => {
  // Who is left is asked of the area in which the player is.
  SAVE.state = { ...state, s: { room: 's_town1' } };
  // Whoever asks again hears something else.
  for (let time = 0; time < 3; time++) expect(slips(brumewickText)).toEqual([]);
});

test.for<[room: string, plot: number, present: ('gribb' | 'nereth' | 'osbrick')[], speakers: string]>([
  ['s_town2', 40, [], ''],
  ['s_town2', 40, ['gribb'], 'gribb'],
  ['s_town2', 40, ['gribb', 'osbrick'], 'osbrick'],
  ['f_nereth', 50, ['nereth', 'osbrick'], 'osbrick nereth osbrick nereth'],
  ['f_kitchen', 50, ['nereth'], 'nereth'],
  ['c_orvald_kitchen', 72, ['gribb', 'osbrick'], 'osbrick gribb osbrick gribb osbrick'],
  // He can be dead by then.
  ['c_orvald_kitchen', 72, [], ''],
])('in %s at %d, beside %j, spaghetti on the floor is minded by "%s"', ([room, plot, present, speakers]) => {
  SAVE.state = { n: { plot, state_osbrick_spaghet: 1 }, s: { room } };
  game.room = room;
  const { x, y } = game.camera.position.clamp(...renderer.region);
  const people = present.map(who => character(who, characters[who], { x, y }, 'down'));
  const { drop, use } = brumewickText.i_spaghetti;
  const said = (drop as () => string[])();
  const wrong = slips({ drop, use });
  renderer.detach('main', ...people);
  // The captain's faces come with her own area.
  expect(wrong.filter(slip => !slip.startsWith('nereth/'))).toEqual([]);
  expect([...said.join('').matchAll(/#p\/(?!human)(\w+)/g)].map(([, who]) => who).join(' ')).toBe(speakers);
});
