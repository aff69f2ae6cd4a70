/*
 * Holds the texts for a road with three pillars, some built once when the module loads and others
 * picked on each read. The ones that pick are functions that look at cs_state when they are
 * called, so their answers follow the pillars as they move. The screens, the gate and Bravery all
 * test against one table of target positions through the same check, which keeps them from
 * contradicting each other.
 */
import { cs_state } from '#content/common';
import { tell, think, unclear } from '../lines';
import { bravery } from './guests';

/**
 * Object.entries hands keys back as plain strings, so the check below casts them to this type
 * before it reads cs_state. The cast holds as long as the table of notes uses no other keys.
 */
type Place = 'p1x' | 'p1y' | 'p2x' | 'p2y' | 'p3x' | 'p3y';

/** Where the pillars are in tune. */
const notes: readonly Partial<Record<Place, number>>[] = [
  { p1x: -36, p1y: 16 },
  { p2x: 28, p2y: 20 },
  { p3x: 16, p3y: -12 },
];
/**
 * A pillar counts as tuned only when each coordinate in its note matches exactly, with no
 * tolerance. For the first note, p1x at -36 with p1y at 15 is still out of tune. A note without
 * entries would pass at once.
 */
const isTuned = (note: (typeof notes)[number]) =>
  Object.entries(note).every(([place, value]) => cs_state[place as Place] === value);

/** A small screen shines when its pillar is in tune. */
const monitor = (note: (typeof notes)[number], dark: string) => (): string[] =>
  think(isTuned(note) ? 'The line on the screen is straight now. That pillar is in tune.' : dark);

/** Somebody very small gets stuck twice before a sentence comes out, and the letters come out first. */
const stammer = (sentence: string): string[] => {
  const stuck = (share: number) => {
    const start = sentence.slice(0, Math.round(sentence.length * share));
    return `{|}{@mystify=${start.replace(/\P{L}/gu, '')}}${start}{@mystify=}{^10}{%}`;
  };
  // The shares have to rise and the full sentence has to come last, because each attempt starts
  // again from the first character and gets further.
  return tell(stuck(0.3), stuck(0.6), sentence);
};

/** A bark that is only half remembered. */
const woof = `{#s/bark}${unclear('Woof')}!`;

/** A road under a dome, and three pillars that have come apart. */
export const brumewick = {
  overworld: {
    cs_tower: '* (Use [DOWN], [LEFT], [RIGHT],\n  and [UP] to tune the sound.)',
    /** Shouted from down the road, while the player tunes. */
    cs_shouts: { farther: 'WRONG\nWAY!', first: 'MAKE THEM\nMEET!', nearer: 'YES!\nCLOSER!' },
    cs_tower_done: think('The tower hums along. Both halves of its pillar have met.'),
  },
  trivia: {
    // Needs all three pillars in tune at the moment of the call. If one is moved away again, the
    // older lines come back.
    cs_bravery: () =>
      notes.every(isTuned)
        ? bravery("They're all humming! The gate is OPEN! You go first! I'll... guard the road!")
        : bravery(
            "That's my kite! It's not stuck! It's GUARDING something!",
            'The hero is called Drogmel! I get to carry his sword!',
            "I'd go to the towers myself! But it's dark there! For YOU, I mean!",
          ),
    // Each stammer returns a list, so the three are spread into one flat list. The flag is the one
    // that cs_queue reads, so both change together.
    cs_frostellokid: () =>
      cs_state.nc
        ? stammer('You can have my share.')
        : [
            ...stammer('There is one ice cream left.'),
            ...stammer('It has my name on it.'),
            ...stammer("I don't have one yet."),
          ],
    // Uses the same condition as cs_bravery, so that she never calls the gate open while this text
    // calls it shut.
    cs_gate: () =>
      notes.every(isTuned)
        ? think('The gate is open and hums along.')
        : think(
            'A laser gate. It only opens for three notes at once.',
            'The towers that hum them are at the other end of the road.',
          ),
    cs_kite: think(
      'A red kite came down here. Its tail is made of notes.',
      'I DARE YOU, they say. I DARE YOU. I DARE YOU. PLEASE COME ALONG.',
    ),
    cs_lamppost: think('A lamp post, lit only on the side where nobody stands.'),
    cs_magicdog: [
      ...think('A very large dog hangs out of the sky.', 'Nobody told it the show is over.'),
      `<32>{#p/event}* ${woof} ${woof}`,
      ...tell('That was about the towers. Push the two halves of each together until they hum.'),
      `<32>{#p/event}* ${woof} ${woof}`,
      ...tell('The higher a tower sings, the closer its halves are.'),
      `<32>{#p/event}* ${woof}`,
      ...tell('That was "good human."'),
    ],
    cs_monitor1: monitor(notes[0], 'The screen is almost dark. Its tower, to the right of here, is out of tune.'),
    cs_monitor2: monitor(notes[1], 'A line wriggles in the dark. Somebody bumped into the second tower.'),
    cs_monitor3: monitor(notes[2], 'The third tower is off key, and the screen looks away.'),
    cs_note: [
      ...think('A crossword. There is a phone number in the margin.', 'You call it.'),
      '<32>{#s/phone}{#p/event}* Dialing...',
      ...bravery(
        "HELLO! Who's there? I asked FIRST!",
        "...Hey! That's MY voice! I called MYSELF!",
        "I wrote this number down for when I'm scared! I'm NOT scared! I'm just testing it!",
        'Are YOU scared? Then go and push the two halves of a tower together! It HUMS!',
        "I'll stay on the phone! That's the dangerous part!",
        "...Am I still there? I can't hear me! Don't hang up!",
        // It jumps like a needle on a scratched record.
        ...Array<string>(6).fill(`{*}{#i/1}${unclear('WAIT')}!{%}`),
      ),
      '<32>{#s/equip}{#p/event}* Click...',
    ],
    cs_queue: () =>
      cs_state.nc
        ? think('The first snow hero has an ice cream now, too. It says nothing. Heroes never do.')
        : think('Three snow heroes, standing in line for ice cream.', 'They fear nothing but the spring.'),
    cs_sproutlin: [
      ...think("The Sproutlin can't move. It rustles."),
      ...tell(
        "I've been remembered as a salad. It leaves you time for riddles.",
        `You can go ${unclear('BACK')} to me, but I'm not there.`,
        `You can ${unclear('KEEP')} me, and I change all the same.`,
        `Two people who ${unclear('SHARE')} me have two of me. What am I?`,
        "You don't know? A memory.",
        'I was hoping it would be a leek.',
      ),
    ],
  },
};
