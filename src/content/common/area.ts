// What happens in the game wherever the player is: the start, the companions, and what rooms ask for.
import { loadLine } from '#engine/core';
import './arrival';
import './script';
import './start/overworld';
import './start/run';

loadLine('COMMON AREA');
