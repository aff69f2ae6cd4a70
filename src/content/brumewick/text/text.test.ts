/*
 * Checks Brumewick's texts by putting the save into a chosen state and calling them as they are.
 * One test runs through all the stories and collects the slips in every text; the others look for
 * certain speakers or words in a single answer. Each sets the state before it asks, since the
 * texts read it when they are called.
 */
import { beforeEach, expect, test } from 'vitest';
import { characters } from '#content/common';
import { slips } from '#content/common/text/slips.fixture';
import { character, pager, type RoomKey } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { brumewickText } from '.';
import { stories } from './stories.fixture';

beforeEach(() => {
  SAVE.ready = true;
  // The pagers live as long as the module does. Left on its second page by an earlier test, the
  // wolf would talk of a glass of water, and "ORDER!" would not be found.
  pager.reset();
});

// Three rounds reach the third page of the longest talks in the streets, such as the hedgehog's
// first speech.
test.for(stories)('%s, every line fits its box, and whoever speaks has a face for it', ([, state]) => {
  // Who is left is asked of the area in which the player is.
  SAVE.state = { ...state, s: { room: 's_town1' } };
  // Whoever asks again hears something else.
  for (let time = 0; time < 3; time++) expect(slips(brumewickText)).toEqual([]);
});

test.for<[room: string, plot: number, present: ('gribb' | 'nereth' | 'osbrick')[], speakers: string]>([
  ['s_town2', at.quavra, [], ''],
  ['s_town2', at.quavra, ['gribb'], 'gribb'],
  ['s_town2', at.quavra, ['gribb', 'osbrick'], 'osbrick'],
  [
    'f_nereth',
    at.tessop,
    ['nereth', 'osbrick'],
    'osbrick nereth osbrick nereth osbrick osbrick nereth osbrick nereth osbrick nereth osbrick',
  ],
  ['f_kitchen', at.tessop, ['nereth'], 'nereth'],
  ['c_orvald_kitchen', at.fieldOpen, ['gribb', 'osbrick'], 'osbrick gribb osbrick gribb osbrick'],
  // He can be dead by then.
  ['c_orvald_kitchen', at.fieldOpen, [], ''],
])('in %s at %d, beside %j, spaghetti on the floor is minded by "%s"', ([room, plot, present, speakers]) => {
  SAVE.state = { n: { plot, state_osbrick_spaghet: outcome.osbrick_spaghet.shared }, s: { room } };
  game.room = room as RoomKey;
  const { x, y } = game.camera.position.clamp(...renderer.region);
  const people = present.map(who => character(who, characters[who], { x, y }, 'down'));
  const { drop, use } = brumewickText.i_spaghetti;
  const said = (drop as () => string[])();
  const wrong = slips({ drop, use });
  // Done before the expectations, because a failed one throws and would leave these people
  // standing there for the next case.
  renderer.detach('main', ...people);
  // The captain's faces come with her own area.
  expect(wrong.filter(slip => !slip.startsWith('nereth/'))).toEqual([]);
  // Lists the speakers in order, leaving out the human. Without a match the result is an empty
  // string, which is what the cases with nobody present expect.
  expect([...said.join('').matchAll(/#p\/(?!human)(\w+)/g)].map(([, who]) => who).join(' ')).toBe(speakers);
});

test.for<[who: 'g_torvash' | 'l_kakurolady' | 't_icewolf', state: typeof SAVE.state, words: string]>([
  ['t_icewolf', { n: { plot: at.tessop } }, 'ORDER!'],
  [
    't_icewolf',
    { n: { plot: at.tessop, state_foundry_nereth: outcome.foundry_nereth.leftLying } },
    'No one came to the door',
  ],
  // The town has heard of the Outlands.
  ['t_icewolf', { n: { kills_wastelands: 16, plot: at.brumewickEnd } }, 'used to say good morning'],
  ['g_torvash', { n: { kills_wastelands: 16, plot: at.brumewickEnd } }, 'enough glasses'],
  ['l_kakurolady', { n: { plot: at.coreEnd } }, 'He gets it wrong'],
  ['l_kakurolady', { b: { killed_vexalon: true }, n: { plot: at.coreEnd } }, 'You came by the road?'],
])('whoever is gone is missed, or left out: %s with %o', ([who, state, words]) => {
  SAVE.state = { ...state, s: { room: 's_town1' } };
  expect(brumewickText.a_brumewick.npcinter[who]().join(' ')).toContain(words);
});

test.for([
  [0, 'EVERYBODY SAW US'],
  [100, 'ON VACATION'],
] as const)('with %d driven away, Osbrick tells his guest: "%s"', ([bully_brumewick, words]) => {
  SAVE.state = { n: { bully_brumewick } };
  game.room = 's_town2';
  expect(brumewickText.a_brumewick.osbrdate2().join(' ')).toContain(words);
});
