import { borderManager } from '#content/common';
import { KintarPoint, type PlainPoint } from '#engine/core';
import { KintarHitbox, KintarObject, KintarRectangle } from '#engine/scene';
import { mobileResetKey } from '#framework';
import { backend, game, param, params } from '#game/core';
import { SAVE } from '#game/save';
import { historian } from './savemod/historian';
import { EDGE, screen } from './screen';
import { ZorvaneDeveloperHitbox } from './widgets';

/** The place of the mouse as a hitbox, for finding the controls under it. */
const probe = new KintarHitbox();
const frame = new KintarObject({ position: { y: 40 } });

/**
 * The developer panel as its pages know it. The record gets its opening where all that opens is known, in ./panel.
 */
export const shell = {
  active: false,
  /** The page of the overlay, or -1. */
  debug: -1,
  /** What the mouse drags: where that was, and where the mouse was, when it began. */
  dragger: { offset: new KintarPoint(), origin: new KintarPoint(), state: false },
  /** All that the panel shows. Its controls lie where they are drawn, seen from the panel's corner. */
  object: new KintarRectangle({
    fill: -1,
    objects: [probe, frame],
    offsets: [{ x: EDGE }],
    size: { x: 320, y: 480 },
    stroke: -1,
  }),
  /** Whether the fonts are there. */
  ready: false,
  renderer: screen,
  /** Whether it has been open. */
  setup: false,
  /** Whether it is open only to show an error. */
  userError: false,

  tab: {
    objects: [] as KintarObject[],
    /** The page that is shown; -1 before the panel has been open. */
    get value(): number {
      return shell.tab.objects.indexOf(frame.children[0]);
    },
    switch(index: number): void {
      historian.clearIndex();
      frame.objects = [shell.tab.objects[index]];
    },
  },

  /** Tells all controls at a point of the frame what the mouse does there. */
  interaction({ x, y }: PlainPoint, type: 'click' | 'wheel' = 'click', delta = 1): void {
    probe.position.set(x - EDGE, y);
    const controls = screen.calculate('main', box => box instanceof ZorvaneDeveloperHitbox && !box.transparent());
    for (const control of screen.detect(probe, ...controls))
      if (type === 'click') control.fire('click');
      else control.fire('wheel', delta);
  },

  stop(): void {
    if (params.has('developer')) param('developer');
    historian.clearIndex();
    screen.stop();
    shell.active = shell.dragger.state = false;
    mobileResetKey.visible = true;
    game.sprint = SAVE.saveswap = false;
    setWidth(EDGE);
  },
};

/** Makes room for the panel, or gives it back. The border around the game follows. */
export function setWidth(width: number): void {
  backend?.exec('pad', [width - EDGE, 0]);
  game.width = width;
  borderManager.restoreBorder();
}
