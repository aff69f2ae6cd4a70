/*
 * Holds what is said when Tavrin and the player meet Osbrick, and when Gribb steps in between.
 * Small helpers at the top build the lines, so the scene below is almost pure text. Control
 * branches at one point, shockosbrick1: it returns either one line or a question with four
 * answers, and a caller has to cope with both. The replies shockosbrick2a to shockosbrick2d stand
 * in the order of those answers, Mercy first and Fight last.
 */
import { faceNumber, type Look } from '#content/common/speech/expressions';
import type { Said } from '#content/common/text/lines';
import { choicer } from '#framework';
import { SAVE } from '#game/save';

/**
 * Turns the name of a look into the tag that sets Osbrick's face. Every line he speaks carries
 * one, and osbrickLooks sends it without words, so that his face can answer Gribb.
 */
const headOf = (look: Look<'osbrick'>) => `{#e/osbrick/${faceNumber('osbrick', look)}}`;

/** Osbrick in a fight: his head follows his words, and his bubble is narrow. */
const osbrick = (...lines: Said<'osbrick'>[]) =>
  lines.map(([look, line], index) => `<15>${index ? '' : '{#p/osbrick}'}${headOf(look)}${line}`);

/**
 * Only the first line names the speaker: 'yeah.' becomes '<20>{#p/gribb}yeah.', and the line after
 * it just starts with '<20>'. gribbDeath7 has the same opening written out by hand, so a change
 * here has to be made there, too.
 */
const gribb = (...lines: string[]) => lines.map((line, index) => `<20>${index ? '' : '{#p/gribb}'}${line}`);

/** Nothing is said, but Osbrick's face changes. */
const osbrickLooks = (look: Look<'osbrick'>) => `<20>{*}${headOf(look)}{%}`;

/**
 * Puts the asterisk in front of every line, so the texts below leave it out: 'Good.' becomes
 * '<32>{#p/tavrin2}* Good.'
 */
const tavrin = (...lines: string[]) => lines.map((line, index) => `<32>${index ? '' : '{#p/tavrin2}'}* ${line}`);

/** Osbrick waits nine years for a guest, and then two come. Gribb dies. */
export const death = {
  shockosbrick0a: osbrick(
    ['battleHapp', 'VISITORS!'],
    ['battleHapp', 'TWO AT ONCE!'],
    ['battleClosed', 'PLEASE DO NOT MOVE. I WANT TO REMEMBER THIS.'],
    ['battleConfident', 'I AM OSBRICK. I GUARD THIS ROAD.'],
    ['battleHapp', 'YOU ARE THE FIRST IN NINE YEARS!'],
  ),
  shockosbrick0b: osbrick(
    ['battleSide', 'YOU ARE VERY QUIET.'],
    ['battleConfident', 'THAT IS FINE. GUESTS ARE OFTEN TIRED.'],
  ),
  shockosbrick0c: osbrick(
    ['battleSus', 'MY BROTHER TOLD ME TO STAY HOME TODAY.'],
    ['battleSweat', 'HE WAS OUT OF BREATH. HE NEVER IS.'],
    ['battleConfident', 'BUT WHO WOULD GREET THE GUESTS?'],
    ['battleHapp', 'EVERY NIGHT I MAKE A PLATE FOR A GUEST.'],
    ['battleBlushRefuse', 'IN THE MORNING IT IS ALWAYS EMPTY!'],
    ['battleSide', 'I NEVER FOUND OUT WHO IT WAS.'],
    ['battleHapp', 'WAS IT YOU?'],
  ),
  /** What shall Osbrick get for an answer? A player who has seen it before isn't asked. */
  shockosbrick1: () =>
    SAVE.flag.n.ga_tavrinOsbrick > 0
      ? tavrin('The same question. The same answer.')
      : [
          ...tavrin('He is waiting for an answer, $(name). What shall we give him?'),
          choicer.create('* (What does Tavrin do?)', 'Mercy', 'Act', 'Magic', 'Fight'),
        ],
  shockosbrick2a: tavrin('Mercy.', 'The caretaker kept what we had of that.', 'It went out with her.'),
  shockosbrick2b: tavrin('Talk to him?', 'He would ask us in.', 'And then we would have to sit down.'),
  shockosbrick2c: tavrin('One of the four songs? No.', 'They are too good for a road.', 'A single note will do.'),
  shockosbrick2d: tavrin('Good.', 'I should like to play this one myself.'),

  // Gribb has stepped in between.
  gribbDeath1: osbrick(['battleSweat', 'GRIBB?'], ['battleSweat', 'YOU ARE ON YOUR BREAK.']),
  gribbDeath2: [...gribb('yeah.', 'i came back early.'), osbrickLooks('battleShock')],
  gribbDeath3: [...gribb('bro. the plate.', 'the one for the guest.'), osbrickLooks('battleSide')],
  gribbDeath4: osbrick(['battleSweat', 'IT WAS EMPTY AGAIN TODAY. SOMEBODY CAME.']),
  gribbDeath5: [...gribb('no, bro.', 'that was me.'), osbrickLooks('battleNooo')],
  gribbDeath6: gribb(
    'nobody came. for nine years.',
    'and you were so {^5}h-happy about that empty plate.',
    'so i got up every night and ate it.',
    "i don't even like {^5}s-spaghetti.",
    '...',
    'yours was all right.',
    'go home, osbrick.',
    "i'm {^5}r-right behind you.",
  ),
  gribbDeath7: ['<20>{#p/gribb}{|}back in {^5}f-five.{^20}{%}'],
  gribbDeath8: osbrick(['battleSweat', 'FIVE WHAT?{^40}{%}']),
};
