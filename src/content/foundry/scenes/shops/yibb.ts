// The Yibbie behind the box. Their face is in pieces, of which each mood has its own.
import { picture } from '#content/common';
import { KintarObject } from '#engine/scene';
import { typer } from '#game/core';
import { SAVE } from '#game/save';

const parts = {
  brows: picture('isYibbEyebrows'),
  calm: picture('isYibbEyes1'),
  wide: picture('isYibbEyes2'),
  worried: picture('isYibbEyes3'),
  dreaming: picture('isYibbEyes4'),
  pleading: picture('isYibbEyes5'),
  dizzy: picture('isYibbEyes6'),
  smile: picture('isYibbMouth1'),
  chatter: picture('isYibbMouth2'),
  mouth: picture('isYibbMouth3'),
  scream: picture('isYibbMouth4'),
  sweat: picture('isYibbSweat'),
};
const body = picture('isYibbBody');
const hat = picture('isYibbHat');
const box = picture('isYibbBox');
const cup = picture('isYibbCoffee');

/** On the way to college and back, in pixels a tick. */
const GLIDE = 3;

const sin = Math.sin;
const tremble = (reach: number) => (2 * Math.random() - 1) * reach;
const settle = (way: number) => (way * 0.9 > 0.5 ? way * 0.9 : 0);

/** `time` counts all ticks, `age` those since the face has changed or its loop has begun again. */
const state = { pose: -1, last: -1, time: 0, age: 0, away: 0, isAtCollege: false };
const head = { x: 0, y: 0 };
const shake = { x: 0, y: 0 };

const within = (from: number, to: number) => state.age >= from && state.age <= to;

function show(part: keyof typeof parts, x: number, y: number, frame = 0): void {
  const sprite = parts[part];
  sprite.alpha.value = 1;
  sprite.index = frame;
  sprite.position.set(Math.floor(x), Math.floor(y));
}

function drip(speed: number, reach: number): void {
  const { alpha, position } = parts.sweat;
  alpha.value = 1 + sin(state.time / speed);
  position.set(133, 39 + reach * sin(state.time / speed));
}

const showBrows = (rise = 0) => show('brows', 138, 32 + head.y / 2 - rise);
/** The mouth moves while something is said. */
const showSmile = () =>
  show('smile', 141 + head.x, 48 + head.y, typer.mode === 'read' ? Math.floor(state.time / 3) : 0);

/** The ticks after which the loops of two faces, and of blinking, begin again. */
const DAYDREAM = 460;
const WORRY = 140;
const BLINK = 115;

/** The keeper's faces, by the number of the pose in the text. */
const faces: readonly (() => void)[] = [
  /** Looks round the shop, and up, and back. */
  () => {
    state.age = (state.age % DAYDREAM) + 1;
    if (within(91, 109) || within(131, 149)) head.x += 0.8 * sin(state.age / 10);
    if (within(191, 229)) head.x = settle(head.x);
    if (within(291, 309)) head.y += 0.8 * sin(state.age / 10);
    if (within(327, 344)) head.y += 1.5 * sin(state.age / 10);
    if (within(391, 429)) head.y = settle(head.y);
    showBrows();
    show('calm', 139 + head.x, 40 + head.y, state.age % BLINK < 4 ? 1 : 0);
    showSmile();
  },
  () => {
    state.age++;
    showBrows(sin(state.age / 2));
    show('wide', 135 + head.x + tremble(0.8), 38 + head.y + tremble(0.8));
    showSmile();
  },
  /** Looks for a way out. */
  () => {
    state.age = (state.age % WORRY) + 1;
    if (within(46, 54) || within(66, 74)) head.x += 0.8 * sin(state.age / 5);
    if (within(96, 114)) head.x = settle(head.x);
    showBrows();
    show('worried', 139 + head.x, 40 + head.y);
    show('chatter', 141 + head.x, 48 + head.y, Math.floor(state.time / 3));
    drip(4, 1.5);
  },
  () => {
    show('dreaming', 139, 30);
    show('mouth', 148, 40);
  },
  () => {
    head.y = 1.5 * sin(++state.age / 5);
    show('pleading', 137, 32 + head.y);
    show('mouth', 144 + 1.5 * Math.cos(state.time / 1.5), 43 + head.y);
    drip(4, 1.5);
  },
  /** All of the keeper shakes. */
  () => {
    head.y = 2 * sin(++state.age / 3);
    shake.x = tremble(1);
    shake.y = tremble(1);
    show('dizzy', 137, 31 + head.y);
    show('mouth', 144 + 2 * Math.cos(state.time), 43 + head.y);
    drip(2, 2);
  },
  () => show('scream', 139 + head.x + state.away, 25 + head.y, Math.floor(state.time / 2)),
];

export const yibb = new KintarObject({ objects: [body, ...Object.values(parts), hat, box, cup] });

yibb.on('tick', () => {
  for (const sprite of Object.values(parts)) sprite.alpha.value = 0;
  if (state.pose !== state.last) {
    state.last = state.pose;
    state.age = head.x = head.y = shake.x = shake.y = 0;
  }
  state.time++;
  const { away, time } = state;
  cup.index = Math.floor(time / 8);
  cup.position.set(178 + away, Math.floor(62 + 1.5 * sin(time / 4)));
  faces[state.pose]?.();
  body.position.set(99 + shake.x + away, 1 + shake.y);
  box.position.set(80 + away, 68);
  hat.alpha.value = SAVE.data.b.colleg ? 1 : 0;
  hat.position.set(136 + shake.x + away, 1 + shake.y);
  state.away = Math.max(away + (state.isAtCollege ? GLIDE : -GLIDE), 0);
});

export const poseYibb = (pose: number): void => {
  state.pose = pose;
};

/** Lets the keeper slide out of the shop, or back in. */
export const sendToCollege = (isAway: boolean): void => {
  state.isAtCollege = isAway;
};
