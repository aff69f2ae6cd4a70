// The last bridge before the town. Osbrick and Gribb have hung all the dangers of the road over it at once.
import { content, music, sounds } from '#assets';
import { atCues, type Camera, fadeOut, lookAway, sayBelow, still, walkOff } from '#content/common/stage';
import { haveAllGone, haveManyDiedHere, isBrumewickWarned, isKillingRoute, isOver } from '#content/common/story/run';
import { KintarInventory } from '#engine/assets';
import type { KintarInstance } from '#engine/audio';
import {
  FEET,
  KintarAnimation,
  type KintarCharacter,
  KintarHitbox,
  KintarObject,
  KintarRectangle,
  KintarSprite,
} from '#engine/scene';
import { antifreeze, choicer, player, shake, temporary } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { interlude, osbrickEmotes, reaches, sas } from '../../stage';
import { says } from '../../stage/things';
import { brumewickText } from '../../text';
import { enter } from './cast';
import { beg } from './wager';

const text = brumewickText.a_brumewick;

/** Where Gribb waits, at the end of the bridge. */
const townsEnd = { x: 925, y: 20 };

/** Where Osbrick stands and commands: in front of a post of the rail, so that none looks out beside his head. */
const POST = 482;

/** The brothers don't perform for a player whom everybody runs from. */
const isFeared = () => isBrumewickWarned() || haveManyDiedHere();

export async function enterBridge(): Promise<void> {
  const { n } = SAVE.data;
  const isNew = n.plot < at.bridge;
  if (isNew && !isFeared()) return showDangers();
  plantStick();
  if (isNew && isKillingRoute()) return still(beg);
  if (!isNew) {
    if (!isFeared() && !haveAllGone() && !isOver()) hang('dog');
  } else if (isBrumewickWarned()) sas(townsEnd, at.bridge);
  else {
    n.plot = at.bridge;
    sas(townsEnd, at.brumewickEnd, 'normalgribb');
  }
  return undefined;
}

// The dangers.

const IRON = 0x47526b;
/** How many pixels above its place each danger waits, out of sight. */
const ABOVE = 150;

/** What hangs over the bridge: its picture, where its upper end is, and whether it needs a rope of its own. */
const hanging = {
  coil: { look: content.iooSGauntletTesla, x: 338, y: -30, rope: true },
  sword: { look: content.iooSGauntletCollarsword, x: 366, y: -36, rope: true },
  cannon: { look: content.iooSGauntletBlaster, x: 394, y: -20, rope: true },
  dog: { look: content.iooSGauntletDog, x: 455, y: -100, rope: false },
} as const;

function hang(danger: keyof typeof hanging): KintarObject {
  const { look, rope, x, y } = hanging[danger];
  const top = { x: 0, y: -1 };
  const picture =
    danger === 'dog'
      ? new KintarAnimation({ active: true, anchor: top, resources: content.iooSGauntletDog })
      : new KintarSprite({ anchor: top, frames: [look as typeof content.iooSGauntletTesla] });
  const thing = new KintarObject({ objects: [picture], position: { x, y } });
  if (rope) thing.attach(new KintarRectangle({ anchor: FEET, fill: IRON, size: { x: 2, y: ABOVE } }));
  else thing.attach(lickable());
  return temporary(thing, 'main');
}

/** The dog's tongue comes down to a player who walks along the upper edge. */
const lickable = () =>
  new KintarHitbox({
    anchor: { x: 0, y: -1 },
    metadata: { ...says('s_dangerdog'), barrier: false },
    position: { y: 100 },
    size: { x: 20, y: 38 },
  });

async function letDown(danger: keyof typeof hanging): Promise<KintarObject> {
  const thing = hang(danger);
  const { y } = thing.position;
  thing.position.y = y - ABOVE;
  await thing.position.modulate(renderer, danger === 'dog' ? 1800 : 200, { y: y + 5 });
  if (danger !== 'dog') sounds.stomp.instance(renderer);
  await thing.position.modulate(renderer, 100, { y });
  return thing;
}

/** Flames across the road. */
const light = (): KintarObject[] =>
  [46, 56, 66, 76].map(y =>
    temporary(
      new KintarAnimation({
        active: true,
        anchor: FEET,
        position: { x: 346, y },
        priority: y,
        resources: content.iooSGauntletFire,
      }),
      'main',
    ),
  );

/** A stick with a bar across, higher than anybody's head. */
function plantStick(): void {
  const part = (x: number, y: number, width: number, height: number, fill: number) =>
    new KintarRectangle({ anchor: -1, fill, position: { x, y }, size: { x: width, y: height } });
  const notches = [-10, -18, -26, -34, -42, -50].map(y => part(-1, y, 3, 1, 0x2b1d1a));
  const stick = new KintarHitbox({
    anchor: FEET,
    metadata: says('s_dangerstick'),
    objects: [
      part(-3, -61, 6, 61, 0x0a0c1a),
      part(-2, -60, 4, 60, 0x8c5b40),
      ...notches,
      part(-22, -64, 23, 9, 0x0a0c1a),
      part(-21, -63, 21, 7, 0xd0303a),
      part(-17, -63, 4, 7, 0xf4f4f4),
      part(-8, -63, 4, 7, 0xf4f4f4),
    ],
    position: { x: 297, y: 46 },
    size: { x: 8, y: 5 },
  });
  temporary(stick, 'main');
}

// The show.

const assets = new KintarInventory(content.amOsbrick, content.asDepower, content.asStomp);
assets.name = 'bridgeAssets';

async function showDangers(): Promise<void> {
  const loading = assets.load();
  const osbrick = enter('osbrick', [POST, 62], 'left');
  const gribb = enter('gribb', [518, 54], 'left');
  if (!(await reaches(250))) return;

  const play = async (camera: Camera) => {
    await antifreeze([loading, camera.look(900, { x: 380 })]);
    const song = music.osbrick.instance(renderer);
    await present(osbrick, song);
    void fadeOut(song, 1500).then(() => assets.unload());
    void walkOff(osbrick, () => osbrick.walk(renderer, 4, { x: 580 }));
    await renderer.pause(1250);
    gribb.face = 'right';
    await gribb.walk(renderer, 3, { x: 570 });
    renderer.detach('main', gribb);
    sas(townsEnd, at.brumewickEnd, 'normalgribb');
    await camera.lookBack(600);
  };
  await interlude(async () => {
    await lookAway(play);
    SAVE.data.n.plot = at.bridge;
  });
}

function present(osbrick: KintarCharacter, song: KintarInstance): Promise<void> {
  const act = osbrickEmotes(osbrick);
  const calm = () => act('x1');
  return atCues(act, async () => {
    await sayBelow(...text.bridge1());
    const dangers = await callDown(song);
    await sayBelow(...text.bridge2);
    await measure(osbrick, dangers);
    await sayBelow(...text.bridge4);
    calm();
    await pullUp(dangers);
    await sayBelow(...text.bridge5);
    calm();
  });
}

/** Each comes down as it is called. The last one takes its time. */
async function callDown(song: KintarInstance): Promise<KintarObject[]> {
  const { cannon, coil, dog, fire, sword } = text.dangers;
  const flames = light();
  sounds.noise.instance(renderer);
  await sayBelow(...fire);
  const dangers = [...flames];
  for (const [danger, words] of [
    ['coil', coil],
    ['sword', sword],
    ['cannon', cannon],
  ] as const) {
    const [thing] = await Promise.all([letDown(danger), sayBelow(...words)]);
    dangers.push(thing);
  }
  void song.gain.modulate(renderer, 300, 0);
  await sayBelow(...dog);
  await letDown('dog');
  await renderer.pause(850);
  void song.gain.modulate(renderer, 300, music.osbrick.gain);
  return dangers;
}

/** Has the fire across the road go out, or burn again. */
async function turnFlames(dangers: readonly KintarObject[], alpha: number): Promise<void> {
  const flames = dangers.filter(danger => danger instanceof KintarAnimation);
  await Promise.all(flames.map(flame => flame.alpha.modulate(renderer, 300, alpha)));
}

/** The child stands beside the stick, and isn't tall enough. The fire waits until Osbrick has gone by again. */
async function measure(osbrick: KintarCharacter, dangers: readonly KintarObject[]): Promise<void> {
  void turnFlames(dangers, 0);
  await osbrick.walk(renderer, 4, { x: 316 });
  sounds.stomp.instance(renderer);
  void shake(2, 300);
  plantStick();
  await player.walk(renderer, 2, { x: 281, y: 50 });
  player.face = 'down';
  await renderer.pause(650);
  await sayBelow(...text.bridge3());
  const stretches = choicer.result === 1;
  if (stretches) player.position.y -= 2;
  await renderer.pause(850);
  await sayBelow(...(stretches ? text.bridge3b : text.bridge3a));
  if (stretches) player.position.y += 2;
  player.face = 'right';
  await osbrick.walk(renderer, 4, { x: POST });
  osbrick.face = 'left';
  await turnFlames(dangers, 1);
}

async function pullUp(dangers: readonly KintarObject[]): Promise<void> {
  sounds.depower.instance(renderer);
  for (const danger of dangers) {
    const gone = danger instanceof KintarAnimation ? danger.alpha.modulate(renderer, 200, 0) : undefined;
    const rises = danger.position.modulate(renderer, 700, { y: danger.position.y - (gone ? 0 : ABOVE) });
    void rises.then(() => renderer.detach('main', danger));
    await renderer.pause(120);
  }
  await renderer.pause(650);
}
