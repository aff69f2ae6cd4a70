// A machine turns the road upside down, for a player who has its remote from Gribb. What was the ceiling is the floor
// now.
import { sounds } from '#assets';
import { characters } from '#content/common';
import { lookAway, say } from '#content/common/stage';
import { isOver } from '#content/common/story/run';
import type { PlainPoint } from '#engine/core';
import type { CharacterPreset } from '#engine/scene';
import { character, instance, player } from '#framework';
import { game, renderer, rooms } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { aussieregion } from '../../stage';
import { brumewickText } from '../../text';

const text = brumewickText.a_brumewick;

/** Where the two halves of the machine stand. */
const [floor, ceiling, column] = [380, 200, 415];

export async function useInverter(): Promise<void> {
  if (!SAVE.data.b.inverter_key) return say(...text.gravo1());
  if (isOver()) return say(...text.gravo3());
  return player.metadata.reverse ? fallDown() : fallUp();
}

/** The player turns around their middle (0) in the air, and stands on their feet (1) otherwise. */
function holdBy(anchor: 0 | 1): void {
  player.anchor.y = anchor;
  for (const sprite of Object.values(player.sprites)) sprite.anchor.y = anchor;
}

async function stepOnPlate(y: number): Promise<void> {
  const isFar = Math.abs(player.x - column) > 5;
  await player.walk(renderer, 3, { x: column });
  if (isFar) await renderer.pause(450);
  player.priority.value = floor + 1;
  await player.walk(renderer, 1, { y });
  await renderer.pause(300);
}

/** Turns the player over on their way through the air: past the end, back, and still. */
async function turnOver(from: number, past: number, back: number, end: number): Promise<void> {
  await player.rotation.modulate(renderer, 1100, from, from, from, past);
  await player.rotation.modulate(renderer, 250, back);
  await player.rotation.modulate(renderer, 100, end);
}

/** Flies to a height, fast at first. */
const fly = (goal: number): Promise<void> => {
  const { x, y } = player.position;
  return player.position.modulate(renderer, 1750, { x, y }, { x, y }, ...Array(3).fill({ x, y: goal }));
};

/** Steps off the plate, and shows their face even where that is a step backwards. */
async function stepOff(y: number): Promise<void> {
  player.puppet = true;
  player.face = 'down';
  player.sprite.enable(15);
  await player.position.step(renderer, 1, { y });
  player.sprite.reset();
  player.puppet = false;
}

async function fallUp(): Promise<void> {
  const { b, n } = SAVE.data;
  await stepOnPlate(floor - 11);
  if (!b.s_state_inverter) {
    b.s_state_inverter = true;
    await say(...text.gravo2);
  }
  const host = n.state_brumewick_trashprogress < outcome.brumewick_trashprogress.hunting ? hangGribb() : undefined;
  sounds.equip.instance(renderer).rate.value = 1.25;
  player.position.y -= 15;
  holdBy(0);
  const flight = fly(ceiling + 26).then(() => {
    player.position.y -= 15;
    holdBy(1);
  });
  void renderer.pause(150).then(() => turnOver(0, 185, 178, 180));
  await renderer.pause(500);
  await lookAway(async camera => {
    const [min, max] = renderer.region;
    renderer.region = [{ ...min, y: -Infinity }, max];
    await Promise.all([flight, camera.look(1000, { y: 120 }).then(() => renderer.pause(500))]);
    await stepOff(ceiling - 3);
  });
  aussieregion();
  player.metadata.reverse = true;
  if (host) await beShownAround(host);
}

async function fallDown(): Promise<void> {
  player.metadata.reverse = false;
  await stepOnPlate(ceiling + 11);
  sounds.equip.instance(renderer).rate.value = 1.25;
  player.position.y += 15;
  holdBy(0);
  const [min, max] = rooms.of('s_gribb').region as [PlainPoint, PlainPoint];
  const flight = renderer
    .pause(350)
    .then(() => fly(floor - 26))
    .then(() => {
      player.position.y += 15;
      holdBy(1);
    });
  void turnOver(180, -5, 2, 0);
  await renderer.pause(500);
  await lookAway(async camera => {
    const [low, high] = renderer.region;
    renderer.region = [low, { ...high, y: max.y }];
    await Promise.all([flight, camera.look(1000, { y: min.y }, { y: min.y }).then(() => renderer.pause(500))]);
    await stepOff(floor + 3);
  });
  player.priority.value = 0;
  renderer.region = [min, max];
}

type Side = CharacterPreset['talk'];

/** For somebody upside down, the pictures for left and right are exchanged. */
const mirrored = ({ down, left, right, up }: Side): Side => ({ down, left: right, right: left, up });

/** Puts Gribb on the ceiling, upside down. */
function hangGribb() {
  const { talk, walk } = characters.gribb;
  const gribb = character('gribb', { talk: mirrored(talk), walk: mirrored(walk) }, { x: 500, y: ceiling - 3 }, 'left', {
    priority: 999,
    rotation: 180,
  });
  return gribb.on('tick', () => gribb.alpha.set(game.room === 's_gribb' ? 1 : 0));
}

/** Gribb shows what there is, and goes to stand beside it. */
async function beShownAround(gribb: ReturnType<typeof hangGribb>): Promise<void> {
  // Upside down, that is to the right.
  player.face = 'left';
  await say(...text.aussie());
  await gribb.walk(renderer, 3, { x: 560 }, { y: 125 });
  gribb.face = 'down';
  await renderer.pause(1000);
  await say(...text.aussie());
  SAVE.data.n.state_brumewick_trashprogress = outcome.brumewick_trashprogress.hunting;
  await gribb.walk(renderer, 3, { x: 590 });
  player.face = 'down';
  renderer.detach('main', gribb);
  instance('main', 'aussiegribb')?.object.alpha.set(1);
}
