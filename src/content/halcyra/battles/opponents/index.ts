import { addOpponents } from '#content/common';
import { loadLine } from '#engine/core';
import { rg01, rg02 } from '../guards';
import { vexalon1 } from '../host';
import '../patterns';
import { zeffa } from '../zeffa';
import { blushwing } from './blushwing';
import { fulgrin } from './fulgrin';
import { zenthra } from './zenthra';

/** Whom Halcyra can bring to a battle. */
export const halcyraOpponents = addOpponents({ blushwing, fulgrin, rg01, rg02, vexalon1, zeffa, zenthra });

loadLine('HALCYRA OPPONENTS');
