import { events, rooms } from '#game/core';

/** Where Gribb is, his tune plays, for as long as the player stays. */
export async function playGribbsTune(): Promise<void> {
  const { score } = rooms.of('f_gribb');
  const usual = score.music;
  score.music = 'muscle';
  await events.on('teleport-start');
  await events.on('teleport');
  score.music = usual;
}
