// Zimble, the flower, has got all friends into one place.
import { content, music, sounds } from '#assets';
import { faceNumber } from '#content/common/speech/expressions';
import { heads } from '#content/common/speech/heads';
import { wait, whiteout } from '#content/common/stage';
import { KintarSprite } from '#engine/scene';
import { antifreeze, battler, dropShake, shake } from '#framework';
import { renderer, speech } from '#game/core';
import { SAVE } from '#game/save';
import { barrierPower } from '../../../stage';
import { citadelText } from '../../../text';
import type { FriendKey } from '../cast';
import { azAssets3 } from '../packs';
import { playLoop } from '../songs';
import { fetch, ready, release, silence } from './directions';
import { laughAloud, look, moveTo, rise } from './flower';
import { between, LAST, lastRing, openBox, rings } from './rings';
import type { Action, Cue, Stage } from './stage';
import { Bundle, Flower, makeVine, row } from './vines';

const text = citadelText.b_opponent_final;

/** How the friends look when the vine hits them. */
const struck: Readonly<Record<FriendKey, number>> = {
  gribb: heads.gribb.struck,
  morvena: faceNumber('morvena', 'WTF2'),
  nereth: heads.nereth.hurt,
  orvald: faceNumber('orvald', 'smacked'),
  osbrick: faceNumber('osbrick', 'battleSmacked'),
  tessop: heads.tessop.struck,
};

/** Orvald's crown flies off. */
function loseCrown(stage: Stage): void {
  const crown = new KintarSprite({
    anchor: 0,
    frames: [content.ibcOrvaldCrown],
    gravity: { y: 0.5 },
    position: stage.who('orvald').position.subtract(0, 96),
    priority: 2000,
    spin: 3,
    velocity: { x: 1, y: -3 },
  });
  // It starts upwards at 3 a tick, and the gravity of 0.5 turns it round after about six ticks.
  // Below 260 it is taken off the stage.
  crown.on('tick', () => {
    if (crown.y > 260) stage.detach(crown);
  });
  stage.attach(crown);
}

function hit(stage: Stage, who: FriendKey): void {
  // The emoter is the face that friend() registered. Gribb's face is his whole body, so for him
  // this changes the entire figure.
  speech.emoters[who].index = struck[who];
  sounds.strike.instance(renderer);
  void dropShake(stage.who(who), false);
  if (who === 'orvald') loseCrown(stage);
}

const [SHORT, LOW] = [0.25, 138];

/** The vine grows from the left to the right, through all of them. */
const lash: Action = async stage => {
  sounds.swing.instance(renderer);
  const vine = makeVine(LOW);
  // Where makeVine() has put it is where it has to end, so this is read before x is set to 0.
  const end = vine.position.value();
  // A copy, because the listener below empties it, and `row` is shared with other code.
  const left = [...row];
  vine.position.x = 0;
  vine.priority.value = 5;
  vine.scale.x = SHORT;
  vine.on('tick', () => {
    // Only the first in the row is compared, so the row has to run from left to right. It is a
    // loop because the vine can pass more than one friend within a tick. Each is taken out as they
    // are hit, so nobody is hit twice.
    while (left.length > 0 && vine.x >= stage.who(left[0][0]).x) hit(stage, left.shift()![0]);
  });
  stage.attach(vine);
  await Promise.all([vine.scale.modulate(renderer, 750, 1), vine.position.modulate(renderer, 750, end)]);
};

/** Hangs the friends in the vine. Nobody else is left on the stage. */
const hold = (stage: Stage): void => {
  const { scenery } = stage;
  // The names go as well as the pictures: from here on stage.who() has no friends to find. Keeping
  // only the scenery also drops the vine of the lash, which nothing else detaches.
  stage.people.clear();
  stage.bundle = new Bundle();
  stage.objects = [scenery];
  scenery.attach(stage.bundle);
};

/** Everything turns white, and then they hang there. */
const bind: Action = async stage => {
  await whiteout({ fall: 500, priority: 3000, rise: 500 }, async () => {
    // The loading and the half second run side by side behind the white. The friends are exchanged
    // for the bundle only afterwards, so that nobody sees them vanish.
    await antifreeze([content.amIdiot.load(), wait(500)]);
    hold(stage);
    sounds.shatter.instance(renderer);
  });
};

export const ambush: readonly Cue[] = [
  fetch(content.amDontgiveup, azAssets3),
  lash,
  2000,
  bind,
  2000,
  stage => {
    barrierPower.value = 0;
    // Zimble has to come after the binding, since hold() clears everybody from the stage.
    stage.bring('zimble', new Flower(), 10);
    stage.song = playLoop({ loop: [48, 96], song: music.idiot, tempo: 140 });
  },
  look('nice'),
  rise(100),
  ['zimble', 'friend66'],
  laughAloud,
  1600,
  look('plain'),
  400,
  stage => stage.say('zimble', ...text.friend67(SAVE.flag.s.neutral_unique.split(','))),
  rise(0),
  moveTo(270),
  rise(90),
  ready(1000, azAssets3),
  silence,
  release(content.amIdiot),
  () => {
    // Nobody waits for this: Tavrin's pictures load while the box opens and the rings begin.
    void battler.opponentRegistry.of('tavrin').assets.load();
    sounds.landing.instance(renderer);
    openBox();
    void shake(1, 300);
  },
  1500,
  rings,
  lastRing,
  between(['zimble', 'friend69']),
  ready(1500, content.amDontgiveup),
];

/** Sets the scene for a player who comes back when the friends are bound, and who has hardly any HP left. */
export const bound: readonly Cue[] = [
  stage => {
    // This comes first, or it would clear away the flower that is brought below.
    hold(stage);
    stage.bundle?.struggle.set(0.05);
    const flower = stage.bring('zimble', new Flower(), 10);
    // Here and at 90 is where moveTo(270) and rise(90) leave the flower in the ambush, so both
    // have to change together.
    flower.position.x = 270;
    flower.height.value = 90;
    SAVE.data.n.hp = LAST;
    openBox();
  },
  look('evil'),
];
