// She leads the child to the way out, and then asks them not to go.
import { content, music, sounds } from '#assets';
import { characters } from '#content/common';
import { type Arrivals, fadeIn, fadeOut, onEntry, sayAbove, sayBelow, walkHer, walkOff } from '#content/common/stage';
import { KintarAnimation, type KintarCharacter, KintarHitbox, KintarRectangle } from '#engine/scene';
import {
  battler,
  calcHP,
  character,
  dialogue,
  heal,
  outlandsKills,
  player,
  resetThreshold,
  temporary,
  world,
} from '#framework';
import { events, game, keys, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { outlandsGroups } from '../battles/groups';
import { keepUp } from '../scenes/upkeep';
import { exitscene } from '../stage/exit-scene';
import { stalkerSetup } from '../stage/stalker';
import { morvenaOverride } from '../story/morvena';
import { outlandsText } from '../text';

const text = outlandsText.a_outlands;

/** Where she waits in each alley, how far the story is then, and what she says when the child goes past. */
const stations = {
  w_alley1: { plot: 10, x: 180, y: 160, face: 'right', lines: () => text.exit1() },
  w_alley2: { plot: 11, x: 180, y: 180, face: 'right', lines: () => text.exit2() },
  w_alley3: { plot: 12, x: 180, y: 180, face: 'right', lines: () => text.exit3() },
  w_alley4: { plot: 13, x: 230, y: 170, face: 'up', lines: () => text.exit4() },
} as const;

type Alley = keyof typeof stations;

const lastLine = () => player.y < 180 || (player.x > 160 && player.x < 320 && player.y < 210);

async function lead(alley: Alley): Promise<void> {
  const { face, lines, plot, x, y } = stations[alley];
  const { n } = SAVE.data;
  if (n.plot !== plot) return;
  const morvena = character('morvena', characters.morvena, { x, y }, face, {
    anchor: { x: 0, y: 1 },
    metadata: { stopped: false, tags: ['morvButNotGarb'] },
  });
  const isLast = alley === 'w_alley4';
  await renderer.when(
    () => game.room !== alley || (game.movement && (isLast ? lastLine() : player.x > morvena.x - 30)),
  );
  if (game.room !== alley) {
    renderer.detach('main', morvena);
    return;
  }
  if (!isLast) n.plot++;
  game.movement = false;
  if (isLast) {
    await sayBelow(...lines());
    await fightHer(morvena);
    return;
  }
  // Above the two is only the night.
  await sayAbove(...lines());
  game.movement = true;
  await walkOff(morvena, () => morvena.walk(renderer, 4, { x: 360 }));
}

/** The light goes out, lamp after lamp. */
async function darken(cover: KintarRectangle): Promise<void> {
  for (let beat = 1; beat <= 4; beat++) {
    sounds.noise.instance(renderer);
    cover.alpha.value = beat / 4;
    await renderer.pause(beat < 4 ? 350 : 850);
  }
  await battler.battlefall(player);
}

async function fightHer(morvena: KintarCharacter): Promise<void> {
  const { b, n } = SAVE.data;
  const group = outlandsGroups.morvena;
  morvena.preset = characters.morvenaSpecial;
  const cover = new KintarRectangle({
    alpha: 0,
    anchor: 0,
    fill: 0,
    position: { x: 160, y: 120 },
    priority: -1,
    size: 1000,
  });
  renderer.attach('main', cover);
  await Promise.all([battler.load(group), darken(cover)]);
  await battler.start(group);
  battler.unload(group);
  renderer.detach('main', cover);
  const outcome = n.state_wastelands_morvena;
  if (outcome > 0) b.oops = true;
  n.plot = 14;
  player.position.set(230, 240);
  player.face = 'up';
  if (outcome === 2) await dieOut(morvena);
  else if (outcome > 2) await turnAway(morvena, outcome === 3);
  else await letGo(morvena);
}

/** Nobody is left in the alley, or somebody who wasn't there before. */
async function dieOut(morvena: KintarCharacter): Promise<void> {
  morvenaOverride();
  if (outlandsKills() >= 16 && SAVE.flag.n.genocide_zimble < resetThreshold()) {
    morvena.preset = characters.tavrin;
    morvena.position.y = 200;
    morvena.face = 'up';
    keepUp();
    await renderer.pause(300);
    await morvena.walk(renderer, 3, { y: 160 });
    await morvena.alpha.modulate(renderer, 300, 0);
  }
  renderer.detach('main', morvena);
  SAVE.flag.b._primer = true;
  game.movement = true;
}

async function playHerTune() {
  await content.amMorvena.load();
  const song = fadeIn(music.morvena);
  events
    .on('teleport-start')
    .then(() => fadeOut(song))
    .then(() => content.amMorvena.unload());
  return song;
}

/** Whoever runs from her is taken home, for good. */
async function turnAway(morvena: KintarCharacter, wasOpen: boolean): Promise<void> {
  morvena.preset = characters.morvena;
  morvena.face = 'down';
  const song = await playHerTune();
  await sayBelow(...(wasOpen ? text.goodbye5a : text.goodbye5b));
  fadeOut(song, 3000);
  await exitscene();
}

async function letGo(morvena: KintarCharacter): Promise<void> {
  const { oops } = SAVE.data.b;
  morvena.preset = characters.morvena;
  morvena.face = 'down';
  await playHerTune();
  await sayBelow(...(oops ? text.goodbye1b : text.goodbye1a));
  // They come to stand beside each other, as they are seen in the other's arms.
  const middle = (player.y + morvena.y) / 2;
  const left = player.x - APART;
  await Promise.all([
    walkHer(morvena, { x: 0, y: 3 }, ({ y }) => y < middle - 0.5).then(() =>
      walkHer(morvena, { x: -3, y: 0 }, ({ x }) => x > left),
    ),
    walkHer(player, { x: 0, y: -3 }, ({ y }) => y > middle + 0.5),
  ]);
  morvena.position.set(left, middle - 0.5);
  player.position.y = middle + 0.5;
  morvena.face = 'right';
  player.face = 'left';
  await hug(morvena);
  await sayBelow(...(oops ? text.goodbye3 : text.goodbye2));

  const speed = oops ? 4 : 3;
  SAVE.flag.b._primer = true;
  events.on('teleport').then(() => {
    SAVE.data.b.w_state_fightroom = true;
  });
  await walkHer(morvena, { x: -speed, y: 0 }, ({ x }) => x > 180);
  await walkHer(morvena, { x: 0, y: speed }, ({ y }) => y < 240);
  await walkHer(morvena, { x: speed, y: 0 }, ({ x }) => x < 230);
  await walkHer(morvena, { x: 0, y: speed }, ({ y }) => y < 310);
  await renderer.pause(650);
  morvena.face = 'up';
  await renderer.pause(950);
  if (!oops) await sayAbove(...text.goodbye4);
  await renderer.pause(1250);
  game.movement = true;
  await walkOff(morvena, async () => {
    await walkHer(morvena, { x: 0, y: speed }, ({ y }) => y < 520);
    await walkHer(morvena, { x: -speed, y: 0 }, ({ x }) => x > 35);
    morvena.metadata.tags = [];
  });
}

/** How far she stands from the child then. */
const APART = 18;

/** As long as it takes; and as long as the player holds on. */
async function hug(morvena: KintarCharacter): Promise<void> {
  const pair = new KintarAnimation({
    anchor: { x: 0, y: 1 },
    position: player.position.subtract(11, 0),
    priority: player.y,
    resources: content.iocMorvenaHug,
  });
  player.alpha.value = morvena.alpha.value = 0;
  renderer.attach('main', pair);
  await renderer.pause(60);
  pair.index = 1;
  await renderer.pause(120);
  pair.index = 2;
  await renderer.pause(850);
  if (SAVE.data.n.hp < calcHP()) heal();
  await renderer.pause(3300);
  if (keys.interactKey.active()) await keys.interactKey.on('up');
  pair.index = 1;
  await renderer.pause(120);
  pair.index = 0;
  await renderer.pause(850);
  renderer.detach('main', pair);
  player.alpha.value = morvena.alpha.value = 1;
}

/** The way back for somebody who left without a word. */
function closeWay(): void {
  const field = new KintarAnimation({
    active: true,
    anchor: { x: 0, y: 1 },
    objects: [
      new KintarHitbox({
        anchor: { x: 0, y: 1 },
        metadata: { args: ['w_security'], barrier: true, interact: true, name: 'trivia' },
        size: { x: 60, y: 20 },
      }),
    ],
    position: { x: 230, y: 160 },
    resources: content.iooOSecurityFieldTall,
  });
  temporary(field, 'below');
}

async function enterLastAlley(): Promise<void> {
  stalkerSetup(8, true, () => SAVE.flag.n.genocide_zimble < resetThreshold());
  const { n } = SAVE.flag;
  if (world.hornkin && n.ga_tavrinOutlands6 < 1) {
    n.ga_tavrinOutlands6 = 1;
    await onEntry(() => dialogue('auto', ...text.noticereturn));
  }
  if (SAVE.data.b.w_state_lateleave && SAVE.data.n.plot < 71.2) closeWay();
  await lead('w_alley4');
}

export const alleys: Arrivals = {
  w_alley1: () => lead('w_alley1'),
  w_alley2: () => lead('w_alley2'),
  w_alley3: () => lead('w_alley3'),
  w_alley4: enterLastAlley,
};
