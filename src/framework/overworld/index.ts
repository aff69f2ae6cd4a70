export { choicer, choicerText } from './dialogue/choicer';
export {
  autoNav,
  type DialogueBox,
  dialogue,
  dialogue_primitive,
  dialogueSession,
  header,
  trivia,
} from './dialogue/dialogue';
export { dialogueObjects } from './dialogue/dialogue-box';
export { pseudoHeaderer } from './dialogue/headers';
export { type Pager, pager } from './dialogue/pager';
export { portraits } from './dialogue/portraits';
export { hurry, skipLine } from './dialogue/reading';
export { selectElement } from './dialogue/select-element';

export { displayTime } from './effects/display-time';
export { elevate } from './effects/elevate';
export { heal } from './effects/heal';
export { heightOf, notifier } from './effects/notifier';
export { deAllB, dropShake, keepActive, ultimaFacer } from './effects/objects';
export { quickshadow, type ShadowOptions } from './effects/quickshadow';
export { rand_rad } from './effects/rand-rad';
export { autozoom, fader, shake } from './effects/screen';
export { disengageDelay, engageDelay, epilogue } from './effects/sound';
export { waterpour } from './effects/waterpour';
export { distanceGravity, sawWaver, sineWaver } from './effects/waves';

export { directionalInput } from './player/directional-input';
export { keyState } from './player/key-state';
export { player } from './player/player';
export { type Footprint, tracker } from './player/tracker';
export { activate, interactionCheck } from './player/triggers';

export { backSprite } from './rooms/back-sprite';
export { character, fetchCharacters } from './rooms/characters';
export { easyRoom, easyRooms } from './rooms/easy-room';
export { instance, instances, type RoomInstance, type TalkFinder, talkFinder } from './rooms/instances';
export { type ByRoom, forRoom, type RoomKey, type RoomKeys } from './rooms/room-keys';
export type { RoomObject, RoomRecord } from './rooms/room-record';

export { type KeyItem, keyring, type PhoneContact, phone } from './run/contacts';
export { antifreeze } from './run/real-clock';
export { type SaveLocation, saver } from './run/saver';

export { oops } from './story/oops';
export { antiAteThreshold, ateThreshold, outlandsKills } from './story/population';
export { roomKills } from './story/room-kills';
export { type RoomReaction, roomReaction } from './story/room-reaction';
export { iFancyYourVilliany, resetThreshold } from './story/villainy';
export { postSIGMA, world } from './story/world';

export { fastAssets } from './travel/fast-assets';
export { quickresume, type ResumeOptions, resume } from './travel/room-music';
export { type TeleportOptions, teleport } from './travel/teleport';
export { teleporter } from './travel/teleporter';
export { temporary } from './travel/temporary';
export { ultraPosition } from './travel/ultra-position';
