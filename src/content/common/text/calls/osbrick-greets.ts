// Two calls go on alike: whichever key one presses, Osbrick picks up.
import type { Facts } from './facts';
import { gribb, osbrick } from './lines';

/**
 * Guards are compared with exactly 1. One guard left gives Osbrick his club and a listener's seat;
 * 0, and any higher count too, makes him captain and whole guard in one, so this suits calls where
 * at most one is left. Both ways put him on the phone before the shared greeting, which names no
 * new speaker. There's no ring or click in here, so the call around it has to bring its own.
 */
export const greets = (facts: Facts): string[] => [
  ...(facts.morvena
    ? gribb(['normal', 'for my brother, press anything.'], ['blink', 'he picks up all of them.'])
    : gribb(['blink', 'for the outlands, press six. it just rings.'])),
  ...(facts.guards === 1
    ? [
        ...gribb(
          ['normal', 'my brother has a new job, too. he started a club.'],
          ['wink', "bro? it's the human's machine."],
        ),
        ...osbrick(['isThatSo', 'IS THE MACHINE SAD?']),
        ...gribb(['blink', "it's a machine."]),
        ...osbrick(['cutscene1', 'THEN IT MAY LISTEN.'], ['isThatSo', 'LISTENERS SIT ON THE LEFT.']),
      ]
    : [
        ...gribb(
          ['normal', "my brother has a new job, too. he's the captain."],
          ['wink', "and the guard. there's nobody else."],
        ),
        ...osbrick(
          ['cutscene1', 'HALT! WHO IS CALLING?'],
          ['whatchaGonnaDo', "CAPTAIN! IT IS THE HUMAN'S MACHINE!"],
          ['nervousSweat', 'THANK YOU, VESTO.'],
          ['cutscene1', 'ANY TIME, CAPTAIN.'],
        ),
      ]),
  ...osbrick(
    ['isThatSo', 'HELLO, TRAVELER.'],
    ['nyeh', 'I HAVE NOT FORGOTTEN YOU!'],
    ['nervousLaugh', 'I TRIED TO. IT DID NOT WORK.'],
  ),
  ...gribb(['normal', 'he tried for a whole afternoon.']),
  ...osbrick(['isThatSo', 'YOU HALTED SO NICELY, BACK THEN.'], ['cutscene1', 'I TELL EVERYBODY ABOUT IT.']),
  ...gribb(['wink', 'everybody is me.']),
];
