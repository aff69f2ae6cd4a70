// Each ride of the lift ends beside a thing that Kindness, the sleeper there, is speaking of.
import { content } from '#assets';
import { instanceDestroy } from '#content/common/stage';
import { KintarAnimationResources, type KintarImage } from '#engine/assets';
import { FEET, KintarAnimation, KintarHitbox, KintarObject, KintarSprite } from '#engine/scene';
import { temporary } from '#framework';
import { says } from '../../stage/things';
import { ca_state } from '../../story';

interface Keepsake {
  look: KintarImage | KintarAnimationResources;
  /** How much room it takes. */
  width: number;
  /** Where it stands if not beside the lift's door. */
  position?: { x: number; y: number };
}

const table: Keepsake = { look: content.iooCTable, position: { x: 10, y: 196 }, width: 108 };

const lamp: Keepsake = { look: content.iooSLamp, width: 10 };

/** By floor. Nobody has left anything on the lowest one. */
const keepsakes: readonly (Keepsake | undefined)[] = [
  undefined,
  { look: content.iooOCoatrack, width: 12 },
  { look: content.iooFTeapot, width: 34 },
  { look: content.iooLumivetPotted, width: 14 },
  lamp,
  { look: content.iooCChair, width: 16 },
  { look: content.iooCTeacup, width: 22 },
  table,
  lamp,
  table,
];

export function showKeepsake(): void {
  const keepsake = keepsakes[ca_state.floor];
  if (!keepsake) {
    // Kindness waits below.
    instanceDestroy(['kindness']);
    return;
  }
  const { look, position = { x: 100, y: 126 }, width } = keepsake;
  const picture =
    look instanceof KintarAnimationResources
      ? new KintarAnimation({ active: true, anchor: FEET, resources: look })
      : new KintarSprite({ anchor: FEET, frames: [look] });
  const room = new KintarHitbox({
    anchor: FEET,
    metadata: says('ca_keepsake'),
    size: { x: width, y: 6 },
  });
  temporary(new KintarObject({ objects: [picture, room], position }), 'main');
}
