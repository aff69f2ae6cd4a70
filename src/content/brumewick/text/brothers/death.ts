import { choicer } from '#framework';
import { SAVE } from '#game/save';

/** Osbrick in a fight: his head follows his words, and his bubble is narrow. */
const osbrick = (...lines: readonly (readonly [face: number, line: string])[]) =>
  lines.map(([face, line], index) => `<15>${index ? '' : '{#p/osbrick}'}{#e/osbrick/${face}}${line}`);

const gribb = (...lines: string[]) => lines.map((line, index) => `<20>${index ? '' : '{#p/gribb}'}${line}`);

/** Nothing is said, but Osbrick's face changes. */
const osbrickLooks = (face: number) => `<20>{*}{#e/osbrick/${face}}{%}`;

const tavrin = (...lines: string[]) => lines.map((line, index) => `<32>${index ? '' : '{#p/tavrin2}'}* ${line}`);

/** Somebody waits nine years for a guest, and then two come. */
export const death = {
  shockosbrick0a: osbrick(
    [10, 'VISITORS!'],
    [10, 'TWO AT ONCE!'],
    [33, 'PLEASE DO NOT MOVE. I WANT TO REMEMBER THIS.'],
    [15, 'I AM OSBRICK. I GUARD THIS ROAD.'],
    [10, 'YOU ARE THE FIRST IN NINE YEARS!'],
  ),
  shockosbrick0b: osbrick([24, 'YOU ARE VERY QUIET.'], [15, 'THAT IS FINE. GUESTS ARE OFTEN TIRED.']),
  shockosbrick0c: osbrick(
    [26, 'MY BROTHER TOLD ME TO STAY HOME TODAY.'],
    [27, 'HE WAS OUT OF BREATH. HE IS NEVER OUT OF BREATH.'],
    [15, 'BUT WHO WOULD GREET THE GUESTS?'],
    [10, 'EVERY NIGHT I COOK A PLATE FOR A GUEST.'],
    [14, 'IN THE MORNING IT IS ALWAYS EMPTY!'],
    [24, 'I NEVER FOUND OUT WHO IT WAS.'],
    [10, 'WAS IT YOU?'],
  ),
  /** What shall he get for an answer? Whoever has seen it before isn't asked. */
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

  // Somebody has stepped in between.
  gribbDeath1: osbrick([27, 'GRIBB?'], [27, 'YOU ARE ON YOUR BREAK.']),
  gribbDeath2: [...gribb('yeah.', 'i came back early.'), osbrickLooks(23)],
  gribbDeath3: [...gribb('bro. the plate.', 'the one for the guest.'), osbrickLooks(24)],
  gribbDeath4: osbrick([27, 'IT WAS EMPTY AGAIN TODAY. SOMEBODY CAME.']),
  gribbDeath5: [...gribb('no, bro.', 'that was me.'), osbrickLooks(21)],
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
  gribbDeath7: ['<20>{#p/gribb}{|}back in {^5}f-five.'],
  gribbDeath8: ['<15>{#p/osbrick}{#e/osbrick/27}FIVE WHAT?{^40}{%}'],
};
