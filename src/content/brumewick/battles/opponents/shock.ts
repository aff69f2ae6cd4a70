// Gribb and the picture of Orvald, who can't be fought, on a road that has been emptied.
import { GlitchFilter } from 'pixi-filters';
import { content, inventories, music } from '#assets';
import { createOpponent, Head } from '#content/common';
import { KintarInventory } from '#engine/assets';
import { KintarValue } from '#engine/core';
import { FEET, KintarAnimation } from '#engine/scene';
import { battler } from '#framework';
import { events, renderer } from '#game/core';
import { type BattleEntry, ZorvaneOpponent } from '#game/records';
import { SAVE } from '#game/save';
import { brumewickText } from '../../text';

const text = brumewickText.b_opponent_shockorvald;

/** Gribb, who has come back from his break. The scene of it shows how he is. */
export const shockgribb = new ZorvaneOpponent({
  dramatic: true,
  hp: 1,
  sprite: () => new KintarAnimation({ anchor: FEET, resources: content.ibcGribbDeath }),
});

/** Orvald's picture, whose body hardly moves and whose face does. */
class Apparition extends KintarAnimation {
  readonly head = new Head('orvaldCutscene1', { y: -92.5 });

  constructor() {
    super({ anchor: FEET, resources: content.ibcOrvaldStatic });
    this.attach(this.head);
  }
}

const say = (entry: BattleEntry, lines: string[]) =>
  entry.figureAs(Apparition).head.say({ x: 220, y: 10 }, 'sullimoop', lines);

/** Orvald speaks first, and only then the menu opens. */
export async function appear(): Promise<void> {
  battler.SOUL.alpha.value = 0;
  await events.on('battle');
  await renderer.pause(1000);
  await say(battler.volatile[0], text.idleText1);
  battler.music = music.shock.instance(renderer);
  battler.status = () => text.status1;
  await battler.resume();
}

/** The picture tears, and comes together again. */
async function glitch({ container }: BattleEntry, strength: number): Promise<void> {
  battler.music?.stop();
  const filter = new GlitchFilter({ offset: 0, slices: 20 });
  const offset = new KintarValue((SAVE.flag.b.$option_epilepsy ? 10 : 20) * strength);
  const tear = () => {
    filter.offset = offset.value;
    filter.refresh();
  };
  container.area = renderer.area;
  container.filters = [filter];
  renderer.on('tick', tear);
  await offset.modulate(renderer, 1000, 3 * strength, strength);
  await offset.modulate(renderer, 1000, strength, 0, 0);
  renderer.off('tick', tear);
  container.filters = [];
  filter.destroy();
}

/** Whatever touches the picture makes it tear, and ends the fight. */
async function disturb(entry: BattleEntry, strength: number, deed: Promise<unknown>): Promise<void> {
  await Promise.all([glitch(entry, strength), deed]);
  SAVE.flag.n.ga_tavrin30x++;
  await battler.alpha.modulate(renderer, 1000, 0);
  await renderer.pause(1000);
  await say(entry, text.miss);
  events.fire('exit');
}

const foods: ReadonlySet<string> = new Set(['pie', 'pie2', 'pie3', 'pie4', 'snails']);

/** Orvald can't come, and so he sends a picture. Nothing that is meant for him reaches it. */
export const shockorvald = createOpponent({
  acts: [
    ['check', () => text.act_check],
    ['hug', () => text.act_hug],
  ],
  // Its head is one of his faces, which nobody else may have brought along.
  assets: new KintarInventory(content.ibcOrvaldStatic, inventories.idcOrvald, content.avOrvald),
  ghost: true,
  hp: 1,
  metadata: { reactSpanner: true },
  name: () => text.name,
  sprite: () => new Apparition(),
  answers: {
    vars: { foodreaction: false },
    say,
    act: { hug: ({ volatile: entry }) => disturb(entry, 1, battler.human(...text.hugText)) },
    item: {
      spanner({ volatile: entry }) {
        SAVE.storage.inventory.remove('spanner');
        return disturb(entry, 1, battler.human(...text.stickText));
      },
    },
    async postitem({ vars, volatile: entry }, item) {
      if (!foods.has(item) || vars.foodreaction) return;
      // Only the first food gets an answer.
      vars.foodreaction = true;
      await say(entry, text.foodText);
    },
    async fight({ volatile: entry }) {
      const blow = { noVaporize: true, noVictory: true, operation: 'add', power: 0 } as const;
      await disturb(entry, 2, battler.attack(entry, blow));
      return false;
    },
    // Nor does mercy reach him.
    spare() {},
    defaultTalk: () => [text.idleText2, text.idleText3, text.idleText4],
    // He is only a picture.
    attack() {},
    defaultStatus: () => () => text.status2,
  },
});
