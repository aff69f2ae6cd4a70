// The five ends of Vexalon's craft show. All of them bring the player to the other side, and nobody is hurt.

import { fInstruments, sounds } from '#assets';
import { characters, picture } from '#content/common';
import { aboveBox, blackout, endCall, fadeOut, sayBelow } from '#content/common/stage';
import { hasTessopTurnedAway } from '#content/common/story/run';
import { FEET } from '#engine/scene';
import { KintarText } from '#engine/text';
import { player, sineWaver } from '#framework';
import { events, game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { Confetti } from '../../stage/confetti';
import { halcyraText } from '../../text';
import type { Show } from './cooking';
import type { Course } from './course';

const text = halcyraText.a_halcyra.story;

/** The floor on the other side. */
const otherSide = { from: { x: 895, y: 185 }, to: { x: 1000, y: 235 } };
const { vexalon2C, vexalon3C } = characters;
const { early, far, late, short } = outcome.halcyra_crafterresult;

/** What is said on the way out: by Vexalon, by Tessop on the phone, and when all have gone. Some of it is thrown. */
interface Farewell {
  host: () => string[];
  call: () => string[];
  last: () => string[];
  shower?: () => Confetti;
}

/** What is left of the quiz show next door. */
const question = () =>
  new KintarText({
    anchor: 0,
    content: '?',
    fill: Math.random() < 0.5 ? 0xffd84a : 0xff6fa8,
    fontFamily: fInstruments,
    fontSize: 14,
  });

const beaten: Farewell = {
  host: () => text.cooker17c(),
  call: () => text.cooker19b(),
  last: () => text.cooker17e,
  shower: () => new Confetti(question),
};
const done: Farewell = {
  host: () => text.cooker18c(),
  call: () => text.cooker19a(),
  last: () => text.cooker17d,
  shower: () => new Confetti(),
};
const missed: Farewell = {
  host: () => text.cooker16e(),
  call: () => text.cooker19c(),
  last: () => text.cooker16f,
};

const flights = {
  [short]: { cry: () => text.cooker17a, farewell: beaten },
  [far]: { cry: () => text.cooker17b, farewell: beaten },
  [late]: { cry: () => text.cooker18b, farewell: done },
  [early]: { cry: () => text.cooker18a, farewell: done },
};

function judge({ countdown, percent }: Course): keyof typeof flights {
  if (countdown.isOut) return percent < 50 ? short : far;
  return Math.floor(countdown.left) > 5 ? early : late;
}

/** Vexalon comes back to see why nothing happens. */
async function wonder({ host, song }: Show): Promise<void> {
  song.stop();
  host.preset = vexalon2C;
  const side = player.x < 270 ? 1 : -1;
  host.position.set(player.x + side * 180, Math.min(Math.max(player.y, 185), 215));
  renderer.attach('main', host);
  await host.walk(renderer, 3, { x: player.x + side * 40 });
  host.preset = vexalon3C;
  host.face = 'right';
  await aboveBox(async () => {
    await sayBelow(...text.cooker16a);
    await renderer.pause(1000);
    host.face = 'left';
    await sayBelow(...text.cooker16b, ...text.cooker16c);
    host.preset = vexalon2C;
    host.face = 'right';
    await sayBelow(...text.cooker16d);
  });
}

/** After the break everybody is on the other side, and Vexalon takes his leave from above. */
async function bow({ gate, host, markers }: Show, course: Course, words: () => string[]): Promise<void> {
  const start = renderer.time;
  const flier = picture('iocVexalonFlyer', { active: true, anchor: FEET, position: { x: 840, y: 160 } });
  flier.on('tick', () => {
    flier.offsets[0].y = sineWaver(start, 1500, 0, -3);
  });
  await blackout({ fall: 600, rise: 600 }, async () => {
    await renderer.pause(1000);
    course.clear();
    player.position.set(900, 220);
    renderer.detach('main', host, gate, ...markers);
    renderer.attach('main', flier);
  });
  await renderer.pause(450);
  await sayBelow(...words());
  await flier.position.modulate(renderer, 1100, { y: 80 });
  renderer.detach('main', flier);
  await renderer.pause(650);
}

export async function finish(show: Show, course: Course, hasFlown: boolean): Promise<void> {
  void course.hideBoards();
  if (hasFlown) {
    await renderer.pause(133);
    void course.bombs.clear();
  }
  await renderer.pause(1333);
  game.interact = true;
  let farewell = missed;
  if (hasFlown) {
    const result = judge(course);
    SAVE.data.n.state_halcyra_crafterresult = result;
    const { cry } = flights[result];
    ({ farewell } = flights[result]);
    await sayBelow(...cry());
    void fadeOut(course.flier.roar, 600);
  } else await wonder(show);
  const shower = farewell.shower?.();
  if (shower) {
    shower.area = otherSide;
    // What is still in the air doesn't come along.
    void events.on('teleport').then(() => shower.clear());
  }
  await bow(show, course, farewell.host);
  if (!hasTessopTurnedAway()) {
    sounds.phone.instance(renderer);
    await sayBelow(...farewell.call());
    await endCall('dialoguerBottom');
  }
  if (!SAVE.data.b.oops) await sayBelow(...farewell.last());
  shower?.stop();
}
