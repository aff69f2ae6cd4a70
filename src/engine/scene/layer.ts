import { Container } from 'pixi.js';
import { ObjectGroup } from './group';

/** "fixed" leaves camera, zoom and rotation out; "vertical" draws lower objects over higher ones. */
export type LayerModifier = 'fixed' | 'vertical';

/** One sheet of a renderer's picture. Its modifiers may be exchanged while it is in use. */
export class KintarLayer extends ObjectGroup {
  /** An inactive layer is neither ticked nor drawn. */
  active = true;

  declare container: Container;

  constructor(public modifiers: readonly LayerModifier[]) {
    // As a render group it moves with the camera as a whole, and a change on it leaves the other layers alone.
    super(undefined, new Container({ isRenderGroup: true }));
  }

  override tick(): void {
    this.container.visible = this.active;
    if (this.active) {
      super.tick();
      this.arrange(this.modifiers.includes('vertical'));
    } else {
      this.tearDown();
    }
  }
}
