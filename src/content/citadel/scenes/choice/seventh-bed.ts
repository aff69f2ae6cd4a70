// The player has said yes. Orvald walks ahead to the seventh bed.
import { sounds } from '#assets';
import { characters } from '#content/common';
import { blackout, farAboveBox, pictureWith, sayAbove, sayBelow, wait, whiteout } from '#content/common/stage';
import { character, notifier, player, teleport, world } from '#framework';
import { game, renderer, rooms } from '#game/core';
import { SAVE } from '#game/save';
import { citadelStates } from '../../states';
import { citadelText } from '../../text';
import { meetSleepers } from '../archive';
import { fallAsleep } from '../archive/way-out';

const text = citadelText.a_citadel.story;

/** What the terminal says to each key: four alike, and one that means yes. */
const beeps: readonly (readonly [pause: number, rate: number])[] = [
  [450, 1.2],
  [350, 1.2],
  [350, 1.2],
  [650, 1.6],
];

/** Whoever walks behind Orvald can't be seen, so the player keeps beside him. */
const BESIDE = { road: 58, lab: 212 };

async function walkToLab() {
  await teleport('c_road3', 'down', 40, 10, world);
  game.camera = player;
  const king = character('orvald', characters.orvald, { x: 40, y: 55 }, 'down');
  // Not awaited yet: Orvald walks on and fades out at the end of the road while the player follows
  // and the words are spoken.
  const leaving = king.walk(renderer, 3, { y: 1270 }).then(() => king.alpha.modulate(renderer, 300, 0));
  await Promise.all([
    // His horns stay below the player's feet.
    wait(300).then(() => player.walk(renderer, 3, { x: BESIDE.road }, { y: 1270 })),
    wait(1650).then(() => sayAbove(...text.choice2d)),
  ]);
  // With the count back at zero, Orvald's question would be asked in its long first form again.
  SAVE.data.n.state_citadel_refuse = 0;
  await teleport('c_bastion', 'down', 170, 110, world);
  // The fade has to be over before alpha is set to 1, or it would go on making Orvald invisible in
  // the new room.
  await leaving;
  king.alpha.value = 1;
  king.position.set(170, 140);
  king.face = 'down';
  return king;
}

/** Where Tessop stands at the terminal, which is seen above the words while she speaks. */
const TERMINAL = 210;
const hearTessop = (lines: string[]) => farAboveBox(() => sayBelow(...lines), TERMINAL);

export async function lieDown(): Promise<void> {
  // Loading begins long before it is needed. It is awaited under the white further down, just
  // before the player is moved there.
  const archive = rooms.of('c_archive_start').preload.load();
  const king = await walkToLab();
  await Promise.all([player.walk(renderer, 3, { x: BESIDE.lab }), wait(2000)]);
  king.face = 'right';
  await sayBelow(...text.choice3a);
  await wait(2000);
  king.face = 'left';
  await sayBelow(...text.choice4a);
  const { tessop } = citadelStates.room('c_bastion');
  // Tessop may be missing from the room's state. Then the sign above her and her turning are
  // skipped, but her lines are still spoken.
  if (tessop) await notifier(tessop);
  await hearTessop(text.choice4b);
  // The pause comes before its beep, so the four sound 450, 800, 1150 and 1800 ms after the loop
  // begins, the last one higher.
  for (const [pause, rate] of beeps) {
    await wait(pause);
    sounds.menu.instance(renderer).rate.value = rate;
  }
  await wait(1650);
  if (tessop) tessop.face = 'right';
  player.face = 'left';
  await hearTessop(text.choice5);

  // The player vanishes and both pictures change while the screen is dark, so that nobody sees the
  // switch. From here until the whiteout the player is present but invisible.
  await blackout({ fall: 1000, rise: 1000 }, () => {
    player.alpha.value = 0;
    king.face = 'right';
    const bed = pictureWith('yourBastion');
    const terminal = pictureWith('bastionTerminal');
    if (bed) bed.index = 7;
    if (terminal) terminal.index = 1;
    return wait(1000);
  });
  await wait(1250);
  await sayBelow(...text.choice6a);
  await wait(850);
  await king.walk(renderer, 3, { y: 150 }, { x: 245 });
  await sayBelow(...text.choice6b);
  king.face = 'down';
  // These lines are spoken only while the `oops` flag isn't set.
  if (!SAVE.data.b.oops) {
    await wait(1250);
    await sayBelow(...text.choice7);
  }
  const cymbal = sounds.cymbal.instance(renderer);
  // The order matters: the cover turns from white to black, Orvald leaves the scene, and the
  // player becomes visible again before fallAsleep puts them in the archive. fallAsleep also sets
  // their items, armor and weapon aside, so it must run once only. The sleepers are met when the
  // whiteout is through.
  await whiteout({ rise: 5000 }, async cover => {
    cymbal.stop();
    cover.fill = 0;
    renderer.detach('main', king);
    player.alpha.value = 1;
    await archive;
    await fallAsleep();
  });
  await meetSleepers();
}
