// First half of Vexalon's craft show: three things are fetched, and he stirs.
import { music, sounds } from '#assets';
import { characters, picture } from '#content/common';
import { aboveBox, type Camera, fadeOut, sayBelow, slide, whiteout } from '#content/common/stage';
import { hasTessopTurnedAway } from '#content/common/story/run';
import type { KintarInstance } from '#engine/audio';
import { FEET, type KintarAnimation, type KintarCharacter, type KintarHitbox, type KintarSprite } from '#engine/scene';
import { autozoom, character, iFancyYourVilliany, player } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { Confetti } from '../../stage/confetti';
import { plays } from '../../stage/things';
import { halcyraText } from '../../text';
import { closeOff, countAt, layOut, place, stirIn, TitleCard } from './kitchen';

const text = halcyraText.a_halcyra.story;
const { vexalon1C, vexalon2C } = characters;

/** Who and what is in the kitchen while the show is on. */
export interface Show {
  host: KintarCharacter;
  /** Closes the way back. */
  gate: KintarHitbox;
  /** What stands on the counter. */
  markers: KintarSprite[];
  song: KintarInstance;
}

/** Pixels of Vexalon that are still below the floor at first, and how many come up in a tick. */
const DEPTH = 25;
const RISE = 1 / 3;

/** The front edge of the counter, and how far behind it the player is seen over what stands there. */
const FRONT = 250;
const BACK = 222;

function raiseHost(): KintarCharacter {
  const host = character('vexalon', vexalon1C, { x: 275, y: 235 }, 'down', {
    anchor: FEET,
    metadata: plays('vexalcrafter'),
    size: { x: 20, y: 15 },
  });
  const { subcrop } = host.sprite as KintarAnimation;
  subcrop.bottom = DEPTH;
  const rise = () => {
    subcrop.bottom = Math.max(subcrop.bottom - RISE, 0);
    if (subcrop.bottom === 0) host.off('tick', rise);
  };
  host.on('tick', rise);
  return host;
}

/** The camera goes in on the star, and out again. */
async function closeUp(host: KintarCharacter, camera: Camera): Promise<void> {
  const { region } = renderer;
  camera.position.set(host.position.clamp(...region));
  renderer.zoom.value = 1.7;
  renderer.region = [
    { x: -Infinity, y: -Infinity },
    { x: Infinity, y: Infinity },
  ];
  await renderer.pause(850);
  await sayBelow(...text.cooker1a);
  const zooming = autozoom(1, 150).then(() => {
    renderer.region = region;
  });
  await Promise.all([zooming, camera.look(150, { x: 230 })]);
}

/** The audience claps, and throws what it has been given. A villain is looked at in silence. */
async function welcome(host: KintarCharacter, song: KintarInstance): Promise<void> {
  if (iFancyYourVilliany()) {
    song.gain.value = 0;
    await renderer.pause(2250);
    song.gain.value = song.daemon.gain;
    return;
  }
  const confetti = new Confetti();
  const { x, y } = player;
  confetti.area = { from: { x: x - 40, y: y - 15 }, to: { x: x + 40, y: y + 15 } };
  host.preset = vexalon2C;
  host.sprite.enable();
  sounds.clap.instance(renderer);
  await renderer.pause(2250);
  confetti.stop();
}

/** Vexalon puts his spoon into it. Behind the counter, the player makes room for him. */
async function stir(host: KintarCharacter): Promise<void> {
  if (player.x > 197.5 && player.y < FRONT)
    void player.walk(renderer, 1.5, { x: 197.5 }).then(() => {
      player.face = 'down';
    });
  await host.walk(renderer, 5, { x: 227.5 });
  await renderer.pause(1250);
  sounds.rustle.instance(renderer);
  await renderer.pause(650);
  await sayBelow(...text.cooker4b);
  sounds.drumroll.instance(renderer);
  await renderer.pause(1950);
}

/** It is round and black, and has one candle. */
function serve(): KintarSprite {
  stirIn();
  const cake = picture('iooABom', { anchor: FEET, position: { x: 254, y: 232 }, priority: 252 });
  renderer.attach('main', cake);
  return cake;
}

/** The candle burns down, until Tessop phones. */
async function burnDown(host: KintarCharacter): Promise<void> {
  const worry = iFancyYourVilliany() ? undefined : sounds.bad.instance(renderer);
  await sayBelow(...text.cooker6());
  host.face = 'right';
  host.sprite.enable();
  sounds.swing.instance(renderer);
  const cymbal = sounds.cymbal.instance(renderer);
  await whiteout({ alpha: 3 / 5, fall: 500, goesOn: true, rise: 3000 }, async () => {
    cymbal.stop();
    host.sprite.reset();
    worry?.stop();
    if (!hasTessopTurnedAway() && SAVE.data.n.state_foundry_nereth !== outcome.foundry_nereth.leftLying) {
      sounds.phone.instance(renderer);
      await sayBelow(...text.cooker7a());
      host.face = 'down';
      await sayBelow(...text.cooker7b());
    } else await sayBelow(...text.cooker7c);
  });
  await renderer.pause(350);
}

/** Vexalon says what there will be, and who bakes it, and is clapped for. */
async function introduce(host: KintarCharacter, song: KintarInstance): Promise<void> {
  host.face = 'down';
  await sayBelow(...text.cooker2a1());
  host.face = 'right';
  await sayBelow(...text.cooker2a2());
  host.face = 'down';
  await sayBelow(...text.cooker2b());
  await welcome(host, song);
  host.face = 'up';
  await sayBelow(...text.cooker3a());
  host.preset = vexalon1C;
  host.face = 'down';
  await sayBelow(...text.cooker3b());
}

/** Plays the show, until the player is sent for three things. */
export async function open(camera: Camera): Promise<Show> {
  const host = raiseHost();
  await renderer.pause(450);
  await closeUp(host, camera);
  host.face = 'left';
  host.sprite.enable();
  const card = new TitleCard();
  sounds.sparkle.instance(renderer);
  sounds.whipcrack.instance(renderer);
  const song = music.letsmakeabombwhydontwe.instance(renderer);
  await sayBelow(...text.cooker1b);
  await card.remove();

  await aboveBox(() => introduce(host, song));
  return { gate: closeOff(60), host, markers: layOut(), song };
}

/** The player fetches them, and can't go anywhere else. */
export async function gather(): Promise<void> {
  const front = closeOff(380);
  await renderer.when(() => countAt(place.counter) === 3 && game.movement);
  renderer.detach('main', front);
}

/** Lets Vexalon do the rest, until what he has made begins to tick. The player looks on from in front of the counter. */
export async function cook({ host, markers, song }: Show): Promise<void> {
  void fadeOut(song, 3000);
  // So near behind the counter, it would hide the player.
  if (player.y > BACK && player.y < FRONT) void slide({ y: BACK });
  await renderer.pause(850);
  // Whoever stands behind the counter has looked at what they put on it.
  if (player.y < FRONT) player.face = player.x < host.x ? 'right' : 'left';
  await aboveBox(async () => {
    await sayBelow(...text.cooker4a);
    await stir(host);
    markers.push(serve());
    await sayBelow(...text.cooker5());
    host.preset = vexalon1C;
    host.face = 'down';
    await burnDown(host);
    await sayBelow(...text.cooker8a1());
  });
}
