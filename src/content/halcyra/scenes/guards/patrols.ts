// The royal guards come up behind the player, and get stuck on the way to the point.
import { content, sounds } from '#assets';
import { characters, hornkin } from '#content/common';
import {
  type Camera,
  held,
  lookAway,
  pictureWith,
  say,
  sayAbove,
  still,
  talkWobbling,
  wait,
} from '#content/common/stage';
import { isKillingRoute, isTavrinAlong } from '#content/common/story/run';
import { FEET, KintarAnimation, KintarObject } from '#engine/scene';
import { battler, character, player, quickresume } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { halcyraGroups } from '../../battles';
import { areGuardsDead, isWarned } from '../../story';
import { halcyraText } from '../../text';
import { updateBadLizard } from '../verdict';

const text = halcyraText.a_halcyra.story;

/** Armor can be heard: a step for every other picture. */
function stomp(picture: () => KintarAnimation): () => void {
  // The last index is kept between ticks because a picture stays for several of them. Indices 0,
  // 1, 1, 2, 3 give two stomps, one at the first 1 and one at 3.
  let last = 0;
  return () => {
    const { active, index } = picture();
    if (active && index % 2 === 1 && index !== last) sounds.stomp.instance(renderer).rate.value = 1.2;
    last = index;
  };
}

/** The floor falls away, and the fight with both guards begins. */
async function fight(): Promise<void> {
  game.music = null;
  // Not awaited, so the floor is still breaking when the encounter starts a third of a second
  // later.
  void battler.shatter(halcyraGroups.rg);
  await renderer.pause(333);
  await battler.encounter(player, halcyraGroups.rg);
}

const edge = () => player.position.clamp(...renderer.region).x;

/** The dragon and the rabbit are looking for a human. They are thorough, but it is lunchtime. */
async function searchWalkway(): Promise<void> {
  game.music?.stop();
  player.face = 'right';
  // Half a screen left of the view's middle is its left border. With the middle at 500, out is
  // 340, and the guards start unseen at 320 and 280.
  const out = edge() - 160;
  const { x } = player;
  const dragon = character('rgdragon', characters.rgdragon, { x: out - 20, y: 150 }, 'right');
  const rabbit = character('rgrabbit', characters.rgrabbit, { x: out - 60, y: 170 }, 'right');
  // The dragon's sprite changes with the way he faces, so it is looked up at each tick and not
  // just once.
  dragon.on(
    'tick',
    stomp(() => dragon.sprite as KintarAnimation),
  );
  // The rabbit stays 40 behind the dragon, and the march is over when both have arrived.
  const march = (to: number) =>
    Promise.all([dragon.walk(renderer, 3, { x: to }), rabbit.walk(renderer, 3, { x: to - 40 })]);
  const face = (side: 'left' | 'right') => {
    dragon.face = rabbit.face = side;
  };

  await march(x - 120);
  await say(...text.rg1a());
  // Tavrin is taken over for the scene. This has to be undone at the end on every way out, also
  // after a fight.
  hornkin.metadata.override = true;
  player.face = hornkin.face = 'left';
  // The guards come from the left, so they stop short of whoever stands further left. With the
  // player at 400 and Tavrin at 380, the dragon halts at 340 and the rabbit at 300.
  await march((isTavrinAlong() ? Math.min(x, hornkin.x) : x) - 40);
  await wait(850);
  await talkWobbling(dragon, rabbit, async () => {
    await say(...text.rg1b1());
    const looksRound = async () => {
      await wait(350);
      rabbit.face = 'left';
      await wait(850);
      rabbit.face = 'right';
    };
    // The rabbit turns his head for 1200 ms while the line is being said. The scene goes on when
    // he is done and 3150 ms have passed since the line.
    await Promise.all([looksRound(), say(...text.rg1b2()).then(() => wait(3150))]);
    await say(...text.rg1c());
    await wait(850);
    dragon.face = 'down';
    await wait(1450);
    dragon.face = 'right';
    await wait(1850);
    await say(...text.rg1d1());
    // Warned guards fight here and now. The return leaves only the talk, so marching off and
    // tidying up below still happen.
    if (isWarned()) {
      await fight();
      if (!areGuardsDead()) await say(...text.rg1f);
      return;
    }
    rabbit.face = 'down';
    await say(...text.rg1d2);
    rabbit.face = 'right';
    await say(...text.rg1d3);
    face('left');
    await wait(850);
    await march(x - 100);
    await wait(650);
    dragon.face = 'right';
    await wait(1150);
    await say(...text.rg1e);
    await wait(1450);
  });
  // Survivors walk to 40 and 80 beyond the left border before they are removed. Dead ones are just
  // taken away.
  if (!areGuardsDead()) await march(out - 40);
  renderer.detach('main', dragon, rabbit);
  hornkin.metadata.override = false;
  quickresume();
}

export async function firstPatrol(): Promise<void> {
  const { b, n } = SAVE.data;
  // While the player can't move nothing is noted, so the patrol can still come later.
  if (!game.movement || n.plot >= at.firstGuards) return;
  // The plot advances even if the guards then don't show up, so this walkway is settled either
  // way.
  n.plot = at.firstGuards;
  if (!b.bad_lizard || isWarned()) await still(searchWalkway);
}

/** The height from which the camera sees both guards below the text box. */
const HEIGHT = 120;
/** How far to the right of the player it looks, so that the bug is seen, too, who walks behind the cat. */
const ASIDE = 40;

/** A cat and a bug have found the human, and would rather have found each other. */
async function makeArrest(camera: Camera): Promise<void> {
  const { b, n } = SAVE.data;
  game.music?.stop();
  player.face = 'left';
  // The right border is 160 from the middle, so the cat starts 20 outside the view and the bug
  // another 40 behind.
  const out = edge() + 180;
  const figure = (resources: typeof content.ionARgcatLeft, x: number, y: number) =>
    new KintarAnimation({ anchor: FEET, position: { x, y }, resources });
  const cat = figure(content.ionARgcatLeft, 0, 140);
  const bug = figure(content.ionARgbugLeft, 40, 180);
  // Cat and bug hang on one object, so that a single movement carries both and keeps their
  // distance.
  const patrol = new KintarObject({ objects: [cat, bug], position: { x: out }, priority: 100_000 });
  patrol.on(
    'tick',
    stomp(() => cat),
  );
  renderer.attach('main', patrol);
  const march = async (x: number) => {
    for (const guard of [cat, bug]) guard.enable();
    await patrol.position.step(renderer, 3, { x });
    for (const guard of [cat, bug]) guard.reset();
  };
  // This patrol comes from the right, so the one further right counts. With the player at 300 and
  // Tavrin at 320, the cat stops first at 440 and then at 350.
  const x = isTavrinAlong() ? Math.max(player.x, hornkin.x) : player.x;

  void camera.look(650, { x: x + ASIDE, y: HEIGHT });
  await march(x + 120);
  await talkWobbling(cat, bug, async () => {
    await sayAbove(...text.rg2a);
    player.face = 'right';
    await march(x + 30);
    await sayAbove(...text.rg2b());
    await wait(450);
    cat.use(content.ionARgcatRight);
    await wait(850);
    cat.use(content.ionARgcatLeft);
    if (isKillingRoute()) await sayAbove(...text.rg2c3);
    else {
      await wait(1450);
      await sayAbove(...text.rg2c1);
      bug.use(content.ionARgbugDown);
      await wait(1450);
      await sayAbove(...text.rg2c2);
      await wait(650);
      bug.use(content.ionARgbugLeft);
    }
    await wait(1150);
    await sayAbove(...text.rg2d());
  });
  await fight();
  // Whether they live is asked only after the fight, since its outcome decides between an update
  // of the verdict and a retreat.
  if (areGuardsDead()) updateBadLizard();
  else {
    if (b.bullied_rg03 || b.bullied_rg04) await sayAbove(...text.rg2f);
    cat.use(content.ionARgcatRight);
    bug.use(content.ionARgbugRight);
    // The camera returns to the player's view while they march, because out was measured from
    // there. Seen from the shifted camera they could vanish before the border.
    void camera.look(1000, { x: edge() });
    await march(out);
  }
  renderer.detach('main', patrol);
  await camera.lookBack(300);
  if (areGuardsDead()) {
    if (!isKillingRoute()) await say(...text.rg2g);
  } else if (!b.oops) await say(...text.rg2e);
  // The larger value wins, so a plot that is already further along isn't set back.
  n.plot = Math.max(n.plot, at.secondGuards);
  quickresume(areGuardsDead());
}

export async function secondPatrol(): Promise<void> {
  // A warning moves the fight to the first walkway, and here it keeps the arrest from starting at
  // all.
  if (game.movement && SAVE.data.n.plot < at.secondGuards && !isWarned()) await still(() => lookAway(makeArrest));
}

/** The two in front of the lift talk to each other, whichever is spoken to. */
export const talkToGuard = (lines: () => string[]) =>
  held(async () => {
    // Both are needed for the wobbling, so if either picture is absent nobody says anything.
    const [first, second] = [pictureWith('securityGuard1'), pictureWith('securityGuard2')];
    if (first && second) await talkWobbling(first, second, () => sayAbove(...lines()));
  });
