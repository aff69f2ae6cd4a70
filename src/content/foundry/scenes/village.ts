// Where the Yibbies live: a head to pet, a statue with a button, and a mushroom that has waited for an audience.
import { content, music, sounds } from '#assets';
import { held, holdMusic, pictureOf, runTo, type Scenes, say, talkWith } from '#content/common/stage';
import { isOver, killCount } from '#content/common/story/run';
import type { KintarAnimation } from '#engine/scene';
import { choicer, instance, player, reached } from '#framework';
import { atlas, renderer, typer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { hop, turnYibbie } from '../stage/village';
import { isFeared } from '../story';
import { foundryText } from '../text';

const text = foundryText.a_foundry;

/**
 * The number is kept in the save, so renumbering would change what old saves mean. It isn't the
 * number of the choice either: there 0 stands for yes, and here 0 means that nobody has asked yet.
 */
const petted = { unasked: 0, yes: 1, no: 2 };

/** The last Yibbie of the village asks to be petted, once. */
async function pet(): Promise<void> {
  const { n } = SAVE.data;
  const yibbie = instance('main', 'f_yibbie7')?.object;
  if (!yibbie) return;
  const turnBack = turnYibbie(yibbie);
  const speak = (...lines: string[]) => talkWith(yibbie, 'auto', ...lines);
  const isAfraid = isFeared() && !isOver();
  // The hunt is checked first and leaves the saved answer alone, so the question can still come at
  // another time.
  if (n.plot === at.captainHunts) await speak(...text.yibbiepat4);
  else if (n.state_foundry_yibbpet !== petted.unasked) {
    const usual = n.state_foundry_yibbpet === petted.yes ? text.yibbiepat3a : text.yibbiepat3b;
    await speak(...(isAfraid ? text.yibbiefear3 : usual));
  } else {
    await speak(...(isAfraid ? text.yibbiefear1() : text.yibbiepat1()));
    // The lines just spoken put the question, so the choice has to be read before anything else is
    // said.
    const isPetted = choicer.result === 0;
    n.state_foundry_yibbpet = isPetted ? petted.yes : petted.no;
    if (isAfraid) await speak(...(isPetted ? text.yibbiefear2a : text.yibbiefear2b));
    else {
      if (isPetted) await hop(yibbie, 3);
      await speak(...(isPetted ? text.yibbiepat2a : text.yibbiepat2b));
    }
  }
  turnBack();
}

/** Only from behind the statue the player finds its button. */
function lookAtStatue(): Promise<void> {
  const { b } = SAVE.data;
  if (player.face !== 'down') return say(...text.yibbstatueNormuh());
  if (b.f_state_yibbstatue) return say(...text.yibbstatueAftuh());
  // Set along with the one click of the switch. From then on the check above answers with the
  // other text.
  b.f_state_yibbstatue = true;
  sounds.switch.instance(renderer);
  return say(...text.yibbstatue());
}

/** Runs an animation back to its first frame. */
async function runBack(picture: KintarAnimation): Promise<void> {
  // The direction is put back at the end, or the next run of the same picture would go backwards
  // too.
  picture.reverse = true;
  picture.enable();
  await renderer.when(() => picture.index === 0);
  picture.disable();
  picture.reverse = false;
}

const DANCE = 5000;

async function watchDance(): Promise<void> {
  const dancer = instance('main', 'f_mushroomdance')?.object;
  if (!dancer) return;
  if (SAVE.data.n.plot === at.captainHunts) return say(...text.noShroom);
  const figure = pictureOf(dancer);
  const resume = holdMusic();
  // Right in front of the mushroom, the player would hide it.
  const aside = dancer.x - 12;
  // Sideways first and only then up, or the player would walk through the mushroom. With the
  // mushroom at x 100 they go to x 88, and from there to its height.
  if (player.face === 'up') await player.walk(renderer, 2, { x: aside }, { y: dancer.y });
  player.face = 'right';
  await runTo(figure, Infinity);

  const song = music.mushroomdance.instance(renderer);
  atlas.attach(renderer, 'menu', 'dialoguerTop');
  // Not awaited, so the words stand there during the dance until the typer is reset.
  typer.text(...text.mushroomdance1);
  figure.use(content.ionFMushroomdance2).enable();
  let beats = 0;
  let isEnding = false;
  const sway = () => {
    dancer.offsets[0].x = 2 * Math.sin(++beats / 6);
    // Once the dance is ending, the sway goes on until it is less than half a pixel from the
    // middle, so that nothing jumps. At beat 9 the offset is about 2 and it continues; at beat 19
    // it is about -0.05, so it is set to 0 and the handler takes itself off.
    if (!isEnding || Math.abs(dancer.offsets[0].x) >= 0.5) return;
    dancer.offsets[0].x = 0;
    dancer.off('tick', sway);
  };
  dancer.on('tick', sway);
  await renderer.pause(DANCE);
  // The pause may end in the middle of the animation, so this waits for its last frame.
  await renderer.when(() => reached(figure, Infinity));
  isEnding = true;
  song.stop();
  atlas.detach(renderer, 'menu', 'dialoguerTop');
  typer.reset(true);

  await runTo(figure.use(content.ionFMushroomdance3), Infinity);
  await renderer.pause(1000);
  await talkWith(undefined, 'auto', ...text.mushroomdance2());
  await runBack(figure);
  figure.use(content.ionFMushroomdance1);
  // Running back starts from the current frame, so the first animation has to be put on its last
  // one.
  figure.index = figure.frames.length - 1;
  await runBack(figure);
  const { b } = SAVE.data;
  // Just one flag is set, and a story that is over counts before the kills: 10 of them set the
  // second flag, 9 the third.
  if (isOver()) b.f_state_mushroomdanceEpilogue = true;
  else if (killCount() >= 10) b.f_state_mushroomdanceGeno = true;
  else b.f_state_mushroomdance = true;
  resume();
}

export const village = { yibbiepat: held(pet), mirror: lookAtStatue, mushroomdance: held(watchDance) } satisfies Scenes;
