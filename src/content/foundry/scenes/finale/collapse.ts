// Nereth collapses in the heat of the last room.
import { filters, inventories, sounds } from '#assets';
import { characters, picture, ulneth } from '#content/common';
import { comesTo, say, still, walkRoute } from '#content/common/stage';
import { isKilled, isKillingRoute } from '#content/common/story/run';
import { KintarValue, Vow } from '#engine/core';
import { FEET, type KintarCharacter, KintarHitbox, type KintarSprite } from '#engine/scene';
import { character, dropShake, player, sineWaver, waterpour } from '#framework';
import { events, game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { onTread } from '../../stage/captain';
import { plays } from '../../stage/things';
import { foundryStates } from '../../states';
import { isCaptainGrave } from '../../story';
import { foundryText } from '../../text';

const text = foundryText.a_foundry;

/** Where Nereth falls. */
const SPOT = { x: 60, y: 100 };

/**
 * A random number between -reach and reach, new on each call.
 */
const tremble = (reach: number) => (2 * Math.random() - 1) * reach;

/** Nereth at the end of her strength. How much `heat` she gives off can be seen. */
class Exhausted {
  readonly figure: KintarCharacter;
  readonly heat = new KintarValue();
  trembles = false;

  constructor() {
    const isAlone = isKilled('brumewick_osbrick');
    const look = isAlone ? 'nerethStoic' : 'nereth';
    // She starts beyond the left edge, at the height where she will fall, so she only has to walk
    // right.
    this.figure = character('nereth', characters[look], { x: -20, y: SPOT.y }, 'right', {
      area: renderer.area,
      filters: [filters.glow],
    });
    // The heat is read anew each tick, so whoever changes it needn't care about the glow. The
    // shaking grows with it: at heat 2 she is off by up to 2 pixels either way.
    this.figure.on('tick', () => {
      this.#shine();
      this.figure.offsets[0].x = this.trembles ? tremble(this.heat.value) : 0;
    });
    onTread(this.figure, () => {
      // No steps are heard while she talks.
      if (!this.figure.talk) sounds.stomp.instance(renderer);
    });
    // The filter is shared and may still hold other strengths, so it is set before the first tick.
    this.#shine();
  }

  #shine(): void {
    // Heat 2 gives an inner strength of 0.5 and an outer one of 2.
    filters.glow.innerStrength = this.heat.value / 4;
    filters.glow.outerStrength = this.heat.value;
  }

  async walk(speed: number, x: number): Promise<void> {
    for (const sprite of Object.values(this.figure.preset.walk)) sprite.duration = 8;
    await walkRoute(this.figure, speed, `right ${x}`);
  }

  /**
   * She trembles just as long as the heat changes, and keeps the last level. With 2 and 0 she
   * cools down again, while 2 and 2 leaves her glowing.
   */
  async shake(duration: number, ...levels: number[]): Promise<void> {
    this.trembles = true;
    await this.heat.modulate(renderer, duration, ...levels);
    this.trembles = false;
  }
}

export async function awaitCollapse(): Promise<void> {
  const { n } = SAVE.data;
  // Nothing happens on the killing route, or once the story has got as far as the captain.
  if (isKillingRoute() || n.plot >= at.captain) return;
  renderer.detach('main', ulneth);
  if (!(await comesTo(() => true))) return;
  const captain = await still(collapse);
  const fallen = picture('iocNerethFallen', { anchor: FEET });
  // The player can walk over her, and doing so is a trigger. The three flags stand after the
  // spread so that they win over whatever plays() sets.
  const place = new KintarHitbox({
    anchor: 0,
    metadata: { ...plays('fallenfish'), barrier: false, interact: false, trigger: true },
    position: SPOT,
    size: { x: 69, y: 40 },
  });
  place.attach(fallen);
  renderer.attach('main', place);
  game.menu = false;
  void dropShake(fallen);

  // The promise lies in the state of the room, so that code elsewhere can fulfil it when Nereth
  // gets her water.
  const { water } = Object.assign(foundryStates.room('f_exit'), { water: new Vow() });
  // Whichever comes first decides: leaving through a teleport means no help, and water means help.
  // Until then the player moves freely, but the menu stays shut.
  const isHelped = await Promise.race([
    events.on('teleport').then(() => false),
    new Promise<true>(resolve => water.then(() => resolve(true))),
  ]);
  // Set on both ways out, and not before the decision. Either way she doesn't collapse a second
  // time.
  n.plot = at.captain;
  if (isHelped) {
    await still(async () => {
      await pourWater(fallen);
      renderer.detach('main', place);
      await standUp(captain);
      await flyHome(captain.figure);
      if (!SAVE.data.b.oops) await say(...text.truetext.nereth1);
    });
  } else {
    renderer.detach('main', place);
    n.state_foundry_nereth = outcome.foundry_nereth.leftLying;
  }
  game.menu = true;
  inventories.chaseAssets.unload();
}

async function collapse(): Promise<Exhausted> {
  const loading = inventories.chaseAssets.load();
  // The player ends 100 pixels to the right of the spot where she falls, at the same height, and
  // looks at her.
  await player.walk(renderer, 3, { x: 160, y: SPOT.y });
  player.face = 'left';
  // Nereth doesn't appear before the assets are there.
  await loading;
  const captain = new Exhausted();
  await captain.walk(2, 40);
  await captain.shake(1500, 2, 0);
  await renderer.pause(1000);
  await say(...(isCaptainGrave() ? text.finalfish1x : text.finalfish1));
  await renderer.pause(1000);
  await captain.walk(1, SPOT.x);
  await say(...(isCaptainGrave() ? text.finalfish2x : text.finalfish2));
  await captain.shake(500, 2, 2);
  // The walking figure goes, and awaitCollapse puts the fallen picture in its place. The figure
  // itself is kept in the captain, for standUp to bring back.
  renderer.detach('main', captain.figure);
  captain.heat.value = 0;
  return captain;
}

async function pourWater(fallen: KintarSprite): Promise<void> {
  await waterpour();
  await renderer.pause(250);
  const { x } = fallen.position;
  // Each offset counts from the first x and not from the last one, so the final 0 puts her back
  // exactly. The jolt takes about a third of a second.
  for (const offset of [1, -2, 3, -3, 0]) {
    fallen.position.x = x + offset;
    await renderer.pause(66);
  }
}

/** On her feet, in a cloud of steam, Nereth looks for something to say. */
async function standUp({ figure, heat }: Exhausted): Promise<void> {
  sounds.noise.instance(renderer);
  heat.value = 2;
  renderer.attach('main', figure);
  void heat.modulate(renderer, 500, 0, 0);
  // With the pause after the loop, she looks around for eight seconds in all.
  for (const [ms, face] of [
    [2750, 'left'],
    [1250, 'down'],
    [1750, 'up'],
  ] as const) {
    await renderer.pause(ms);
    figure.face = face;
  }
  await renderer.pause(2250);
}

async function flyHome(figure: KintarCharacter): Promise<void> {
  const flier = picture('iocNerethUpJetpack', {
    active: true,
    anchor: FEET,
    position: figure.position,
  });
  const { x } = flier.position;
  // Height, tremor and bob are values of their own, put together each tick. So the shaking can
  // fade and the swaying begin while she climbs, without one overwriting the other.
  const height = new KintarValue(flier.position.y);
  const tremor = new KintarValue();
  const bob = new KintarValue();
  const start = renderer.time;
  flier.on('tick', () => {
    const swing = sineWaver(start, 1200, 0, 2) * bob.value;
    flier.position.set(x + tremble(tremor.value), height.value + tremble(tremor.value) + swing);
  });
  renderer.detach('main', figure);
  renderer.attach('main', flier);
  sounds.noise.instance(renderer);
  const engine = sounds.jetpack.instance(renderer);
  engine.gain.value *= 0.4;
  await renderer.pause(1100);
  await tremor.modulate(renderer, 350, 1);
  void bob.modulate(renderer, 1000, 1);
  await renderer.pause(400);
  await tremor.modulate(renderer, 700, 0);
  // The sound fades for 3200 ms while the climb and the last pause take 2800, so it outlasts this
  // scene a little and stops by itself.
  void engine.gain.modulate(renderer, 3200, 0).then(() => engine.stop());
  // At -60 she is above the upper edge, so her picture can be taken away unseen.
  await height.modulate(renderer, 1800, height.value, -60);
  await renderer.pause(1000);
  renderer.detach('main', flier);
}
