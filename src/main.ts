// Loads the modules in their fixed order, then starts the boot.
import '#engine';
import '#game/records';
import '#game/translator';
import '#assets';
import '#game/core';
import '#game/save';
import '#framework';
import '#content/common';
import '#content/outlands';
import '#content/brumewick';
import '#content/foundry';
import '#content/halcyra';
import '#content/citadel';
// Lists what all areas have brought.
import '#devtools';
import '#languages';
import { start } from '#game/boot';

start();
