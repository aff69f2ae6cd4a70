/**
 * What every bullet pattern is written with.
 *
 * A pattern has a `Turn`, and launches, shows, plays and waits through it. All that ends with the turn, so that a pattern
 * needn't look after it. Pellets that fall through the box until then, and take 3 HP:
 *
 * ```ts
 * function rain() {
 *   const turn = new Turn(3);
 *   turn.repeat(async () => {
 *     const { bullet, detach } = turn.launch({
 *       objects: [new KintarSprite({ anchor: 0, frames: [content.ibbPellet], scale: 0.5 })],
 *       position: pastBox(10, 0).position,
 *       size: 8,
 *       velocity: { y: 2 },
 *     });
 *     bullet.on('tick', () => {
 *       if (bullet.y > box.y2 + 10) detach();
 *     });
 *     await turn.pause(300);
 *   });
 * }
 * ```
 *
 * What has a fixed course is a timetable: milliseconds to wait, and what is sent then. The turn follows it, and answers
 * when the last thing has gone. Two bones from the right, and half a second later one that hangs down, from the left:
 *
 * ```ts
 * const bone =
 *   (size: number, speed: number): Cue =>
 *   turn =>
 *     sendBone(turn, { color: 'white', size, speed }).detached;
 * const steps: Timetable = [600, bone(10, 3), 300, bone(20, 3), 500, bone(-40, -3)];
 *
 * const turn = new Turn(3);
 * await turn.follow(steps);
 * await turn.follow(steps, turn, 1.6); // and once more, with shorter pauses
 * ```
 *
 * `spaced`, `repeat` and `times` write what comes again, and `until(cue)` lets the rest wait for a cue. Where chance or
 * the heart decides, a cue answers with what comes next: `() => [400 * rng.attack.next(), bone(10, 3)]`.
 *
 * A bullet is a hitbox, marked in its metadata, with its picture as a child; see `Metadata` in
 * src/framework/battle/bullet.ts for whom it hits and how hard. It lives on the screen's coordinates, 320 x 240, also
 * when it is in the box.
 *
 * The enemy's turn around it: size the box, show the heart, run the pattern, and bring all back.
 *
 * ```ts
 * battler.resume(async () => {
 *   await standardSize({ x: 100, y: 65 });
 *   standardPos();
 *   rain();
 *   await battler.turnTimer(5000);
 *   await resetBox();
 * });
 * ```
 *
 * A timetable is awaited there in the place of `rain()` and of the timer.
 *
 * Pictures and sounds stand in the opponent's `assets`: a bullet whose picture is missing there hurts unseen. Under
 * `npm start` the developer panel names it.
 *
 * Randomness comes from `rng.attack` alone, so that a saved game goes on as it would have.
 */
export * from './alarm';
export * from './beetle-dance';
export * from './blast';
export * from './blasters';
export * from './bones';
export * from './box';
export { type Bullet, bulletSetup } from './bullets';
export * from './dummies';
export * from './fire';
export * from './impact';
export * from './places';
export * from './pond';
export * from './sequence';
export * from './spears';
export * from './tears';
export { type Cue, repeat, type Step, spaced, type Timetable, times, unfold, until } from './timetable';
export * from './trail';
export * from './turn';
