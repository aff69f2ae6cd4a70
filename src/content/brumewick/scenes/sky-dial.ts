// By the second board of chips stands a dial for the sky. It works, as long as somebody stands beside it.
import { sounds } from '#assets';
import { examine, held, type Scenes, say } from '#content/common/stage';
import { choicer, world } from '#framework';
import { events, game, renderer, rooms } from '#game/core';
import { SAVE } from '#game/save';
import { setGlow } from '../stage/sky';
import { brumewickText } from '../text';

const text = brumewickText.a_brumewick;

/** The color of the sky, and of the ground under it, in the order of the answers. */
const settings = [
  { name: 'morning', sky: 0xffe0a0, ground: 0xffecc8 },
  { name: 'noon', sky: 0xffffff, ground: 0xffffff },
  { name: 'evening', sky: 0xff8050, ground: 0xffb49c },
  { name: 'night', sky: 0x283468, ground: 0x7484cc },
] as const;

async function turnDial(): Promise<void> {
  await examine(text.trivia, 's_puzzle2_dial');
  if (world.genocide || world.population < 6 || SAVE.data.b.svr) return;
  game.movement = false;
  await say(...text.skydial.ask());
  const { ground, name, sky } = settings[choicer.result];
  const road = rooms.of(game.room).layers.below![0];
  sounds.indicator.instance(renderer);
  setGlow(sky);
  road.tint = ground;
  // It creeps back as soon as nobody looks.
  events.on('teleport').then(() => {
    setGlow();
    road.tint = undefined;
  });
  await renderer.pause(850);
  await say(...text.skydial[name]);
}

export const skyDial: Scenes = { skydial: held(turnDial) };
