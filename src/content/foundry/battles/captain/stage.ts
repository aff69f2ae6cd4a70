// What is set up around Nereth before a fight with her.
import { content, ShaderFilter, shaders } from '#assets';
import { nrtCage, shieldAngles } from '#content/common';
import { KintarMath, KintarValue } from '#engine/core';
import { KintarObject, KintarSprite } from '#engine/scene';
import { battler, dialogue_primitive } from '#framework';
import { atlas, events, renderer, speech, typer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { SwingingArm } from './arm';
import { type Notes, notesOn } from './notes';

/** Where Nereth's bubble begins. */
const MOUTH = { x: 192.5, y: 17.5 };

/** The upper half of the screen, in pixels of the canvas. */
const STAGE = { x: 0, y: 0, width: 640, height: 240 };

/** How far the rows of Nereth's bubble move at most, as a share of the height: one wants to read them. */
const LEGIBLE = 0.008;

/** Lets Nereth waver like something seen over a fire, unsteadily, and most at her feet. */
function waver({ container }: BattleEntry, strength: KintarValue): void {
  const filter = new ShaderFilter(shaders.waver, { size: 8 });
  container.filters = [filter];
  container.area = STAGE;
  container.on('tick', () => {
    const { uniforms } = filter;
    const unrest = strength.value * (0.8 + 0.4 * Math.random());
    uniforms.widthTop = 0.003 + 0.05 * (2.76 * unrest - 1.76);
    uniforms.widthBottom = uniforms.widthTop + 0.1;
    uniforms.phase = (uniforms.phase + 0.1) % 1;
    filter.enabled = uniforms.widthBottom > 0;
  });
}

/** Nereth's bubble wavers with her, in longer waves. */
function waveringBubble(strength: KintarValue): KintarObject {
  const filter = new ShaderFilter(shaders.waver, { size: 80 });
  const bubble = new KintarObject({
    area: STAGE,
    filters: [filter],
    objects: [battler.bubbles.zimble()],
    position: MOUTH,
  });
  bubble.on('tick', () => {
    const { uniforms } = filter;
    uniforms.widthTop = uniforms.widthBottom = LEGIBLE * Math.min(strength.value, 1);
    uniforms.phase = (uniforms.phase + 0.05) % 1;
    filter.enabled = strength.value > 0;
  });
  return bubble;
}

const wavering =
  (strength: KintarValue): Notes['wt'] =>
  async lines => {
    if (!lines.length) return;
    const bubble = waveringBubble(strength);
    battler.overlay.attach(bubble);
    atlas.switch('dialoguerBase');
    typer.magic = battler.generic_magic;
    await dialogue_primitive(...lines);
    typer.magic = '';
    atlas.switch(null);
    battler.overlay.detach(bubble);
  };

/** Nereth speaks in a bubble that stands still. */
export const say = (lines: readonly string[]): Promise<void> =>
  battler.monster(false, MOUTH, battler.bubbles.zimble, ...lines);

/** Shows what Nereth speaks of: the green heart in its cage, and the shield. A red heart has left the cage. */
export async function besideCage(talk: () => Promise<void>): Promise<void> {
  const { SOUL, box } = battler;
  if (SOUL.metadata.color !== 'green') return talk();
  SOUL.position.set(box.position);
  SOUL.alpha.value = 1;
  nrtCage.objects[0].rotation.value = shieldAngles.up;
  nrtCage.alpha.value = 1;
  renderer.attach('menu', nrtCage);
  await talk();
  renderer.detach('menu', nrtCage);
  SOUL.alpha.value = 0;
}

const STRIPS = 6;
/** The width of a strip in the picture. */
const STRIP = 101;

/** The crystals behind Nereth swing to and fro, one strip after the other. */
export function hangGrid(): KintarObject {
  const start = renderer.time;
  const strips = Array.from({ length: STRIPS }, (_, index) => {
    const strip = new KintarSprite({
      crop: { left: index * STRIP, right: index === STRIPS - 1 ? 0 : -(index + 1) * STRIP },
      frames: [content.ibuGrid3],
      position: { x: 7.5 + (index * STRIP) / 2, y: 4.5 },
      scale: 0.5,
    });
    strip.on('tick', () => {
      const time = ((renderer.time - start) % 5000) / 5000;
      strip.position.y = 4.5 + 10 * (2 * KintarMath.wave((index / 12 + time) % 1) - 1);
    });
    return strip;
  });
  const grid = new KintarObject({ objects: strips });
  const place = new KintarObject({ objects: [grid], priority: -1 });
  place.on('tick', () => {
    place.alpha.value = battler.alpha.value;
  });
  battler.overlay.attach(place);
  return grid;
}

/** Makes ready what every fight with Nereth needs. */
export function setStage(entry: BattleEntry): Notes {
  const c = new KintarValue();
  waver(entry, c);
  const notes = Object.assign(notesOn(entry), {
    armswing: false,
    attacktypes: [],
    c,
    CRAZYHEAD: 0,
    idealcolor: 'green',
    k: new KintarValue(1),
    wt: wavering(c),
  } satisfies Partial<Notes>);
  notes.armholder = new SwingingArm(entry);
  battler.garbage.push(['menu', notes.armholder]);
  void events.on('battle-exit').then(() => {
    delete speech.emoters.nereth;
  });
  return notes;
}
