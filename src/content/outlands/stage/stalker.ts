import { isAfterRewind, isKillingRoute } from '#content/common/story/run';
import { KintarUtils, KintarValue, type Provider } from '#engine/core';
import { instance, sineWaver } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at, milestone } from '#game/story';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** Zimble, who spies on the child: whether he has been told to, has risen, and has been seen or sent away. */
    setup?: boolean;
    init?: boolean;
    done?: boolean;
  }
}

/** Dark before a wall or a window, and just light enough to be made out against the sky. */
const SHADOW = 0x3a3642;
/** How far outside the screen Zimble counts as seen, and how high above the ground his head is. */
const EDGE = 5;
const HEAD = 35;

/**
 * Lets Zimble watch the child from afar, until they notice him. `mark` is the number of the place on the way: where he
 * has been seen, and at earlier places, he doesn't show himself again. `show` tells when he rises, `keep` how long he
 * stays.
 */
export function stalkerSetup(mark: number, show: Provider<boolean> = true, keep: Provider<boolean> = show): void {
  const spy = instance('below', 'stalker');
  if (!spy || spy.object.metadata.setup) return;
  const { n } = SAVE.data;
  const { confront_zimble } = SAVE.flag.b;
  const known = confront_zimble || SAVE.flag.n.genocide_milestone === milestone.shipReached || mark <= n.plot_stalker;
  if (known || isKillingRoute() || n.plot > at.thirdAlley || isAfterRewind()) {
    spy.destroy();
    return;
  }
  const { object } = spy;
  const { alpha, metadata, position, priority } = object;
  const height = new KintarValue(position.y);
  let start = 0;
  alpha.value = 0;
  // In front of the room's picture, which has no holes in its windows.
  priority.value = 1;
  object.tint = SHADOW;
  metadata.setup = true;
  const recognize = () => {
    metadata.done = true;
    n.plot_stalker = mark;
  };
  const isSeen = () => {
    const { x, y } = renderer.projection(position);
    return x >= -EDGE && x <= 320 + EDGE && y >= HEAD - EDGE && y <= 240 + EDGE;
  };
  object.on('tick', async () => {
    if (!metadata.init) {
      if (!KintarUtils.provide(show)) return;
      alpha.value = 1;
      metadata.init = true;
      start = renderer.time;
    }
    if (!KintarUtils.provide(keep)) {
      alpha.value = 0;
      recognize();
      spy.destroy();
      return;
    }
    position.y = sineWaver(start, 2500, height.value, height.value + 5);
    if (metadata.done || !isSeen()) return;
    recognize();
    void height.modulate(renderer, 800, height.value, height.value, 0);
    await alpha.modulate(renderer, 800, 1, 1, 0);
    spy.destroy();
  });
}
