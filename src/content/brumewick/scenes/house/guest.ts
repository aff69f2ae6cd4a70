// Osbrick has never had a guest. He walks one home, shows them around, and then his room.
import { sounds } from '#assets';
import { aboveBox, doors, fadeAway, held, type Scenes, say, sayBelow, walkOff } from '#content/common/stage';
import { haveAllDiedHere, isBrumewickWarned, isOsbrickDoomed } from '#content/common/story/run';
import type { KintarCharacter } from '#engine/scene';
import { type ByRoom, choicer, forRoom, player, teleport, ultimaFacer, world } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at, evening } from '#game/story';
import { plays } from '../../stage/things';
import { brumewickStates } from '../../states';
import { dateready } from '../../story';
import { brumewickText } from '../../text';
import { enter, listen } from '../brothers/cast';
import { date } from './date';
import { type Host, isHosting } from './host';

const text = brumewickText.a_brumewick;

/** Osbrick waits in front of his house until the child has come home with him. */
export function waitInStreet(): void {
  const { plot, plot_date } = SAVE.data.n;
  const state = brumewickStates.room('s_town2');
  if (
    state.isWalkingHome ||
    plot < at.osbrick ||
    plot >= at.archiveEnd ||
    plot_date >= evening.atHisHouse ||
    isOsbrickDoomed()
  )
    return;
  const osbrick = enter('osbrick', [600, 230], 'right');
  listen(osbrick, plays('osbrdate'));
  osbrick.on('tick', () => {
    if (osbrick.idle) osbrick.face = osbrick.talk ? ultimaFacer(osbrick) : 'right';
  });
  state.osbrs = osbrick;
}

/** Leads into the house. If Osbrick is still to walk the player home, he calls them back. */
async function comeIn(): Promise<void> {
  if (!dateready() || SAVE.data.n.plot_date >= evening.atHisHouse)
    return teleport(...doors['brumewick bonehouse'], world);
  await say(...text.osbrdate0());
  return turnBack();
}

/** How many pixels Osbrick walks beside his guest down a street, so as not to hide them. */
const BESIDE = 22;

/** It is the house right there. Osbrick takes the way through the whole town, so that everybody sees them. */
async function walkHome(osbrick: KintarCharacter): Promise<void> {
  await say(...text.osbrdate1());
  const state = brumewickStates.room('s_town2');
  state.isWalkingHome = true;
  osbrick.metadata.barrier = osbrick.metadata.interact = false;
  if (player.face === 'up') await osbrick.walk(renderer, 4, { x: osbrick.x - 21 });
  const toTheUpperStreet = [{ x: 250, y: 230 }, { y: 10 }];
  await Promise.all([
    walkOff(osbrick, () => osbrick.walk(renderer, 4, ...toTheUpperStreet)),
    renderer.when(() => player.x > osbrick.x + 30).then(() => player.walk(renderer, 4, ...toTheUpperStreet)),
  ]);

  await teleport('s_town1', 'up', 250, 360, world);
  const guide = enter('osbrick', [player.x, player.y - 30], 'up');
  await Promise.all([
    player.walk(renderer, 4, { y: 150 }, { x: 750 - BESIDE }, { y: 370 }),
    walkOff(guide, () => guide.walk(renderer, 4, { y: 150 }, { x: 750 }, { y: 370 })),
  ]);

  await teleport('s_town2', 'down', 750, 20, world);
  const host = enter('osbrick', [player.x, player.y + 30], 'down');
  await Promise.all([
    player.walk(renderer, 4, { x: 750 + BESIDE }, { y: 230 }, { x: 665 }),
    host.walk(renderer, 4, { y: 230 }, { x: 635 }),
  ]);
  await renderer.pause(850);
  host.face = 'right';
  await say(...text.osbrdate2());
  SAVE.data.n.plot_date = evening.atHisHouse;
  state.isWalkingHome = false;
  void walkOff(host, () => host.walk(renderer, 5, { y: 185 }));
}

/** What Osbrick says while he runs after his guest. */
const remark = ({ isExhausted, isTired }: Host): string[] =>
  isExhausted ? text.osbrdate3b : isTired ? text.osbrdate3a : text.osbrdate3();

/** What comes of talking to Osbrick, by the room in which he is found. */
const talks: ByRoom<() => unknown> = {
  s_osbrickroom: () => date(brumewickStates.room('s_osbrickroom').osbrs!),
  s_bonehouse: () => say(...remark(brumewickStates.room('s_bonehouse').osbrs!)),
  s_town2: () => walkHome(brumewickStates.room('s_town2').osbrs!),
};

const talkToHost = () =>
  isBrumewickWarned() || haveAllDiedHere() ? say(...text.osbrdate1x()) : forRoom(talks, game.room)?.();

/** The player bounces off a door. */
export function turnBack(): void {
  player.position.y += 3;
  player.face = 'down';
}

async function enterHisRoom(): Promise<void> {
  if (!isHosting()) return teleport(...doors['brumewick osbrroom'], world);
  const host = brumewickStates.room('s_bonehouse').osbrs!;
  // The player stands at the top of the picture, before the door, and looks round when Osbrick calls up from the hall.
  player.face = 'down';
  const isWelcome = await aboveBox(async () => {
    await sayBelow(...text.osbrdate4());
    if (choicer.result !== 0) {
      await sayBelow(...text.osbrdate4b);
      return false;
    }
    SAVE.data.n.plot_date = evening.inHisRoom;
    await sayBelow(...text.osbrdate4a);
    return true;
  }, host.y);
  if (!isWelcome) return turnBack();
  host.override = true;
  host.metadata.barrier = host.metadata.interact = false;
  await player.walk(renderer, 3, { x: 80, y: 75 });
  player.face = 'left';
  await host.walk(renderer, 4, { y: 75 }, { x: 50, y: 60 });
  sounds.doorClose.instance(renderer);
  void fadeAway(host);
  return undefined;
}

/** A guest who leaves after the evening has been there. */
async function leaveHisRoom(): Promise<void> {
  const { n } = SAVE.data;
  if (n.plot_date === evening.osbrick) n.plot_date = evening.osbrickEnd;
  await teleport(...doors['brumewick osbrexit'], world);
}

export const guest = {
  bonehouse: held(comeIn),
  osbrdate: held(talkToHost),
  osbrexit: held(leaveHisRoom),
  osbrroom: held(enterHisRoom),
} satisfies Scenes;
