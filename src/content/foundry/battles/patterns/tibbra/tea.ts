// Tibbra pours tea into the box until the heart has the color for the web.
import { content } from '#assets';
import { KintarValue } from '#engine/core';
import { FEET, KintarRectangle, KintarSprite } from '#engine/scene';
import { battler, box } from '#framework';
import { renderer } from '#game/core';

declare module '#game/records/battle' {
  interface BattleVars {
    /** How far Tibbra leans over to pour. */
    biasNumber?: KintarValue;
  }
}

const TEA = 0xc000c0;
const CUPS = 12;
const DRIP = 250;

export async function pourTea(): Promise<void> {
  const { SOUL, line } = battler;
  const [{ vars }] = battler.volatile;
  const tea = new KintarRectangle({
    anchor: FEET,
    area: renderer.area,
    fill: TEA,
    filters: [battler.clipFilter],
    position: { x: box.x, y: box.y2 },
    priority: 2000,
    size: { x: box.sx, y: 0 },
  });
  renderer.attach('menu', tea);
  battler.garbage.push(['menu', tea]);

  const pose = new KintarValue();
  // The figure of Tibbra reads this value on its ticks, so moving `pose` here moves the arms and
  // pots there.
  vars.biasNumber = pose;
  void pose.modulate(renderer, 1000, 0.9, 0.9);
  let level = 0;
  // Raises the tea by a twelfth of the box in whole pixels: 65 / 12 rounds to 5, so twelve calls
  // bring a box of that height to 60. The sum is kept in `level` because `tea.size.y` may still be
  // growing when the next drop lands.
  const fill = () => {
    level += Math.round(box.sy / CUPS);
    void tea.size.modulate(renderer, 66, { x: box.sx, y: level });
  };
  for (let cup = 1; cup <= CUPS; cup++) {
    // Only the left drop gets `fill`, so a pair raises the tea once, not twice.
    drip(-1, tea, fill);
    drip(1, tea);
    if (cup === CUPS) void pose.modulate(renderer, 1000, 0, 0);
    await renderer.pause(DRIP);
  }

  await renderer.pause(1000);
  // The heart changes and moves onto its line while the tea is still opaque; the fade comes after
  // that.
  SOUL.metadata.color = 'purple';
  line.active = true;
  SOUL.position.x = line.pos.x;
  await tea.alpha.modulate(renderer, 1000, 1, 0);
  renderer.detach('menu', tea);
}

/** A drop from one of the two pots. */
function drip(side: -1 | 1, tea: KintarRectangle, land?: () => void): void {
  const start = { x: 160 + 55 * side, y: 90 };
  const drop = new KintarSprite({
    anchor: 0,
    area: renderer.area,
    frames: [content.ibcTibbraDustrus],
    position: start,
    priority: 1500,
    rotation: 4 * -side,
    scale: 0.25,
  });
  renderer.attach('menu', drop);
  battler.garbage.push(['menu', drop]);
  void drop.scale.modulate(renderer, 1600, 0.5, 0.5);
  const pot = { x: start.x + 8 * side, y: start.y + 16 };
  // The path ends 7 below the floor of the box, since a drop lands once it is more than 6 below
  // the surface. A higher end would leave the first drops hanging in an empty box.
  void drop.position.modulate(renderer, 1600, pot, { x: tea.x + 20 * side, y: tea.y + 7 });
  let last = drop.position.clone();
  drop.on('tick', () => {
    if (drop.position.extentOf(last) > 0) drop.rotation.value = last.angleTo(drop.position) - 90;
    last = drop.position.clone();
    if (drop.y > box.y - 20) drop.filters = [battler.clipFilter];
    if (drop.y <= tea.y - tea.size.y + 6) return;
    renderer.detach('menu', drop);
    land?.();
  });
}
