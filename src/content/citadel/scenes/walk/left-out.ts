// When Orvald has gone, somebody tells what he left out. The street gets as dark as it was that night, and all whom the
// tale is about are lights in it.
import { smallLight, whileTold } from '#content/common/stage';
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

const DARKNESS = 0.88;
const FRIENDS = 36;
const GROWN_UP = 1.5;
const DOOR = { x: 160, y: 62 };

const night = () => {
  const cover = new KintarRectangle({ alpha: DARKNESS, fill: 0, size: { x: 320, y: 240 } });
  return whileTold(new KintarObject({ objects: [cover] }), lines.night);
};

/** The two in the middle are the children. */
const family = () =>
  [0, 1, 2, 3].map(index => {
    const isChild = index === 1 || index === 2;
    const light = smallLight({ x: 130 + 20 * index, y: isChild ? 82 : 78 }, index / 4);
    if (!isChild) light.scale.set(GROWN_UP);
    return whileTold(light, lines.family, isChild ? lines.asleep : lines.six);
  });

const guests = () =>
  colors.map((color, index) => {
    const place = { x: DOOR.x + (index % 2 ? 10 : -10), y: DOOR.y + 20 * (Math.floor(index / 2) - 1) };
    return whileTold(smallLight(place, index / 6, color), lines.six, lines.question);
  });

/** A shut door with light around it. */
function door() {
  const size = { x: 46, y: 72 };
  const gap = new KintarRectangle({ anchor: 0, fill: 0, position: DOOR, size, stroke: 0xffe9b0 });
  return whileTold(new KintarObject({ objects: [gap] }), lines.door, lines.question);
}

function question() {
  const [king, player] = [smallLight({ x: 148, y: 78 }, 0), smallLight({ x: 172, y: 82 }, 0.5)];
  king.scale.set(GROWN_UP);
  return [king, player].map(light => whileTold(light, lines.question, lines.friends));
}

function friends() {
  const random = rand_rad('friends');
  return Array.from({ length: FRIENDS }, (_, index) => {
    const light = smallLight({ x: 12 + random.int(296), y: 10 + random.int(96) }, random.next());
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
