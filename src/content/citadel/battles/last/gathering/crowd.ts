// Bimm, Burlo, Fexa, Quavra and everybody else who comes out of hiding, in three waves.
import { content } from '#assets';
import { shudder } from '#content/common';
import type { KintarValue, PlainPoint } from '#engine/core';
import { FEET, KintarAnimation, KintarObject, KintarSprite } from '#engine/scene';
import { KintarText } from '#engine/text';
import { battler, createEntry, heal } from '#framework';
import { renderer } from '#game/core';
import type { BattleVars } from '#game/records';
import { SAVE } from '#game/save';
import { citadelText } from '../../../text';

const text = citadelText.b_opponent_final;

/** Where a little bubble hangs: to the left of the speaker, to the right, or above. */
type Side = 'above' | 'left' | 'right';

interface Helper {
  /** The helper's key as an opponent. Helpers without one bring a `look`. */
  key?: string;
  /** The battle's notes on the helper, by which their figure is drawn. */
  vars?: BattleVars;
  look?: () => KintarObject;
  hurt?: (figure: KintarObject) => KintarObject;
  position: PlainPoint;
  mirrored?: boolean;
  bubble: PlainPoint;
  words: () => string;
}

/** A helper whose expressions are the frames of one picture. */
const posed = (resources: KintarAnimation['resources'], usual: number, hurt: number): Partial<Helper> => ({
  hurt(figure) {
    (figure as KintarAnimation).index = hurt;
    return figure;
  },
  look: () => new KintarAnimation({ anchor: FEET, index: usual, resources }),
});

/** Hits pass through a ghost. He only gets out of the way. */
const drift = (figure: KintarObject): KintarObject => {
  figure.velocity.x = 0.5;
  return figure;
};

const isBurloThere = () => SAVE.data.b.spared_burlo;

/** Who comes from which side. Within a wave, each a little later than the one before. */
const waves: Readonly<Record<Side, () => Helper[]>> = {
  left: () => [
    {
      ...posed(content.ibcBimmBody, 10, 11),
      bubble: { x: 236, y: 84 },
      position: { x: 302, y: 144 },
      words: () => (SAVE.data.b.f_state_bimm_betray ? text.friend76b : text.friend76),
    },
    { key: 'zenthra', bubble: { x: 244, y: 128 }, position: { x: 306, y: 192 }, words: () => text.friend77 },
    { key: 'lavvik', bubble: { x: 214, y: 176 }, position: { x: 290, y: 236 }, words: () => text.friend78 },
  ],
  right: () => [
    {
      key: 'maddummy',
      bubble: { x: 136, y: 96 },
      mirrored: true,
      position: { x: 68, y: 146 },
      vars: { face: 9 },
      words: () => text.friend79,
    },
    {
      key: 'quavra',
      bubble: { x: 88, y: 112 },
      mirrored: true,
      position: { x: 20, y: 190 },
      vars: { encourage: 1 },
      words: () => text.friend80,
    },
    {
      key: 'finalghost',
      bubble: { x: 112, y: 160 },
      hurt: drift,
      mirrored: true,
      position: { x: 44, y: 236 },
      words: () => text.friend81,
    },
  ],
  above: () => [
    { key: 'somnard', bubble: { x: 162, y: 150 }, position: { x: 162, y: 290 }, words: () => text.friend82 },
    {
      ...posed(content.ibcSnelliwickBody, 13, 2),
      bubble: { x: 214, y: 146 },
      position: { x: 222, y: 262 },
      words: () => text.friend83,
    },
    { key: 'fexa', bubble: { x: 108, y: 148 }, position: { x: 100, y: 262 }, words: () => text.friend84 },
    { key: 'fulgrin', bubble: { x: 268, y: 140 }, position: { x: 262, y: 258 }, words: () => text.friend85 },
    {
      key: isBurloThere() ? 'burlo' : 'tadrook',
      bubble: { x: 54, y: 162 },
      position: { x: 62, y: 250 },
      words: () => (isBurloThere() ? text.friend86b : text.friend86a),
    },
  ],
};
export const sides = ['left', 'right', 'above'] as const;

const looks: Readonly<Record<Side, { anchor: PlainPoint; text: PlainPoint; way: PlainPoint }>> = {
  left: { anchor: { x: -1, y: -1 }, text: { x: 5.5, y: 2.5 }, way: { x: 60, y: 0 } },
  right: { anchor: { x: -1, y: -1 }, text: { x: -39.5, y: 2.5 }, way: { x: -60, y: 0 } },
  above: { anchor: { x: 0, y: -1 }, text: { x: -17, y: 2.5 }, way: { x: 0, y: 120 } },
};

function makeBubble(side: Side, position: PlainPoint, words: () => string): KintarSprite {
  const look = looks[side];
  const mirrored = side === 'right' ? -1 : 1;
  const label = new KintarText({
    fill: 0,
    fontFamily: content.fDotumChe,
    fontSize: 9,
    position: { x: 2 * look.text.x * mirrored, y: 2 * look.text.y },
    scale: { x: 2 * mirrored, y: 2 },
    spacing: { x: -2 },
    stroke: -1,
  });
  label.on('tick', () => {
    label.content = words();
  });
  return new KintarSprite({
    anchor: look.anchor,
    frames: [side === 'above' ? content.ibuBubbleDGU2 : content.ibuBubbleDGU1],
    objects: [label],
    position,
    priority: 1,
    scale: { x: 0.5 * mirrored, y: 0.5 },
  });
}

interface Present {
  body: KintarObject;
  beaten: () => void;
}

/** All who have come. They are in front of those whom they have come for. */
export class Crowd extends KintarObject {
  readonly #present: Present[] = [];

  constructor() {
    super({ priority: 2 });
  }

  #bring({ hurt, key, look, mirrored = false, position, vars }: Helper): KintarObject {
    const scale = { x: mirrored ? -1 : 1 };
    if (!key) {
      const figure = look!();
      const body = new KintarObject({ objects: [figure], position, scale });
      this.#present.push({ beaten: () => hurt?.(figure), body });
      return body;
    }
    const opponent = battler.opponentRegistry.of(key);
    const entry = createEntry(opponent, position);
    Object.assign(entry.vars, vars);
    const body = entry.container;
    body.scale.set(scale.x, 1);
    const beaten = () => {
      if (hurt) hurt(entry.figure);
      else if (opponent.goodbye) body.objects = [opponent.goodbye(entry)];
    };
    this.#present.push({ beaten, body });
    return body;
  }

  /** A wave comes from its side, and each of them has a word and a little strength for the player. Gives the words. */
  come(side: Side): Promise<KintarObject[]> {
    const { way } = looks[side];
    return Promise.all(
      waves[side]().map(async (helper, index) => {
        await renderer.pause(200 + 300 * index);
        const body = this.#bring(helper);
        const place = body.position.clone();
        body.position.set(place.add(way));
        this.attach(body);
        await body.position.step(renderer, 3, place);
        const bubble = makeBubble(side, helper.bubble, helper.words);
        this.attach(bubble);
        await renderer.pause(300);
        heal(1);
        return bubble;
      }),
    );
  }

  /** Brings all helpers at once, for a player who comes back later. */
  assemble(): void {
    for (const side of sides) for (const helper of waves[side]()) this.attach(this.#bring(helper));
  }

  /** Takes their strength from all helpers. */
  fade(force: KintarValue): void {
    for (const { beaten, body } of this.#present) {
      beaten();
      shudder(body, force);
    }
  }
}
