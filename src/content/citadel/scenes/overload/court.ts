// Tibbra's court is held over the core, for as long as the threads hold.
import { content, sounds } from '#assets';
import { sayAbove, sayBelow, wait } from '#content/common/stage';
import { FEET, KintarAnimation } from '#engine/scene';
import { notifier, temporary } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { citadelText } from '../../text';
import { type Scene, show } from './scene';
import { Web } from './web';

const text = citadelText.a_citadel.genotext;

/** With the court comes hope, for as long as the threads hold. */
export class Court {
  /**
   * Osbrick's picture while he holds the core. It is on the stage only between holdCore and
   * lowerArm.
   */
  readonly #reach: KintarAnimation;

  constructor(
    readonly scene: Scene,
    readonly web: Web,
    readonly tibbra: KintarAnimation,
  ) {
    this.#reach = new KintarAnimation({ active: true, anchor: FEET, resources: content.iocOsbrickReach });
  }

  startle(): Promise<void> {
    return notifier(this.tibbra, true, 50, () => this.scene.core.tremor);
  }

  /** Osbrick can make things blue, and blue things are heavy. */
  async holdCore(): Promise<void> {
    const { core, osbrick } = this.scene;
    await osbrick.walk(renderer, 4, { y: 545 });
    await notifier(osbrick, true, 45);
    await wait(650);
    // Osbrick is made invisible, not detached, and the reaching picture takes over his exact
    // place. So lowerArm can bring him back where he stood.
    this.#reach.position.set(osbrick.position);
    osbrick.alpha.value = 0;
    renderer.attach('main', this.#reach);
    sounds.bell.instance(renderer);
    // The core jumps halfway to blue and then settles at 0.4. Nobody waits for that, so the talk
    // can go on meanwhile.
    core.tint.value = 0.5;
    void core.tint.modulate(renderer, 500, 0.4);
  }

  /**
   * Undoes holdCore, which must have run before: the pictures are swapped back at once, and the
   * core then fades to white.
   */
  async lowerArm(): Promise<void> {
    const { core, osbrick } = this.scene;
    renderer.detach('main', this.#reach);
    osbrick.alpha.value = 1;
    await core.tint.modulate(renderer, 300, 0);
  }

  /** Osbrick gives up, and lets go of the core. */
  async letGo(): Promise<void> {
    // The core starts to worsen a second before the arm comes down, because its level covers a
    // sixteenth of the remaining distance on each tick.
    this.scene.core.idealLevel = 0;
    await wait(1000);
    await this.lowerArm();
    await wait(1450);
    this.scene.song.stop();
    show(this.tibbra, 'ionFTibbra');
  }

  /** Those who hold on to the core notice each other. */
  async startleAll(): Promise<void> {
    await Promise.all([this.startle(), notifier(this.#reach, false, 45), notifier(this.scene.dummy, false, 30)]);
  }
}

/**
 * Comes before every other step of the court, since the Court it returns carries the web and
 * Tibbra, which the later steps share.
 */
export async function openCourt(scene: Scene): Promise<Court> {
  const { core } = scene;
  scene.raiseSong();
  const tibbra = temporary(
    new KintarAnimation({
      active: true,
      anchor: FEET,
      position: { x: 260, y: 440 },
      resources: content.ionFTibbraBack,
    }),
    'main',
  );
  // Only the offset follows the core's tremor. Her position stays free, so that she can still be
  // moved aside while she trembles.
  tibbra.on('tick', () => {
    tibbra.offsets[0].set(core.tremor);
  });
  const court = new Court(scene, new Web(core), tibbra);
  const tryKey = (rate: number) => {
    sounds.menu.instance(renderer).rate.value = rate;
  };
  await wait(2000);
  await sayBelow(...text.coretext1);
  await wait(350);
  tryKey(1.2);
  await wait(650);
  tryKey(1.2);
  await wait(1250);
  await sayBelow(...text.coretext2);
  tryKey(1.6);
  return court;
}

/** The threads snap, and there was nobody else. */
export async function adjourn(court: Court): Promise<void> {
  const { scene, tibbra, web } = court;
  await wait(1250);
  // The threads snap while she is startled; waiting for them would pull the two apart.
  void web.snap();
  await court.startle();
  await sayBelow(...text.coreboomB1);
  scene.core.idealLevel = 0;
  await wait(2450);
  show(tibbra, 'ionFTibbra');
  // Without the dummy there is no hearLast to stop the song, so it is stopped here before the last
  // line.
  if (!scene.alive.dummy) {
    scene.song.stop();
    return sayBelow(...text.coreboomB3);
  }
  await scene.riseDummy();
  await scene.hearLast(...text.coreboomB2);
  show(scene.dummy, 'ionODummyShock');
}

/**
 * Needs Tibbra and Osbrick alive. It leaves Osbrick with his arm raised, and each way on from here
 * has to lower it, by letGo or by lowerArm.
 */
export async function meetInCourt(court: Court): Promise<void> {
  await court.holdCore();
  await wait(850);
  await sayAbove(...text.coretext3);
  await wait(450);
  await sayBelow(...text.coretext4a);
  await sayAbove(...text.coretext4b);
  await wait(2450);
  await sayAbove(...text.coretext5a);
  show(court.tibbra, 'ionFTibbra');
  await sayBelow(...text.coretext5b);
}

export async function waitForSomebody(court: Court): Promise<void> {
  await wait(1000);
  await sayAbove(...text.coreboomC1);
  await wait(650);
  void court.web.snap();
  await court.startleAll();
  await sayAbove(...text.coreboomC2);
  await court.letGo();
  await sayBelow(...text.coreboomC3);
}

/** The mad dummy, who has always wanted to be asked, comes up, and the crew is rung. */
export async function ringCrew(court: Court): Promise<void> {
  const { scene, tibbra, web } = court;
  const { dummy } = scene;
  await wait(1000);
  await scene.riseDummy();
  await sayAbove(...text.coretext6);
  void web.snap(true);
  show(dummy, 'ionODummyShock');
  await court.startleAll();
  show(dummy, 'ionODummyGlad');
  await sayAbove(...text.coretext7);
  show(tibbra, 'ionFTibbraBack');
  await wait(450);
  sounds.phone.instance(renderer);
  await wait(2250);
}

/** Nobody is left to pull the lever. */
export async function hearNobody(court: Court): Promise<void> {
  show(court.scene.dummy, 'ionODummySad');
  // With 4 corekills the first line is heard, with 3 still the second.
  await sayAbove(...(SAVE.data.n.corekills > 3 ? text.coreboomD1 : text.coreboomD2));
  sounds.equip.instance(renderer);
  // Also stops the song, so the line after it is spoken without music.
  await court.letGo();
  await sayAbove(...text.coreboomD3);
}

/** The lever is pulled. It helps for a while. */
export async function pullLever(court: Court): Promise<void> {
  const { core, dummy } = court.scene;
  await wait(1000);
  await sayAbove(...text.coretext8);
  sounds.equip.instance(renderer);
  core.idealLevel = 0;
  await wait(1000);
  await sayBelow(...text.coretext9);
  await wait(2450);
  await sayAbove(...text.coretext10);
  await wait(1650);
  sounds.shake.instance(renderer);
  // The level starts from 0 and climbs towards 2: 0.125 after one tick, about 0.24 after two. At 2
  // the unrest is (3 - 2) / 3, a third of what it is at 0. An idealLevel of 2 also gives the core
  // its ordinary fire back.
  core.level = 0;
  core.idealLevel = 2;
  await wait(1250);
  await sayBelow(...text.coretext11);
  await wait(650);
  // Not letGo, which would send the core to 0 and stop the song. Here the song plays on until
  // Sullimoop comes.
  await court.lowerArm();
  await sayAbove(...text.coretext12a);
  show(court.tibbra, 'ionFTibbra');
  await sayBelow(...text.coretext12b);
  await wait(850);
  await sayAbove(...text.coreboom12c);
  // Anything below 2 brings the critical fire back at once, while the level itself sinks slowly
  // from about 2 to 1.
  core.idealLevel = 1;
  await wait(450);
  show(dummy, 'ionODummyShock');
  await sayBelow(...text.coreboom12d);
  await wait(1000);
  show(dummy, 'ionODummySad');
  await sayAbove(...text.coreboom12e);
  await wait(650);
  court.scene.osbrick.face = 'down';
  show(dummy, 'ionODummyShock');
}
