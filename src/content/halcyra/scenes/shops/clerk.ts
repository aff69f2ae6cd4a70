// Snelliwick behind his counter: what he carries when he is afraid, and what he breathes out when he isn't.
import { content } from '#assets';
import { FEET, KintarAnimation, KintarSprite } from '#engine/scene';

const [PLEADS, SIGHS] = [3, 6];

const boxes = new KintarSprite({
  anchor: FEET,
  frames: [content.isSwickArms],
  offsets: [0],
  position: { x: -48, y: 2 },
});
const breath = new KintarAnimation({
  active: true,
  anchor: 1,
  position: { x: -31, y: -41 },
  resources: content.isSwickCloud,
});

export const clerk = new KintarAnimation({
  anchor: FEET,
  objects: [boxes, breath],
  position: { x: 160, y: 120 },
  resources: content.isSwickKeeper,
});

const tremble = () => (Math.random() - Math.random()) * 0.66;

clerk.on('tick', () => {
  boxes.alpha.value = clerk.index === PLEADS ? 1 : 0;
  breath.alpha.value = clerk.index === SIGHS ? 1 : 0;
  boxes.offsets[0].set(tremble(), tremble());
});
