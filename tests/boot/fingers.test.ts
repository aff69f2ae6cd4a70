/*
 * Plays on emulated phones and a tablet to show that the touch controls are enough, can be
 * reached, and stay as they were arranged. The first test plays from the start through a fight
 * with presses turned into touches, the second asks the page which element lies under chosen
 * points, and the third sends raw touches to drag a button in the editor. Each test opens its own
 * game, which is closed after it.
 */
import { afterAll, afterEach, expect, test } from 'vitest';
import { outcome } from '#game/story';
import { closeBrowser, type Game, LANGUAGE, openGame, openRun } from '../driver';
import { Traveler } from '../driver/traveler';

let game: Game;

afterEach(() => game.close());
afterAll(closeBrowser);

const upright = { width: 390, height: 844 };
const onItsSide = { width: 844, height: 390 };

/** From here on, whatever the driver presses is touched on the screen. */
const useFingers = () => game.page.evaluate("import('/tests/fixtures/fingers.ts').then(() => {})");

test('fingers are enough from the choice of a language to the end of the first fight', async () => {
  game = await openGame({ phone: upright, store: { [LANGUAGE]: '' } });
  await game.start();
  // This has to follow the start, since the fixture is loaded into the page that is open by then.
  await useFingers();
  await game.press('KeyZ');
  await game.ticks(130);
  await game.press('KeyZ');
  await game.until(({ atlas }) => atlas.target === 'frontEnd');
  await game.press('KeyZ');
  await game.until(({ game }) => game.input);
  await game.press('KeyZ', 'KeyZ');
  // A name of one letter.
  await game.press('KeyZ', 'ArrowUp', 'ArrowLeft', 'KeyZ', 'ArrowRight', 'KeyZ');
  await game.until(({ game }) => game.active);
  expect(await game.ask(({ SAVE }) => SAVE.data.s.name)).toBe('A');

  const child = new Traveler(game, 'kill');
  await child.enter('w_zimble');
  // The phone is turned in the middle of the run, so the controls have to go on working in the new
  // layout without a reload.
  await game.page.setViewportSize(onItsSide);
  await child.enter('w_entrance');
  await child.enter('w_lobby');
  await child.enter('w_tutorial');
  await child.reach({ place: { x: 150, y: 170 } });
  for (const y of [174, 254, 334]) await child.reach({ place: { x: 210, y } });
  await child.enter('w_dummy');
  // The third layout has arrows in place of the stick.
  await game.ask(({ frontEnder, SAVE }) => {
    // The index counts from zero, so 2 is the third layout. The flag is set first because the call
    // after it loads the layout.
    SAVE.flag.n.$option_mobileConfigIndex = 2;
    frontEnder.mobileLoadConfig();
  });
  await child.examine('outlands', 'dummy', 'dummybody');
  await child.meet();
  expect(await game.ask(({ game, SAVE }) => [game.movement, SAVE.data.n.state_wastelands_dummy])).toEqual([
    true,
    outcome.wastelands_dummy.struck,
  ]);
  expect(game.errors).toEqual([]);
});

test('on a tablet held upright every control can be reached, and a thumb beside the stick steers', async () => {
  game = await openRun({ n: { hp: 20 }, s: { name: 'Ode' } }, { phone: { width: 768, height: 1024 } });
  const missed = await game.ask(({ frontEnder, mobileJoystick, SAVE }) => {
    SAVE.flag.b.$option_mobileEnableMultiConfig = true;
    frontEnder.mobileLoadConfig();
    // Tells whether a touch at that share of the width and height would land on the element itself
    // and not on something above it. An element without width counts as hit, so controls that
    // aren't shown don't fail the test.
    const hits = (element: Element, share: number) => {
      const { height, left, top, width } = element.getBoundingClientRect();
      return width === 0 || document.elementFromPoint(left + share * width, top + share * height) === element;
    };
    const controls = [...document.querySelectorAll('#mobile-controller > * > *')];
    // Controls are tried at their middle. The stick's canvas is tried at a twentieth from its
    // upper left corner: at 200 pixels that is 10 in and 10 down, well beside the middle.
    return [controls.filter(control => !hits(control, 0.5)).length, Number(!hits(mobileJoystick.canvas, 0.05))];
  });
  expect(missed).toEqual([0, 0]);
});

test('a button that was dragged, nudged and enlarged is found where it was left', async () => {
  game = await openRun({ n: { hp: 20 }, s: { name: 'Ode' } }, { phone: onItsSide });
  const screen = await game.page.context().newCDPSession(game.page);
  // The first point puts the finger down, later ones move it, and the empty list at the end lifts
  // it. With a single point this is a tap.
  const drag = async (...points: [x: number, y: number][]) => {
    for (const [index, [x, y]] of points.entries())
      await screen.send('Input.dispatchTouchEvent', {
        type: index ? 'touchMove' : 'touchStart',
        touchPoints: [{ x, y }],
      });
    await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  };
  type Group = 'mobileFunctionKeys' | 'mobileEditConfirmKeys' | 'mobileEditArrowKeys' | 'mobileEditSizeKeys';
  // Gives the middle of a control, where a finger should land, and its width. The element stays in
  // the page; what comes back is plain numbers.
  const box = (group: Group, index: number) =>
    game.ask(
      (parts, { group, index }) => {
        const { x, y, width, height } = parts[group][index].element.getBoundingClientRect();
        return { x: x + width / 2, y: y + height / 2, width };
      },
      { group, index },
    );
  const tap = async (group: Group, index: number) => {
    const { x, y } = await box(group, index);
    await drag([x, y]);
    await game.ticks(1);
  };
  // Places of the keys within their groups. Right and more are both 2 because they belong to
  // different groups.
  const [confirm, reset, right, more] = [0, 1, 2, 2];

  await game.ask(({ sidebarrer }) => void sidebarrer.openSettings());
  await game.press('ArrowUp', 'ArrowRight', 'KeyZ', 'ArrowUp', 'KeyZ');
  for (let line = 0; line < 4; line++) await game.press('ArrowDown');
  await game.press('KeyZ');
  // The middle is read before anything is moved, and both drags begin there.
  const { x, y, width } = await box('mobileFunctionKeys', 1);
  await drag([x, y], [500, 200], [400, 150]);
  await tap('mobileEditConfirmKeys', reset);
  // This drag finds the button only if the reset has brought it back to where it was. It ends
  // elsewhere than the first, so the two can't be mistaken for each other.
  await drag([x, y], [500, 200], [600, 250]);
  await tap('mobileEditConfirmKeys', confirm);
  await tap('mobileEditArrowKeys', right);
  await tap('mobileEditConfirmKeys', confirm);
  await tap('mobileEditSizeKeys', more);
  await tap('mobileEditConfirmKeys', confirm);
  await tap('mobileEditConfirmKeys', confirm);
  await game.press('KeyX', 'KeyX', 'KeyX');
  const unit = onItsSide.height / 100;
  // On a screen 390 high a unit is 3.9 pixels. Nudged and enlarged once, the button should have
  // its middle 1.95 to the right of where it was dropped and be 3.9 wider, at the same height.
  const left = { x: 600 + unit / 2, y: 250, width: width + unit };
  const near = async () => {
    const found = await box('mobileFunctionKeys', 1);
    // Compares x, y and width in that order, with a tenth of a pixel to spare for rounding.
    return Object.entries(left).map(([side, value]) => Math.abs(found[side as keyof typeof left] - value) < 0.1);
  };
  expect(await near()).toEqual([true, true, true]);
  await game.reload(true);
  // The same check after the reload shows that the arrangement was stored and is applied again.
  expect(await near()).toEqual([true, true, true]);
  expect(game.errors).toEqual([]);
});
