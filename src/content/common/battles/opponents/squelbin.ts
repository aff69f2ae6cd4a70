import { content } from '#assets';
import { KintarInventory } from '#engine/assets';
import { KintarMath } from '#engine/core';
import { KintarSprite } from '#engine/scene';
import { battler, oops, world } from '#framework';
import { renderer } from '#game/core';
import { type BattleEntry, ZorvaneOpponent } from '#game/records';
import { SAVE } from '#game/save';
import { commonText } from '../../text';
import { enlighten } from '../epiphany';
import { bimmHandler, bimmReaction, bimmReactionBully } from '../party';

const text = commonText.b_opponent_squelbin;

interface Notes {
  /** It was slapped hard, and expects more. */
  afraid?: boolean;
}

const isHurt = (entry: BattleEntry) => battler.hurt.includes(entry);
const isAfraid = (entry: BattleEntry) => Boolean(entry.vars.afraid) || isHurt(entry);
/** A slap is hard from somebody who has done worse. */
const isSlappedHard = ({ hp, opponent }: BattleEntry) => world.meanie || hp < opponent.hp;

function check(entry: BattleEntry): string[] {
  if (world.hornkin) return text.act_check0;
  if (isHurt(entry)) return text.act_check4;
  if (entry.flirted) return text.act_check3;
  return entry.sparable ? text.act_check2 : text.act_check;
}

function slap(entry: BattleEntry): string[] {
  if (isAfraid(entry)) return text.act_slap3;
  return isSlappedHard(entry) ? text.act_slap2 : text.act_slap;
}

const figure = () => new KintarSprite({ anchor: { x: 0, y: 1 }, frames: [content.ibcSquelbin] });

/** A jelly that stops trembling when it is patted, or praised. */
export const squelbin = new ZorvaneOpponent({
  acts: [
    ['check', check],
    ['pat', () => text.act_imitate],
    ['slap', slap],
    ['flirt', () => text.act_flirt],
  ],
  assets: new KintarInventory(content.ibcSquelbin, content.ibbOctagon, content.ibbGelatin, content.asAppear),
  bullied: () => SAVE.data.b.bullied_squelbin,
  bully() {
    SAVE.data.b.bullied_squelbin = true;
    world.bully();
  },
  bullyable: true,
  exp: 3,
  flirted: () => SAVE.data.b.flirt_squelbin,
  g: 6,
  goodbye: figure,
  hp: 50,
  metadata: { automusic: true },
  name: () => text.name,
  /** It breathes. */
  sprite() {
    const jelly = figure();
    const start = renderer.time;
    jelly.on('tick', () => {
      jelly.scale.y = 0.9 + 0.1 * KintarMath.wave(((renderer.time - start) % 3000) / 3000);
    });
    return jelly;
  },
  handler: battler.opponentHandler<Notes>({
    bubble: ({ x, y }) => [{ x: x + 28, y: y - 54 }, battler.bubbles.dummy],
    defaultTalk: () => [text.idleTalk1, text.idleTalk2, text.idleTalk3],
    defaultStatus: () => [text.status2, text.status3, text.status4, text.status5],
    kill: () => world.kill(),
    act: {
      flirt(turn) {
        turn.volatile.flirted = SAVE.data.b.flirt_squelbin = true;
        turn.talk = text.sexyChat;
      },
      slap({ target, vars, volatile }) {
        if (isAfraid(volatile)) {
          oops();
          volatile.sparable = true;
          battler.spare(target);
        } else if (isSlappedHard(volatile)) {
          volatile.sparable = vars.afraid = true;
        }
      },
    },
    postact(turn, act) {
      if (act !== 'flirt' && act !== 'pat') return;
      SAVE.data.b.spared_squelbin = turn.pacify = true;
    },
    item: { epiphany: enlighten('squelbin', () => text.epiphany) },
    async postfight(turn) {
      if (turn.dead) await bimmReaction('squelbin');
    },
    async postchoice(turn) {
      if (turn.dead) return;
      const { alive, sparable } = turn.volatile;
      if (turn.choice.type === 'spare' && !alive && !sparable) await bimmReactionBully('squelbin');
      else await bimmHandler(turn, 'squelbin');
    },
    prestatus(turn) {
      if (isHurt(turn.volatile)) turn.status = () => text.perilStatus;
    },
  }),
});
