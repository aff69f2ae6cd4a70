// At the ladder stands the mad dummy. He has heard about the player.
import { content, music, sounds, tints } from '#assets';
import { commonGroups } from '#content/common';
import { atCues, comesTo, fadeOut, flashTimes, held, say, still, talkWith, whiteout } from '#content/common/stage';
import { flirtCount, isKillingRoute, isPlayerCruel } from '#content/common/story/run';
import { FEET, KintarAnimation, KintarHitbox, type KintarObject } from '#engine/scene';
import { battler, choicer, instance, player, quickresume, shake, temporary } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { plays } from '../stage/things';
import { foundryText } from '../text';
import { meetAgain } from './dark-road/company';
import { meetHost } from './ghosts/road';

const text = foundryText.a_foundry;
const TAG = 'f_dummy';

/** Between the door and the ladder, with room on both sides. */
const place = { x: 160, y: 142 };

/** How near a player is who stares, and how many ticks the mad dummy can bear it. */
const NEAR = 45;
const PATIENCE = 150;

/** Whether the player left Morvena unhurt. Then the mad dummy only complains, and doesn't fight. */
const isPeaceful = () => SAVE.data.n.state_wastelands_morvena === outcome.wastelands_morvena.unhurt;

function stand(): KintarAnimation {
  const figure = new KintarAnimation({ anchor: FEET, resources: content.ionODummy, tint: tints.dark01 });
  const body = new KintarHitbox({
    anchor: FEET,
    metadata: { ...plays('fakedummy'), tags: [TAG] },
    objects: [figure],
    position: place,
    size: { x: 20, y: 9 },
  });
  temporary(body, 'main');
  return figure;
}

async function flash(): Promise<void> {
  const { rise, stay } = flashTimes();
  sounds.stab.instance(renderer);
  await whiteout({ fall: 300, priority: 10, rise }, () => {
    void shake(4, 800);
    return renderer.pause(stay);
  });
  await renderer.pause(1500);
}

/** The player touches the mad dummy, or lets it be. */
async function touch(): Promise<void> {
  const { b, n } = SAVE.data;
  if (b.f_state_dummypunch || b.f_state_dummyhug || n.plot >= at.madDummy) {
    await say(...text.dummypunch3());
    return;
  }
  b.f_state_dummytalk = true;
  if (isPlayerCruel()) b.f_state_dummytalk_meanie = true;
  await say(...text.dummypunch1());
  if (choicer.result === 1) {
    await say(...text.dummypunch2a);
    return;
  }
  if (b.oops) {
    b.f_state_dummypunch = true;
    if (isPlayerCruel()) b.f_state_dummypunch_meanie = true;
  } else b.f_state_dummyhug = true;
  if (isKillingRoute() || isPlayerCruel()) await flash();
  if (!isKillingRoute() && !isPlayerCruel() && n.exp === 0 && !b.oops && flirtCount() >= 25) b.flirt_maddummy = true;
  await say(...text.dummypunch2b());
}
export const fakedummy = held(touch);

/** Waits until the mad dummy can't bear it any longer, and gives what he says then; nothing if the player has left. */
async function provoke(): Promise<(() => string[]) | undefined> {
  const { b } = SAVE.data;
  let stared = 0;
  let answer: (() => string[]) | undefined;
  const isProvoked = () => {
    const isNear = player.position.extentOf(place) < NEAR;
    stared = isNear && !player.metadata.moved ? stared + 1 : 0;
    if (b.f_state_dummyhug) answer = text.dummy1x;
    else if (b.f_state_dummypunch) answer = text.dummy1c;
    else if (player.y > place.y + 20) answer = text.dummy1a;
    else if (stared > PATIENCE) answer = text.dummy1b;
    return answer !== undefined;
  };
  return (await comesTo(isProvoked)) ? answer : undefined;
}

/** The mad dummy hops beside the player, who turns to him. */
async function hopBeside(body: KintarObject): Promise<void> {
  const { x, y } = player.position;
  const side = x < place.x ? 1 : -1;
  const goal = { x: x + 30 * side, y };
  const above = { x: (body.x + goal.x) / 2, y: Math.min(body.y, y) - 30 };
  player.face = side > 0 ? 'right' : 'left';
  await body.position.modulate(renderer, 400, above, goal);
  sounds.landing.instance(renderer);
  void shake(1, 300);
}

async function complain(figure: KintarAnimation, opening: string[]): Promise<void> {
  const { n } = SAVE.data;
  const body = instance('main', TAG)!.object;
  game.music?.stop();
  const song = music.predummy.instance(renderer);
  song.gain.value = music.predummy.gain / 8;
  void song.gain.modulate(renderer, 500, music.predummy.gain);
  figure.use(content.ionODummyMad);
  await hopBeside(body);
  await atCues({ x1: () => figure.use(content.ionODummyGlad) }, async () => {
    await talkWith(body, 'dialoguerBottom', ...opening);
    await renderer.pause(650);
    await talkWith(body, 'dialoguerBottom', ...text.dummy2());
  });
  await fadeOut(song);
  const hasFought = !isPeaceful();
  if (hasFought) {
    await battler.encounter(player, commonGroups.maddummy);
    renderer.detach('main', body);
  } else quickresume(true);
  n.plot = at.madDummy;
  await meetAgain();
  // If the mad dummy was spared, Sullimoop has ended the fight, and has met the player there.
  await meetHost(hasFought && n.state_foundry_maddummy === outcome.foundry_maddummy.spared);
}

export async function awaitDummy(): Promise<void> {
  const { plot } = SAVE.data.n;
  if (plot >= at.madDummy) {
    if (isPeaceful() && plot < at.cousins) stand();
    return;
  }
  const figure = stand();
  const opening = await provoke();
  if (opening) await still(() => complain(figure, opening()));
}
