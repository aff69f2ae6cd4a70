// Vexalon as a box on a wheel. No blow kills him, he only answers.
import { content, inventories } from '#assets';
import { BoxRobot, commonOpponents, createOpponent, epiphany, robotOf, songAssets } from '#content/common';
import { KintarInventory } from '#engine/assets';
import { battler, bubbleTo } from '#framework';
import { SAVE } from '#game/save';
import { halcyraText } from '../../text';
import { boxActs, boxStatuses, isLastShow, playBox } from '../finale/box';
import { type Answer, goOn, vars } from './show';

/**
 * Defines the opponent whose menu choices drive the show. A choice first leaves a mark in the
 * shared vars, then postchoice reads it: on the last show everything goes to the finale's box,
 * otherwise Vexalon may reply and the next part of the show is played. Deep thoughts take a path
 * of their own, which clears the stage and restores it.
 */
const text = halcyraText.b_opponent_vexalon1;

/** What Vexalon has to say to the player's last choice, before the show goes on. */
async function reply({ dialogue, vars, volatile: entry }: Answer): Promise<void> {
  if (vars.checked) await dialogue(false, ...text.checkTalk);
  if (vars.attacked) await dialogue(false, ...text.attackTalk());
  // The entry and the save are marked together after the talk, so a second flirt gets no such
  // reply.
  if (vars.flirted && !entry.flirted) {
    await dialogue(false, ...text.flirtTalk);
    entry.flirted = SAVE.data.b.flirt_vexalon = true;
  }
  vars.checked = vars.attacked = vars.flirted = false;
}

/** Deep thoughts don't reach Vexalon. Meanwhile everything stands still, and is put back as it was. */
async function ponder(answer: Answer): Promise<void> {
  const { container } = answer.volatile;
  const robot = robotOf(answer.volatile);
  const guests = battler.overlay.children.filter(child => child !== container);
  const { arms, body, idealX, wobble } = robot;
  // This must be noted before epiphany runs, because before() overwrites each of these four
  // values.
  const before = { arms: arms.resources!, idealX, screen: body.index, wobble: wobble.value };
  answer.talk = [];
  await epiphany(answer, {
    immune: true,
    lines: text.epiphaNOPE,
    before() {
      robot.screen(0);
      robot.pose('hang');
      wobble.value = 0;
      // The place he heads for and the place where he stands are set together, so he doesn't have
      // to roll there.
      robot.idealX = container.position.x = 160;
      for (const { alpha } of guests) alpha.value = 0;
    },
    after() {
      robot.screen(before.screen);
      arms.use(before.arms);
      wobble.value = before.wobble;
      robot.idealX = container.position.x = before.idealX;
      for (const { alpha } of guests) alpha.value = 1;
    },
  });
}

export const vexalon1 = createOpponent({
  acts: () => [
    ['check', ({ vars }) => (vars.turns ? text.act_checkRules : text.act_check)],
    ['flirt', ({ vars }) => (vars.turns ? text.act_flirtLate : text.act_flirt)],
    ...(isLastShow() ? boxActs : []),
  ],
  assets: new KintarInventory(
    commonOpponents.maddummy.assets,
    content.ibcVexalonArmsBruh,
    content.ibcVexalonArmsNoticard,
    content.ibcVexalonArmsThonk,
    content.ibcVexalonArmsWelcome,
    content.ibcVexalonArmsWhatevs,
    content.ibcVexalonBody,
    content.ibcVexalonBodySOUL,
    content.ibcVexalonFlyawaymyroboticfriend,
    content.ibcVexalonRocket,
    content.ibcVexalonWheel,
    content.ibcQuavraBattleAgent,
    content.ibcQuavraBattleBack,
    content.ibcQuavraBattleFront,
    content.ibbBluelightning,
    content.ibbLightning,
    content.ibbTheMoves,
    content.ibuCyanReticle,
    content.ibuCyanSOUL,
    content.asBomb,
    content.asDrumroll,
    ...songAssets,
    content.asQuickelectroshock,
    content.asStab,
    content.asUpgrade,
    inventories.avVexalon,
    content.avTessop,
  ),
  df: 255,
  flirted: () => SAVE.data.b.flirt_vexalon,
  hp: 8000,
  name: () => text.name,
  sprite: entry => new BoxRobot(entry).body,
  answers: {
    vars,
    // At x = 55, where he stands aside, the bubble is at x = 90, to his right. In the middle, at
    // 160, it is at 12, to his left.
    bubble: ({ x }) =>
      x < 100
        ? [{ x: x + 35, y: 40 }, battler.bubbles.zimble]
        : // Over his outstretched hand.
          [{ x: x - 148, y: 1 }, bubbleTo({ x: 122, y: 45 })],
    async fight({ vars, volatile: entry }) {
      vars.attacked = true;
      return battler.attack(entry, { operation: 'add', power: 0 });
    },
    act: {
      check({ vars }) {
        vars.checked = true;
      },
      flirt({ vars }) {
        vars.flirted = true;
      },
    },
    defaultStatus: () => (isLastShow() ? boxStatuses : []),
    item: { epiphany: ponder },
    async postchoice(answer) {
      // The finale replaces both the reply and the round, so goOn doesn't advance the turns here.
      if (isLastShow()) return playBox(answer);
      // The turns are 0 until the demonstration is over, so he replies to the first choice alone.
      if (answer.vars.turns < 1) await reply(answer);
      await goOn(answer);
    },
  },
});
