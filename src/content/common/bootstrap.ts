// Makes the common content known to the game.
import { loadLine } from '#engine/core';
import { battler, phone, portraits, saver } from '#framework';
import { rooms, speech } from '#game/core';
import { translator } from '#game/translator';
import { contacts } from './phone';
import { faces } from './portraits';
import { commonRooms } from './rooms';
import { speakers } from './speech';
import { commonText } from './text';

// The keys are listed once, here, but each act's text is read only when its function is called, so
// a text replaced later still shows.
for (const act of Object.keys(commonText.b_act) as (keyof typeof commonText.b_act)[])
  battler.acts.register(act, () => commonText.b_act[act]);
// These calls run as the module is first imported; it exports nothing.
phone.register(contacts);
portraits.register(faces);
rooms.register(commonRooms);
saver.locations.register(commonText.s_save_common);
speech.presets.register(speakers);

translator.addText('common', commonText);

// Reached only if no registration above has thrown.
loadLine('COMMON BOOTSTRAP');
