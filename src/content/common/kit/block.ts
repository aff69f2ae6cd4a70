import { KintarRectangle } from '#engine/scene';

const SHADE = 0xb3bdcb;
const RIVET = 0x7c88a0;

/** A white block that swallows shots: light comes from the upper left, and a rivet sits in every corner. */
export const block = (): KintarRectangle =>
  new KintarRectangle({
    anchor: 0,
    border: 2,
    fill: 0xffffff,
    objects: [
      new KintarRectangle({ fill: SHADE, position: { x: 7, y: -10 }, size: { x: 3, y: 20 }, stroke: -1 }),
      new KintarRectangle({ fill: SHADE, position: { x: -10, y: 7 }, size: { x: 20, y: 3 }, stroke: -1 }),
      ...[-8, 3].flatMap(x =>
        [-8, 3].map(y => new KintarRectangle({ fill: RIVET, position: { x, y }, size: 2, stroke: -1 })),
      ),
    ],
    size: 22,
    stroke: 0,
  });
