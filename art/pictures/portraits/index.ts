/*
 * Maps the keys of portraits to functions that draw them, and draws one on request. Most entries
 * come from a head and its list of expressions, each of which becomes an animation of a shut and
 * an open mouth. Variants reuse the same heads: wrapped, stained or under a suffix. Stills and
 * special animations are entered by hand.
 */
import { animation, type Canvas, darkened, still } from '#art/kit';
import type { Drawing } from '#art/types';
import * as bimm from './bimm';
import * as gribb from './gribb';
import type { Head } from './heads';
import { type Expression, moodOf } from './moods';
import * as morvena from './morvena';
import * as nereth from './nereth';
import * as orvald from './orvald';
import * as osbrick from './osbrick';
import * as tavrin from './tavrin';
import * as tessop from './tessop';
import * as vexalon from './vexalon';
import * as zimble from './zimble';

/**
 * The table holds functions, so that building it draws nothing; each request draws anew.
 */
type Draw = () => Drawing;

/** Mouth shut, mouth open. */
const speaking =
  (head: Head, expression: Expression): Draw =>
  () =>
    animation(
      [false, true].map(talks => head(moodOf(expression), talks)),
      4,
    );

/**
 * The key joins its parts: "Bimm", "Huh" and the suffix "Slave" give idcBimmHuhSlave.
 */
const speaker = (name: string, head: Head, faces: Readonly<Record<string, Expression>>, suffix = '') =>
  Object.fromEntries(
    Object.entries(faces).map(([face, expression]) => [`idc${name}${face}${suffix}`, speaking(head, expression)]),
  );

/** Held by somebody else's will: colors and eyes gone. */
const enthralled =
  (head: Head): Head =>
  (mood, talks) =>
    darkened(head({ ...mood, eyes: 'hollow' }, talks), 'leaf');

const alone =
  (canvas: () => Canvas): Draw =>
  () =>
    still(canvas());

/** One eye lights up and goes out again. */
const gleam: Draw = () =>
  animation(
    [0, 1, 2, 1].map(glow => {
      // Each frame needs a fresh head, as the glow is drawn right onto it. The hollow eyes of
      // "blank" choose the grim face, and the glow sits in its right socket.
      const c = gribb.head(moodOf(['blank', { mouth: 'smile' }]), false);
      return c.rows(
        39,
        36,
        [
          ['..QQ..', '.QqqQ.', '.QqqQ.', '..QQ..'],
          ['.QqqQ.', 'QqwwqQ', 'QqwwqQ', '.QqqQ.'],
          ['QqwwqQ', 'qwwwwq', 'qwwwwq', 'QqwwqQ'],
        ][glow],
        { glows: true },
      );
    }),
    3,
  );

/**
 * These two are taken out because they need another variant of the portrait; left in, they would
 * be drawn with the plain head as well.
 */
const { AngryTomato, HappyTomato, ...composed } = nereth.faces;
const { Huh, Killer, Shocked } = bimm.faces;
/** Without a will of his own he still smiles, as he was taught to. */
const Neutral: Expression = ['neutral', { mouth: 'smile' }];
const { Blink, Wink } = gribb.faces;

/**
 * Where two lists give the same key the later one wins, so the order matters for those who appear
 * twice without a suffix.
 */
const portraits: Readonly<Record<string, Draw>> = {
  ...speaker('Bimm', bimm.head, bimm.faces),
  ...speaker('Bimm', enthralled(bimm.head), { Huh, Killer, Neutral, Shocked } as Record<string, Expression>, 'Slave'),
  ...speaker('Gribb', gribb.head, gribb.faces),
  ...speaker('Gribb', gribb.portrait(true), { Blink, Wink } as Record<string, Expression>, 'Tomato'),
  idcGribbEye: gleam,
  ...speaker('Morvena', morvena.head, morvena.faces),
  ...speaker('Nereth', nereth.head, composed),
  ...speaker('Nereth', nereth.portrait(true), { AngryTomato, HappyTomato } as Record<string, Expression>),
  idcNerethBattleTorso: alone(nereth.torso(true)),
  idcNerethDateTorsoBody: alone(nereth.torso(false)),
  ...speaker('Orvald', orvald.head, orvald.faces),
  ...speaker('Osbrick', osbrick.head, osbrick.faces),
  ...speaker('Tavrin', tavrin.portrait(true), tavrin.darkFaces),
  ...speaker('Tavrin', tavrin.head, tavrin.faces),
  ...speaker('Tessop', tessop.head, tessop.faces),
  idcVexalonNeo: alone(vexalon.neo),
  ...speaker('Zimble', zimble.head, zimble.faces),
  // Here the frames are different expressions, not a mouth that shuts and opens.
  idcZimbleRegret: () =>
    animation(
      zimble.regrets.map(expression => zimble.below(moodOf(expression))),
      8,
    ),
};

/**
 * Gives undefined for a key that the table lacks, so the caller has to deal with that.
 */
export function drawPortrait(key: string): Drawing | undefined {
  return portraits[key]?.();
}
