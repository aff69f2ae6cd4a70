// What is behind the last fight. It follows Tavrin's song, and comes to light when he comes to power.
import { AdvancedBloomFilter } from 'pixi-filters';
import { content, music } from '#assets';
import { edgeHud } from '#content/common';
import { KintarObject, KintarSprite } from '#engine/scene';
import { battler, battleScreens, quickshadow, shake } from '#framework';
import { events, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { trueEnding } from '#game/story';
import { azBullyHitCount, azLoadInvAndHP } from '../checkpoint';
import { azStatus } from '../menu';
import { powerUp } from './power-up';
import { STRONGEST, strengthAt } from './score';
import { Sky } from './sky';

/** The HP that Tavrin loses with each blow that counts. Eight of them would kill him. */
export const BLOW = 2 ** 28;

/** The light over the whole screen while Tavrin has his power. */
export const azFilters = [
  new AdvancedBloomFilter({ bloomScale: 0.3, brightness: 1, pixelSize: { x: 0.5, y: 0.5 }, quality: 5, threshold: 0 }),
];

export function azClearFilters(): void {
  renderer.filters = renderer.filters.filter(filter => !azFilters.includes(filter as AdvancedBloomFilter));
}

/** Shakes the screen, unless it shakes more already. */
const jolt = (amount: number) => {
  if (renderer.shake.value < amount) void shake(amount, 500);
};

export class Backdrop extends KintarObject {
  readonly #sky = new Sky();
  readonly #lines = new KintarObject({ alpha: 0, priority: 1 });
  #hue = 0;

  constructor() {
    super();
    this.attach(this.#lines);
    this.#lines.on('tick', () => {
      if (renderer.ticks % 4 < 2) this.#rush();
    });
    this.on('tick', () => this.#move());
  }

  /** Shows Tavrin in his power, or as he was before. */
  set lit(isLit: boolean) {
    azClearFilters();
    if (isLit) {
      renderer.filters.push(...azFilters);
      this.attach(this.#sky);
    } else {
      this.detach(this.#sky);
    }
  }

  hyper(isTunnel = false): void {
    this.#sky.arrange(isTunnel);
  }

  /** A line shoots up behind Tavrin. */
  #rush(): void {
    const line = new KintarSprite({
      anchor: 0,
      frames: [content.iooASpeedline],
      position: { x: 320 * Math.random() - 160, y: 130 + 40 * Math.random() },
      scale: { x: 1 / 8, y: 10 },
      velocity: { y: -40 },
    });
    line.on('tick', () => {
      quickshadow(line, { divisor: 1.8, parent: this.#lines });
      if (line.y <= -130) this.#lines.detach(line);
    });
    this.#lines.attach(line);
  }

  #follow(): number {
    const { music: song, volatile } = battler;
    const { bloom } = this.#sky;
    if (song?.daemon !== music.tavrinboss) {
      const isAlive = volatile[0]?.alive;
      this.alpha.value = 0.75;
      bloom.bloomScale = isAlive ? 0 : 1;
      return isAlive ? 1 : 2;
    }
    const now = strengthAt(song.position);
    const light = 1 - (1 - now.strength / STRONGEST) ** 1.5;
    if (now.jolt > 0) jolt(now.jolt);
    this.alpha.value = 0.5 + 0.5 * light;
    bloom.bloomScale = light + 0.5;
    return now.strength;
  }

  #move(): void {
    const strength = this.#follow();
    // Where flashes are reduced, the colors take their time.
    this.#hue = (this.#hue + (SAVE.flag.b.$option_epilepsy ? strength / 4 : strength)) % 360;
    this.#sky.turn(this.#hue);
    this.#lines.alpha.value = Math.max((strength - 4) / 6, 0);
    if (strength > 5) jolt((strength - 5) / 2);
  }
}

let backdrop: Backdrop | undefined;

/** The last form has a sky as flat as a wall. Behind those whom Tavrin has swallowed it is a tunnel again. */
export const azActivateHyperBG = (isLost = false): void => backdrop?.hyper(isLost);

/** Sets the stage, wherever the fight has got to, and gives the player what they had there. */
export function azInitSetup(): void {
  const { pacifist_marker: stage, pacifist_marker_turns: turns } = SAVE.flag.n;
  const { ground } = battleScreens.full;
  const behind = new Backdrop();
  battler.volatile[0].hp -= BLOW * azBullyHitCount();
  azLoadInvAndHP();
  battler.status = azStatus();
  if (stage >= trueEnding.sky) behind.hyper();
  if (stage < trueEnding.change && turns < 1) void powerUp(behind);
  else behind.lit = true;
  backdrop = behind;
  ground.attach(behind);
  edgeHud();
  void events.on('battle-exit').then(() => {
    backdrop = undefined;
    ground.detach(behind);
    azClearFilters();
  });
}
