// What happens in the two streets of the town, and how Bimm is met there.
import { epilogueOverride } from '#content/common';
import { fillOut, held, type Scenes, say, thinOut, walkRoute } from '#content/common/stage';
import { isRescue, isVexalonOffAir } from '#content/common/story/run';
import { choicer, instance, player, teleport, world } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { brumewickStates } from '../../states';
import { brumewickText } from '../../text';
import { kidBody, pushOut } from './kid';

const text = brumewickText.a_brumewick;

const COOLDOWN = 1000;

/** The player runs into Bimm, or finds him out of breath. Just after a talk he runs past. */
async function talkToKid(): Promise<void> {
  const kid = kidBody();
  if (!kid || (kid.metadata.barrier && pushOut(kid)) || !game.movement) return;
  const memory = brumewickStates.script('bimmTalk');
  const { wait } = kid.metadata;
  if (!wait && renderer.time < (memory.cooldown ?? 0)) return;
  kid.metadata.pause = true;
  await say(...(wait ? text.bimm2() : text.bimm1()));
  kid.metadata.pause = false;
  memory.cooldown = renderer.time + COOLDOWN;
}

/**
 * The police leave a key where only a player behind their house can see it. As long as anybody is about, it stays
 * there.
 */
function searchStation(): Promise<void> {
  const isBehind = player.face === 'down';
  if (!epilogueOverride(world.population < 4)) return say(...(isBehind ? text.policeKey() : text.police()));
  if (!isBehind) return say(...text.gonezo());
  const { b } = SAVE.data;
  const isFound = b.s_state_capstation;
  b.s_state_capstation = true;
  return say(...(isFound ? text.capstation2 : text.capstation1));
}

/** The streets meet in two places, one right below the other. */
const passages = { s_town1: ['s_town2', 'down', 20], s_town2: ['s_town1', 'up', 360] } as const;

/** Takes the player to the same place of the other street. */
async function swapStreets(): Promise<void> {
  const [street, face, y] = passages[game.room as keyof typeof passages];
  await teleport(street, face, player.x, y, world);
}

const padHere = () => instance('main', 'teleportpad')!.object;

/** The player steps onto the pad and is gone. */
async function stepOn(): Promise<void> {
  const { x, y } = padHere().position;
  const isBeside = Math.abs(player.x - x) > 5;
  await walkRoute(player, 3, player.x > x ? `left ${x}` : `right ${x}`);
  player.position.x = x;
  player.face = 'up';
  if (isBeside) await renderer.pause(450);
  player.priority.value = y + 1;
  await player.walk(renderer, 1, { y: y - 11 });
  await renderer.pause(300);
  await thinOut(player);
}

/** The player comes back on the other pad, and steps down. */
async function stepOff(): Promise<void> {
  const { x, y } = padHere().position;
  player.priority.value = y + 1;
  player.position.set(x, y - 11);
  player.face = 'up';
  await renderer.pause(450);
  await fillOut(player);
  await renderer.pause(300);
  await player.walk(renderer, 1, { y: y + 11 });
  player.priority.value = 0;
}

const ridePad = held(async () => {
  if (player.face !== 'up') return;
  if (isRescue() || isVexalonOffAir()) return say(...text.noteleport);
  await stepOn();
  await swapStreets();
  await stepOff();
});

const openMailbox = held(async () => {
  const { osbrmail1, osbrmail2, osbrmail3 } = text.objinter;
  await say(...osbrmail1());
  if (!isRescue()) await say(...(choicer.result === 0 ? osbrmail2() : osbrmail3));
});

export const streets = {
  bimmTalk: talkToKid,
  capstation: held(searchStation),
  // The rabbit who lives there stands before the door.
  house: held(() => (instance('main', 't_rabbit') ? undefined : say(...text.houz()))),
  housebloc: held(() => say(...text.housebloc())),
  osbrmail: openMailbox,
  teleportpad: ridePad,
  townswap: swapStreets,
} satisfies Scenes;
