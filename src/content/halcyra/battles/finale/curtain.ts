// The end of Vexalon's last show, where the audience decides it.
import { music, sounds } from '#assets';
import type { PointLike } from '#engine/core';
import { battler, deAllB, saver } from '#framework';
import { events, renderer, typer } from '#game/core';
import { SAVE } from '#game/save';
import { halcyraText } from '../../text';
import { dancerOf } from './figure';
import { shed } from './figure/limbs';
import { shownRating, worth } from './ratings';
import { selectVXO } from './select';
import type { ShowAnswer } from './vars';

const text = halcyraText.b_opponent_vexalon2;

/** Takes the graph of the ratings away. The player's choices no longer interrupt Vexalon's dance. */
export function takeGraph(): void {
  events.off('select', selectVXO);
  const { graph } = battler.volatile[0].vars;
  if (!graph) return;
  void graph.alpha.modulate(renderer, 1000, 0).then(() => battler.overlay.detach(graph));
}

/** Ends the battle. The two flags have made the opening shorter for a player who had lost. */
export function closeShow(): void {
  SAVE.flag.b.legs = SAVE.flag.b.gloves = false;
  void events.on('battle-exit').then(deAllB);
  events.fire('exit');
}

/** Pays what the audience thinks that it was worth. */
export function payOut(): void {
  SAVE.data.n.state_vexalon_ratings = shownRating();
  saver.gold += worth();
}

const ring = (position: PointLike, lines: readonly string[]) => {
  sounds.phone.instance(renderer);
  return battler.monster(false, position, battler.bubbles.vxophone, ...lines);
};

/** Vexalon claps until something comes off. Then the phone rings. */
export async function applaudOut({ dialogue, volatile: entry }: ShowAnswer): Promise<void> {
  const figure = dancerOf(entry);
  const { pose } = figure;
  void pose.tickSpeed.modulate(renderer, 2000, 0).then(() => {
    pose.doTick = false;
  });
  battler.music?.stop();
  takeGraph();
  await renderer.pause(1200);
  const fallen = [shed(figure, 'arms'), shed(figure, 'legs')];
  if (fallen.includes(true)) {
    sounds.noise.instance(renderer);
    await renderer.pause(300);
    sounds.boom.instance(renderer);
    await renderer.pause(2000);
  } else await renderer.pause(1000);

  await dialogue(false, ...text.audienceRec0());
  const song = music.forthefans.instance(renderer);
  await renderer.pause(500);
  typer.magic = battler.ghost_magic;
  await ring({ x: 250, y: 120 }, text.audienceRec1());
  await dialogue(false, ...text.audienceRec2);
  await ring({ x: 240, y: 120 }, text.audienceRec3a());
  await ring({ x: 260, y: 120 }, text.audienceRec3b());
  await ring({ x: 250, y: 120 }, text.audienceRec3c());
  await renderer.pause(1600);
  await song.gain.modulate(renderer, 2000, 0);
  song.stop();
  // He is touched, and smiles.
  figure.face.index = 18;
  await dialogue(false, ...text.audienceRec4());
  entry.alive = false;
  payOut();
  closeShow();
}
