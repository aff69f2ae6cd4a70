// Vexalon's price show begins: four players are called to their desks, and each has a light to themselves for a moment.
import { music, sounds } from '#assets';
import { characters } from '#content/common';
import { blackout, type Camera, fadeOut, sayAbove, sayBelow } from '#content/common/stage';
import type { KintarCharacter } from '#engine/scene';
import { header, player } from '#framework';
import { renderer } from '#game/core';
import { iRespeccYourVilliany } from '../../story';
import { isBimmAway } from '../../story/panel';
import { halcyraText } from '../../text';
import { ENTRANCE, enter, type Guests } from './guests';
import type { Host } from './host';
import { type Desk, hit, LOW, Stage } from './stage';

const text = halcyraText.a_halcyra.story;

/** Who and what is on the stage while the show is on. */
export interface Show {
  camera: Camera;
  /**
   * Keyed by desk: 0, 1 and 3. Desk 2 is the player's and has no entry here.
   */
  guests: Guests;
  host: Host;
  /**
   * Made by open() once the player has been sent round, and detached by close() in the dark.
   */
  stage: Stage;
}

/** The lights that come with each word of the title. */
const titleLights: readonly [cue: string, lights: Desk[]][] = [
  ['x1', [0]],
  ['x2', [1, 2]],
  ['x3', [3]],
];

/** Brings the lights up or takes them away while Vexalon says the title, each time on a higher note. */
function lightTitle(stage: Stage, alpha: number, semitones: number): void {
  // This only registers what happens at the cues and returns at once, so it has to be called
  // before the line that contains them. Three cues give three notes, though x2 switches two
  // lights: starting from 1 semitone they are 1, 2 and 3, starting from 4 they are 4, 5 and 6.
  for (const [step, [cue, lights]] of titleLights.entries())
    void header(cue).then(() => {
      for (const light of lights) stage.beams[light].alpha.value = alpha;
      hit(semitones + step);
    });
}

/** The player is sent round the back, to come in like everybody else. */
async function goRound(): Promise<void> {
  player.position.y = Math.min(player.y, 160);
  // Not awaited here, so that the lights go down while the player is still walking.
  const gone = player.walk(renderer, 3, { x: player.x - 135 });
  await blackout({ fall: 1000, rise: 1500 }, async () => {
    // The walk has to be over before the position is set below, or it would go on moving the
    // player away from ENTRANCE.
    await gone;
    await renderer.pause(850);
    await sayBelow(...text.moneyPre4);
    player.position.set(ENTRANCE);
  });
  await renderer.pause(850);
}

async function callFirst(): Promise<KintarCharacter> {
  const guest = enter(0);
  // The special preset is worn only for the introduction. The usual one is put back before the
  // walk to the desk.
  const usual = guest.preset;
  await guest.walk(renderer, 3, { x: 400 });
  if (iRespeccYourVilliany()) {
    guest.preset = characters.nerethDateSpecial;
    guest.face = 'left';
  } else {
    await renderer.pause(350);
    guest.preset = characters.gribbSpecial;
    guest.face = 'down';
    await renderer.pause(650);
  }
  await sayBelow(...text.moneyIntro3b());
  guest.preset = usual;
  // Not awaited: Vexalon goes on talking while the guest walks down to y 195, along to desk 0 at x
  // 440 and up to y 185. The other desks are reached by the same kind of detour.
  void guest.walk(renderer, 3, { y: 195 }, { x: 440 }, { y: 185 });
  await renderer.pause(1250);
  await sayBelow(...text.moneyIntro4a);
  sounds[iRespeccYourVilliany() ? 'applause' : 'clap'].instance(renderer);
  return guest;
}

async function callGhost(): Promise<KintarCharacter> {
  const guest = enter(1);
  // The walk goes on under the pauses and the line, and nothing here waits for its end before the
  // guest is returned.
  void guest.walk(renderer, 3, { x: 390 }, { y: 195 }, { x: 480 }, { y: 185 });
  await renderer.pause(250);
  await sayBelow(...text.moneyIntro4b());
  await renderer.pause(1250);
  return guest;
}

/** Bimm has dreamed of being seen from all sides. */
async function twirl(guest: KintarCharacter): Promise<void> {
  // Four turns of 450 make 1800, and the sprite stays enabled for another 200 after the last one,
  // until reset() ends it.
  for (const face of ['right', 'left', 'up', 'down'] as const) {
    guest.face = face;
    guest.sprite.duration = 4;
    guest.sprite.enable();
    await renderer.pause(450);
  }
  await renderer.pause(200);
  guest.sprite.reset();
  await renderer.pause(850);
}

/**
 * Unlike the first two guests, this one is returned while still at x 400. open() sends them on to
 * their desk.
 */
async function callLast(host: Host): Promise<KintarCharacter> {
  if (isBimmAway()) {
    await renderer.pause(2850);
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
export async function open(host: Host, camera: Camera): Promise<Show> {
  const [least, most] = renderer.region;
  // Only the lower edge of the region changes. It stays at LOW for the whole show, until close()
  // moves it to HIGH.
  renderer.region = [least, { ...most, y: LOW }];
  await renderer.pause(650);
  // From the door the player wouldn't be in the picture.
  void player.walk(renderer, 3, { x: Math.min(player.x, 620) });
  await camera.look(1200, { x: 500, y: LOW });
  await renderer.pause(850);
  await sayBelow(...text.moneyPre1());
  host.pose('waits');
  await sayBelow(...text.moneyPre2());
  host.pose('flies');
  await sayBelow(...text.moneyPre3());
  await goRound();

  // Its beams start with alpha 0, so the stage can be attached before the title without showing a
  // light. The cues in moneyIntro1 are meant for the lightTitle() call below, which therefore
  // comes before the line.
  const stage = new Stage();
  lightTitle(stage, 1, 1);
  await sayBelow(...text.moneyIntro1);
  const song = music.gameshow.instance(renderer);
  sounds.applause.instance(renderer);
  await renderer.pause(1350);
  await sayBelow(...text.moneyIntro2);
  sounds.drumroll.instance(renderer);
  await renderer.pause(1950);
  await sayBelow(...text.moneyIntro3a());
  sounds.applause.instance(renderer);

  const first = await callFirst();
  const ghost = await callGhost();
  await sayBelow(...text.moneyIntro5a());
  // From ENTRANCE to the third desk, at x 520, while Vexalon waits and then goes on talking.
  void player.walk(renderer, 3, { x: 400 }, { y: 195 }, { x: 520 }, { y: 185 });
  await renderer.pause(1950);
  await sayBelow(...text.moneyIntro6a);
  sounds.clap.instance(renderer);
  const last = await callLast(host);
  // The song fades for 2000 while the last guest walks to x 560. Neither is waited for.
  void fadeOut(song, 2000);
  void last.walk(renderer, 3, { x: 400 }, { y: 195 }, { x: 560 }, { y: 185 });
  if (isBimmAway()) {
    await renderer.pause(450);
    await sayBelow(...text.moneyIntro10);
  }
  await renderer.pause(1650);
  if (isBimmAway()) await sayBelow(...text.moneyIntro11);
  await sayBelow(...text.moneyIntro7);
  // The beams were made pointing together, and introduce() shows them one by one, so the turn is
  // awaited. The first goes from -100 to -150, the last from -80 to -30.
  await stage.turn('apart', 1000);
  host.pose('flies');
  await renderer.pause(150);
  return { camera, guests: { 0: first, 1: ghost, 3: last }, host, stage };
}

/** Lets each player say who they are, and Vexalon what it is all about. */
export async function introduce({ guests, host, stage }: Show): Promise<void> {
  const [first, ghost] = [guests[0], guests[1]];
  // single() sets the other beams to 0 and replaces the previous spotlight, so the desks can
  // follow one another without any clearing up in between.
  stage.single(0);
  await renderer.pause(1450);
  await sayAbove(...text.moneyChat1());
  await sayBelow(...text.moneyChat1a());
  await sayAbove(...text.moneyChat1b());
  await sayBelow(...text.moneyChat1c());
  await renderer.pause(950);

  stage.single(1);
  await renderer.pause(1450);
  await sayAbove(...text.moneyChat2);
  first.face = 'right';
  await sayAbove(...text.moneyChat2a());
  // The timer runs alongside the next line, so the first guest looks away from Sullimoop without
  // holding up the talk.
  void renderer.pause(850).then(() => {
    first.face = 'up';
  });
  await sayAbove(...text.moneyChat2b());
  await renderer.pause(650);
  await sayBelow(...text.moneyChat2c());
  await renderer.pause(850);
  await sayAbove(...text.moneyChat2d());
  await sayBelow(...text.moneyChat2e());
  host.pose('flies');
  await renderer.pause(950);

  // The player's turn to say something.
  stage.single(2);
  await renderer.pause(2650);
  // Towards the player, who stands one desk further right. He faces up again before Vexalon
  // answers.
  ghost.face = 'right';
  await renderer.pause(650);
  await sayAbove(...text.moneyChat3());
  await renderer.pause(850);
  ghost.face = 'up';
  await sayBelow(...text.moneyChat3a());
  await renderer.pause(650);

  stage.single(3);
  await renderer.pause(650);
  await sayAbove(...text.moneyChat4());
  await sayBelow(...text.moneyChat4a());
  await renderer.pause(850);
  await sayAbove(...text.moneyChat4b());
  await renderer.pause(1250);
  if (isBimmAway()) await sayAbove(...text.moneyChat4c1);

  // Not awaited, so the spotlight fades over 1500 while the beams come up over 1000.
  void stage.openUp();
  // Desk 3 is left out because single(3) has already set its beam to 1.
  await stage.fade([0, 1, 2], 1);
  await sayBelow(...text.moneyChat5());
  await renderer.pause(850);
  await sayBelow(...text.moneyTr1);
  void stage.turn('together', 1500);
  await renderer.pause(850);
  await sayBelow(...text.moneyTr2);
  // The same cues now put the lights out, in the same order. The notes start at 4 semitones, just
  // above the 1 to 3 of the opening title.
  lightTitle(stage, 0, 4);
  await sayBelow(...text.moneyTr3);
  await renderer.pause(1000);
}
