// When nobody is left to watch, Vexalon waits in armor, with his wings shut.
import { content } from '#assets';
import { hornkin } from '#content/common';
import { type Camera, say } from '#content/common/stage';
import { FEET, KintarAnimation } from '#engine/scene';
import { battler, player, tracker } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { halcyraGroups } from '../../battles';
import { halcyraText } from '../../text';

const { genotext } = halcyraText.a_halcyra;

/** They pulse from white to gray and back. */
const shades = [0xffffff, 0xbfbfbf, 0x7f7f7f, 0xbfbfbf] as const;
const PULSE = 15;

/** How far from the player Tavrin stands. */
const BESIDE = 30;

export class Wings extends KintarAnimation {
  #ticks = 0;

  constructor(readonly host: KintarAnimation) {
    super({
      anchor: FEET,
      position: host.position,
      priority: host.y + 1,
      resources: content.iocVexalonNeoWings,
    });
  }

  override tick(): void {
    super.tick();
    this.tint = shades[Math.floor(this.#ticks++ / PULSE) % shades.length];
  }

  open(): void {
    this.host.index = 1;
    this.priority.value = this.host.y - 1;
  }
}

async function talk(wings: Wings): Promise<void> {
  if (SAVE.flag.n.tavy_neo > 0) return say(...genotext.core8aX());
  for (const [lines, ms] of [
    [genotext.core8a, 2350],
    [genotext.core8b, 1150],
    [genotext.core8c, 1650],
    [genotext.core8d, 1950],
  ] as const) {
    await say(...lines);
    await renderer.pause(ms);
  }
  wings.open();
  await say(...genotext.core8e);
}

export async function faceArmor(wings: Wings, camera: Camera): Promise<void> {
  const { assets } = halcyraGroups.vexalon2;
  void assets.load();
  // They reach out of the picture otherwise.
  void camera.look(650, { y: camera.y - 20 });
  // Behind the player Tavrin would hide them.
  hornkin.metadata.override = true;
  await hornkin.walk(renderer, 3, { x: player.x - BESIDE }, { y: player.y });
  hornkin.face = 'up';
  await talk(wings);
  await battler.encounter(player, halcyraGroups.vexalon2, { destination: { x: 160, y: 160 }, notify: false });
  assets.unload();
  hornkin.metadata.override = false;
  tracker.supplant('right');
}
