// Sixteen blows haven't opened the field. Then Tessop, Nereth, Osbrick, Gribb, Orvald and Morvena come, one after the
// other, each for a reason of their own.
import { content, music } from '#assets';
import { faceNumber } from '#content/common/speech/expressions';
import { heads } from '#content/common/speech/heads';
import { flashTimes, whiteout } from '#content/common/stage';
import { speech } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { azAssets1, azAssets2 } from '../packs';
import {
  enter,
  fetch,
  hideHealth,
  leave,
  look,
  meanwhile,
  ready,
  release,
  showHealth,
  silence,
  slide,
  song,
  together,
  tune,
  walk,
} from './directions';
import type { Action, Cue } from './stage';
import { lookIn, rollAway, rollIn } from './visitors';

/** On this line all of them stand. What they say is written above them. */
const FLOOR = 185;

/** Orvald has heard it, and Tessop has an explanation. */
const king: Cue[] = [
  enter('orvald', faceNumber('orvald', 'side'), { x: -70, y: FLOOR }),
  slide('orvald', 1500, { x: 36 }),
  500,
  ['orvald', 'friend1'],
  enter('tessop', heads.tessop.shocked, { x: 360, y: FLOOR }, { mirrored: true }),
  walk('tessop', 4, { x: 260 }),
  ['tessop', 'friend2'],
  walk('tessop', 4, { x: 160 }),
  ['orvald', 'friend3'],
  ['tessop', 'friend4a'],
  650,
  ['tessop', 'friend4b'],
  450,
  ['orvald', 'friend5'],
  850,
  ['tessop', 'friend6'],
  450,
  ['orvald', 'friend7'],
  850,
  ['tessop', 'friend8'],
  ['orvald', 'friend9a'],
  1250,
  ['orvald', 'friend9b'],
  ready(1650, content.amLab, azAssets1),
  fetch(content.amGameshow),
  ['orvald', 'friend9c'],
  ['tessop', 'friend10'],
];

/** Nereth has been called, and that was enough. */
const captain: Cue[] = [
  hideHealth,
  enter('nereth', heads.nereth.fierce, { x: 85, y: 360 }),
  walk('nereth', 5, { y: 285 }),
  ['nereth', 'friend11'],
  ['tessop', 'friend12'],
  song(music.lab),
  walk('nereth', 5, { y: FLOOR }),
  showHealth,
  ['nereth', 'friend13'],
  ['tessop', 'friend14'],
  ['nereth', 'friend15'],
  ['tessop', 'friend16a'],
  850,
  ['nereth', 'friend16b'],
  1250,
  ['nereth', 'friend17'],
  650,
  ['tessop', 'friend18'],
  ['nereth', 'friend19'],
  1250,
];

/** There is a question that only gets louder the longer nobody asks it. */
const ballad: Cue[] = [
  tune(0, { gain: 0 }),
  ['tessop', 'friend20'],
  650,
  ['orvald', 'friend21'],
  ['nereth', 'friend22'],
  meanwhile(tune(0, { rate: 1.2 }), tune(2000, { gain: 1 })),
  850,
  ['tessop', 'friend23'],
  650,
  ['orvald', 'friend24'],
  ['nereth', 'friend25'],
  ['tessop', 'friend26'],
  ['nereth', 'friend27'],
  ready(850, content.amGameshow),
  fetch(content.amMorvena),
  meanwhile(tune(3000, { rate: 2 })),
  stage => {
    // Tessop is about to slide from 160 to 125, close to Nereth at 85. The higher priority draws
    // her in front of those who came in without one. She keeps it from here on, and `assembled`
    // gives her the same.
    stage.who('tessop').priority.value = 1;
  },
  slide('tessop', 1000, { x: 125 }),
  ['tessop', 'friend28'],
];

/** Osbrick takes a picture. */
const flash: Action = async stage => {
  // The time of the rise is needed twice: for the white itself, and to shorten the pause at the
  // end of the cues. With a rise of 300 the pause would be 1100, so that the white begins to clear
  // about 1400 after the start, however fast it came.
  const { rise } = flashTimes();
  // The cues run once the screen is white, and their promise is handed back so that it stays white
  // until they are done. The song is silenced before its sound is released, and Osbrick can simply
  // be put in his place, because nobody sees him appear.
  await whiteout({ priority: 100, rise }, () =>
    stage.play([
      silence,
      release(content.amLab),
      () => {
        // Only the face is set. Her arms follow by themselves, because her body looks up the
        // gesture for this index at each tick.
        speech.emoters.tessop.index = heads.tessop.staring;
      },
      enter('osbrick', faceNumber('osbrick', 'battleHapp'), { x: 120, y: 295 }, { priority: 2 }),
      1400 - rise,
    ]),
  );
};

/** Sullimoop steps between them, and has held the door for Vexalon. */
const show: Cue[] = [
  hideHealth,
  flash,
  ['osbrick', 'friend29'],
  together([walk('osbrick', 5, { x: 148, y: 230 })], [walk('tessop', 3, { x: 184 })]),
  walk('osbrick', 5, { y: FLOOR }),
  stage => {
    // He came in at priority 2 because he stood at 295, nearer to the viewer than the rest. Now he
    // is on the same line as they are, between Nereth at 85 and Tessop at 184, and goes behind
    // them. `assembled` repeats the -1.
    stage.who('osbrick').priority.value = -1;
  },
  300,
  rollIn,
  500,
  song(music.gameshow),
  ['vexalon', 'friend30'],
  lookIn,
  walk('sullimoop', 2, { x: 20 }),
  ['sullimoop', 'friend31'],
  850,
  ['vexalon', 'friend32a'],
  ['sullimoop', 'friend32b'],
  meanwhile(walk('sullimoop', 2, { x: -60 }), leave('sullimoop')),
  850,
  ['nereth', 'friend33'],
  ['osbrick', 'friend34'],
  650,
  ['nereth', 'friend35'],
  ['vexalon', 'friend36'],
  850,
  ['tessop', 'friend37'],
  ['nereth', 'friend38'],
  ['tessop', 'friend39'],
  look('nereth', heads.nereth.doubtful),
  1650,
  ['osbrick', 'friend40'],
  2650,
  ['vexalon', 'friend41'],
  meanwhile(tune(1000, { rate: 0 }), silence, release(content.amGameshow)),
];

/**
 * Gribb comes down from the upper edge into the gap between Tessop at 184 and the place at 284
 * that Morvena will take. His 1.5 keeps him in front of both, who have 1. The HP that `show` has
 * hidden come back only in this list, so the two can't be played one without the other.
 */
const late: Cue[] = [
  enter('gribb', heads.gribb.shut, { x: 232, y: 0 }, { priority: 1.5 }),
  walk('gribb', 4, { y: FLOOR }),
  ['gribb', 'friend42'],
  rollAway,
  ['osbrick', 'friend43'],
  ready(2250, content.amMorvena),
  leave('vexalon'),
  showHealth,
  look('nereth', heads.nereth.pleased),
  ['osbrick', 'friend44'],
  450,
  ['gribb', 'friend45'],
  ['orvald', 'friend46'],
  850,
  ['gribb', 'friend47'],
];

/**
 * Whether Morvena has only let the player go. A player who waited for her in the fire has shown her how that's done.
 */
const hasNotWaited = (): boolean => {
  // Either of the two is enough. With w_state_lateleave set, the answer is true even if the state
  // is a different one, and Morvena then comes with `compassion` and says friend49a.
  const { b, n } = SAVE.data;
  return n.state_wastelands_morvena === outcome.wastelands_morvena.unhurt || b.w_state_lateleave;
};

/**
 * Her face and the talk both depend on hasNotWaited(), and are wrapped in functions so that the
 * save is read when the cue is reached. Written straight into the list, they would be decided as
 * soon as the module loads. enter() only makes an action, which is why it is called with the stage
 * at once. Both talks leave everybody where they stand, so the cues after them fit either.
 */
const queen: Cue[] = [
  song(music.morvena),
  stage =>
    enter(
      'morvena',
      faceNumber('morvena', hasNotWaited() ? 'compassion' : 'compassionFrown'),
      { x: 360, y: FLOOR },
      { priority: 1 },
    )(stage),
  walk('morvena', 2, { x: 284 }),
  ['orvald', 'friend48'],
  stage =>
    stage.play(
      hasNotWaited()
        ? [
            ['morvena', 'friend49a'],
            1650,
            ['tessop', 'friend50a'],
            ['gribb', 'friend51a'],
            850,
            ['orvald', 'friend52a1'],
            1650,
            ['morvena', 'friend52a2'],
            1250,
            ['orvald', 'friend52a3'],
            650,
            ['nereth', 'friend53a'],
          ]
        : [
            ['morvena', 'friend49b'],
            1650,
            ['tessop', 'friend50b'],
            ['gribb', 'friend51b'],
            850,
            ['orvald', 'friend52b1'],
            1250,
            ['nereth', 'friend52b2'],
            850,
            ['orvald', 'friend52b3'],
            350,
            ['nereth', 'friend53b'],
          ],
    ),
  look('orvald', faceNumber('orvald', 'hopeful')),
  1250,
];

/** All together, then. And Zimble is mentioned. */
const plan: Cue[] = [
  tune(0, { gain: 0 }),
  ['tessop', 'friend54'],
  350,
  ['morvena', 'friend55'],
  meanwhile(tune(1000, { gain: 1 })),
  1250,
  ['nereth', 'friend56'],
  850,
  ['morvena', 'friend57'],
  ['tessop', 'friend58'],
  450,
  ['nereth', 'friend59'],
  ['tessop', 'friend60'],
  ['osbrick', 'friend61'],
  meanwhile(tune(3000, { gain: 0 }), silence, release(content.amMorvena)),
  850,
  ['nereth', 'friend62'],
  450,
  ['osbrick', 'friend63'],
  650,
  ['morvena', 'friend64'],
  ['nereth', 'friend65'],
  ready(300, azAssets2, content.amIdiot),
];

/**
 * The order is fixed: each list counts on the places, priorities and sounds that the ones before
 * it have left. The sound of the gameshow, for instance, is fetched in `king`, made ready in
 * `ballad`, and played and released in `show`. At the end they stand at 36, 85, 148, 184, 232 and
 * 284, and `assembled` puts them there directly. Whoever moves a last position here has to move it
 * there too.
 */
export const arrivals: readonly Cue[] = [...king, ...captain, ...ballad, ...show, ...late, ...queen, ...plan];

/** Sets the scene for a player who comes back when all friends have arrived. */
export const assembled: readonly Cue[] = [
  enter('orvald', faceNumber('orvald', 'whatYouDoin'), { x: 36, y: FLOOR }),
  enter('tessop', heads.tessop.shut, { x: 184, y: FLOOR }, { mirrored: true, priority: 1 }),
  enter('nereth', heads.nereth.tense, { x: 85, y: FLOOR }),
  enter('osbrick', faceNumber('osbrick', 'battleNooo'), { x: 148, y: FLOOR }, { priority: -1 }),
  enter('gribb', heads.gribb.struck, { x: 232, y: FLOOR }, { priority: 1.5 }),
  enter('morvena', faceNumber('morvena', 'WTF'), { x: 284, y: FLOOR }, { priority: 1 }),
];
