import { expect, test, vi } from 'vitest';
import '../areas';
import * as assets from '#assets';
import { moddingInterface } from '#boot/modding-interface';
import * as brumewick from '#content/brumewick';
import * as citadel from '#content/citadel';
import * as common from '#content/common';
import * as stage from '#content/common/stage';
import * as foundry from '#content/foundry';
import * as halcyra from '#content/halcyra';
import * as outlands from '#content/outlands';
import * as devtools from '#devtools';
import { mythwright } from '#engine';
import * as framework from '#framework';
import { game } from '#game/core';

/** What modifications have been promised by name, in addition to what the game's own modules call each other. */
const promised = {
  machines: 'baseDM bl dogtrigger easyLightning glitcher gpx gpy nrtSequenceSpecial pt trident',
  common: `bimmFight bimmTurn bullyEnding commonGroups commonOpponents commonPatterns commonShops genoDisplay
    instanceDestroy maddummyFaceHeader musicOverrides nerethDialogue nrtColors objectsByTag osbrBlaster osbrPattern
    strike talkerEngine unlockPuzzle walkHer`,
  outlands: `AWAKEN awakenSystem compat deltasystem epilogueTour exitscene morvCheck morvenaKillState morvenaOverride
    morvenaSpareState morvSV outlandsGroups outlandsOpponents outlandsPatterns outlandsScript outlandsShops
    outlandsStates outlandsTPE phase spawnBreakfast stalkerSetup`,
  brumewick: `active0S biodome biorooms comedy depower osbrickOverride saveBurlo scoreTier smallScreenRoll
    xtowerHighScores`,
  foundry: `alphaCheck beamcast chaseloop despawnDummy destroyHouse failPuzzle fexaSpear nrtSequence nrtStandard
    orvaldAssets passPuzzle pianosolutions pregenoAssets pulsetest pulsetestGenOver puzzleTarget redspear resetPhish
    stabbie stabbieHole sullimusic tibrPattern tintCalc updateSpooktunes yolkinAssets`,
  halcyra: `areaA fancyIntro flowersampler graphGen graphMetadata halcyraAOverlayMap halcyraBDarkMap halcyraBMap
    operaShow ratings rg selectVXO sounder spawnTessop switchColor tamselJetpack tamselJetpackOff tamselWaterJetpack
    tamselWaterJetpackOff treevis updateBadLizard useOld vxaLaserXA zeffaAntenna`,
  citadel: `approachCallRooms archiveBattle archiveGroup archiveOpponent areaC azActivateDogSword azActivateHyperBG
    azActivateSaveButton azAssets1 azAssets2 azAssets3 azAssets4 azAssets5 azAssets6 azAssets7 azBullyHitCount
    azClearFilters azEndLost azFilters azInitSetup azInstaResetBox azIsolateSaveButton azLoadInvAndHP azLostEffect
    azLostHandler azLostHandler1 azLostHandler2 azLostHandler3 azMusicDespair azMusicEmotion azMusicHyper
    azPreBullyScene azResetBattleMenu azReturnToOW azSaveInvAndHP azStatus azTurns azUpdateBullyMarker baseDM bl
    choicerooms citadelShops dogtrigger easyLightning faceTicker genRLD glitcher gpx gpy mad monologuer nrtCageSpecial
    nrtDirsSpecial nrtSequenceSpecial nrtTickerSpecial percussionMap pt resumeEnding sad trident unitTime waveMap`,
};

// Each part becomes a test of its own, with its key put in place of `%s`, so that a failure says
// which list is broken.
test.each(Object.entries(promised))('modifications reach what %s promises them', (_, names) => {
  // The lists wrap over several lines, so they are split at any run of whitespace. What is left
  // after the filter is the missing names, and comparing with an empty list prints them when the
  // test fails. A name counts only as an own property, even if its value is undefined.
  expect(names.split(/\s+/).filter(name => !Object.hasOwn(moddingInterface, name))).toEqual([]);
});

test('what takes the place of a scene is told what the area remembers of the room, and of the scene', async () => {
  const { areaA, game, halcyraScript, halcyraStates } = moddingInterface;
  // The spy sits on the area's own `scripts` object, so the call below reaches it only if the
  // scene is looked up there when it is called. The mocked return value keeps the real scene from
  // running.
  const scene = vi.spyOn(areaA.scripts, 'moonpie').mockReturnValue(undefined);
  game.room = 'a_plaza';
  await halcyraScript('moonpie', 'twice');
  const { rooms, scripts } = halcyraStates;
  // Comparing the whole list of calls also proves that the scene ran exactly once. The arguments
  // are compared by content and in order: room, scene, then whatever the caller passed on.
  expect(scene.mock.calls).toEqual([[rooms.a_plaza, (scripts as Record<string, object>).moonpie, 'twice']]);
});

test('fights are found by their keys', () => {
  const { groups, opponents, patterns } = moddingInterface;
  const memories = ['archive1', 'archive2', 'archive3', 'archive4', 'archive5'];
  // `arrayContaining` ignores order and further keys, so new fights don't break this, but a
  // renamed or removed key does.
  expect(Object.keys(groups)).toEqual(expect.arrayContaining([...memories, 'vexalon1', 'vexalon2', 'vexalon3']));
  expect(Object.keys(opponents)).toEqual(expect.arrayContaining([...memories, 'rg01', 'rg02', 'vexalon1', 'vexalon2']));
  expect(Object.keys(patterns)).toEqual(expect.arrayContaining([...memories, 'vexalon1', 'vexalon2', 'vexalon3']));
});

test('a scene that a modification brings gets what is remembered of the room and of itself', async () => {
  const { areaC, citadelScript, citadelStates } = citadel;
  const play = vi.fn();
  // The key is added after the area was created, so this fails if the scenes were copied at
  // creation.
  areaC.scripts.modded = play;
  game.room = 'c_start';
  await citadelScript('modded', 'once');
  expect(play).toHaveBeenCalledWith(citadelStates.rooms.c_start, citadelStates.scripts.modded, 'once');
});

test('no part hides what another one offers', () => {
  const parts = {
    assets,
    brumewick,
    citadel,
    common,
    devtools,
    foundry,
    framework,
    halcyra,
    mythwright,
    outlands,
    stage,
  };
  // Compares by identity. If two parts export different things as `x`, the interface can hold only
  // one, and the other is listed, for instance as `citadel.x`. A name the interface lacks is
  // listed too, while the same thing offered by two parts passes.
  const hidden = Object.entries(parts).flatMap(([part, offers]) =>
    Object.entries(offers)
      .filter(([name, thing]) => (moddingInterface as Record<string, unknown>)[name] !== thing)
      .map(([name]) => `${part}.${name}`),
  );
  expect(hidden).toEqual([]);
});
