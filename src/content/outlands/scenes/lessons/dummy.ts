// Morvena shows the child the dummy, a friend made of cloth, to practice on.

import {
  Escort,
  faceToFace,
  held,
  instanceDestroy,
  pictureWith,
  type Scene,
  say,
  still,
  walkRoute,
} from '#content/common/stage';
import { isTavrinAlong } from '#content/common/story/run';
import { battler, outlandsKills, player, ultimaFacer } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { outlandsGroups } from '../../battles/groups';
import { outlandsStates } from '../../states';
import { isDummyGone } from '../../story/lessons';
import { outlandsText } from '../../text';

const text = outlandsText.a_outlands;

/** Where Morvena stands in the way out. */
const EXIT = { x: 200, y: 110 };

/** By how the practice has gone: talked, fought, fled, bored, hugged, slapped, flirted. */
const verdicts = () => [text.dummy7, text.dummy6, text.dummy8, text.dummy9, text.dummy10, text.dummy12, text.dummy9a];

async function practice(): Promise<void> {
  const { n } = SAVE.data;
  if (n.plot >= at.dummyMet) return say(...text.w_dummy1());
  await battler.encounter(player, outlandsGroups.dummy, { notify: false });
  if (isDummyGone()) instanceDestroy(['dummybody']);
  const { guide: morvena } = outlandsStates.script('dummy').escort ?? {};
  if (morvena) faceToFace(morvena);
  await say(...verdicts()[n.state_wastelands_dummy]);
  n.plot = at.dummyMet;
}

/** Asks Morvena to step aside, which she does when the child has practiced. */
async function askToPass(): Promise<void> {
  const { n } = SAVE.data;
  const morvena = outlandsStates.script('dummy').escort?.guide;
  if (morvena) morvena.face = ultimaFacer({ position: morvena.position, size: { x: 30, y: 0 } });
  if (n.plot < at.dummyAsked) {
    n.plot = at.dummyAsked;
    await say(...text.dummy3);
  } else if (n.plot < at.dummyAskedTwice) {
    n.plot = at.dummyAskedTwice;
    await say(...text.dummy4);
  } else {
    await say(...text.dummy5);
  }
  if (morvena) morvena.face = 'down';
}

/** The dummy hangs still when nobody is left to practice. */
function showDummy(): void {
  if (outlandsKills() > 10 || SAVE.data.n.plot > at.thirdThought) pictureWith('dummybody')?.reset();
}

/** Tavrin, if he has come along, misses something here. */
async function missDummy(): Promise<void> {
  const state = outlandsStates.script('dummy');
  if (!isDummyGone() || !isTavrinAlong() || state.noticed) return;
  state.noticed = true;
  await renderer.when(() => game.room === 'w_dummy' && player.y > 40 && game.movement);
  if (SAVE.flag.n.ga_tavrinOutlands5++ < 1) await say(...text.noticedummy);
}

async function introduce({ guide: morvena }: Escort): Promise<void> {
  await renderer.pause(350);
  await say(...text.dummy1);
  await walkRoute(morvena, 4, `right ${EXIT.x}`, `up ${EXIT.y}`);
  morvena.position.set(EXIT);
  morvena.face = 'down';
  await renderer.pause(650);
  await say(...text.dummy2);
  SAVE.data.n.plot = at.dummy;
}

async function leave(escort: Escort): Promise<void> {
  const { n } = SAVE.data;
  await renderer.when(() => n.plot === at.dummyMet && game.room === 'w_dummy');
  n.plot = at.dummyEnd;
  await escort.leave(4, 'up 95');
}

function setUp(): void {
  showDummy();
  void missDummy();
  const state = outlandsStates.script('dummy');
  const { plot } = SAVE.data.n;
  const isNew = plot < at.dummy;
  if (state.escort || plot >= at.dummyEnd || (isNew && !game.movement)) return;
  const escort = new Escort({
    who: 'morvena',
    room: 'w_dummy',
    // Beside the dummy, so that both are seen.
    position: isNew ? { x: 88, y: 176 } : EXIT,
    face: isNew ? 'left' : 'down',
  });
  state.escort = escort;
  void leave(escort);
  if (isNew) void still(() => introduce(escort));
}

export const dummy: Scene = what => {
  if (what === 'prompt') return held(askToPass)();
  return what === 'dummybody' ? held(practice)() : setUp();
};
