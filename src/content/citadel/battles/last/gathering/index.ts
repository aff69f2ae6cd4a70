// The field stands in the way, behind Orvald, and a player who strikes it long enough isn't alone anymore.
import { content, inventories, music } from '#assets';
import { edgeHud } from '#content/common';
import { KintarInventory } from '#engine/assets';
import { FEET, KintarSprite } from '#engine/scene';
import { battler, battleScreens, type OpponentAnswer, type StatusLines } from '#framework';
import { events, renderer } from '#game/core';
import { ZorvaneGroup, ZorvaneOpponent } from '#game/records';
import { SAVE } from '#game/save';
import { trueEnding } from '#game/story';
import { barrierGraphics, barrierPower, hum } from '../../../stage';
import { citadelText } from '../../../text';
import { gather } from './gather';
import { BLOWS, type Notes, STRENGTH, strike } from './strike';

const text = citadelText.b_opponent_final;

/** After so many turns without a blow the player is told more clearly. */
const PATIENCE = 9;

/** What the menu tells after so many blows. */
const status =
  ({ vars: { hits } }: OpponentAnswer<Notes>): StatusLines =>
  () => {
    if (hits === 0) return text.status1();
    return [...text.status2, ...text.status3, ...text.status4, ...text.status5].slice(hits - 1, hits);
  };

async function endTurn({ vars }: OpponentAnswer<Notes>): Promise<void> {
  if (vars.hits >= BLOWS) {
    await gather(vars.hum);
    return;
  }
  if (!vars.struck && ++vars.idle >= PATIENCE) battler.status = () => text.status1x;
  vars.struck = false;
  await battler.resume();
}

export const field = new ZorvaneOpponent({
  acts: [['check', text.act_check]],
  assets: new KintarInventory(
    inventories.idcOrvald,
    content.amOrvald,
    content.asCymbal,
    content.asSuperstrike,
    content.avOrvald,
    content.avTavrin,
    content.avTessop,
    content.ibTerrace,
    content.ibcOrvaldStatic,
    content.ibcTavrinCutscene1full,
    content.ibcTessopBody,
    content.ibcTessopHead,
  ),
  // The field has no figure of its own, only a backdrop. This invisible sprite tells where a blow lands.
  goodbye: () => new KintarSprite({ anchor: FEET, metadata: { size: { y: 80 } } }),
  handler: battler.opponentHandler<Notes>({
    defaultStatus: status,
    fight: strike,
    poststatus: endTurn,
    vars: { hits: 0, idle: 0, struck: false },
  }),
  hp: STRENGTH,
  metadata: { noEpiphany: true, nootexempt: true },
  name: () => text.name,
  safe: true,
});

/** Where Orvald's song gets going. */
const UPBEAT = 0.96;

/** Opens the menu before the field, or goes on with whatever had come of it. */
function begin(): boolean {
  const { ground } = battleScreens.full;
  ground.attach(barrierGraphics);
  edgeHud();
  void events.on('battle-exit').then(() => {
    ground.detach(barrierGraphics);
    barrierPower.value = renderer.shake.value = 0;
  });
  if (SAVE.flag.n.pacifist_marker >= trueEnding.gathered) {
    void events.on('battle').then(() => gather());
    return false;
  }
  barrierGraphics.alpha.value = 1;
  battler.music = music.ORVALD.instance(renderer, UPBEAT);
  battler.status = () => text.status0;
  const sound = hum();
  sound.sound.gain.value = 0;
  (battler.volatile[0].vars as Notes).hum = sound;
  return true;
}

export const gatheringGroup = new ZorvaneGroup({
  assets: new KintarInventory(content.asDeeploop2),
  flee: false,
  init: begin,
  opponents: [[field, { x: 160, y: 120 }]],
});
