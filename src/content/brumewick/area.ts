// What Brumewick listens to.
import { examine } from '#content/common/stage';
import { loadLine } from '#engine/core';
import { events, game } from '#game/core';
import { dressRoom } from './arrival';
import { brumewickText } from './text';

events.on('script', (name, key) => {
  if (name !== 'trivia' || !game.movement || !game.room.startsWith('s')) return undefined;
  return examine(brumewickText.a_brumewick.trivia, key);
});
events.on('teleport', (_, to) => dressRoom(to));

loadLine('BRUMEWICK AREA');
