// How Zimble, the flower, explains the world, and how Morvena disagrees.
import { content, music, sounds } from '#assets';
import { type Bullet, commonPatterns, type FaceKey, faces } from '#content/common';
import { fadeIn } from '#content/common/stage';
import type { KintarInstance } from '#engine/audio';
import { KintarMath } from '#engine/core';
import { FEET, KintarAnimation, type KintarHitbox, KintarObject, KintarSprite } from '#engine/scene';
import { battler, box, dialogue_primitive, header, quickshadow, sineWaver } from '#framework';
import { events, game, renderer, speech, typer } from '#game/core';
import { SAVE } from '#game/save';
import { lesson } from '#game/story';
import { formatter } from '#game/texts';
import { outlandsText } from '../../text';

const text = outlandsText.a_outlands;

/** Where the heart begins, in the middle of the box. */
export const MIDDLE = { x: 160, y: 160 };

function makeFace(name: FaceKey): KintarSprite {
  const face = faces[name].reset();
  speech.state.face = face;
  return face;
}

/** Zimble's face over the box, whatever it shows at the moment. */
class Face {
  readonly holder = new KintarObject({ position: { x: 160, y: 85 }, priority: 1 });
  readonly #show = () => {
    this.holder.objects = speech.state.face ? [speech.state.face] : [];
  };
  readonly #sway: () => void;

  constructor() {
    const start = renderer.time;
    this.#sway = () => {
      this.holder.position.y = sineWaver(start, 2500, 85, 87.5);
    };
    this.holder.on('tick', this.#sway);
    speech.holders.push(this.#show);
    this.#show();
    renderer.attach('menu', this.holder);
  }

  /** Sends it off, turning. */
  async fly(): Promise<void> {
    const { holder } = this;
    holder.off('tick', this.#sway);
    holder.on('tick', () => {
      const [face] = holder.children as readonly KintarSprite[];
      if (face) quickshadow(face, { position: holder.position });
    });
    await Promise.all([
      holder.rotation.modulate(renderer, 800, -180),
      holder.position.modulate(renderer, 800, { x: -40 }),
    ]);
    renderer.detach('menu', holder);
    speech.holders.splice(speech.holders.indexOf(this.#show), 1);
  }
}

/** The bubble in which everybody speaks here. */
const bubble = new KintarObject({ priority: 2 });

async function say(...lines: string[]): Promise<void> {
  renderer.attach('menu', bubble);
  await dialogue_primitive(...lines);
  renderer.detach('menu', bubble);
}

function hush(): void {
  typer.reset(true);
  game.text = '';
  renderer.detach('menu', bubble);
}

/** Shows how to move, for as long as nobody does. */
function hintAtArrows(): KintarSprite {
  let time = 0;
  const arrows = new KintarSprite({
    anchor: 0,
    frames: [content.ibuArrows],
    position: { x: 160, y: Math.round(box.y + box.sy / 4) },
    scale: 0.5,
  });
  arrows.on('tick', () => {
    arrows.alpha.value = time++ % 48 < 40 ? 1 : 0;
    const { x, y } = battler.SOUL.position;
    if (x !== MIDDLE.x || y !== MIDDLE.y) battler.bullets.detach(arrows);
  });
  battler.bullets.attach(arrows);
  return arrows;
}

/** Zimble speaks, and five pellets appear at the cue x2 and fly off at x1. Tells whether one has hit the heart. */
async function volley(index: number, lines: string[]): Promise<boolean> {
  let flights: Bullet<KintarHitbox>[] = [];
  let isOver = false;
  const hit = events.on('hurt').then(() => true);
  const missed = new Promise<false>(resolve => {
    void header('x2').then(() => {
      if (isOver) return;
      flights = commonPatterns.zimble.arc();
      void Promise.all(flights.map(({ detached }) => detached)).then(() => resolve(false));
    });
  });
  void header('x1').then(() => {
    for (const [place, { bullet }] of flights.entries()) {
      const way = bullet.position.angleTo(battler.SOUL.position) + (place - 2) * 2;
      bullet.velocity.set(KintarMath.ray(way, 3));
    }
  });
  if (index === 2) {
    makeFace('zimbleSide');
    void taunt(() => !isOver);
  }
  void say(...lines);
  const result = await Promise.race([hit, missed]);
  isOver = true;
  hush();
  for (const { bullet, detach } of flights) {
    bullet.metadata.bullet = false;
    bullet.velocity.set(0);
    void bullet.scale.modulate(renderer, 500, { x: 2, y: 2 });
    void bullet.alpha.modulate(renderer, 500, 0).then(detach);
  }
  return result;
}

/** During the third volley Zimble lets slip what he is thinking, after his other words. */
async function taunt(goesOn: () => boolean): Promise<void> {
  await renderer.pause(1250);
  await renderer.when(() => !goesOn() || typer.mode !== 'read');
  await renderer.pause(300);
  if (!goesOn()) return;
  // Counts the words before as read, so that the key can't skip the new ones with them.
  typer.read(true);
  await renderer.pause(50);
  if (!goesOn()) return;
  renderer.attach('menu', bubble);
  game.text = formatter(text.zimble14, 18, true);
  makeFace('zimbleNice');
  await renderer.pause(1650);
  if (goesOn()) hush();
}

/** Zimble's lesson for those who have never had it. */
async function teach(song: KintarInstance | undefined): Promise<void> {
  const { n } = SAVE.flag;
  const arrows = hintAtArrows();
  await say(...text.zimble10);
  makeFace('zimbleWink');
  await renderer.pause(1350);
  for (const [index, lines] of [text.zimble11, text.zimble12, text.zimble13].entries()) {
    if (await volley(index, lines)) {
      song?.stop();
      makeFace('zimbleEvil');
      n.progress_zimble = lesson.hit;
      battler.bullets.detach(arrows);
      await renderer.pause(1500);
      return say(...text.zimble15);
    }
    if (song && index < 2) song.rate.value -= 0.05;
  }
  n.progress_zimble = lesson.dodged;
  void song?.rate.modulate(renderer, 1250, 0.5);
  void song?.gain.modulate(renderer, 1250, 0).then(() => song.stop());
  await renderer.pause(1350);
  makeFace('zimbleSassy');
  await renderer.pause(850);
  return say(...text.zimble16);
}

/** A ring of pellets and the shrinking box close in on the heart. */
async function closeIn(): Promise<void> {
  const ring = commonPatterns.zimble.ring({ angle: 90, harmful: true, ms: 1000, rescue: true, scale: 1.5 });
  await renderer.pause(1800);
  await say(...text.zimble18);
  const laugh = makeFace('zimbleLaugh').enable();
  sounds.zimbleLaugh.instance(renderer);
  await Promise.all([battler.box.size.modulate(renderer, 3500, { x: 12, y: 12 }), ring.modulate(renderer, 3500, 0.3)]);
  ring.value = 0.3;
  await renderer.pause(1000);
  laugh.disable();
  await renderer.pause(1500);
  makeFace('zimbleSide');
  await renderer.pause(350);
}

/** Morvena throws her fire. */
async function rescue(face: Face): Promise<void> {
  const fireball = new KintarAnimation({
    active: true,
    anchor: 0,
    position: { x: 260, y: 88 },
    priority: 3,
    resources: content.ibbFirebol,
  });
  renderer.attach('menu', fireball);
  for (let count = 0; count < 6; count++) {
    fireball.alpha.value = 0;
    await renderer.pause(66);
    fireball.alpha.value = 1;
    await renderer.pause(66);
  }
  SAVE.flag.n.progress_zimble = lesson.rescued;
  makeFace('zimbleGonk');
  await fireball.position.modulate(renderer, 400, { x: 160 });
  makeFace('zimbleHurt');
  sounds.zimbleHurt.instance(renderer);
  renderer.detach('menu', fireball);
  await face.fly();
}

/** Morvena comes to see who it was. Her tune goes on in the room. */
async function greet(): Promise<KintarInstance> {
  const morvena = new KintarAnimation({
    anchor: FEET,
    blend: 'add',
    position: { x: 360, y: 115 },
    resources: content.ibcMorvenaCutscene2,
  });
  renderer.attach('menu', morvena);
  await morvena.position.modulate(renderer, 1200, { x: 160 });
  const song = fadeIn(music.morvena);
  bubble.position.y = 34;
  morvena.index = 1;
  await talk(morvena, text.zimble19);
  await renderer.pause(650);
  morvena.use(content.ibcMorvenaCutscene1);
  await talk(morvena, text.zimble20);
  battler.garbage.push(['menu', morvena]);
  return song;
}

async function talk(speaker: KintarAnimation, lines: string[]): Promise<void> {
  speech.targets.add(speaker);
  await say(...lines);
  speech.targets.delete(speaker);
}

/** What happens in the box, from Zimble's first word there to Morvena's last. The screen is dark afterwards. */
export async function ambush(song: KintarInstance | undefined): Promise<KintarInstance> {
  let tune!: KintarInstance;
  bubble.position.set(187.5, 67);
  bubble.objects = [battler.bubbles.zimble()];
  const isNew = SAVE.flag.n.progress_zimble === lesson.none;
  await battler.simple(async () => {
    battler.instafade = true;
    battler.box.size.set(65, 65);
    const face = new Face();
    // The screen was dark only for a moment, as between two clicks of a switch.
    if (!isNew) renderer.alpha.value = 1;
    battler.dodging = true;
    await renderer.pause(1000);
    if (isNew) await teach(song);
    else await say(...text.zimble17);
    await closeIn();
    await rescue(face);
    tune = await greet();
    events.fire('exit');
  });
  return tune;
}
