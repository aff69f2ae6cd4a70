// The game inside the tower. Targets light up all over the field, and the game is over as soon as one has burned down.
// One shot may take several of them, which multiplies all that has been scored so far: who waits until they stand in a
// line scores most, and risks most.
import { content, sounds } from '#assets';
import { KintarMath, type PlainPoint } from '#engine/core';
import { KintarAnimation, KintarObject, KintarRectangle, KintarSprite } from '#engine/scene';
import { KintarText } from '#engine/text';
import { keyState, shake, world } from '#framework';
import { game, keys, renderer, rng } from '#game/core';
import { ranking } from '../../story/highscores';
import { brumewickText } from '../../text';
import { hangBulbs } from './bulbs';

const text = brumewickText.a_brumewick;

// How far from the middle of the field things get.
const TARGETS = { x: 95, y: 40 };
const SIGHT = { x: 105, y: 50 };
const SHOTS = { x: 110, y: 55 };

/** How near a shot has to come to a target. */
const RANGE = 8;
/** Ticks until a target is worth nothing. */
const LIFETIME = 150;
/** How a target warns before it ends the game: so many blinks, dark and bright for so many milliseconds each. */
const warnings = [
  [1, 500],
  [2, 250],
  [4, 133],
] as const;

/** Milliseconds until the next target. They come faster and faster, in the end faster than anybody takes them singly. */
const paceAfter = (targets: number): number => Math.max(580, 1500 * 0.987 ** targets);

/** The directions in which the gun can point. If several keys are held, the first in this list counts. */
const ways = [
  { key: 'up', rotation: 0, x: 0, y: -1 },
  { key: 'down', rotation: 180, x: 0, y: 1 },
  { key: 'left', rotation: 270, x: -1, y: 0 },
  { key: 'right', rotation: 90, x: 1, y: 0 },
] as const;

const isInside = ({ x, y }: PlainPoint, edge: PlainPoint) => Math.abs(x) <= edge.x && Math.abs(y) <= edge.y;

const BLUE = 0x27e0ff;
const YELLOW = 0xfff12e;

class Target extends KintarAnimation {
  hit = false;
  lifetime = LIFETIME;

  constructor({ x, y }: PlainPoint) {
    super({
      active: true,
      alpha: 0,
      anchor: 0,
      position: { x, y: y + 10 },
      resources: content.iooSWidescreenReticle,
      rotation: -135,
      scale: 0.5,
      tint: BLUE,
    });
    this.on('tick', () => {
      this.lifetime = Math.max(this.lifetime - 1, 0);
    });
  }
}

const write = (size: number, y: number, words = '', fill = 0xffffff, fontFamily = content.fKorrimono) =>
  new KintarText({
    anchor: 0,
    content: words,
    fill,
    fontFamily,
    fontSize: size,
    position: { x: 160, y },
  });

export class Shooting {
  score = 0;
  /** The factor that all points are multiplied by, once it hasn't grown for a while. */
  combo = 1;
  over = false;
  /** Whether the score can't change anymore. */
  frozen = false;
  /** How many targets have been there. */
  count = 0;
  readonly targets: Target[] = [];

  /** The score, and the table in its place when the game is over. Large digits need the rounder letters. */
  readonly display = write(32, 40, '0', 0xffffff, content.fKorrisoft);
  readonly #rival = write(16, 194, text.xtowerAdvice, YELLOW);
  readonly #keys = write(16, 216, text.xtowerKeys, 0x7c88a0);
  readonly #sight = new KintarAnimation({ anchor: 0, priority: 2, resources: content.iooSWidescreenPlayer });
  readonly #field = new KintarObject({ objects: [this.#sight], position: { x: 160, y: 120 } });
  readonly screen = new KintarObject({
    objects: [
      new KintarSprite({ frames: [content.iooSWidescreen] }),
      hangBulbs(() => this.combo > 1),
      this.#field,
      this.display,
      this.#rival,
      this.#keys,
    ],
    priority: -1,
  });
  /** The rivals who are still ahead, the nearest first. */
  readonly #rivals = ranking()
    .filter(([, score]) => score > 0)
    .reverse();

  /** Plays until a target has burned down, and gives the score. */
  async play(): Promise<number> {
    const fire = () => this.fire();
    this.#sight.on('tick', () => this.#steer());
    keys.interactKey.on('down', fire);
    void this.#fill();
    await renderer.when(() => this.over);
    keys.interactKey.off('down', fire);
    await this.#clear();
    return this.score;
  }

  async #fill(): Promise<void> {
    await renderer.pause(800);
    while (!this.over) {
      this.spawn();
      game.music?.rate.set(world.ambiance * (1 + Math.min(this.count, 100) / 400));
      await renderer.pause(paceAfter(this.count));
    }
  }

  spawn(): void {
    const place = { x: (rng.overworld.next() - 0.5) * 2 * TARGETS.x, y: (rng.overworld.next() - 0.5) * 2 * TARGETS.y };
    const target = new Target(place);
    this.count++;
    this.targets.push(target);
    this.#field.attach(target);
    void target.alpha.modulate(renderer, 300, 1);
    void target.scale.modulate(renderer, 300, 1);
    void target.rotation.modulate(renderer, 300, 0);
    void target.position.modulate(renderer, 300, place);
    void this.#warn(target);
  }

  async #warn(target: Target): Promise<void> {
    const isOpen = () => !target.hit && !this.over;
    await renderer.pause(2000);
    for (const [blinks, length] of warnings)
      for (let half = 0; half < 2 * blinks; half++) {
        if (!isOpen()) return;
        const isDark = half % 2 === 0;
        target.alpha.value = isDark ? 0.5 : 1;
        if (isDark) sounds.noise.instance(renderer).rate.value = 1.2;
        await renderer.pause(length);
      }
    if (isOpen()) this.over = true;
  }

  #steer(): void {
    const { position, rotation } = this.#sight;
    const held = ways.filter(({ key }) => keyState[key]);
    for (const way of held) {
      position.x += 2 * way.x;
      position.y += 2 * way.y;
    }
    if (held.length > 0) rotation.value = held[0].rotation;
    position.set(position.clamp({ x: -SIGHT.x, y: -SIGHT.y }, SIGHT));
  }

  #way = () => ways.find(({ rotation }) => rotation === this.#sight.rotation.value)!;

  fire(): void {
    const sight = this.#sight;
    if (this.over || sight.index !== 0) return;
    sounds.frypan.instance(renderer).rate.value = 2;
    sight.index = 1;
    void renderer.pause(400).then(() => {
      if (!this.over) sight.index = 0;
    });
    const way = this.#way();
    const shot = new KintarSprite({
      alpha: 0,
      anchor: 0,
      frames: [content.iooSWidescreenBullet],
      position: sight.position.add(5 * way.x, 5 * way.y),
      rotation: way.rotation,
      scale: 0.5,
    });
    this.#field.attach(shot);
    void shot.alpha.modulate(renderer, 300, 1);
    void shot.scale.modulate(renderer, 300, 1);
    this.#fly(shot, way);
  }

  /** Lets a shot go on until it has left the field, or for as long as it takes it to fade behind the first target. */
  #fly(shot: KintarSprite, way: PlainPoint): void {
    let taken = 0;
    let isFading = false;
    let isFlying = true;
    const fade = async () => {
      if (isFading) return;
      isFading = true;
      await Promise.all([shot.alpha.modulate(renderer, 300, 0), shot.scale.modulate(renderer, 300, 0.5)]);
      this.#field.detach(shot);
    };
    shot.on('tick', () => {
      let range = RANGE;
      for (let step = 0; step < 7 && isFlying; step++) {
        shot.position.x += way.x;
        shot.position.y += way.y;
        const target = this.targets.find(
          ({ hit, x, y }) => !hit && Math.abs(x - shot.x) < range && Math.abs(y - shot.y) < range,
        );
        if (target) {
          range -= 2;
          this.#take(target, ++taken);
          void fade();
        } else if (!isInside(shot, SHOTS)) {
          isFlying = false;
          const miss = sounds.bomb.instance(renderer);
          miss.rate.value = 1.25;
          miss.gain.value *= 0.9;
          void fade();
        }
      }
    });
  }

  /** Scores a target. From the second one on that a shot takes, it raises the stakes. */
  #take(target: Target, taken: number): void {
    const points = Math.ceil(target.lifetime);
    target.hit = true;
    this.targets.splice(this.targets.indexOf(target), 1);
    sounds.gunshot.instance(renderer).rate.value = 0.8 + (0.4 * target.lifetime) / LIFETIME;
    void this.#burst(target);
    this.#add(points);
    if (taken === 1) this.#tell(target, `${points}`, YELLOW);
    else void this.#raise(target, taken);
  }

  async #burst(target: Target): Promise<void> {
    for (let angle = 0; angle < 360; angle += 45) {
      const spark = new KintarRectangle({
        acceleration: 0.9,
        anchor: 0,
        fill: target.tint,
        position: target.position,
        rotation: angle,
        size: { x: 2, y: 2 },
        velocity: KintarMath.ray(angle, 4),
      });
      this.#field.attach(spark);
      void spark.alpha.modulate(renderer, 400, 1, 0).then(() => this.#field.detach(spark));
    }
    await Promise.all([
      target.alpha.modulate(renderer, 300, 0),
      target.scale.modulate(renderer, 300, 2),
      target.rotation.modulate(renderer, 300, 135),
    ]);
    this.#field.detach(target);
  }

  async #raise(target: Target, taken: number): Promise<void> {
    const combo = (this.combo += 0.25);
    this.#tell(target, `x${combo}`, 0xffffff);
    sounds.sparkle.instance(renderer).rate.value = 0.8 + 0.2 * taken;
    void shake(taken - 1, 200);
    await renderer.pause(750);
    if (this.combo !== combo) return;
    this.combo = 1;
    if (this.frozen) return;
    const { alpha, scale } = this.display;
    await Promise.all([scale.modulate(renderer, 150, 1.25), alpha.modulate(renderer, 150, 0.5)]);
    if (this.frozen) return;
    this.#add(Math.ceil(this.score * combo) - this.score);
    sounds.purchase.instance(renderer);
    await Promise.all([scale.modulate(renderer, 150, 1), alpha.modulate(renderer, 150, 1)]);
  }

  /** Lets words rise from where something was hit. */
  #tell({ x, y }: PlainPoint, words: string, fill: number): void {
    const sign = new KintarText({
      anchor: 0,
      content: words,
      fill,
      fontFamily: content.fKorrimono,
      fontSize: 16,
      position: { x, y: y - 6 },
      priority: 3,
    });
    this.#field.attach(sign);
    void sign.position.modulate(renderer, 600, { x, y: y - 22 });
    void sign.alpha.modulate(renderer, 600, 1, 1, 0).then(() => this.#field.detach(sign));
  }

  #add(points: number): void {
    this.score += points;
    this.display.content = `${this.score}`;
    this.#keys.alpha.value = Math.max(0.4, 1 - this.score / 1000);
    void this.#chase();
  }

  /** Names the rival who has just been left behind in the table, and then who is next. */
  async #chase(): Promise<void> {
    const passed = this.#rivals.filter(([, score]) => score < this.score).length;
    const [name] = this.#rivals.splice(0, passed).at(-1) ?? [];
    if (name) {
      sounds.equip.instance(renderer);
      this.#rival.fill = YELLOW;
      this.#rival.content = name === 'you' ? text.xtowerBest : text.xtowerPassed(text.xtowerHiscoreNames[name]);
      await renderer.pause(1500);
    }
    this.#nameRival();
  }

  #nameRival(): void {
    const [rival] = this.#rivals;
    this.#rival.fill = BLUE;
    this.#rival.content = rival ? text.xtowerNext(text.xtowerHiscoreNames[rival[0]], rival[1]) : text.xtowerFirst;
  }

  /** Takes everything off the field. What has been hit before still counts. */
  async #clear(): Promise<void> {
    sounds.depower.instance(renderer);
    this.#sight.alpha.value = 0;
    this.#rival.alpha.value = 0;
    this.#keys.alpha.value = 0;
    await Promise.all(
      this.targets.map(async target => {
        const { x, y } = target;
        await Promise.race([
          target.alpha.modulate(renderer, 300, 0),
          target.scale.modulate(renderer, 300, 0.5),
          target.rotation.modulate(renderer, 300, -135),
          target.position.modulate(renderer, 300, { x, y: y + 10 }),
        ]);
        this.#field.detach(target);
      }),
    );
    this.frozen = true;
    this.#keys.content = text.xtowerLeave;
    this.#keys.alpha.value = 1;
    game.music?.rate.set(world.ambiance);
  }
}
