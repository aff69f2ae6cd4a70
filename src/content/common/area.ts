// What happens in the game wherever the player is: the start, the companions, and what rooms ask for.
import { loadLine } from '#engine/core';
import { events } from '#game/core';
import { enterRoom } from './arrival';
import { commonScript } from './script';
import './start/overworld';
import './start/run';

events.on('script', commonScript);
events.on('teleport', enterRoom);

loadLine('COMMON AREA');
