// What runs beside Vexalon's show: a song, a graph, and an audience that watches each choice.
import { music } from '#assets';
import { resetBox } from '#content/common';
import type { KintarDaemon } from '#engine/audio';
import type { KintarObject } from '#engine/scene';
import { battler } from '#framework';
import { events, renderer } from '#game/core';
import type { BattleHandler, ZorvaneGroup } from '#game/records';
import { halcyraText } from '../../text';
import { dancerOf } from './figure';
import { graphGen } from './graph';
import { selectVXO } from './select';

declare module '#game/records/battle' {
  interface BattleVars {
    /** On the first opponent: the graph of the ratings. */
    graph?: KintarObject;
  }
}

/** Vexalon's turn has been played already, so only the menu opens. */
export const goOnAir: BattleHandler<ZorvaneGroup> = async () => {
  if (battler.alive.length) await battler.resume();
};

/** The heart can move about in a small box while Vexalon talks. */
export function openStage(): void {
  const { alpha, box, SOUL } = battler;
  box.size.set(40);
  SOUL.position.set(box.position);
  SOUL.alpha.value = 1;
  battler.dodging = true;
  alpha.value = 1;
}

export async function closeStage(): Promise<void> {
  battler.dodging = false;
  await resetBox();
}

/** Plays a song from where its opening leads into it. */
export async function playIn(opening: KintarDaemon, song: KintarDaemon, place: number): Promise<void> {
  await opening.instance(renderer).on('stop');
  if (battler.alive.length) battler.music = song.instance(renderer, place);
}

/** Begins the show before an audience, with the graph of its ratings. */
export function openLive(): void {
  const graph = graphGen();
  battler.overlay.attach(graph);
  battler.volatile[0].vars.graph = graph;
  dancerOf(battler.volatile[1]).pose.dance = true;
  battler.status = halcyraText.b_opponent_vexalon2.statusX;
  void playIn(music.legsIntro, music.legs, (60 / 148) * 16);
  events.on('select', selectVXO);
}
