import { ObjectGroup } from './group';

/** "fixed" leaves camera, zoom and rotation out; "vertical" draws lower objects over higher ones. */
export type LayerModifier = 'fixed' | 'vertical';

/** One sheet of a renderer's picture. Its modifiers may be exchanged while it is in use. */
export class KintarLayer extends ObjectGroup {
  /** An inactive layer is neither ticked nor drawn. */
  active = true;

  constructor(public modifiers: readonly LayerModifier[]) {
    super();
  }

  get fixed(): boolean {
    return this.modifiers.includes('fixed');
  }

  /** Whether there is anything to tick and draw. */
  get live(): boolean {
    return this.active && this.list.length > 0;
  }

  override tick(): void {
    if (this.live) {
      super.tick();
      this.arrange(this.modifiers.includes('vertical'));
      return;
    }
    this.discard();
    if (this.container.children.length === 0) return;
    this.container.removeChildren();
    this.dirty = true;
  }
}
