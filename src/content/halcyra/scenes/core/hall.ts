// The hall around the core. The way on is behind it, and the short way there is a bridge that isn't always out.
import { sounds } from '#assets';
import { hornkin, picture } from '#content/common';
import { lookAway, pictureOf, say, sayBelow, still, wait } from '#content/common/stage';
import { hasTessopTurnedAway, isKillingRoute, isOver } from '#content/common/story/run';
import type { KintarSprite } from '#engine/scene';
import { apart, instance, player, shake, temporary } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { approach, at, outcome, phoned } from '#game/story';
import { halcyraStates } from '../../states';
import { halcyraText } from '../../text';
import { hear } from './phone';

const text = halcyraText.a_halcyra;
const { genotext } = text;

const { second, switched } = outcome.halcyra_corepath_puzzle;
const chosen = outcome.halcyra_corepath_state;

/** The ring around the core hides a player who walks behind it, and burns at the same pace. */
function lightCore(): void {
  const core = instance('below', 'CORE')?.object;
  const ring = instance('above', 'CORE_overlay')?.object;
  if (!core || !ring) return;
  core.priority.value = -1000;
  const fire = pictureOf(core);
  if (isOver()) {
    fire.extrapolate = false;
    fire.duration = 4;
  }
  const state = halcyraStates.room('a_core_main');
  if (state.isLit) return;
  state.isLit = true;
  ring.on('pre-render', () => {
    ring.offsets[0].set(core.offsets[0]);
    pictureOf(ring).index = fire.index;
  });
}

const createBridge = (): KintarSprite =>
  picture('iooADrawbridge', { anchor: { x: 0, y: -1 }, position: { x: 260, y: 480 }, priority: -10 });

const HEIGHT = 40;
/** The pixels of the bridge that show when it is drawn in. */
const EDGE = 4;

/** Lets the bridge out, or draws it in. */
async function moveBridge(bridge: KintarSprite, isOut: boolean): Promise<void> {
  const rumble = () => {
    void shake(1, 500);
    sounds.pathway.instance(renderer).rate.value = 1.3;
  };
  rumble();
  const end = isOut ? 0 : HEIGHT - EDGE;
  await renderer.when(subtick => {
    if (!subtick) bridge.crop.top += Math.sign(end - bridge.crop.top) * Math.min(3, Math.abs(end - bridge.crop.top));
    return bridge.crop.top === end;
  });
  rumble();
}

/** From there the big door is seen, which is at the other end of the hall. */
const DOOR = 190;
/** So low that the player, who stands at the brink, is seen above the box, and Tavrin beyond the gap. */
const GAP = 520;
const BRINK = 558;

/** Tavrin has a way of his own to the door, and sends the player to find the switch. */
async function partWays(): Promise<void> {
  await lookAway(async camera => {
    await camera.look(1500, { y: DOOR });
    await sayBelow(...genotext.core2());
    await camera.lookBack(1000);
  });
  hornkin.metadata.override = true;
  await hornkin.walk(renderer, 3, { x: player.x - apart.pixels }, { y: 531 });
  await wait(1500);
  await say(...genotext.core3);
  const isKnown = SAVE.flag.b.tavrin_access;
  SAVE.flag.b.tavrin_access = true;
  if (isKnown) await wait(800);

  const bridge = createBridge();
  bridge.crop.top = HEIGHT - EDGE;
  renderer.attach('below', bridge);
  await moveBridge(bridge, true);
  await wait(1000);
  if (!isKnown) await say(...genotext.core4a);
  const hasCrossed = renderer
    .when(() => hornkin.y < 460)
    .then(async () => {
      await moveBridge(bridge, false);
      renderer.detach('below', bridge);
    });
  await hornkin.walk(renderer, 3, { x: player.x }, { y: 440 });
  await player.walk(renderer, 3, { y: BRINK });
  hornkin.face = 'down';
  await hasCrossed;
  await lookAway(async camera => {
    const { y } = camera;
    const [min, max] = renderer.region;
    renderer.region = [min, { ...max, y: GAP }];
    await camera.look(350, { y: GAP });
    await sayBelow(...genotext.core4b());
    await camera.look(350, { y });
  });
  SAVE.data.n.plot_approach = approach.core;
}

/** Tavrin stops a player who goes back farther than this. */
const BACK = 570;

async function guardWayBack(): Promise<void> {
  const { n } = SAVE.data;
  const isDone = () => n.plot >= at.core;
  while (!isDone()) {
    await renderer.when(() => isDone() || (game.room === 'a_core_main' && game.movement && player.y > BACK));
    if (isDone()) return;
    await still(async () => {
      await say(...genotext.core5);
      player.position.y = Math.min(player.y - 3, BACK);
      player.face = 'up';
    });
  }
}

export async function enterHall(): Promise<void> {
  const { b, n } = SAVE.data;
  const { state_halcyra_corepath_puzzle: lamps, state_halcyra_corepath_warrior: fights } = n;
  lightCore();
  if (lamps === switched && fights === switched) {
    instance('below', 'pathbarrier')?.destroy();
    // In a scene that shows the hall without the player, the bridge isn't out.
    if (player.alpha.value > 0) temporary(createBridge(), 'below');
  }
  if (isKillingRoute()) {
    if (n.plot_approach >= approach.core) return;
    await still(partWays);
    return guardWayBack();
  }
  if (hasTessopTurnedAway()) return;
  const way = n.state_halcyra_corepath_state;
  const hasTurnedRound = (way === chosen.puzzle && lamps === second) || (way === chosen.warrior && fights === second);
  if (n.plot_call < phoned.core) {
    n.plot_call = phoned.core;
    await hear(...text.core7());
  } else if (!b.a_state_backtracker && hasTurnedRound) {
    b.a_state_backtracker = true;
    await hear(...text.core8c1());
  }
}
