// The evening begins: four players are called to their desks, and each has a light to themselves for a moment.
import { music, sounds } from '#assets';
import { characters } from '#content/common';
import { fadeOut, sayAbove, sayBelow } from '#content/common/stage';
import { type KintarCharacter, KintarObject, type KintarRectangle } from '#engine/scene';
import { fader, header, player } from '#framework';
import { game, renderer } from '#game/core';
import { iRespeccYourVilliany } from '../../story';
import { isBimmAway } from '../../story/panel';
import { halcyraText } from '../../text';
import { ENTRANCE, enter, type GuestDesk, type Guests } from './guests';
import type { Host } from './host';
import { type Desk, desks, hit, LOW, Stage } from './stage';

const text = halcyraText.a_halcyra.story;

/** Who and what is on the stage while the show is on. */
export interface Show {
  camera: KintarObject;
  /** What the stage goes dark with. */
  curtain: KintarRectangle;
  guests: Guests;
  /** Who of them has won something already. */
  winners: Set<GuestDesk>;
  host: Host;
  stage: Stage;
}

/** The lights that come with each word of the title. */
const titleLights: readonly [cue: string, lights: Desk[]][] = [
  ['x1', [0]],
  ['x2', [1, 2]],
  ['x3', [3]],
];

/** Brings the lights up while the host says the title, each time on a higher note. */
function lightTitle(stage: Stage): void {
  for (const [step, [cue, lights]] of titleLights.entries())
    header(cue).then(() => {
      for (const light of lights) stage.beams[light].alpha.value = 1;
      hit(1 + step);
    });
}

/** The player is sent round the back, to come in like everybody else. */
async function goRound(): Promise<KintarRectangle> {
  const curtain = fader();
  player.position.y = Math.min(player.y, 160);
  await Promise.all([player.walk(renderer, 3, { x: player.x - 90 }), curtain.alpha.modulate(renderer, 1000, 1)]);
  await sayBelow(...text.moneyPre4);
  player.position.set(ENTRANCE);
  await curtain.alpha.modulate(renderer, 600, 0);
  return curtain;
}

async function callFirst(): Promise<KintarCharacter> {
  const guest = enter(0);
  const usual = guest.preset;
  await guest.walk(renderer, 3, { x: 400 });
  if (iRespeccYourVilliany()) {
    guest.preset = characters.nerethDateSpecial;
    guest.face = 'left';
  } else {
    guest.preset = characters.gribbSpecial;
    guest.face = 'down';
    await renderer.pause(350);
  }
  await sayBelow(...text.moneyIntro3b());
  guest.preset = usual;
  guest.walk(renderer, 3, { y: 195 }, { x: 440 }, { y: 185 });
  await renderer.pause(450);
  sounds[iRespeccYourVilliany() ? 'applause' : 'clap'].instance(renderer);
  return guest;
}

async function callGhost(): Promise<KintarCharacter> {
  const guest = enter(1);
  guest.walk(renderer, 3, { x: 390 }, { y: 195 }, { x: 480 }, { y: 185 });
  await sayBelow(...text.moneyIntro4b());
  await renderer.pause(450);
  return guest;
}

/** Somebody has dreamed of being seen from all sides. */
async function twirl(guest: KintarCharacter): Promise<void> {
  for (const face of ['right', 'left', 'up', 'down'] as const) {
    guest.face = face;
    guest.sprite.duration = 4;
    guest.sprite.enable();
    await renderer.pause(250);
  }
  guest.sprite.reset();
  await renderer.pause(250);
}

async function callLast(host: Host): Promise<KintarCharacter> {
  if (isBimmAway()) {
    await renderer.pause(1250);
    await sayBelow(...text.moneyIntro8);
  } else host.pose('flies');
  const guest = enter(3);
  await guest.walk(renderer, 4, { x: 400 });
  if (isBimmAway()) await sayBelow(...text.moneyIntro9);
  else {
    await twirl(guest);
    await sayBelow(...text.moneyIntro6b());
  }
  return guest;
}

/** Calls the players to their desks, one after the other. */
export async function open(host: Host): Promise<Show> {
  const camera = new KintarObject({ position: player.position.clamp(...renderer.region) });
  game.camera = camera;
  const [least, most] = renderer.region;
  renderer.region = [least, { ...most, y: LOW }];
  await camera.position.modulate(renderer, 1200, { x: 500, y: LOW });
  await sayBelow(...text.moneyPre1());
  host.pose('waits');
  await sayBelow(...text.moneyPre2());
  host.pose('flies');
  await sayBelow(...text.moneyPre3());
  const curtain = await goRound();

  const stage = new Stage();
  lightTitle(stage);
  await sayBelow(...text.moneyIntro1);
  const song = music.gameshow.instance(renderer);
  sounds.applause.instance(renderer);
  await renderer.pause(450);
  await sayBelow(...text.moneyIntro2);
  sounds.drumroll.instance(renderer);
  await renderer.pause(850);
  await sayBelow(...text.moneyIntro3a());
  sounds.applause.instance(renderer);

  const first = await callFirst();
  const ghost = await callGhost();
  await sayBelow(...text.moneyIntro5a());
  player.walk(renderer, 3, { x: 400 }, { y: 195 }, { x: 520 }, { y: 185 });
  await renderer.pause(450);
  await sayBelow(...text.moneyIntro6a);
  sounds.clap.instance(renderer);
  const last = await callLast(host);
  fadeOut(song, 2000);
  last.walk(renderer, 3, { x: 400 }, { y: 195 }, { x: 560 }, { y: 185 });
  if (isBimmAway()) {
    await renderer.pause(450);
    await sayBelow(...text.moneyIntro10);
  }
  if (isBimmAway()) {
    await renderer.pause(1250);
    await sayBelow(...text.moneyIntro11);
  }
  // What there is to know, and at once the first prize: who they all are can wait until somebody has lost.
  stage.fade(desks, 0, 500);
  await sayBelow(...text.moneyTr1);
  await sayBelow(...text.moneyTr2);
  return { camera, curtain, guests: { 0: first, 1: ghost, 3: last }, host, stage, winners: new Set() };
}

/** After the first prize each player says who they are. */
export async function introduce({ guests, host, stage }: Show): Promise<void> {
  const ghost = guests[1];
  await sayBelow(...text.moneyIntro7);
  stage.turn('apart', 500);
  stage.single(0);
  await renderer.pause(450);
  await sayAbove(...text.moneyChat1());
  await sayBelow(...text.moneyChat1a());
  await sayAbove(...text.moneyChat1b());

  stage.single(1);
  await renderer.pause(450);
  await sayAbove(...text.moneyChat2);
  await sayBelow(...text.moneyChat2c());
  await renderer.pause(450);
  await sayAbove(...text.moneyChat2d());
  await sayBelow(...text.moneyChat2e());
  host.pose('flies');

  // The player's turn to say something.
  stage.single(2);
  await renderer.pause(1250);
  ghost.face = 'right';
  await sayAbove(...text.moneyChat3());
  await renderer.pause(850);
  ghost.face = 'up';
  await sayBelow(...text.moneyChat3a());

  stage.single(3);
  await renderer.pause(450);
  await sayAbove(...text.moneyChat4());
  await sayBelow(...text.moneyChat4a());
  await sayAbove(...text.moneyChat4b());
  if (isBimmAway()) await sayAbove(...text.moneyChat4c1);

  stage.openUp();
  stage.turn('together', 500);
  await stage.fade(desks, 0, 500);
}
