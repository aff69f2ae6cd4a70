// How Vexalon's last show begins: it depends on who comes, and on whether they have come before.
import { content, inventories, music } from '#assets';
import { resetBox, spareFlee } from '#content/common';
import { KintarInventory } from '#engine/assets';
import { battler } from '#framework';
import { events, renderer, speech } from '#game/core';
import { ZorvaneGroup, ZorvaneOpponent } from '#game/records';
import { SAVE } from '#game/save';
import { halcyraText } from '../../text';
import { halcyraPatterns } from '../patterns';
import { vexalon2 } from '.';
import { retire } from './box';
import { switchColor } from './color';
import { fancyIntro, hangUp } from './entrance';
import { armoredOf, dancerOf } from './figure';
import { closeStage, goOnAir, openLive, openStage, playIn } from './live';
import { ShieldSign } from './shield';
import { stormAssets } from './storm';
import { showNotes } from './vars';
import { tellWish } from './wishes';

const text = halcyraText.b_opponent_vexalon2;

/** An empty first opponent, in the place that Vexalon had as the box. */
const vacancy = [new ZorvaneOpponent(), 0] as const;
const sparks = [content.ibbExTiny3, content.ibbExShine, content.asSparkle, content.asBell];

/** Begins with a turn without a choice: Vexalon speaks, and the menu opens. */
function greet(isReturn = true): void {
  showNotes(battler.volatile[1]).isReturn = isReturn;
  battler.alpha.value = 1;
  battler.targetOverride = 1;
  events.fire('choice', { type: 'none' });
}

function playGloves(): void {
  battler.status = text.statusX;
  void playIn(music.glovesIntro, music.gloves, (60 / 158) * 16);
}

const cableAssets = new KintarInventory(
  vexalon2.assets,
  content.amGloves,
  content.amGlovesFinal,
  content.amGlovesIntro,
  content.asGonerCharge,
);

/** The shield and what is left of it are seen from now on. */
function raiseShield(): void {
  const times = SAVE.flag.n.tavy_neo++;
  battler.status = () => text.status1(times);
  const sign = new ShieldSign();
  battler.volatile[0].container.metadata.ti = sign;
  battler.garbage.push(['menu', sign]);
  void sign.ex();
}

/** Vexalon steps aside to say something, before the fight. */
async function meetArmored(): Promise<void> {
  const figure = armoredOf(battler.volatile[0]);
  await renderer.pause(450);
  await switchColor(true);
  await figure.position.modulate(renderer, 600, figure.position.subtract(30, 0));
  speech.emoters.vexalon = figure;
  await battler.monster(false, { x: 180, y: 25 }, battler.bubbles.zimble, ...text.neointro);
  await figure.position.modulate(renderer, 600, figure.position.add(30, 0));
  await closeStage();
  raiseShield();
  await battler.resume();
}

export const finaleGroups = {
  /** The show on the killing route. */
  vexalon2: new ZorvaneGroup({
    assets: new KintarInventory(
      ...sparks,
      stormAssets,
      content.amArms,
      content.amArmsIntro,
      content.avSullimoop,
      content.ibcSullimoopBattleLookdeath,
      content.ibcSullimoopBattleLookdown,
      content.ibcSullimoopBattleLookforward,
      content.ibcTavrinCutscene2,
      content.ibcVexalonNeoArm1,
      content.ibcVexalonNeoArm2,
      content.ibcVexalonNeoBody,
      content.ibcVexalonNeoHead,
      content.ibcVexalonNeoLegs,
      content.ibcVexalonNeoWings,
      content.ibuOrangeSOUL,
    ),
    flee: false,
    opponents: [[vexalon2, { x: 160, y: 115 }]],
    init() {
      const [host] = battler.volatile;
      Object.assign(vexalon2, { df: 0, hp: 30_000 });
      host.hp = vexalon2.hp;
      void playIn(music.armsIntro, music.arms, 6.76);
      if (SAVE.flag.n.tavy_neo < 1) {
        openStage();
        void meetArmored();
        return false;
      }
      raiseShield();
      battler.SOUL.metadata.color = 'orange';
      return true;
    },
    async handler(choice) {
      if (spareFlee(choice)) return;
      if (!battler.alive.length) {
        battler.music?.stop();
        return;
      }
      const [host] = battler.volatile;
      const sign = host.container.metadata.ti;
      await battler.resume(async () => {
        void sign?.re();
        await halcyraPatterns.vexalon3(++showNotes(host).neoTurns);
        void sign?.ex();
        await resetBox(true);
        tellWish(showNotes(host));
      });
    },
  }),
  /** The show before an audience, for a player who has lost to Vexalon before, and needn't turn him round again. */
  vexalon3: new ZorvaneGroup({
    assets: new KintarInventory(...sparks, inventories.exMusicAssets),
    flee: false,
    handler: goOnAir,
    opponents: [vacancy, [vexalon2, { x: 160, y: 120 }]],
    init() {
      battler.SOUL.metadata.color = 'yellow';
      retire(battler.volatile[0]);
      openLive();
      greet();
      return false;
    },
  }),
  /** Vexalon hangs on cables, and comes on stage. */
  vexalon4: new ZorvaneGroup({
    assets: cableAssets,
    flee: false,
    handler: goOnAir,
    opponents: [vacancy],
    init() {
      battler.alpha.value = 0;
      retire(battler.volatile[0]);
      battler.SOUL.metadata.color = 'yellow';
      void fancyIntro().then(() => {
        battler.SOUL.alpha.value = 1;
        playGloves();
        greet(false);
      });
      return false;
    },
  }),
  /** The same again, and nobody has to introduce Vexalon. */
  vexalon5: new ZorvaneGroup({
    assets: cableAssets,
    flee: false,
    handler: goOnAir,
    opponents: [vacancy, [vexalon2, { x: 160, y: 120 }]],
    init() {
      battler.SOUL.metadata.color = 'yellow';
      const [first, host] = battler.volatile;
      retire(first);
      host.hp = vexalon2.hp = 400;
      hangUp(dancerOf(host));
      playGloves();
      greet();
      return false;
    },
  }),
};
