// Nereth's kitchen: how a guest is received there, and what they can do until they sit down.
import { music, sounds } from '#assets';
import { characters, picture } from '#content/common';
import { fadeAway, fadeIn, handsFull, receive, runTo, say, sayAbove, still, walkRoute } from '#content/common/stage';
import { FEET, KintarHitbox, type KintarSprite } from '#engine/scene';
import { character, choicer, instance, player, shake, temporary } from '#framework';
import { events, renderer } from '#game/core';
import { plays } from '../../stage/things';
import { foundryStates } from '../../states';
import { foundryText } from '../../text';
import { serveDrinks } from './drinks';
import { Hostess } from './hostess';

const text = foundryText.a_foundry;

/** The knife for the bread is as long as Nereth. */
const SWORD = { x: 236, y: 168 };

const state = () => foundryStates.room('f_kitchen');

/** Everything as it was before the evening, and drinks wherever a guest might look. */
export function layTable(): void {
  for (const tag of ['k_flamer', 'k_teacup', 'k_table', 'k_stoveknob', 'k_broadsword'] as const)
    instance('main', tag)!.object.alpha.value = tag === 'k_flamer' ? 0 : 1;
  instance('main', 'k_teacup')!.object.priority.value = 1000;
  instance('main', 'k_table')!.picture.index = 0;
  instance('main', 'k_bonedrawer')!.picture.reset();
  guardDoor();
  const hostess = new Hostess({ x: 178, y: 134 });
  Object.assign(state(), { burns: false, drinks: serveDrinks(), hostess, snacked: false });
  void events.on('teleport').then(() => Object.assign(state(), { drinks: undefined, hostess: undefined }));
}

/** Where a guest would get out again. */
function guardDoor(): void {
  const metadata = { ...plays('nrtdate', 'leave'), barrier: false, interact: false, trigger: true };
  temporary(new KintarHitbox({ metadata, position: { x: 140, y: 236 }, size: { x: 40, y: 4 } }), 'below');
}

/** Nobody walks out on a song. */
export async function turnBack(): Promise<void> {
  await say(...text.nrtdate13e());
  await player.walk(renderer, 3, { y: 224 });
}

/** Osbrick hands over his present and goes home, as far as he knows. */
async function receiveGuests(): Promise<void> {
  const { hostess } = state();
  const osbrick = temporary(character('osbrick', characters.osbrick, { x: 78, y: 142 }, 'right', {}, null), 'main');
  const song = fadeIn(music.datingstart);
  state().song = song;
  void events.on('teleport-start').then(() => song.stop());
  await player.walk(renderer, 3, { y: 186 }, { x: 200 }, { y: 152 });
  // Osbrick and Nereth are both to the left.
  player.face = hostess!.figure.face = 'left';
  await renderer.pause(500);
  const { position } = osbrick;
  const gift = picture('iocOsbrickPresent', { anchor: FEET, position });
  // The last picture, in which he holds it out.
  gift.index = 5;
  temporary(gift, 'main');
  osbrick.alpha.value = 0;
  await say(...text.nrtdate5);
  await say(...text.nrtdate6);
  renderer.detach('main', gift);
  osbrick.alpha.value = 1;
  await hostess!.go(3, 'up 70', 'left 127', 'up');
  const drawer = instance('main', 'k_bonedrawer')!.picture;
  sounds.rustle.instance(renderer);
  await runTo(drawer, 3);
  await renderer.pause(1500);
  drawer.reset();
  sounds.noise.instance(renderer);
  await hostess!.go(3, 'right 178', 'down 134', 'left');
  await say(...text.nrtdate7);

  await walkRoute(osbrick, 4, 'up 78', 'right 262', 'up 66', 'up');
  sounds.pathway.instance(renderer).rate.value = 1.3;
  hostess!.figure.face = 'right';
  player.face = 'up';
  await fadeAway(osbrick);
  await renderer.pause(1200);
  await say(...text.nrtdate8);
  await renderer.pause(900);
  hostess!.figure.face = 'down';
  player.face = 'left';
  // Nereth speaks of the chair on the near side of the table.
  await sayAbove(...text.nrtdate9);
}

export const comeIn = (): Promise<void> => {
  layTable();
  return still(receiveGuests);
};

/** Nereth cuts it out of something larger, in the air. */
async function serveSnack(hostess: Hostess): Promise<void> {
  const sword = instance('main', 'k_broadsword')!.object;
  await hostess.go(5, 'right 215', 'down 165', 'right');
  sword.alpha.value = 0;
  const blade = picture('iooFRedsword', { anchor: 0, position: SWORD, priority: 1000 });
  temporary(blade, 'main');
  hostess.strike('Uppercut');
  sounds.swing.instance(renderer);
  await Promise.all([
    blade.position.modulate(renderer, 700, { x: 190, y: 20 }, SWORD),
    blade.rotation.modulate(renderer, 700, 720),
    renderer.pause(350).then(() => {
      sounds.stab.instance(renderer);
      void shake(3, 300);
    }),
  ]);
  renderer.detach('main', blade);
  sword.alpha.value = 1;
  sounds.landing.instance(renderer).gain.value *= 0.5;
  const snack = layDownSnack();
  const { position } = snack;
  const { y } = position;
  position.y = -20;
  await position.modulate(renderer, 500, { x: position.x, y });
  sounds.landing.instance(renderer).gain.value *= 0.5;
  await hostess.go(5, 'up 134', 'left 178', 'down');
}

function layDownSnack(): KintarHitbox {
  const snack = new KintarHitbox({
    anchor: FEET,
    metadata: { ...plays('nrtdate', 'snack'), barrier: false, tags: ['snacc'] },
    position: { x: 152, y: 160 },
    priority: 1001,
    size: { x: 24, y: 44 },
  });
  const plate: KintarSprite = picture('iooFSnack', { anchor: FEET, position: { y: -22 } });
  snack.attach(plate);
  return temporary(snack, 'main');
}

/** What the guest and Nereth talk about. */
export async function chat(): Promise<void> {
  const { hostess, snacked } = state();
  if (!hostess) return;
  await say(...text.nrtdate13());
  const topic = choicer.result;
  if (topic === 1) return say(...text.nrtdate13b());
  if (topic > 1) return say(...(topic === 2 ? text.nrtdate13c : text.nrtdate13d));
  if (snacked) return say(...text.nrtdate13a5());
  await say(...text.nrtdate13a1);
  await serveSnack(hostess);
  state().snacked = true;
  await say(...text.nrtdate13a2);
}

export async function takeSnack(): Promise<void> {
  if (handsFull()) return say(...text.nrtdate13a4a);
  receive('snack');
  instance('main', 'snacc')?.destroy();
  await say(...text.nrtdate13a4b);
}
