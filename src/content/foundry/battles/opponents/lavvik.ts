/*
 * Puts together the opponent Lavvik: a figure of moving parts, the lines for its acts, and the
 * handlers that run during a turn. What has happened so far sits in the battle vars, where clean
 * decides which texts come up, whether the spot shows and whether a flirt can charm. The spot
 * looks at these vars on every tick, so a change made by a handler shows without a further call.
 * Squelgor's handshake reaches into the same state: it makes the player slimy and takes clean
 * back.
 */
import { content } from '#assets';
import { charm, checkUp, enlighten, isPerishing, resident, withBimm } from '#content/common';
import { isTavrinAlong } from '#content/common/story/run';
import { FEET, KintarAnimation, KintarObject, KintarRectangle, KintarSprite } from '#engine/scene';
import { KintarText } from '#engine/text';
import { battler, type StatusLines, sawWaver, selectElement, sineWaver } from '#framework';
import { renderer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { foundryText } from '../../text';

const text = foundryText.b_opponent_lavvik;

/**
 * Merged into the shared type, so that code which walks over several opponents, such as Squelgor's
 * handshake, can ask for clean on each of them.
 */
declare module '#game/records/battle' {
  interface BattleVars {
    /** Whether the player has caught the good soap for Lavvik. Undefined for all other opponents. */
    clean?: boolean;
  }
}

/**
 * Looks through everybody still alive, because the flag lies with the opponent that was touched
 * and not with Lavvik. Once that one has left battler.alive, the slime no longer counts.
 */
const isSlimy = () => battler.alive.some(({ vars }) => vars.slimy);

/** The spot on its chin, until the good soap has washed it off. Nobody has one outside of battles. */
function spot(entry: BattleEntry): KintarObject {
  const stain = (x: number, y: number, width: number) =>
    new KintarRectangle({ fill: 0x5d6b34, position: { x, y }, size: { x: width, y: 1 } });
  const dirt = new KintarObject({ objects: [stain(2, -48, 3), stain(1, -47, 4), stain(2, -46, 2)] });
  // Worked out anew on each tick, because clean can go back to false, and the spot then has to
  // return.
  return dirt.on('tick', () => {
    dirt.alpha.value = battler.volatile.includes(entry) && !entry.vars.clean ? 1 : 0;
  });
}

/** Foam, water and duck go up and down in their own time. */
function figure(entry: BattleEntry): KintarSprite {
  const start = renderer.time;
  const part = (image: typeof content.ibcLavvikBody, move?: (part: KintarObject) => void) => {
    const sprite = new KintarSprite({ anchor: FEET, frames: [image] });
    if (move) sprite.on('tick', () => move(sprite));
    return sprite;
  };
  // The side mirrors the movement: where 1 runs between -2 and 2, -1 runs between 2 and -2, so the
  // two layers of water sway against each other.
  const water = (side: 1 | -1) =>
    part(content.ibcLavvikWater, ({ position }) => {
      position.set(sineWaver(start, 2500, -2 * side, 2 * side), sineWaver(start, 1250, -side, side));
    });
  const duck = part(content.ibcLavvikDuck, ({ position }) => {
    position.set(-1, sawWaver(start, 4000, -2, 2));
  });
  const head = part(content.ibcLavvikHead, ({ position }) => {
    position.y = sawWaver(start, 2250, 1.5, -1.5);
  });
  // The bounds are those of the head the other way round, so face and head move against each
  // other. With the -1 added, the face stays between -2.5 and 0.5.
  const face = part(content.ibcLavvikFace, ({ position }) => {
    position.y = -1 + sawWaver(start, 2250, -1.5, 1.5);
  });
  // Hangs on the face and not on the whole figure, so that it moves along with the chin.
  face.attach(spot(entry));
  const tail = new KintarAnimation({ active: true, anchor: FEET, resources: content.ibcLavvikTail });
  return new KintarSprite({
    anchor: FEET,
    frames: [content.ibcLavvikHanger],
    objects: [duck, water(1), water(-1), tail, part(content.ibcLavvikBody), head, face],
  });
}

/** The duck has something to say, too. */
const tweet = (): KintarSprite => {
  const word = new KintarText({
    anchor: 0,
    fill: 0,
    stroke: -1,
    fontFamily: content.fDotumChe,
    fontSize: 9,
    position: { x: 50, y: 20 },
    scale: 2,
    spacing: { x: -2 },
  });
  word.on('tick', () => {
    word.content = text.tweet;
  });
  // The half size here and the double size of the word cancel out: 0.5 * 2 leaves the letters at
  // their own font size.
  return new KintarSprite({ frames: [content.ibuBubbleTiny], objects: [word], scale: 0.5 });
};

/** Lavvik washes everything but itself. A player who catches the good soap for it can spare it. */
export const lavvik = resident('lavvik', {
  acts: [
    ['check', checkUp(text, 'flirted')],
    [
      'clean',
      ({ vars }) => {
        if (vars.clean) return text.cleanText3;
        return vars.cleantry ? text.cleanText2 : text.cleanText1;
      },
    ],
    ['joke', () => selectElement([text.jokeText1, text.jokeText2, text.jokeText3])],
    [
      'flirt',
      ({ vars }) => {
        if (isSlimy()) return text.touchText0;
        return vars.clean ? text.touchText2 : text.touchText1;
      },
    ],
  ],
  assets: [
    content.ibcLavvikBody,
    content.ibcLavvikDuck,
    content.ibcLavvikFace,
    content.ibcLavvikHanger,
    content.ibcLavvikHead,
    content.ibcLavvikHurt,
    content.ibcLavvikTail,
    content.ibcLavvikWater,
    content.ibuBubbleTiny,
    content.ibbGlitter,
    content.ibbSoap,
    content.ibbWater,
    content.ibbRinswer,
    content.ibbFadeline,
    content.asSwipe,
    content.ibbWaterwall,
  ],
  beaten: content.ibcLavvikHurt,
  df: 1,
  exp: 52,
  g: 33,
  hp: 70,
  mouth: { x: 25, y: -60 },
  name: () => text.name,
  sprite: figure,
  answers: {
    vars: {
      /** Whether the player has caught the good soap for Lavvik, and whether anybody has pointed out the spot. */
      clean: false,
      cleantry: false,
      /** How much it has let slip about the duck. */
      dub: 0,
      tweetSprite: undefined as KintarSprite | undefined,
    },
    // One of the three functions is picked first, and only that one is called. So dub goes up only
    // when the duck is the subject: the first three times give 2a, 2b and 2c, and Math.min stays
    // with 2c after that.
    defaultTalk({ vars }) {
      return selectElement([
        () => [text.idleTalk1a, text.idleTalk1b, text.idleTalk1c, text.idleTalk1d, text.idleTalk1e],
        () => [text.idleTalk2a, text.idleTalk2b, text.idleTalk2c][Math.min(vars.dub++, 2)],
        text.idleTalk3,
      ])();
    },
    defaultStatus({ vars, volatile: entry }) {
      if (isTavrinAlong()) return text.status1;
      if (vars.clean && entry.sparable) return [text.cleanStatus1, text.cleanStatus2];
      // The good soap may be caught before the menu opens.
      const unlessClean = (status: StatusLines) => () => (vars.clean ? text.cleanStatus1 : status)();
      // These two ask for clean when they are called, not when the list is built.
      const spotted = [text.randStatus2, text.randStatus4].map(unlessClean);
      return [text.randStatus1, text.randStatus3, text.randStatus5, ...spotted];
    },
    act: {
      clean(answer) {
        answer.vars.cleantry = true;
        if (!answer.vars.clean) answer.talk = text.cleanTalk;
      },
      joke(answer) {
        answer.talk = [text.jokeTalk1, text.jokeTalk2];
      },
      // Slime is asked about first, in the same order as in the text of this act, so it ends in
      // sparing even if the spot is gone.
      flirt(answer) {
        const { target, vars, volatile: entry } = answer;
        if (isSlimy()) {
          entry.sparable = true;
          battler.spare(target);
        } else if (vars.clean) {
          charm('lavvik', entry);
          answer.talk = text.flirtTalk2;
        } else answer.talk = text.flirtTalk1;
      },
    },
    item: { epiphany: enlighten('lavvik', () => text.epiphany) },
    ...withBimm('lavvik'),
    // The sprite is made once and kept in vars for later turns. Its place is taken from the
    // container each time, and posttalk has to detach it again.
    pretalk({ vars, volatile: entry }) {
      vars.tweetSprite ??= tweet();
      vars.tweetSprite.position.set(entry.container.position.add(-15.5, -79));
      renderer.attach('menu', vars.tweetSprite);
    },
    posttalk({ vars }) {
      if (vars.tweetSprite) renderer.detach('menu', vars.tweetSprite);
    },
    prestatus(answer) {
      if (isPerishing(answer.volatile)) answer.status = () => text.hurtStatus;
    },
  },
});
