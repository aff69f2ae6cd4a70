// Vexalon's second form where an audience watches: a porcelain star on legs without end. It dances until the player
// chooses.
import { content, sounds } from '#assets';
import { hasGoneOnKilling } from '#content/common/story/run';
import type { KintarAnimationResources } from '#engine/assets';
import { KintarValue } from '#engine/core';
import { type AnimationOptions, FEET, KintarAnimation, KintarSprite } from '#engine/scene';
import { shake } from '#framework';
import { renderer, speech } from '#game/core';
import type { BattleEntry } from '#game/records';
import { CABLES } from '../vars';
import { Cable } from './cable';
import { place, unfold } from './place';

const middle = { x: 0 };

/** How high each pose of a leg lifts the hip. In the second one it crouches, and the last one is the split. */
const heights = [42, 12, 65, 33, 47, 55];
const CROUCH = 1;
const SPLIT = 5;

/** The arms that lie in front of the body. */
const inFront = [5, 9];

/** Faces from here on mean something: the dance leaves them alone. */
const SPECIAL_FACES = 9;

const pick = (list: readonly number[]) => list[Math.floor(Math.random() * list.length)];
const upTo = (last: number) => Math.floor(Math.random() * (last + 1));

const openingPose = () => ({
  /** The chest is open. */
  bodyActive: false,
  dance: false,
  /** Ticks from one pose of the dance to the next, and how many of them have gone. */
  dancedelay: 25,
  dancetimer: 0,
  /** Whether it sways, how fast, and how far it has come. */
  doTick: true,
  tickSpeed: new KintarValue(1),
  ticks: 0,
  leftLegTicks: 0,
  rightLegTicks: 0,
  /** How far it has still to fall when it has lost its legs, and how fast it falls. */
  fallTicks: undefined as number | undefined,
  fallTicksRate: 1,
  /** What has come off. It is no longer put in its place. */
  hideArms: false,
  hideHeart: false,
  hideLegs: false,
  leftArmIndex: 0,
  rightArmIndex: 0,
  leftLegIndex: 0,
  rightLegIndex: 0,
});

export class Dancer extends KintarSprite {
  /** What the fight does with it. It is noted on the figure, since he moves his arms by what he says, too. */
  readonly pose = Object.assign(this.metadata, openingPose());
  readonly leftLeg: KintarAnimation;
  readonly rightLeg: KintarAnimation;
  readonly leftArm: KintarAnimation;
  readonly rightArm: KintarAnimation;
  readonly body: KintarAnimation;
  /** The plate on the chest, behind which there is a heart. */
  readonly plate: KintarAnimation;
  readonly face: KintarAnimation;
  readonly cables: readonly Cable[];

  readonly #entry: BattleEntry;

  constructor(entry: BattleEntry) {
    super({ anchor: FEET, metadata: { size: { y: 100 } }, position: { y: 5 }, tint: 0xffffff });
    this.#entry = entry;
    const part = (resources: KintarAnimationResources, x: number, y: number, options: AnimationOptions = {}) =>
      new KintarAnimation({ anchor: middle, offsets: [{ x, y }], resources, ...options });
    const leg = { anchor: -1, priority: -2 };
    const arm = { anchor: { x: 1 } };
    this.leftLeg = part(content.ibcVexalonExLeg, 10, 48, leg);
    this.rightLeg = part(content.ibcVexalonExLeg, -10, 48, leg);
    this.leftArm = part(content.ibcVexalonExArm, 22, -4, arm);
    this.rightArm = part(content.ibcVexalonExArm, -22, -4, arm);
    this.body = part(content.ibcVexalonExBody, 0, 11);
    this.plate = part(content.ibcVexalonExBodyHeart, 0, -2, { anchor: FEET });
    this.face = part(content.ibcVexalonExFace, 0, 35);
    this.cables = hasGoneOnKilling() ? Array.from({ length: CABLES }, (_, index) => new Cable(index, entry)) : [];
    const { body, face, leftArm, leftLeg, plate, rightArm, rightLeg } = this;
    this.objects = [leftLeg, rightLeg, leftArm, rightArm, body, plate, face, ...this.cables];
    speech.emoters.vexalon = face;
    this.on('tick', () => this.#move());
  }

  get #isSplit(): boolean {
    const { leftLegIndex, rightLegIndex } = this.pose;
    return leftLegIndex === SPLIT && rightLegIndex === SPLIT;
  }

  #move(): void {
    const { pose } = this;
    this.#step();
    const lift = this.#lift();
    unfold(this.body, pose.bodyActive, 4);
    const pace = this.#isSplit ? 1.5 : 1;
    const breath = this.#isSplit ? 0 : 0.05;
    const nod = Math.sin(pose.ticks / 2) * breath;
    const sway = Math.sin(pose.ticks / 3.5) / pace;
    const bob = Math.cos(pose.ticks / 3.5) / pace;
    const { x, y } = this.position;

    if (!pose.hideLegs) {
      const bend = 2 - sway * breath;
      const hip = y + 130 - lift - nod;
      const swing = (ticks: number) => 10 * Math.sin(ticks / 7);
      place(this.leftLeg, pose.leftLegIndex, x - 14, hip, { scale: [-2, bend], tilt: swing(pose.leftLegTicks) });
      place(this.rightLeg, pose.rightLegIndex, x + 14, hip, { scale: [2, bend], tilt: swing(pose.rightLegTicks) });
    }
    const chest = y - lift + 2 * bob;
    if (!pose.hideArms) {
      place(this.leftArm, pose.leftArmIndex, x - 37 + sway, chest + 80);
      place(this.rightArm, pose.rightArmIndex, x + 37 + sway, chest + 80, { scale: [-2, 2] });
      for (const { index, priority } of [this.leftArm, this.rightArm])
        priority.value = inFront.includes(index) ? 1 : -1;
    }
    place(this.body, this.body.index, x + sway, chest + 134);
    if (this.#isSplit) for (const cable of this.cables) if (!cable.isFalling) place(cable, 0, x + sway, chest + 134);
    if (!pose.hideHeart) place(this.plate, this.plate.index, x + sway, chest + 242 + this.plate.index);
    place(this.face, this.face.index, x, y + 40 - lift + 3 * bob);
  }

  /** Takes a new pose when it is time. */
  #step(): void {
    const { face, pose } = this;
    if (!pose.dance) pose.dancetimer = 0;
    else if (++pose.dancetimer >= pose.dancedelay) {
      pose.dancetimer = 0;
      // Once hurt, Vexalon no longer hides behind his own arm.
      const isHurt = this.#entry.hp < this.#entry.opponent.hp / 2;
      const arms = hasGoneOnKilling() || isHurt ? [0, 1, 2, 3, 4, 6, 7] : [0, 1, 2, 3, 4, 5, 6, 7];
      pose.leftArmIndex = pick(arms);
      pose.rightArmIndex = pick(arms);
      pose.leftLegIndex = upTo(4);
      pose.rightLegIndex = upTo(4);
      if (face.index < SPECIAL_FACES) face.index = upTo(SPECIAL_FACES - 1);
    }
  }

  /** How high the hip is: as high as the longer leg, or as far as it has still to fall. */
  #lift(): number {
    const { pose } = this;
    const left = heights[pose.leftLegIndex];
    const right = heights[pose.rightLegIndex];
    if (pose.hideLegs) {
      pose.fallTicks ??= 2 * Math.max(left, right);
      if (pose.fallTicks > 0) {
        pose.fallTicks -= pose.fallTicksRate++;
        if (pose.fallTicks <= 0) {
          pose.fallTicks = 0;
          sounds.landing.instance(renderer);
          void shake(2, 1000);
        }
      }
      return pose.fallTicks;
    }
    if (pose.doTick) {
      const { value } = pose.tickSpeed;
      pose.leftLegTicks += value;
      pose.rightLegTicks += value;
      const isCrouching = pose.leftLegIndex === CROUCH && pose.rightLegIndex === CROUCH;
      if (!isCrouching) pose.ticks += value / (this.#isSplit ? 1.5 : 1);
    }
    // The leg that it stands on keeps still.
    if (left > right || Math.abs(left - right) < 5) pose.leftLegTicks = 0;
    if (left <= right || Math.abs(left - right) < 5) pose.rightLegTicks = 0;
    return 2 * Math.max(left, right);
  }
}

/** Vexalon's figure on all other routes. */
export const dancerOf = (entry: BattleEntry): Dancer => entry.figureAs(Dancer);
