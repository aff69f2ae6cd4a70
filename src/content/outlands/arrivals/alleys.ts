// Morvena leads the child to the way out, and then asks them not to go.

import { content, sounds } from '#assets';
import { characters } from '#content/common';
import { type Arrivals, aboveBox, comesTo, fadeOut, say, sayBelow, still, walkOff } from '#content/common/stage';
import { isTavrinAlong } from '#content/common/story/run';
import { FEET, KintarAnimation, KintarHitbox } from '#engine/scene';
import { character, player, type RoomKey, resetThreshold, temporary } from '#framework';
import { events, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at, glimpse } from '#game/story';
import { fightHer } from '../scenes/parting';
import { stalkerSetup } from '../stage/stalker';
import { says } from '../stage/things';
import { outlandsText } from '../text';

const text = outlandsText.a_outlands;

/** Where Morvena waits in each alley, how far the story is then, and what she says when the child goes past. */
const stations = {
  w_alley1: { plot: at.homesick, x: 180, y: 160, face: 'right', lines: () => text.exit1() },
  w_alley2: { plot: at.firstAlley, x: 180, y: 180, face: 'right', lines: () => text.exit2() },
  w_alley3: { plot: at.secondAlley, x: 180, y: 180, face: 'right', lines: () => text.exit3() },
  w_alley4: { plot: at.thirdAlley, x: 230, y: 170, face: 'up', lines: () => text.exit4() },
} as const;

type Alley = keyof typeof stations;

const lastLine = () => player.y < 180 || (player.x > 160 && player.x < 320 && player.y < 210);

async function lead(alley: Alley): Promise<void> {
  const { face, lines, plot, x, y } = stations[alley];
  const { n } = SAVE.data;
  if (n.plot !== plot) return;
  const morvena = character('morvena', characters.morvena, { x, y }, face, {
    anchor: FEET,
    metadata: { stopped: false, tags: ['morvButNotGarb'] },
  });
  const isLast = alley === 'w_alley4';
  if (!(await comesTo(() => (isLast ? lastLine() : player.x > morvena.x - 30)))) {
    renderer.detach('main', morvena);
    return;
  }
  if (isLast)
    return still(async () => {
      await sayBelow(...lines());
      await fightHer(morvena);
    });
  n.plot++;
  await aboveBox(() => sayBelow(...lines()));
  await walkOff(morvena, () => morvena.walk(renderer, 4, { x: 360 }));
}

/** Closes the way back with a force field, for a child who has left without a word. */
function closeWay(): void {
  const field = new KintarAnimation({
    active: true,
    anchor: FEET,
    objects: [
      new KintarHitbox({
        anchor: FEET,
        metadata: says('w_security'),
        size: { x: 60, y: 20 },
      }),
    ],
    position: { x: 230, y: 160 },
    resources: content.iooOSecurityFieldTall,
  });
  temporary(field, 'below');
}

async function enterLastAlley(): Promise<void> {
  stalkerSetup(glimpse.lastAlley, true, () => SAVE.flag.n.genocide_zimble < resetThreshold());
  const { n } = SAVE.flag;
  if (isTavrinAlong() && n.ga_tavrinOutlands6 < 1) {
    n.ga_tavrinOutlands6 = 1;
    await say(...text.noticereturn);
  }
  if (SAVE.data.b.w_state_lateleave && SAVE.data.n.plot < at.archiveEnd) closeWay();
}

/** Something heavy moves far below a child who comes in, until they have left. */
async function rumble(): Promise<void> {
  const impact = sounds.impact.instance(renderer);
  impact.rate.value = 1 / 3;
  await events.on('teleport-start');
  await fadeOut(impact);
}

/** Sets up an alley. `before` is the room that leads there on the way out. */
const descend =
  (alley: Alley, before: string, enter?: () => Promise<void>): ((from: RoomKey) => Promise<void>) =>
  async from => {
    if (enter) await enter();
    // Not awaited, so that the rumbling begins before the child has passed Morvena.
    void lead(alley);
    if (from === before && SAVE.data.n.plot < at.caretaker) void rumble();
  };

export const alleys: Arrivals = {
  w_alley1: descend('w_alley1', 'w_courtyard'),
  w_alley2: descend('w_alley2', 'w_alley1'),
  w_alley3: descend('w_alley3', 'w_alley2'),
  w_alley4: descend('w_alley4', 'w_alley3', enterLastAlley),
};
