// Morvena's pie, which waits in the child's room when they wake up.
import { content, sounds, tints } from '#assets';
import { handsFull, instanceDestroy, sayBelow } from '#content/common/stage';
import { KintarHitbox, KintarSprite } from '#engine/scene';
import { saver } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { plays } from '../stage/things';
import { outlandsStates } from '../states';
import { isEstranged } from '../story/morvena';
import { outlandsText } from '../text';

const TAG = 'theOneAndOnlyButterscotchCinnamon';

/** Puts the pie down, once, if it hasn't been taken. It stays where it is when the player leaves, but out of sight. */
export function layPie(): void {
  const state = outlandsStates.script('pie');
  if (state.spawned || SAVE.data.n.state_pie !== outcome.pie.waiting) return;
  state.spawned = true;
  const picture = new KintarSprite({ anchor: 0, frames: [content.iooOPie] });
  picture.on('tick', () => {
    picture.frames = [
      SAVE.data.n.state_wastelands_mash === outcome.wastelands_mash.early ? content.iooOPieBowl : content.iooOPie,
    ];
    picture.tint = SAVE.data.b.w_state_lamp ? tints.dark02 : 0xffffff;
  });
  const pie = new KintarHitbox({
    anchor: 0,
    metadata: { ...plays('pie'), barrier: false, interact: false, tags: [TAG] },
    position: { x: 160, y: 140 },
    priority: 10,
    size: { x: 12, y: 14 },
  });
  pie.on('tick', () => {
    const here = game.room === 'w_morvena_tavrin';
    if (here === pie.children.length > 0) return;
    pie.metadata.barrier = pie.metadata.interact = here;
    pie.objects = here ? [picture] : [];
  });
  renderer.attach('below', pie);
}

/** What Morvena has baked: as it was asked for, insulted or smashed. */
function slice(): string {
  const { b, n } = SAVE.data;
  if (isEstranged()) return 'pie4';
  if (n.state_wastelands_mash === outcome.wastelands_mash.early) return 'pie3';
  return b.snail_pie ? 'pie2' : 'pie';
}

export async function takePie(): Promise<void> {
  const { denie, pie } = outlandsText.a_outlands;
  if (handsFull()) return sayBelow(...denie);
  SAVE.data.n.state_pie = outcome.pie.taken;
  saver.add(slice());
  sounds.equip.instance(renderer);
  instanceDestroy([TAG], 'below');
  return sayBelow(...pie());
}
