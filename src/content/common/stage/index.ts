// What the scenes of every area are made of.
//
//   scene      a scene keeps the player still while it is played: `held` for one that they start, `still` for one that
//              begins as they come in
//   clear-absent  takes those out of a room who have a reason not to be there
//   comes-to   waits for the player to come somewhere
//   say        words in a box that hides nobody; `sayAs` moves the mouth of whoever says them
//   face-to-face  lets two who talk look at each other
//   hop        somebody hops
//   mark-speaker  shows who has the word, where many speak
//   at-cues    lets things happen at the cues in what is said
//   look-away  lets the camera leave the player, and go back to them
//   slide      the player takes a step without turning
//   while-told  shows something for as long as a talk is about it, such as a `smallLight` for somebody in the dark
//   blackout   changes something behind a dark screen, or a white one
//   walk-route  lets somebody walk, as in `walkRoute(bimm, 3, 'up 80', 'left 20')`; `walkOff` lets them go for good
//   tags       finds things by the tags that the rooms give them, and their pictures
//   doors      where doors lead that a scene opens
//   things     what those do that a scene brings along: `plays` and `says`, which each area has in `stage/things`
//   songs      pieces that begin and end softly; `hush` silences whatever plays until something is over
//   shop       a shop from its wares and words; `sell` is for a single thing
//
// All time is the renderer's, so a scene waits with `renderer.pause` and `renderer.when`.
export { atCues, type Cues, turn } from './at-cues';
export { behind } from './behind';
export { blackout, flashTimes, whiteout } from './blackout';
export { blink } from './blink';
export { bringUp, endCall, isDeadZone, quickCall, topic } from './calls';
export { depower, unlockPuzzle } from './checkpoint';
export { type Absences, clearAbsent, once } from './clear-absent';
export { comedy } from './comedy';
export { comesTo } from './comes-to';
export { type Area, createArea } from './create-area';
export { currentMusic, holdMusic, hush, startEpilogue } from './current-music';
export { lookInBox } from './dimensional-box';
export { type Door, doors } from './doors';
export { Escort } from './escort';
export { examine } from './examine';
export { faceToFace, lookAt, lookRound, turnInTalks } from './face-to-face';
export { putOn, takeGear } from './gear';
export { crawlBehindFire } from './hideaway';
export { hop } from './hop';
export { inTheDark } from './in-the-dark';
export { handsFull, receive } from './items';
export { fadeAway, walkOff } from './leave';
export { endLegend } from './legend';
export { aboveBox, belowBox, beyondEdge, type Camera, farAboveBox, lookAway } from './look-away';
export { lieStill, stretchOut, VISION } from './lying-still';
export { markSpeakers, markTurns } from './mark-speaker';
export { hangMirror, type Mirror, reflectFriend } from './mirror';
export { spendNight, wakeRested } from './night';
export { announceWay } from './pathway';
export { runTo } from './run-to';
export { holdBack, saveEnding } from './save-ending';
export { say, sayAbove, sayBelow } from './say';
export { type Arrivals, held, type Scene, type Scenes, together } from './scene';
export { sell } from './sell';
export { type Counter, keepShop, keepShopWith, type Shops, type ShopVoice, type ShopWords } from './shop';
export { skipPuzzle } from './skip-puzzle';
export { slide, stepFromDoor } from './slide';
export { smallLight } from './small-light';
export { endWithRoom, fadeIn, fadeOut } from './songs';
export { Spotlight } from './spotlight';
export { AreaStates } from './states';
export { afterBattle, still } from './still';
export { ground, instanceDestroy, objectsByTag, pictureOf, pictureWith, tagged } from './tags';
export { sayAs, sayBelowAs, talkerEngine, talkInTurn, talkTo, talkWith } from './talker';
export { thingsIn } from './things';
export { tripper } from './trip';
export { fillOut, thinOut, vanish } from './vanish';
export { wait } from './wait';
export { walkHer } from './walk-her';
export { type Leg, walkRoute } from './walk-route';
export { lineRead, whileTold } from './while-told';
export { rgHeaders, talkWobbling } from './wobble';
