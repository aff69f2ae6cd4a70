// A player who has gone too far finds nobody in the laboratory but Vexalon, who has nothing to sell. The cues turn him
// about.
import { tessopsView } from '#content/common/story/run';
import { SAVE } from '#game/save';
import { milestone } from '#game/story';
import { dark } from '../lines';

/**
 * No star is added here, since a cue such as {#z00} has to stand before it; each text brings its
 * own. host('{#z00}* Ah.') gives "<32>{#p/vexalon}{#z00}* Ah."
 */
const host = (...lines: string[]): string[] => lines.map((line, index) => `<32>${index ? '' : '{#p/vexalon}'}${line}`);

/** Whether Tavrin hears it for the first time. */
const isNew = () => SAVE.flag.n.genocide_milestone < milestone.tessopFound;

/**
 * The position is the meaning: robocaller1 picks by number. The third call is pieced together from
 * several calls of host, so that Vexalon's tag is set again after Tavrin has cut him short. These
 * are functions because isNew() must be asked when he speaks.
 */
const calls = [
  () =>
    host(
      '{#z00}* Good evening to all nine of you!',
      "{#z21}* ...That was the opening. There's no show tonight.",
      '{#z03}* The captain was going to be my guest of honor. I wrote her three jokes.',
      "{#z30}* The lizard has locked herself in. She doesn't want to see you, and she sees everything.",
      '{#z31}* The doors are open. She asked me to say that. She asked me to say it without a joke.',
    ),
  () =>
    host(
      '{#z00}* Good evening to all... one moment.',
      '{#z20}* My card says: "leave the building." Everyone else got that card, too.',
      "{#z02}* So who's watching? I am! I'm watching YOU!",
      '{#z03}* I have three stages up there. To get past me, you have to go ON!',
      "{#z31}* I've never been afraid of my audience before. It's very good for the voice.",
    ),
  () => [
    ...host('{#z00}* Ah. The two of you.'),
    ...(isNew()
      ? host(
          '{#z20}* I know your work. I have all of it on tape.',
          '{#z21}* I played some of it backwards. They got up again. It was my best show.',
        )
      : [
          ...host('{#z20}* I know your work. I have all of it on ta...{%}'),
          ...dark(['plain', 'On tape. Yes. Backwards. We remember.']),
        ]),
    ...host('{#z30}* I used to sell danger, you know. In small bags. For children.'),
  ],
];

/**
 * robocaller1 goes by tessopsView(), and both parts of robocaller2 by isNew(). Nothing here raises
 * genocide_milestone; if it reached tessopFound before robocaller2x, Tavrin would answer a first
 * speech as if she had heard it before.
 */
export const phoneCall = {
  // Views 0 and 1 share the first call, 2 takes the second and 3 the third. Without the lower
  // bound, 0 would look up index -1 and find no function. A further view needs a further entry in
  // the list.
  robocaller1: () => calls[Math.max(tessopsView() - 1, 0)](),
  robocaller1x: host('* I counted the viewers. There are none. I have never said that on air.'),
  // A cue may also stand inside a line, as {#z10} does, so that he turns in the middle of the
  // sentence.
  robocaller2: () =>
    isNew()
      ? host(
          '{#z03}* Come up, then! Three stages, one finale!',
          "{#z02}* And if no one is left to watch, {#z10}I'll clap for myself!",
        )
      : host('{#z03}* Come up, then! You know the way! You know my LINES!'),
  // Has to ask the same question as robocaller2, because the remark is about the speech just
  // heard.
  robocaller2x: () =>
    isNew()
      ? dark(
          ['plain', 'He is afraid, and he does it so loudly.'],
          ['plain', 'Remember that voice. It used to be a quiet one.'],
        )
      : dark(['plain', 'He gets better every time. Pity.']),
};
