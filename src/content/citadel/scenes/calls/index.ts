// Whoever leaves before the end flies home alone. Then the phone rings.
import { content, inventories, sounds } from '#assets';
import { commonText, Flight, figure, picture, sides } from '#content/common';
import { fadeOut, inTheDark } from '#content/common/stage';
import { KintarInventory } from '#engine/assets';
import { KintarObject, KintarSprite } from '#engine/scene';
import { dialogue_primitive, fader, shake } from '#framework';
import { game, reload, renderer, typer } from '#game/core';
import { SAVE } from '#game/save';
import { twAssets17 } from '../../battles/rewind';
import { citadelText } from '../../text';

const text = commonText.a_common;
const wait = (ms: number) => renderer.pause(ms);

/** Who may have something to say, and the dog. */
const assets = new KintarInventory(
  twAssets17,
  inventories.lazyAssets,
  content.avMorvena,
  content.avNereth,
  content.avOsbrick,
);

const BEHIND = 1900;

const say = (...lines: string[]) => inTheDark(() => dialogue_primitive(...lines));

/** The child looks out. There isn't much to see, but it goes by. */
function board(): KintarObject {
  const { up } = figure(sides('Tamsel'));
  up.position.set(160, 165);
  up.scale.set(2);
  const sky = new Flight(0.4, { way: 'up', count: 45, strip: [0, 320] }, { priority: 0 });
  const window = new KintarObject({ alpha: 0, objects: [sky, up], priority: BEHIND });
  renderer.attach('menu', window);
  return window;
}

/** Something in a call can break a heart. */
async function breakHeart(window: KintarObject): Promise<void> {
  const heart = new KintarSprite({
    anchor: 0,
    frames: [content.ibuSOUL.image],
    position: { x: 160, y: 125 },
    scale: 0.5,
  });
  window.attach(heart);
  await wait(660);
  heart.frames = [content.ibuBreak];
  sounds.break.instance(renderer);
  shake(3, 1000);
  await wait(1330);
  window.detach(heart);
}

/** A small dog comes in, and barks when the text says so. */
async function review(window: KintarObject): Promise<void> {
  const dog = new KintarObject({ position: { x: 360, y: 165 }, scale: 2 });
  const show = (look: 'ibbPombark' | 'ibbPomwag' | 'ibbPomwalk') => {
    dog.objects = [picture(look, { active: true, anchor: { x: 0, y: 1 } })];
  };
  show('ibbPomwalk');
  window.attach(dog);
  await dog.position.step(renderer, 2, { x: 225 });
  show('ibbPomwag');
  const bark = (cue: string) => {
    if (cue !== 'x1') return;
    sounds.bark.instance(renderer);
    show('ibbPombark');
    wait(400).then(() => show('ibbPomwag'));
  };
  typer.on('header', bark);
  const findings = text.dogcheck2();
  await say(...text.dogcheck1, ...findings, ...text.dogcheck3(findings.length === 0));
  typer.off('header', bark);
}

/** The call that this run has earned, and what a dog has to say to it. Then the game begins anew. */
export async function neutral0(): Promise<void> {
  game.movement = false;
  const { a, b, d, k, m } = text.neutral0();
  const { flag } = SAVE;
  const cover = fader({ alpha: 1, priority: BEHIND - 1 });
  await Promise.all([assets.load(), m.audio.load(), wait(2000)]);
  const window = board();
  await window.alpha.modulate(renderer, 3000, 1);
  await say(...citadelText.a_citadel.story.aboard());
  await wait(2000);
  if (a.length) await say(...a);
  const song = m.instance(renderer);
  const listen = (cue: string) => {
    if (cue === 'x0') breakHeart(window);
  };
  typer.on('header', listen);
  await say(...b);
  typer.off('header', listen);
  // Somebody is outside.
  if (d) window.alpha.value = 0;
  await Promise.all([fadeOut(song, 3000), wait(d ? 3000 : 1500)]);
  window.alpha.value = 1;

  const heard = flag.s.neutral_unique.split(',').filter(Boolean);
  if (!heard.includes(k)) flag.s.neutral_unique = [...heard, k].join(',');
  await review(window);
  flag.b.neutral_reload = true;
  await Promise.all([window.alpha.modulate(renderer, 3000, 0), wait(4000)]);
  renderer.detach('menu', window, cover);
  reload();
}
