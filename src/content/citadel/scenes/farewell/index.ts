// The fight is over. Tavrin lets everybody go, and then he goes.
import { content, inventories } from '#assets';
import { fadeOut, lookAway, sayAbove, still, wait } from '#content/common/stage';
import { antifreeze, battler, choicer, quickresume, reached } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { citadelGroups } from '../../battles';
import { azAssets7 } from '../../battles/last/packs';
import { citadelText } from '../../text';
import { embrace } from './embrace';
import { breakField } from './field';
import { land } from './landing';
import { leave } from './leaving';
import { begin, isBefore, type Part } from './parts';
import { playMemory, type Stage, setStage } from './stage';
import { openEyes, wakeUp } from './waking';

const text = citadelText.a_citadel.story;

/** Tavrin cries, and then a little less. */
async function cry({ tavrin }: Stage): Promise<void> {
  quickresume(true);
  tavrin.use(content.iocTavrinCry1).enable();
  await wait(4000);
  await renderer.when(() => tavrin.index === 0);
  tavrin.reset();
  await wait(3000);
  // Tavrin's mouth doesn't move here: the picture in which it does has no tears.
  await sayAbove(...text.sad0());
  const { music } = game;
  // The field keeps the music of the room as loud as it is.
  game.music = null;
  void fadeOut(music, 5000);
  tavrin.use(content.iocTavrinCry2).enable();
  await wait(3000);
  await renderer.when(() => tavrin.index % 2 === 0);
  tavrin.reset();
  await wait(1000);
  tavrin.use(content.iocTavrinCry3).enable();
  await renderer.when(() => reached(tavrin, 2));
  tavrin.disable();
}

async function talkOfNames(stage: Stage): Promise<void> {
  await wait(2000);
  begin('names');
  stage.song = playMemory();
  stage.tavrin.pose(content.iocTavrinTrueDown);
  await stage.tavrin.say(...text.sad1());
}

async function talkOfHearts({ tavrin }: Stage): Promise<void> {
  await wait(1000);
  begin('hearts');
  await tavrin.say(...text.sad2());
}

async function askForPardon({ tavrin }: Stage): Promise<void> {
  await wait(1000);
  begin('pardon');
  await tavrin.say(...text.sad3());
  if (choicer.result === 0) SAVE.flag.b.pacifist_marker_forgive = true;
  begin('decision');
}

async function decide({ song, tavrin }: Stage): Promise<void> {
  await wait(1000);
  const { pacifist_marker_forgive: isForgiven } = SAVE.flag.b;
  await tavrin.say(...(isForgiven ? text.sad4a() : text.sad4b()), ...text.sad4c());
  begin('field');
  void fadeOut(song, 3000);
}

/** The parts of the farewell, each with the point from which on it isn't played anymore. */
const acts: readonly (readonly [play: (stage: Stage) => Promise<void>, until: Part])[] = [
  [cry, 'names'],
  [talkOfNames, 'hearts'],
  [talkOfHearts, 'pardon'],
  [askForPardon, 'decision'],
  [decide, 'field'],
  [breakField, 'landing'],
  [land, 'embrace'],
  [embrace, 'goodbye'],
  [leave, 'waking'],
  [openEyes, 'end'],
];

/** Lets go of the fight, and makes sure of what follows it. */
async function changeScenery(): Promise<void> {
  for (const group of [citadelGroups.final, citadelGroups.tavrin]) battler.unload(group);
  inventories.tessopAssets.unload();
  await antifreeze([azAssets7.load(), wait(0)]);
}

/** Plays the farewell, from where the player has got to. */
export const sad = (): Promise<void> => still(playFarewell);

async function playFarewell(): Promise<void> {
  await changeScenery();
  await lookAway(async camera => {
    const stage = setStage(camera);
    // A player who comes back in the dark has a moment to settle in.
    if (!isBefore('waking')) await wait(1000);
    else if (!isBefore('landing') && isBefore('embrace')) await wait(2000);
    for (const [play, until] of acts) if (isBefore(until)) await play(stage);
  });
  await wakeUp();
}
