// Nereth's arm, which strikes the heart, and so gives it another color.
import { content, sounds } from '#assets';
import { isKillingRoute } from '#content/common/story/run';
import { FEET, KintarAnimation, KintarObject, KintarSprite } from '#engine/scene';
import { battler } from '#framework';
import { renderer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { formOf } from './figure';
import { notesOn } from './notes';

/** Where Nereth's shoulder is, from her feet. */
const SHOULDER = { x: -15, y: -80 };
/**
 * Measured from the same origin as `SHOULDER`. A swing has to put the smear back here, since on
 * the killing route it flies off.
 */
const SMEAR = { x: -89.5, y: -55.5 };

/** How long the smear can be seen, in milliseconds. */
const FADE = 550;

/**
 * A swing is asked for by setting `armswing` in the notes, and is over when the arm clears it
 * again, which callers can wait for. `idealcolor` is read only when the blow lands, 400 ms in, and
 * so must be set by then.
 */
export class SwingingArm extends KintarObject {
  readonly #entry: BattleEntry;
  readonly #shoulder: KintarObject;
  readonly #smear: KintarAnimation;
  /**
   * Keeps the tick from starting another swing on every frame while `armswing` stays true.
   */
  #isSwinging = false;

  constructor(entry: BattleEntry) {
    super({ alpha: 0, position: entry.container.position.add(0, 1) });
    this.#entry = entry;
    this.#smear = new KintarAnimation({
      active: true,
      alpha: 0,
      blend: 'add',
      position: SMEAR,
      resources: content.ibcNerethSmear,
      scale: 0.5,
    });
    // Shifting the sprite by the negated offset cancels the shoulder's position (-15 + 15 = 0, -80
    // + 80 = 0). The arm stays in line with her body but turns about the shoulder.
    const arm = new KintarSprite({
      anchor: FEET,
      frames: [content[`ibcNerethArm2${formOf()}`]],
      position: { x: -SHOULDER.x, y: -SHOULDER.y },
    });
    this.#shoulder = new KintarObject({ objects: [arm], position: SHOULDER });
    this.attach(this.#smear, this.#shoulder);
    this.on('tick', () => {
      const { armswing } = notesOn(entry);
      this.alpha.value = armswing ? 1 : 0;
      arm.tint = entry.container.tint;
      if (armswing && !this.#isSwinging) void this.#swing();
    });
  }

  async #swing(): Promise<void> {
    const notes = notesOn(this.#entry);
    const { rotation } = this.#shoulder;
    const mock = (state: number) => {
      if (isKillingRoute()) notes.CRAZYHEAD = state;
    };
    this.#isSwinging = true;
    mock(1);
    await rotation.modulate(renderer, 300, 70, 60, 60);
    sounds.swing.instance(renderer);
    await rotation.modulate(renderer, 100, 40, -75);
    mock(2);
    // The blow falls between the fast stroke and the slow follow-through. Its fade runs on by
    // itself.
    this.#strike();
    await rotation.modulate(renderer, 500, -77.5, -80);
    mock(3);
    await rotation.modulate(renderer, 200, -75, 0, 0);
    mock(0);
    // Both flags fall together: if `armswing` stayed true, the next tick would begin a new swing.
    this.#isSwinging = notes.armswing = false;
    this.#smear.velocity.set(0);
    this.#smear.position.set(SMEAR);
  }

  #strike(): void {
    const smear = this.#smear;
    smear.alpha.value = 0.75;
    void smear.alpha.modulate(renderer, FADE, 0.75, 0);
    // The speed is spread over the fade: (240 + 55.5) / 550 * 33.33, about 17.9.
    if (isKillingRoute()) smear.velocity.y = ((240 - SMEAR.y) / FADE) * 33.33;
    const { idealcolor } = notesOn(this.#entry);
    battler.SOUL.metadata.color = idealcolor;
    sounds.bell.instance(renderer);
    // A green heart is caged, and can't run away.
    if (idealcolor === 'green') battler.flee = false;
    else {
      // On the killing route `flee` keeps the value it had.
      if (!isKillingRoute()) battler.flee = true;
      battler.dodging = true;
    }
  }
}
