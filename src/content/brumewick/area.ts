// What Brumewick listens to.
import { loadLine } from '#engine/core';
import { trivia } from '#framework';
import { events, game } from '#game/core';
import { dressRoom } from './arrival';
import { brumewickText } from './text';

events.on('script', (name, key) => {
  if (name !== 'trivia' || !game.movement || !game.room.startsWith('s')) return undefined;
  const lines = brumewickText.a_brumewick.trivia;
  return trivia(...(lines[key as keyof typeof lines] ?? []));
});
events.on('teleport', (_, to) => dressRoom(to));

loadLine('BRUMEWICK AREA');
