// Tavrin has no more games, and becomes as large as the sky. It ends in the dark.
import { sounds } from '#assets';
import { wait, whiteout } from '#content/common/stage';
import { antifreeze, battler, fader } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { trueEnding } from '#game/story';
import { citadelText } from '../../../../text';
import { azActivateHyperBG } from '../../backdrop';
import { arena } from '../../boss';
import { azSaveInvAndHP } from '../../checkpoint';
import { wakeInWhite } from '../../flash';
import { sayInTheDark } from '../../force';
import { azActivateSaveButton, azInstaResetBox, azResetBattleMenu } from '../../menu';
import { azAssets4, azAssets5 } from '../../packs';
import { azMusicDespair, azMusicHyper } from '../../songs';
import { stageNow } from '../../stage';
import { heartInTheDark } from '../heart-in-the-dark';
import { attacks, type Chapter, MENU, smallBox, survives } from './chapter';

const text = citadelText.b_opponent_tavrin;

const change: Chapter = {
  until: trueEnding.sky,
  resume: smallBox,
  async play({ dialogue }) {
    const { boss } = arena;
    const { music } = battler;
    // The load runs behind the talk and the whiteout. It is joined below together with a wait of
    // 3500 ms, so even a quick load leaves that pause.
    const loading = azAssets4.load();
    await wait(1000);
    await dialogue(false, ...text.turnTalk14);
    music?.gain.set(0);
    const cast = sounds.cast.instance(renderer);
    cast.rate.value = 0.65;
    // It isn't awaited, because the stretch has to run while the white rises, both for 2000 ms.
    // The callback then puts the scale back to 1.
    void boss?.figure.scale.modulate(renderer, 2000, { x: 5 });
    await whiteout({ priority: 2000, rise: 2000 }, async () => {
      boss?.figure.scale.set(1);
      await wait(500);
      await renderer.alpha.modulate(renderer, 2000, 0);
      music?.stop();
    });
    await antifreeze([loading, wait(3500)]);
    // The marker is written while the renderer is still at alpha 0, and the new shape, backdrop
    // and box are set up before the light returns.
    azSaveInvAndHP(trueEnding.sky);
    boss?.hyper();
    if (boss) boss.figure.index = 0;
    azActivateHyperBG();
    azMusicDespair();
    smallBox();
    await renderer.alpha.modulate(renderer, 300, 1);
  },
};

/**
 * The stages here are values of trueEnding. They can be compared, and a higher one leaves out the
 * chapters before it.
 */
interface Assault {
  until: number;
  says: () => readonly string[];
  /** How slow the attack is; without one Tavrin only talks. */
  sub?: number;
  /** Where it goes on if the heart breaks. */
  broken?: number;
}

const assaults: readonly Assault[] = [
  { broken: trueEnding.heartBroken, says: () => text.hyperTalk1a, sub: 3, until: trueEnding.skyTalk },
  { says: () => text.hyperTalk1b, until: trueEnding.secondAttack },
  { broken: trueEnding.heartBroken, says: () => text.hyperTalk2a, sub: 1, until: trueEnding.secondTalk },
  { says: () => text.hyperTalk2b, until: trueEnding.thirdAttack },
  {
    // It is a function because the stage has to be read when the chapter is played. After a broken
    // heart the marker is at heartBroken, which picks hyperTalk3a; whoever got through both
    // attacks is still below it and hears hyperTalk3b.
    says: () => [...(stageNow() < trueEnding.heartBroken ? text.hyperTalk3b : text.hyperTalk3a), ...text.hyperTalk3c],
    sub: 2,
    until: trueEnding.fourthAttack,
  },
  { says: () => text.hyperTalk4, sub: 2, until: trueEnding.nightfall },
];

const assault = ({ broken, says, sub, until }: Assault): Chapter => ({
  until,
  resume: smallBox,
  async play(answer) {
    await wait(1000);
    await answer.dialogue(false, ...says());
    // Only an attack that was survived makes a checkpoint of belongings and HP. Otherwise just the
    // marker moves: to until after mere talk, to broken after a broken heart, or to until where no
    // broken is given. A heart that breaks in the first assault jumps to heartBroken, so playOn
    // passes over the next three entries and goes on with the fifth.
    if (sub !== undefined && (await survives(answer, attacks.stream, { sub }))) azSaveInvAndHP(until);
    else SAVE.flag.n.pacifist_marker = sub === undefined ? until : (broken ?? until);
  },
});

/** The last attack is never over. The light goes out in the middle of it. */
const nightfall: Chapter = {
  until: trueEnding.dark,
  resume: smallBox,
  async play(answer) {
    const { music, SOUL } = battler;
    const loading = azAssets5.load();
    await wait(1000);
    await answer.dialogue(false, ...text.hyperTalk5);
    // The attack below isn't awaited and its result is dropped. Collision stays off until the dark
    // is complete and has to be turned on again there, or later attacks would find it off.
    SOUL.metadata.collision = false;
    void survives(answer, attacks.stream, { damage: 0, sub: 2 });
    // If there is no music, the optional chain stops before its arguments are read, so music.stop
    // is harmless there.
    void music?.gain.modulate(renderer, 2000, 0).then(music.stop);
    await renderer.alpha.modulate(renderer, 2000, 0);
    await antifreeze([loading, wait(2000)]);
    SOUL.metadata.collision = true;
    arena.boss?.reset(true);
    azSaveInvAndHP(trueEnding.dark);
  },
};

const darkness: Chapter = {
  until: trueEnding.saving,
  /** A game that has just begun comes to light by itself, so the dark lies before it. */
  async resume() {
    const dark = fader({ alpha: 1, priority: 2000 });
    await wait(2000);
    renderer.detach('menu', dark);
  },
  async play() {
    // The dark has to be up before the renderer returns to alpha 1, where nightfall had left it at
    // 0. Otherwise the fight would show for a moment.
    const dark = fader({ alpha: 1, priority: 2000 }).attach(heartInTheDark());
    azInstaResetBox();
    renderer.alpha.value = 1;
    await sayInTheDark(...text.intermission());
    await wakeInWhite(
      () => {
        // Until this is written the stage is still dark, and whoever leaves before it goes through
        // the words again.
        azSaveInvAndHP(trueEnding.saving);
        renderer.detach('menu', dark);
        azActivateSaveButton();
      },
      () => azMusicHyper(),
    );
    azResetBattleMenu();
    // The siege is open at this stage as well, so without the menu playOn would start it right
    // away.
    return MENU;
  },
};

export const skyChapters: readonly Chapter[] = [change, ...assaults.map(assault), nightfall, darkness];
