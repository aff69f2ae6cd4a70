// The quiet before one of Zimble's rounds: half a minute in a box of toys, in which the player is the one who turns
// time back.
import { content, musicConvolver, musicFilter, sounds } from '#assets';
import { picture } from '#content/common';
import { KintarImageUtils, KintarInventory } from '#engine/assets';
import { KintarMath } from '#engine/core';
import { KintarObject, KintarRectangle, type KintarSprite } from '#engine/scene';
import { battler } from '#framework';
import { renderer } from '#game/core';
import { announce, closeField, hyper, hypervisor, openField } from '../../../battles';
import { citadelText } from '../../../text';
import { type ToyBox, toyBoxes } from './boxes';
import { Goal } from './goal';
import { Toy } from './toy';

const text = citadelText.a_citadel.hypertext;
const { SOUL, box, shadow } = battler;

/** In ticks: when the quiet ends, when the countdown begins, and when Zimble begins to press. */
const END = 900;
const COUNT = 300;
const PRESS = 750;
/** The most time that going back costs. */
const LOST = 30;
/** How far from the heart the cyan target can go. */
const SIGHT = 110;
/** How near a flag the heart has to be for the moment to be saved. */
const NEAR = 26;

/** The night behind the toys, in which the same ones stand, as large as houses. */
function backdrop({ color, toys }: ToyBox): [night: KintarObject, far: KintarObject] {
  const tint = hyper.tints[color];
  const night = new KintarRectangle({ fill: KintarImageUtils.gradient(0, tint, 0.09), size: { x: 320, y: 240 } });
  const kinds = [...new Set(toys.map(({ picture }) => picture))];
  const far = new KintarObject({
    objects: Array.from({ length: 5 }, (_, index) =>
      picture(kinds[index % kinds.length], {
        alpha: 0.1,
        anchor: 0,
        position: { x: 70 + 120 * index, y: index % 2 ? 90 : 150 },
        rotation: index % 2 ? 12 : -9,
        scale: 3,
        tint,
      }),
    ),
  });
  return [night, far];
}

class Quiet {
  readonly #toys: readonly Toy[];
  readonly #flags: readonly KintarSprite[];
  readonly #goal: Goal;
  readonly #far: KintarObject;
  readonly #night: KintarObject;
  readonly #world: KintarObject;
  #color: ToyBox['color'];
  /** Whether the goal was reached. */
  #found: boolean | undefined;

  constructor(
    readonly round: number,
    readonly toyBox: ToyBox,
  ) {
    const { color, flags, goal, toys } = toyBox;
    this.#color = color;
    this.#toys = toys.map(toy => new Toy(toy));
    this.#flags = flags.map(position =>
      picture('ibcZimbleCheckpoint', { alpha: 0.4, anchor: { x: 0, y: 0 }, position }),
    );
    this.#goal = new Goal(round - 1, goal);
    [this.#night, this.#far] = backdrop(toyBox);
    this.#world = new KintarObject({
      objects: [box, ...this.#flags, ...this.#toys, this.#goal, hyper.color_fx, SOUL],
      priority: 1,
    });
  }

  /** Plays it, and tells whether the tool was found in time. */
  async play(): Promise<boolean> {
    const { goal, song, start, width } = this.toyBox;
    hypervisor.begin(this.round);
    openField({ x: width, y: 245 }, this.#night, this.#far, this.#world);
    SOUL.metadata.layer = this.#world;
    SOUL.position.set(start);
    SOUL.alpha.value = 1;
    hypervisor.line_width = width;
    this.#dress();
    this.#arrange();
    await this.#look(goal.x, start.x);
    battler.dodging = true;
    hypervisor.instance({ daemon: song });
    hypervisor.save(this.round);
    renderer.on('tick', this.#tick);
    await renderer.when(() => this.#found !== undefined);
    renderer.off('tick', this.#tick);
    battler.dodging = false;
    musicFilter.value = musicConvolver.value = 0;
    renderer.speed.value = 1;
    hypervisor.silence();
    hypervisor.line_width = 325;
    hyper.color_reset();
    hyper.fg.alpha.value = 0;
    closeField(this.#night, this.#far, this.#world);
    SOUL.metadata.layer = null;
    this.#world.objects = [];
    return this.#found ?? false;
  }

  /** Shows the way from the goal back to where the heart is. */
  async #look(from: number, to: number): Promise<void> {
    const { position } = this.#world;
    position.x = this.#scroll(from);
    await renderer.pause(1000);
    await position.modulate(renderer, 2000, { x: position.x }, { x: this.#scroll(to) }, { x: this.#scroll(to) });
  }

  #scroll(x: number): number {
    return 160 - Math.min(Math.max(x, 160), this.toyBox.width - 160);
  }

  #dress(): void {
    const { change, color } = this.toyBox;
    const next = change?.(hypervisor.time) ?? color;
    if (next !== this.#color) {
      sounds.bell.instance(renderer);
      hyper.color_fx.metadata.time = 0;
    }
    this.#color = next;
    SOUL.metadata.color = next;
    SOUL.metadata.spriteoverride = content.ibcZimbleHeart1;
    hyper.color_update(next);
    hyper.color_fx.tint = hyper.tints[next];
    hyper.color_fx.metadata.time = Math.min((hyper.color_fx.metadata.time as number) + 1, 15);
  }

  #arrange(): void {
    for (const toy of this.#toys) toy.place(hypervisor.time);
  }

  readonly #tick = (): void => {
    const { time } = hypervisor;
    if (time >= END) {
      this.#found = false;
      return;
    }
    this.#dress();
    this.#arrange();
    const { position } = this.#world;
    position.x += (this.#scroll(SOUL.x) - position.x) / 4;
    this.#far.position.x = position.x / 3;
    if (this.#color === 'cyan') shadow.position.x = Math.min(Math.max(shadow.x, SOUL.x - SIGHT), SOUL.x + SIGHT);
    SOUL.calculate();
    if (SOUL.detect(this.#goal.calculate())) {
      this.#found = true;
      return;
    }
    if (!SOUL.metadata.cyanLeap && this.#fails()) this.#goBack();
    else this.#putDown();
    this.#press();
    hypervisor.time++;
  };

  #fails(): boolean {
    return (this.toyBox.open && SOUL.y > 230) || this.#toys.some(toy => toy.hits());
  }

  /** Time goes back to the last flag, but for a moment that is lost for good. */
  #goBack(): void {
    const { time } = hypervisor;
    hypervisor.load(this.round);
    hypervisor.time += Math.min(time - hypervisor.time, LOST);
    hypervisor.files[this.round].time = hypervisor.time;
  }

  #putDown(): void {
    const flag = this.#flags.find(({ alpha, position }) => alpha.value < 1 && position.extentOf(SOUL) < NEAR);
    if (!flag) return;
    flag.alpha.value = 1;
    hypervisor.save(this.round);
  }

  /** Zimble comes back. */
  #press(): void {
    const { time } = hypervisor;
    const press = Math.max((time - PRESS) / (END - PRESS), 0);
    musicFilter.value = 0.6 * press;
    musicConvolver.value = 0.8 * press;
    renderer.speed.value = 1 - 0.2 * press;
    const counted = Math.max(time - COUNT, 0);
    hyper.fg.alpha.value = (KintarMath.wave(time / 30 / hyper.div246) * counted) / 600;
    if (time < COUNT) return;
    const beat = time % 30;
    if (beat % 4 === 0 && beat < (press > 0 ? 12 : 4)) sounds.indicator.instance(renderer).rate.value = 2;
    const left = 30 - Math.floor(time / 30);
    announce(text.count.replace('$(x)', String(left).padStart(2, '0')), beat);
  }
}

/** Plays the quiet before a round, and tells whether the tool was found. */
export async function playQuiet(round: number): Promise<boolean> {
  const toyBox = toyBoxes[round - 1];
  const assets = new KintarInventory(toyBox.assets, content.ibcZimbleTools, content.ibcZimbleCheckpoint);
  assets.name = 'quietAssets';
  await assets.load();
  try {
    return await new Quiet(round, toyBox).play();
  } finally {
    assets.unload();
  }
}
