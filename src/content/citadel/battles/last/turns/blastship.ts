// A small ship circles the box. It shoots at rocks that drift in behind the heart, and the splinters fly on.
import { content, sounds } from '#assets';
import { beamVoice, brez, screenCheck, trail } from '#content/common';
import { KintarMath, KintarPoint, KintarValue, type KintarValueRandom } from '#engine/core';
import { KintarAnimation, KintarHitbox, KintarRectangle, KintarSprite } from '#engine/scene';
import { battler, quickshadow, rand_rad, shake } from '#framework';
import { renderer, rng } from '#game/core';
import { bright, soft } from './colors';
import type { TavrinTurn } from './turn';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** On a rock: the dog has caught the beam that was to break it. */
    caught?: boolean;
  }
}

const SIDE = 120;
const CENTER = new KintarPoint(160, 120);
/** Round the corners of the box, with some room. */
const ORBIT = (SIDE / 2) * Math.SQRT2 + 20;

/**
 * Times are in ms. Ready, turning and aiming, plus the 200 that the beam burns, add up to the
 * glide: 300 + 600 + 400 + 200 = 1500, and 100 + 300 + 200 + 200 = 800 in the hard pace. So the
 * rock arrives just as it bursts. The sum mustn't exceed every, or two shots would pull at the one
 * ship at once.
 */
const usual = { shots: 8, every: 1500, glide: 1500, ready: 300, turning: 600, aiming: 400, spread: 2.75 };
const hard = { shots: 12, every: 1000, glide: 800, ready: 100, turning: 300, aiming: 200, spread: 2.25 };
type Pace = typeof usual;

const CYAN = 0x00ffff;
const RED = 0xff0000;

/** The ship, which always looks at the middle. */
interface Ship {
  /**
   * The picture is placed anew from place on each tick, so the ship is moved by changing place; a
   * position set on the picture would be overwritten.
   */
  picture: KintarSprite;
  /** Where on its orbit it is. */
  place: KintarValue;
  aims: boolean;
}

export async function blastship(turn: TavrinTurn, isHard = false): Promise<void> {
  await turn.wait(brez(SIDE, 65));
  await turn.wait(
    Promise.all([battler.box.size.modulate(renderer, 150, SIDE), battler.box.position.modulate(renderer, 150, CENTER)]),
  );
  const pace = isHard ? hard : usual;
  const ship = bringShip(turn);
  for (let shot = 0; shot < pace.shots; shot++) {
    // Not awaited, so the pause alone sets the rhythm. Both paces take the same time: 8 * 1500 +
    // 1000 and 12 * 1000 + 1000 are 13000 ms.
    void shoot(turn, ship, pace);
    await turn.pause(pace.every);
  }
  // Leaves the last splinters time to fly.
  await turn.pause(1000);
}

function bringShip(turn: TavrinTurn): Ship {
  const picture = new KintarSprite({ anchor: 0, frames: [content.ibbBlastship], priority: 5 });
  const ship: Ship = { aims: false, picture, place: new KintarValue(90) };
  const move = () => {
    const angle = Math.round(ship.place.value);
    picture.rotation.value = angle;
    picture.position.set(CENTER.endpoint(angle, ORBIT));
  };
  // Puts the ship on its orbit before it is shown, without waiting for the first tick.
  move();
  picture.on('tick', () => {
    move();
    quickshadow(picture).priority.value = 0.25;
  });
  turn.show(picture, true);
  return ship;
}

async function shoot(turn: TavrinTurn, ship: Ship, pace: Pace): Promise<void> {
  // The shared generator gives one number per shot, and the rest of the shot draws from its own
  // source. Shots that overlap can't disturb each other's draws.
  const source = rand_rad(rng.attack.next());
  // The direction from the heart through the middle, with up to 10 degrees of scatter to either
  // side. The ship goes to this angle and the rock to the one opposite, so the heart lies roughly
  // between them.
  const angle = Math.round(battler.SOUL.position.angleTo(CENTER) + 20 * source.next() - 10);
  const rock = bringRock(turn, source, angle, pace.glide);
  await turn.pause(pace.ready);

  // The shorter way round.
  const { place } = ship;
  // Moves place by whole turns, which doesn't show, until it is within 180 degrees of the goal.
  // From 350 to 10 the difference is 340, which becomes (340 + 540) % 360 - 180 = -20. The ship
  // then starts at -10 and turns by 20 degrees, not back by 340.
  place.value = angle + ((((place.value - angle) % 360) + 540) % 360) - 180;
  await place.modulate(turn, pace.turning, angle, angle);
  await aim(turn, ship, rock, pace.aiming);
  const stop = fire(turn, ship, angle, rock);
  await turn.pause(200);
  // Once the dog has the beam, its trigger fades both beam and rock and takes the rock away. Going
  // on would make splinters of a rock that was caught.
  if (rock.metadata.caught) return;
  burst(turn, source, rock, pace.spread);
  stop();
}

function bringRock(turn: TavrinTurn, source: KintarValueRandom, angle: number, glide: number): KintarAnimation {
  // The rock carries no bullet metadata; what hurts is the beam and the splinters. It starts three
  // orbits out and ends on the orbit, opposite the ship. Its index, 0 to 3, later picks the
  // pictures of its splinters.
  const rock = new KintarAnimation({
    alpha: 0,
    anchor: 0,
    extrapolate: false,
    index: Math.floor(4 * source.next()),
    position: CENTER.endpoint(angle + 180, 3 * ORBIT),
    priority: 4,
    resources: content.ibbAsteroid,
    rotation: 360 * source.next(),
  });
  rock.on('tick', () => {
    quickshadow(rock, { opacity: 0.6 * rock.alpha.value }).priority.value = 3;
  });
  turn.show(rock, true);
  turn.sound(sounds.appear);
  void rock.alpha.modulate(renderer, 500, 1);
  void rock.spin.modulate(renderer, 500, source.next() < 0.5 ? -3 : 3);
  const end = CENTER.endpoint(angle + 180, ORBIT);
  void rock.position.modulate(renderer, glide, end, end);
  return rock;
}

/** A line through the middle to the rock shows where the beam will go. */
async function aim(turn: TavrinTurn, { picture }: Ship, rock: KintarAnimation, ms: number): Promise<void> {
  const line = new KintarRectangle({ anchor: { x: -1, y: 0 }, fill: 0xffffff, priority: 4.5, size: { x: 0, y: 1 } });
  let ticks = 0;
  // The rock is still drifting, so direction and length are measured again on each tick. Even
  // ticks show the line, a cyan ship and a sound; odd ticks hide the line and turn the ship red.
  line.on('tick', () => {
    const isOn = ticks++ % 2 === 0;
    line.position.set(picture.position);
    line.rotation.value = picture.position.angleTo(rock.position);
    line.size.x = picture.position.extentOf(rock.position);
    line.alpha.value = isOn ? 0.3 : 0;
    picture.tint = isOn ? CYAN : RED;
    if (isOn) turn.sound(sounds.target);
  });
  const gone = turn.show(line, true);
  await turn.pause(ms);
  gone();
  // The last tick may have left either color on the ship.
  picture.tint = undefined;
}

/** The answer lets the beam die away. */
function fire(turn: TavrinTurn, { picture }: Ship, angle: number, rock: KintarAnimation): () => void {
  void flash(turn, picture);
  const start = renderer.time;
  const power = new KintarValue(1);
  const light = new KintarRectangle({ anchor: { x: 0, y: -1 }, fill: 0xffffff, size: { x: 8, y: 1000 } });
  // The box hangs from the ship by its upper end. Unturned it points to 90 degrees, so a rotation
  // of angle + 90 aims it at angle + 180, where the rock is.
  const beam = new KintarHitbox({
    anchor: { x: 0, y: -1 },
    metadata: { bullet: true, damage: 7 },
    objects: [light],
    position: picture.position,
    priority: 4,
    rotation: angle + 90,
    size: { x: 6, y: 1000 },
  });
  let hue = 0;
  beam.on('tick', () => {
    // Power carries the width and, when it falls to 0, lets the beam shrink. The hitbox gets 6
    // parts of the width and the light 8, so the beam hurts a little less widely than it looks.
    const width = power.value + 0.2 * KintarMath.wave(((renderer.time - start) % 200) / 200);
    beam.size.x = 6 * width;
    light.size.x = 8 * width;
    light.alpha.value = power.value;
    light.tint = soft((hue += 24));
  });
  const gone = turn.show(beam, true);
  beam.metadata.doggerTrigger = async () => {
    // Set before the first await, so that shoot finds it when its pause is over.
    rock.metadata.caught = true;
    rock.position.task?.();
    rock.spin.value = 0;
    await Promise.all(
      [beam, rock].flatMap(({ alpha, scale }) => [alpha.modulate(renderer, 500, 0), scale.modulate(renderer, 500, 2)]),
    );
    renderer.detach('menu', rock);
  };
  turn.sound(sounds.specout);
  turn.sound(beamVoice);
  void shake(2, 1000);
  return async () => {
    // The beam stops hurting at once, though it can be seen for another 300 ms while it narrows.
    beam.metadata.bullet = false;
    await power.modulate(renderer, 300, 0);
    gone();
  };
}

async function flash(turn: TavrinTurn, ship: KintarSprite): Promise<void> {
  // A copy grows and fades, so the ship itself keeps its size and can turn to the next rock
  // meanwhile.
  const echo = new KintarSprite({
    anchor: 0,
    frames: [content.ibbBlastship],
    position: ship.position,
    priority: 6,
    rotation: ship.rotation,
  });
  let hue = 0;
  echo.on('tick', () => {
    echo.tint = bright((hue += 12));
  });
  const gone = turn.show(echo, true);
  await Promise.all([echo.scale.modulate(renderer, 1000, 2), echo.alpha.modulate(renderer, 1000, 0)]);
  gone();
}

function burst(turn: TavrinTurn, source: KintarValueRandom, rock: KintarAnimation, spread: number): void {
  const first = 360 * source.next();
  for (let index = 0; index < 8; index++) {
    // Eight ways, 45 degrees apart, make a full circle from a random start. The ray has length 1,
    // so it serves both for the small offset from the rock and for the velocity.
    const way = KintarMath.ray(Math.round(first + 45 * index), 1);
    const far = 2 + 2 * source.next();
    const speed = 3 + spread * source.next();
    const splinter = new KintarAnimation({
      anchor: 0,
      extrapolate: false,
      index: 2 * rock.index + (index % 2),
      resources: content.ibbAsteroidfragment,
    });
    // Rock 3 has the splinter pictures 6 and 7, by turns. They keep the rock's spin, give or take
    // 1, and fly at 3 to 5.75 in the usual pace or up to 5.25 in the hard one.
    const { bullet, detach } = turn.launch({
      objects: [splinter],
      place: true,
      position: { x: rock.x + far * way.x, y: rock.y + far * way.y },
      priority: 2,
      size: 6,
      spin: rock.spin.value + 2 * source.next() - 1,
      velocity: { x: speed * way.x, y: speed * way.y },
    });
    bullet.on('tick', () => {
      // A splinter is taken away once it is out of the screen by the margin of 10. Until then it
      // leaves a trail.
      if (screenCheck(bullet.position, 10)) detach();
      else trail(bullet, { parent: 'menu' });
    });
  }
  renderer.detach('menu', rock);
  turn.sound(sounds.boom, { offset: 0.2, rate: 1.6 });
}
