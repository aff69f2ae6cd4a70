// Nobody else sees what comes next: what Zimble takes, and that he was Tavrin.
import { content, music, sounds } from '#assets';
import { borderManager } from '#content/common';
import { wait, whiteout } from '#content/common/stage';
import { KintarValue } from '#engine/core';
import { FEET, KintarAnimation, KintarObject } from '#engine/scene';
import { KintarText } from '#engine/text';
import { antifreeze, battler, battleScreens, dialogue_primitive, fader } from '#framework';
import { atlas, game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { trueEnding } from '#game/story';
import { barrierGraphics } from '../../../stage';
import { citadelText } from '../../../text';
import { azInitSetup } from '../backdrop';
import { azSaveInvAndHP } from '../checkpoint';
import { azInstaResetBox } from '../menu';
import { azAssets1, azAssets2, azAssets3 } from '../packs';
import { laughAloud, look } from './flower';
import { reach } from './reach';
import { crowdOf } from './rescue';
import type { Action, Cue, Stage } from './stage';

const text = citadelText.b_opponent_final;

const boss = () => battler.opponentRegistry.of('tavrin');

/** How long it takes until nothing else can be seen, and until nothing else can be heard. */
const WHITEOUT = 15_000;
const SCREAM = 20_000;

/** Everybody loses what they have come with. */
const takeAll: Action = async stage => {
  const { bundle, scenery } = stage;
  const force = new KintarValue();
  stage.objects = stage.objects.filter(object => object === scenery || object === stage.who('zimble'));
  scenery.frozen = false;
  for (const [who, body] of bundle?.bodies ?? []) if (who !== 'nereth') body.index = who === 'morvena' ? 4 : 3;
  crowdOf(stage).fade(force);
  void bundle?.struggle.modulate(renderer, 2000, 1);
  await stage.play([['zimble', 'friend89']]);
  laughAloud();

  const white = fader({ fill: 0xffffff, priority: 5000 });
  const scream = sounds.destroyed.instance(renderer);
  void force.modulate(renderer, SCREAM, 5);
  void white.alpha.modulate(renderer, WHITEOUT, 0, 1);
  await scream.rate.modulate(renderer, SCREAM, 3);
  scream.stop();
  sounds.zimbleLaugh.stop();
  reach(trueEnding.white);
  borderManager.updateBorder();
  clear(stage);
  await wait(1000);
  await white.alpha.modulate(renderer, 500, 0);
  renderer.detach('menu', white);
};

/** Nobody is left, nor Zimble. */
function clear(stage: Stage): void {
  stage.objects = [];
  stage.showBehind();
  stage.people.clear();
  stage.bundle = undefined;
  battler.alpha.value = battler.SOUL.alpha.value = 0;
  battler.dodging = false;
  for (const pack of [azAssets1, azAssets2, azAssets3]) pack.unload();
}

/** The pictures in which Tavrin takes shape, opens his eyes, and looks up. */
const [SHAPED, AWAKE] = [14, 18];

function makeBoy(index = 0): KintarAnimation {
  return new KintarAnimation({
    anchor: FEET,
    index,
    position: { x: 160, y: 120 },
    resources: content.ibcTavrinCutscene1full,
  });
}

const playTo = async (boy: KintarAnimation, frame: number): Promise<void> => {
  boy.enable();
  await renderer.when(() => boy.index >= frame);
  boy.disable().index = frame;
};

const takeShape: Action = async stage => {
  // A player who has killed their way here once has seen Tavrin before.
  const isKnown = SAVE.flag.n.killed_gribb > 0;
  const boy = makeBoy(isKnown ? SHAPED : 0);
  if (!isKnown) await wait(1500);
  stage.attach(boy);
  if (!isKnown) await playTo(boy, SHAPED);
  await wait(1250);
};

export const reveal: readonly Cue[] = [
  stage => stage.say('zimble', ...text.friend88),
  look('twisted'),
  takeAll,
  takeShape,
];

/** Sets the scene for a player who comes back when Tavrin has taken shape. */
export const revealed: readonly Cue[] = [stage => stage.attach(makeBoy(SHAPED))];

const says = (lines: string[]) => battler.monster(false, { x: 180.5, y: 50 }, battler.bubbles.zimble, ...lines);

/** What Tavrin says last fills the screen, and can't keep still. */
async function shout(): Promise<void> {
  const words = [0, 1, 2, 3].map(copy => {
    const word = new KintarText({
      alpha: 1 / (copy + 1),
      fill: 0xffffff,
      fontFamily: content.fKorrimono,
      fontSize: 32,
      priority: -copy,
      stroke: -1,
    });
    const jitter = () => (copy ? (copy + 1) * (2 * Math.random() - 1) : 0);
    return word.on('tick', () => {
      word.content = game.text;
      word.position.set(jitter(), jitter());
    });
  });
  const banner = new KintarObject({ objects: words, position: { x: 26, y: 160 } });
  renderer.attach('menu', banner);
  atlas.switch('dialoguerBase');
  await dialogue_primitive(text.friend92);
  renderer.detach('menu', banner);
  game.text = '';
}

/** The battle goes on with Tavrin, and with the menu. */
export async function challenge(stage: Stage): Promise<void> {
  const [boy] = stage.objects as KintarAnimation[];
  await says(text.friend90());
  await playTo(boy, AWAKE);
  await antifreeze([boss().assets.load(), wait(1250)]);
  await says(text.friend91);

  await whiteout({ fall: 300, priority: 5000, rise: 300 }, async () => {
    renderer.detach('menu', stage);
    sounds.upgrade.instance(renderer);
    await wait(300);
    battler.volatile = [];
    battler.overlay.objects = [];
    battler.add(boss(), { x: 160, y: 118 });
    const { ground } = battleScreens.full;
    ground.detach(barrierGraphics);
    atlas.detach(renderer, 'menu', 'battlerSimple');
    atlas.attach(renderer, 'menu', 'battlerAdvanced');
  });
  await wait(1000);
  await shout();

  azSaveInvAndHP(trueEnding.game);
  azInstaResetBox();
  battler.alpha.value = 1;
  battler.music = music.tavrinboss.instance(renderer, 0, true);
  azInitSetup();
  await battler.resume();
}
