// Vexalon's opera about the player, with the player in it, who hasn't been told.
import { content, music, sounds } from '#assets';
import { hornkin } from '#content/common';
import { aboveBox, lookAway, sayAbove, sayBelow, still, wait } from '#content/common/stage';
import { hasTessopTurnedAway, haveManyDiedHere, isKillingRoute } from '#content/common/story/run';
import { FEET, KintarAnimation, type KintarCharacter } from '#engine/scene';
import { antifreeze, apart, header, player, quickresume, shake, tracker, world } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { halcyraStates } from '../../states';
import { halcyraText } from '../../text';
import { farewell, hasLastWord, interrupt, tellMissed } from './curtain';
import { type Echo, type Line, Petals, singAlong } from './song';
import { GRAY, layWreck, Production } from './stage';

const text = halcyraText.a_halcyra.story;
/** Has something happen later, while the show goes on. */
const later = (ms: number, act: () => unknown): void => {
  void wait(ms).then(act);
};

/** How far before the player Vexalon comes while he sings. */
const FRONT = 35;
/** What is said during the song lies at the bottom, and the singer is seen above it. */
const murmur = (lines: readonly string[]): Promise<void> => aboveBox(() => sayBelow(...lines), player.y + FRONT);

/** The lights come up, one after the other, over people who thought that these were their seats. */
async function raiseCurtain({ camera, partner, robot }: Production): Promise<KintarAnimation> {
  const loading = content.asShake.load();
  const lights = new KintarAnimation({ blend: 'multiply', resources: content.iooAShowglow });
  renderer.attach('above', lights);
  const isAlone = hasTessopTurnedAway();
  if (isKillingRoute()) {
    // At the door half of Tavrin is out of the picture.
    void player.walk(renderer, 3, { x: 50 });
    await wait(850);
    await sayAbove(...text.operaX1());
    await wait(450);
  } else if (isAlone) await wait(850);
  else {
    partner.position.set(20, 200);
    partner.alpha.value = player.alpha.value = 1;
    await wait(1900);
    await sayAbove(...text.opera13);
  }
  lights.index = 1;
  sounds.noise.instance(renderer);
  if (isAlone) await wait(1250);
  else {
    await wait(1650);
    later(850, () => {
      partner.face = 'down';
    });
    await sayAbove(...text.opera14a);
    await wait(650);
  }
  await sayAbove(...(isKillingRoute() ? text.operaX2() : text.opera14b));
  later(450, () => {
    partner.face = 'right';
  });
  if (isKillingRoute()) {
    hornkin.metadata.override = true;
    // His ears are wide, and the player is in front of them.
    hornkin.priority.value = player.y - 1;
  }
  await Promise.all([
    isAlone && player.walk(renderer, 3, { x: isKillingRoute() ? 247.5 : 240 }),
    isKillingRoute() && hornkin.walk(renderer, 3, { x: 226.5 }),
    camera.look(2000, { x: 240 }),
    isKillingRoute() || sayAbove(...text.opera14c),
  ]);

  renderer.attach('main', robot);
  await wait(650);
  lights.index = 2;
  sounds.noise.instance(renderer);
  if (isKillingRoute())
    later(850, () => {
      hornkin.face = 'down';
    });
  await wait(1250);
  await antifreeze([loading]);
  await sayAbove(...(isKillingRoute() ? text.operaX3 : text.opera15()));
  return lights;
}

/** Vexalon comes nearer on his stomach, as one does in tragedies. */
async function makeEntrance(production: Production): Promise<void> {
  const { camera, partner, robot } = production;
  if (!isKillingRoute()) player.face = 'right';
  robot.use(content.iocVexalonDressPull);
  await wait(450);
  robot.animation.enable();
  await robot.position.step(renderer, 1, { x: player.x + 40 });
  robot.animation.reset();
  robot.use(content.iocVexalonDressIdle);
  await wait(850);
  const isAlone = hasTessopTurnedAway();
  if (isAlone) await wait(450);
  else await partner.walk(renderer, 3, { x: camera.x - 160 });
  for (const [cue, frame] of [
    ['x1', 6],
    ['x2', 7],
  ] as const)
    void header(cue).then(() => production.pose(frame));
  if (isAlone) {
    await wait(1850);
    await sayAbove(...(isKillingRoute() ? text.operaX4() : text.opera16b));
  } else {
    await sayAbove(...text.opera16);
    void partner.walk(renderer, 3, { x: 60 });
  }
  later(450, () => production.pose(0));
}

/** On the killing route, the player tugs at Tavrin's ear during the song. */
class EarTug {
  #figure: KintarAnimation | undefined;
  /** Tavrin's answer. A player who listens to the song may not have let him finish when it ends. */
  answer: Promise<void> | undefined;

  async begin(): Promise<void> {
    void player.walk(renderer, 0.25, { x: 240 });
    // Only the player's picture stays beside the ear, which their head would hide.
    void player.offsets[0].modulate(renderer, 1000, { x: 12 });
    await wait(350);
    await murmur(text.operaY1);
    this.#figure = new KintarAnimation({
      active: true,
      anchor: FEET,
      position: hornkin.position,
      resources: SAVE.data.b.water ? content.iocTavrinEarTugWater : content.iocTavrinEarTug,
      tint: GRAY,
    });
    renderer.detach('main', player, hornkin);
    renderer.attach('main', this.#figure);
    void player.offsets[0].modulate(renderer, 0, { x: 0 });
    player.face = 'down';
  }

  end(): void {
    SAVE.flag.b.tavrin_earpull = true;
    this.answer = this.#letGo();
  }

  async #letGo(): Promise<void> {
    await murmur(text.operaY3);
    if (this.#figure) renderer.detach('main', this.#figure);
    renderer.attach('main', player, hornkin);
    await hornkin.walk(renderer, 1, { x: player.x - apart.pixels });
    hornkin.face = 'right';
    await wait(1450);
    await murmur(text.operaY4);
    hornkin.face = 'down';
  }
}

/** Each line: its pose, also beside a killer, how long Vexalon glides, and where to, seen from the player. */
function direct(production: Production): { lines: Line[]; petals: () => Petals | undefined; tug: EarTug } {
  const isDark = isKillingRoute();
  const tug = new EarTug();
  let petals: Petals | undefined;
  const line = (
    words: Line['text'],
    [pose, dark]: readonly number[],
    move: readonly [number, number, number],
    more?: () => unknown,
  ): Line => ({
    text: words,
    play() {
      production.pose(isDark ? dark : pose);
      void production.glide(...move);
      if (!isDark) player.face = move[1] > 0 ? 'right' : 'left';
      more?.();
    },
  });
  /** Tessop can't keep quiet behind the curtain. */
  const aside = (ms: number, words: () => string[]) => () => {
    if (!hasTessopTurnedAway()) later(ms, () => murmur(words()));
  };
  const tremble = (share: number, ms: number) => () => {
    if (isDark) return;
    later(1000, () => {
      sounds.shake.instance(renderer).gain.value *= share;
      void shake(1, ms);
    });
  };
  const lines = [
    line(text.opera17, [0, 0], [2000, 40, 30], () => isDark && later(650, () => (player.face = 'down'))),
    line(text.opera18, [10, 3], [3000, 70, 0]),
    line(text.opera19, [0, 0], [2000, 40, -20]),
    line(text.opera20, [3, 7], [2500, 20, -10], aside(500, text.opera20a)),
    line(text.opera21, [0, 0], [2500, -60, -30]),
    line(text.opera22, [10, 6], [3000, -80, 25]),
    line(text.opera23, [0, 0], [2500, -60, 25]),
    line(text.opera24, [2, 6], [3500, -40, 15]),
    line(text.opera25, [0, 10], [3000, -50, 35], () => {
      petals = new Petals();
      if (isDark) later(500, () => tug.begin());
      else aside(500, text.opera25a)();
    }),
    line(text.opera26, [10, 10], [3000, 20, 35]),
    line(text.opera27, [6, 3], [1500, 45, 30], () => isDark && later(1000, () => murmur(text.operaY2))),
    line(text.opera28, [7, 2], [3500, 70, -20], aside(3500, text.opera28a)),
    line(text.opera29, [8, 8], [2000, 30, -20], () => isDark && later(1000, () => tug.end())),
    line(text.opera30, [9, 9], [2000, 50, 0], tremble(1 / 4, 200)),
    line(
      text.opera31,
      [9, 9],
      [2000, 35, 0],
      aside(1500, () => text.opera31a),
    ),
    line(text.opera32, [1, 1], [0, 35, 0], tremble(1 / 3, 300)),
  ];
  return { lines, petals: () => petals, tug };
}

/** Those who have gone because of the player are counted as driven away. */
function evacuate(): void {
  if (!isKillingRoute() && !haveManyDiedHere()) return;
  while (world.population > 0) {
    world.bully();
    SAVE.data.n.evac_halcyra++;
  }
}

/** The last note is over, and the floor has heard it, too. */
async function fallSilent(production: Production, { clearWords }: Echo, petals?: Petals): Promise<void> {
  const { camera, partner, robot } = production;
  if (petals) petals.isFalling = false;
  await wait(1000);
  const rumble = isKillingRoute() ? undefined : sounds.shake.instance(renderer);
  if (rumble) {
    rumble.gain.value /= 2;
    void shake(1, 400);
  }
  await wait(2000);
  clearWords();
  petals?.clear();
  const onCues = (...poses: number[]) => {
    for (const [index, pose] of poses.entries()) void header(`x${index + 1}`).then(() => production.pose(pose));
  };
  if (isKillingRoute()) {
    production.pose(0);
    onCues(7, 6);
    await robot.position.step(renderer, 1, { x: 285, y: 180 });
  }
  await sayAbove(...(isKillingRoute() ? text.operaX5() : text.opera33()));
  rumble?.stop();
  content.asShake.unload();
  if (hasTessopTurnedAway()) return;
  void partner.walk(renderer, 3, { x: camera.x - 140 });
  onCues(5, 4);
}

/** Vexalon has held the last note, and nobody claps. */
async function fallApart({ robot }: Production): Promise<void> {
  renderer.detach('main', robot);
  sounds.noise.instance(renderer);
  layWreck();
  await wait(1950);
  await sayAbove(...text.operaX7);
  hornkin.metadata.override = false;
  hornkin.priority.value = 0;
  tracker.supplant('right');
}

/** The whole evening, with Tessop or Tavrin, who stays behind the curtain. `leave` lets Tessop go home, if she still can. */
export async function operaShow(partner: KintarCharacter, leave?: () => Promise<void>): Promise<void> {
  const evening = halcyraStates.room('a_auditorium');
  if (evening.active) return;
  evening.active = true;
  const isGone = await still(() =>
    lookAway(async camera => {
      camera.position.set(renderer.region[0]);
      await perform(new Production(partner, camera));
      if (!hasLastWord()) return false;
      void leave?.();
      await sayAbove(...text.opera38);
      return true;
    }),
  );
  game.music = null;
  SAVE.data.n.plot = at.operaEnd;
  quickresume();
  if (isGone) return;
  await tellMissed();
  if (!SAVE.data.b.killed_zeffa) await leave?.();
}

async function perform(production: Production): Promise<void> {
  const lights = await raiseCurtain(production);
  void lights.alpha.modulate(renderer, 1350, 0).then(() => renderer.detach('above', lights));
  const entrance = makeEntrance(production);
  const { lines, petals, tug } = direct(production);
  const echo = await singAlong(isKillingRoute() ? music.operaAlt : music.opera, lines);
  await entrance;
  await tug.answer;
  await fallSilent(production, echo, petals());
  evacuate();
  if (isKillingRoute()) {
    echo.stopMusic();
    await fallApart(production);
  } else {
    await interrupt(production, echo.stopMusic);
    await farewell(production);
  }
}
