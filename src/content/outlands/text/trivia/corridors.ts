/*
 * Holds what the player reads on looking at things in the halls before the house. Record entries
 * list one text per situation, and each of them has at least a rescued and a usual one. Entries
 * that hang on other facts, such as a concert played or somebody struck, are functions: they read
 * the save when they are called, so the text follows the story without the table being rebuilt.
 * Inside them the first test that holds decides, which makes the order of the tests part of the
 * meaning.
 */
import { haveManyDiedHere, isRescue } from '#content/common/story/run';
import { SAVE } from '#game/save';
import { isMoving, look, sights, tell, think } from '../lines';

/**
 * A function and not a constant, because the save has to be read at the moment of looking. Read
 * once at load, the answer would stay the same after the concert.
 */
const hasPlayed = () => SAVE.data.b.sulli_performance;

/** On the way to Morvena's house. */
export const corridors = sights({
  w_lobby1: {
    rescued: 'The chalk comes off on your glove.',
    empty: 'WELCOME, says the wall. Nobody else does.',
    moving: 'Below, in chalk: WE WERE.',
    usual: ['WELCOME, says the wall.', 'It has been repainted more often than read.'],
    again: 'Still WELCOME.',
  },
  w_tutorial1: {
    rescued: 'There are two of you. You press both.',
    remark: ['smirkHappy', 'Mine went down first.\n* It is not a race.\n* Mine went down first.'],
    beside: ['smirk', 'One for you, one for us. It is all very simple now.'],
    empty: 'TWO BUTTONS, ONE GATE, says the sign. There is one of you.',
    moving: 'Below, in pencil: LEFT OPEN.',
    usual: ['A sign: TWO BUTTONS, ONE GATE.', 'In pencil: OR A CHAIR.'],
  },
  // Tavrin, as a flower, has peeked in through many of these.
  w_tutorial_view: {
    rescued: 'You wipe the glass. Just stars.',
    remark: ['nervous', 'I was out there. You looked the other way.'],
    beside: ['focusSide', 'We know this glass from the other side.'],
    moving: 'The cloth is packed. The stars are on their own.',
    usual: ['A window.', 'A cloth hangs beside it, in case a star needs wiping.'],
    again: 'You wipe a star. It comes off. It was a spot.',
  },
  w_tadrook_view: {
    rescued: 'You breathe on the window. A face appears.',
    remark: ['furrow', 'I drew that. I waited for somebody to draw one back.'],
    beside: ['plainClosed', 'A hundred years of noses on this glass. All ours.'],
    usual: ['A window.', 'Somebody breathed on it. From the outside.'],
    again: "You breathe on your side. Now you can't see a thing.",
  },
  w_puzzle1_view: {
    rescued: 'No ship. You wave, just in case.',
    remark: ['ohReally', 'You get good at looking here. Ships are another matter.'],
    beside: ['plain', 'Everybody stood here and waited for a ship. We shall fetch one.'],
    empty: 'A long window. A ship could come in now, and nobody would know.',
    moving: 'There is a ship in it.',
    usual: ['You could see a ship come in from here.', 'The sill is worn where elbows go.'],
    again: 'You wait a bit. No ship.',
  },
  w_puzzle3_view: {
    rescued: 'The other window. Nobody is missing from it.',
    remark: ['smirkHappy', 'Run back and stand in it! I want to see whether I know you.'],
    beside: ['ohReallyClosed', 'One window with a view of another. The architect was lonely.'],
    usual: ['From here you can see the other window.', "You aren't in it anymore."],
  },
  w_pacing_view: {
    rescued: 'There was a face. You draw it again.',
    remark: ['grateful', 'You gave it horns.'],
    beside: ['ohReally', 'Somebody has drawn a face in the fog. It is a poor likeness.'],
    empty: 'A row of windows. They show the hall.',
    usual: ['A row of windows.', "There's a face in the fog on one of them. It's almost smiling."],
    again: 'You fix one corner of the mouth. Now it smiles.',
  },
  // Three of them sing a round. A player who strikes anybody loses them the first voice.
  w_pacing1: () => {
    // The move is asked about before the concert. Somebody who has played the concert and looks
    // again during the move gets the humming, and the concert line shows only while nobody is
    // moving.
    if (isMoving()) return look('The first Tadrook.', 'It hums. The words are packed.');
    if (hasPlayed()) return look('The first Tadrook.', 'It sings the tune from the concert. It was at the concert.');
    return look('The first Tadrook.', 'It sings the tune.');
  },
  // The strike is tested before the move, so with both true this one waits for the first and does
  // not hum. The third keeps the same order. Change the two together, since their lines lean on
  // each other: the second waits for the first, and the third would have come in after the second.
  w_pacing2: () => {
    if (SAVE.data.b.oops) return tell('The second Tadrook. It is waiting for the first one.');
    if (isMoving()) return look('The second Tadrook.', 'The tune is packed. It hums the words.');
    return look('The second Tadrook.', 'It sings the same tune, a little later.');
  },
  // With oops set there is one line, moving or not. Without it, the move is what ends the wait:
  // the usual text has this one waiting since noon, and the moving text lets it sing at last.
  w_pacing3: () => {
    if (SAVE.data.b.oops) return tell('The third Tadrook. It would have come in after the second.');
    if (isMoving()) return look('The third Tadrook.', "It's singing! It has been waiting for this since noon.");
    return look('The third Tadrook.', "It's waiting for its turn. It has been waiting since noon.");
  },
  // Three cases, of which the goodbye comes first. If spared_tadrook is set and the move is on,
  // the croaked goodbye is shown and the bow is not. If neither holds, it practices on the
  // footstool.
  w_tadrook: () => {
    if (isMoving()) return look('A Tadrook.', 'It croaks goodbye. It sounds like hello, with a hat on.');
    if (SAVE.data.b.spared_tadrook) return look('A Tadrook.', 'It heard about you. It does the bow.');
    return look('A Tadrook.', 'It says hello to the footstool. It says it again, better.');
  },
  // A rescue outranks the deaths: with both true, the player quietly takes one and the emptiness
  // goes unmentioned. There is no case for the move, so the sign with the napkin is shown then as
  // well, as long as neither test holds.
  w_candy: () => {
    if (isRescue()) return think('You take one. And a napkin.');
    if (haveManyDiedHere()) return tell('TAKE WHAT YOU NEED, says the sign. Nobody else needs anything.');
    return look('The machine says: TAKE WHAT YOU NEED.', 'Below, in different handwriting: AND A NAPKIN.');
  },
  w_puzzle2: {
    rescued: 'The sign blinks. You let him go first.',
    remark: ['ohReallyClosed', 'There is a way around it. It only took me a century.'],
    beside: ['plain', 'We do not blink.'],
    empty: 'CROSS: WAIT. FEET: WALK, says the sign. Something blinks.',
    moving: 'Below: YOU TOO. BYE.',
    usual: ['CROSS: WAIT. FEET: WALK, says the sign.', 'Below: IT IS JUST SHY.'],
  },
  w_puzzle4: {
    rescued: 'You read him the sign: SORRY.',
    remark: ['booped', 'They apologize! I never saw that. I came through the floor.'],
    beside: ['smirk', '"Sorry." They might have begun with that.'],
    empty: 'The sign says: THAT WAS THE LONG ONE.',
    moving: 'The SORRY below is crossed out.',
    usual: ['The sign says: THAT WAS THE LONG ONE.', 'Below: SORRY.'],
    again: 'Still SORRY.',
  },
  w_paintblaster: {
    rescued: 'Your boot says WELCOME now.',
    remark: ['nice', 'It got me, too. I am not washing that off.'],
    beside: ['ohReally', 'It says WELCOME on our foot. You saw nothing.'],
    empty: 'A machine paints WELCOME on the floor, and then on that.',
    moving: 'It has done all the crates.',
    usual: ['A machine that paints WELCOME on things.', 'Nobody asked the mushroom.'],
    again: 'You step back. It was about to welcome you.',
  },
  w_djtable: {
    rescued: 'No dust where the records lay.',
    beside: ['ohReallyClosed', 'Two turntables. In our day we hummed.'],
    empty: 'Two turntables. One of them is still turning.',
    usual: ['Two turntables.', 'The records say: SLOW, and SLOWER.'],
    again: 'You give one of them a push. Slower.',
  },
  // One line for the whole story: nothing is read from the save, so neither a rescue nor the move
  // changes it.
  w_security: () => tell('A security field. It leans a little. She never liked putting those up.'),
});
