import { content } from '#assets';
import { KintarRectangle, KintarRenderer } from '#engine/scene';
import { KintarText } from '#engine/text';
import { backend, keys } from '#game/core';
import { rowGap, systemsText } from '#game/texts';
import { padActions, storeControls } from './actions';
import { nextPress, type PadControl } from './press';

const WHITE = 0xffffff;
const GREEN = 0x00ff00;

/** How long the player has for the second and third press that start the set-up over. */
const QUICK = 500;

const createText = (y: number, fontSize: number) =>
  new KintarText({
    anchor: 0,
    fill: WHITE,
    fontFamily: content.fKorrisoft,
    fontSize,
    position: { x: 160, y },
    stroke: -1,
  });

/** Lies over the game, which goes on, and asks the player which of a gamepad's controls does what. */
export class SetupScreen extends KintarRenderer<'main'> {
  readonly #title = createText(30, 24);
  readonly #description = createText(90, 16);
  readonly #label = createText(180, 24);
  readonly #counter = createText(220, 16);

  /** From here on the player can only go on. */
  #stored = false;

  constructor(readonly controls: readonly PadControl[]) {
    super({
      height: 480,
      layers: { main: [] },
      position: { x: 160, y: 120 },
      scale: 2,
      width: 640,
      wrapper: '#wrapper',
    });
    this.canvas.style.zIndex = '99';
    const shade = new KintarRectangle({ alpha: 223 / 255, fill: 0, size: { x: 320, y: 240 } });
    this.attach('main', shade, this.#title, this.#description, this.#label, this.#counter);
  }

  /** Tells whether the pad can be used: not if the player skips this. `known` if its controls are stored already. */
  async run(known: boolean): Promise<boolean> {
    const skipped = keys.quitKey.on('down').then(() => this.#stored);
    // A pad can be found before the game has loaded its fonts.
    await content.fKorrisoft.load(this);
    this.#title.content = systemsText.gamepad.prompt;
    return Promise.race([skipped, this.#setUp(known)]);
  }

  override stop(): void {
    super.stop();
    content.fKorrisoft.unload(this);
  }

  #press = () => nextPress(this, this.controls);

  #describe(text: string): void {
    this.#description.content = text;
    this.#description.spacing.y = rowGap(text);
  }

  async #setUp(known: boolean): Promise<boolean> {
    if (known) {
      this.#describe(systemsText.gamepad.prompt_load);
      await this.#press();
      if (!(await this.#pressedTwice())) return true;
      this.#describe('');
      await this.pause(500);
    }
    this.#describe(systemsText.gamepad.prompt_desc);
    const chosen = new Map<(typeof padActions)[number], Set<number>>();
    for (const action of padActions) chosen.set(action, await this.#choose(systemsText.gamepad[action]));
    for (const [action, numbers] of chosen) storeControls(action, numbers);
    this.#stored = true;

    const { prompt_done, prompt_done_browser } = systemsText.gamepad;
    this.#describe(prompt_done + (backend ? '' : prompt_done_browser));
    this.#label.content = this.#counter.content = '';
    await this.#press();
    return true;
  }

  #pressedTwice(): Promise<boolean> {
    const twice = this.#press()
      .then(this.#press)
      .then(() => true);
    return Promise.race([twice, this.pause(QUICK).then(() => false)]);
  }

  /** Takes controls for an action until one of them is used again. */
  async #choose(name: string): Promise<Set<number>> {
    const numbers = new Set<number>();
    const count = () => {
      this.#counter.content = systemsText.gamepad.prompt_counter.replace('$(x)', `${numbers.size}`);
    };
    this.#label.content = name;
    count();
    for (let index = await this.#press(); !numbers.has(index); index = await this.#press()) {
      numbers.add(index);
      this.#counter.fill = GREEN;
      count();
    }
    this.#label.fill = GREEN;
    await this.pause(500);
    this.#label.fill = this.#counter.fill = WHITE;
    return numbers;
  }
}
