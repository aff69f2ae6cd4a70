import { content, context, convolver, effectSetup, soundRouter, sounds } from '#assets';
import { KintarDaemon, KintarEffect } from '#engine/audio';
import { expressions } from './expressions';
import { speaker, voice } from './speaker';

export { type Faces, speaker, voice } from './speaker';

/** The storyteller's voice from behind the game, where no setting reaches it. */
const offstage = new KintarDaemon(content.avMythwright, {
  context,
  gain: 0.8 * sounds.mythwright.gain,
  rate: sounds.mythwright.rate,
});

/** Ghosts sound as if from the next room. */
const hollow = (rate = 1) =>
  new KintarDaemon(content.avSullimoop, {
    context,
    rate,
    router: effectSetup(new KintarEffect(context, convolver, 0.6), soundRouter),
  });

const capitals = { fontFamily1: content.fOsbrick, fontFamily2: content.fOsbrick, fontSize2: 8 };
const scrawl = { fontFamily1: content.fComicSans, fontFamily2: content.fComicSans, fontSize2: 8 };

/** Everybody who speaks in more than one area. */
export const speakers = {
  // Voices without a body.
  event: speaker({}),
  human: speaker({ voices: [0.92, 0.9, 1.1, 1.05, 0.85, 0.95, 1.15].map(rate => [voice('avNarrator', rate)]) }),
  basic: speaker({ voices: [[voice('avNarrator')]] }),
  story: speaker({ threshold: 0.019, voices: [[voice('avMythwright')]] }),
  mythwright: speaker({ interval: 3, threshold: 0.019, voices: [[sounds.mythwright], [offstage]] }),

  // The family.
  morvena: speaker({
    faces: expressions.morvena,
    voices: [1, 0.95, 0.9, 0.8].map(rate => [voice('avMorvena', rate)]),
  }),
  orvald: speaker({
    faces: expressions.orvald,
    interval: 4,
    voices: [1, 0.95, 0.9, 0.8].map(rate => [voice('avOrvald', rate)]),
  }),
  tavrin1: speaker({ faces: expressions.tavrin1, voices: [1, 1.2, 1.4].map(rate => [voice('avTavrin', rate)]) }),
  tavrin2: speaker({ faces: expressions.tavrin2, voices: [[voice('avTavrin2')]] }),
  /** Tavrin in the last fight, where he fills the sky: one voice for speaking, one for shouting. */
  tavrin3: speaker({ voices: [[voice('avTavrin4')], [voice('avTavrin3')]] }),
  zimble: speaker({ faces: expressions.zimble, voices: [[voice('avZimble1')], [voice('avZimble2')]] }),

  // The outpost.
  bimm: speaker({ faces: expressions.bimm, voices: [[voice('avBimm')]] }),
  bimming: speaker({ faces: expressions.bimm, voices: [[voice('avBimm')]] }),
  gribb: speaker({ ...scrawl, faces: expressions.gribb, voices: [[voice('avGribb')]] }),
  without: speaker({ ...scrawl, voices: [[voice('avGribb')]] }),
  darkgribb: speaker({ faces: { 1: 'gribbEmpty' }, interval: 3 }),
  osbrick: speaker({ ...capitals, faces: expressions.osbrick, voices: [[voice('avOsbrick')]] }),
  osbricknt: speaker({ ...capitals, voices: [[voice('avOsbrick')]] }),
  sullimoop: speaker({ voices: [[hollow()]] }),
  /** Sullimoop's cousins: Ghastrel, the oldest one, and Wendimoop, the one inside the robot. */
  finalghost: speaker({ voices: [[hollow(0.85)]] }),
  wendimoop: speaker({ voices: [[hollow(1.3)]] }),
  tessop: speaker({ faces: expressions.tessop, voices: [[voice('avTessop')]] }),
  vexalon: speaker({
    chunksize: 2,
    faces: { 1: 'vexalonNeo' },
    threshold: 0.8,
    // Vexalon's last sound is his favorite.
    voices: [([1, 2, 3, 4, 5, 6, 7, 8, 8] as const).map(take => voice(`avVexalon${take}`))],
  }),
};
