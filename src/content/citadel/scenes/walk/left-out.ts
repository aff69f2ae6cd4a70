// When Orvald has gone, somebody tells what he left out. The street gets as dark as it was that night, and all whom the
// tale is about stand in it like lights. The sky to the left of the lift is free for them.
import { smallLight, whileTold } from '#content/common/stage';
import type { PlainPoint } from '#engine/core';
import { KintarObject, KintarRectangle } from '#engine/scene';
import { rand_rad } from '#framework';
import { renderer } from '#game/core';
import { colors } from '../../stage';

/** The lines on which something comes up, and on which it has gone. */
const lines = {
  /** The night without lights, in which all four sat on the floor, until two of them didn't wake up. */
  night: 4,
  family: 5,
  asleep: 8,
  /** The six guests, the door behind which they are, and the king, who asks the player at the end of the road. */
  six: 9,
  door: 11,
  question: 13,
  /** Those who would miss the player are more on each line. */
  friends: 16,
};

const DARKNESS = 0.92;
const FRIENDS = 28;
const GROWN_UP = 1.5;
const DOOR = { x: 96, y: 62 };
const GLOW = 0xffe9b0;

/** A light with shoulders. */
function somebody(place: PlainPoint, phase: number, fill = GLOW): KintarObject {
  const light = smallLight(place, phase, fill);
  light.objects[0].attach(new KintarRectangle({ anchor: 0, fill, position: { y: 5 }, size: { x: 8, y: 4 } }));
  return light;
}

const night = () => {
  const cover = new KintarRectangle({ alpha: DARKNESS, fill: 0, size: { x: 320, y: 240 } });
  return whileTold(new KintarObject({ objects: [cover] }), lines.night);
};

/** The two in the middle are the children. */
const family = () =>
  [0, 1, 2, 3].map(index => {
    const isChild = index === 1 || index === 2;
    const light = somebody({ x: 66 + 20 * index, y: isChild ? 82 : 78 }, index / 4);
    if (!isChild) light.scale.set(GROWN_UP);
    return whileTold(light, lines.family, isChild ? lines.asleep : lines.six);
  });

const guests = () =>
  colors.map((color, index) => {
    const place = { x: DOOR.x + (index % 2 ? 10 : -10), y: DOOR.y + 20 * (Math.floor(index / 2) - 1) };
    return whileTold(somebody(place, index / 6, color), lines.six, lines.question);
  });

/** A shut door with light around it, two hinges and a knob. */
function door() {
  const leaf = new KintarRectangle({ anchor: 0, fill: 0x33201a, size: { x: 46, y: 72 }, stroke: GLOW });
  const hinges = [-24, 24].map(
    y => new KintarRectangle({ anchor: 0, fill: GLOW, position: { x: -20, y }, size: { x: 8, y: 3 } }),
  );
  const knob = new KintarRectangle({ anchor: 0, fill: GLOW, position: { x: 19, y: 4 }, size: { x: 3, y: 4 } });
  return whileTold(new KintarObject({ objects: [leaf, ...hinges, knob], position: DOOR }), lines.door, lines.question);
}

function question() {
  const [king, player] = [somebody({ x: 84, y: 78 }, 0), somebody({ x: 108, y: 82 }, 0.5)];
  king.scale.set(GROWN_UP);
  return [king, player].map(light => whileTold(light, lines.question, lines.friends));
}

function friends() {
  const random = rand_rad('friends');
  return Array.from({ length: FRIENDS }, (_, index) => {
    const [row, column] = [Math.floor(index / 7), index % 7];
    const place = { x: 16 + 22 * column + random.int(10), y: 18 + 22 * row + random.int(8) };
    const light = somebody(place, random.next());
    return whileTold(light, lines.friends + 3 * Math.sqrt(index / FRIENDS));
  });
}

/** Shows it all above the box in which it is told. */
export async function showLeftOut(talk: () => Promise<void>): Promise<void> {
  const sight = new KintarObject({
    objects: [night(), ...family(), door(), ...guests(), ...question(), ...friends()],
    priority: -10,
  });
  renderer.attach('menu', sight);
  await talk();
  void sight.alpha.modulate(renderer, 600, 0).then(() => renderer.detach('menu', sight));
}
