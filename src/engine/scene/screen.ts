import { type Container, TextureStyle, WebGLRenderer } from 'pixi.js';
import 'pixi.js/filters';

// The game's pictures are made of pixels that stay sharp at any size.
TextureStyle.defaultOptions.scaleMode = 'nearest';

/**
 * A canvas and the GPU's part in it. Browsers keep only 16 of these alive and drop the oldest, so whoever is done
 * with one closes it.
 */
export class Screen {
  readonly canvas = document.createElement('canvas');

  #renderer: WebGLRenderer | undefined;
  #opening: Promise<void> | undefined;
  #closed = false;

  constructor(
    readonly width: number,
    readonly height: number,
  ) {
    this.canvas.width = width;
    this.canvas.height = height;
    this.canvas.style.imageRendering = 'pixelated';
  }

  /** Shows the stage, as soon as the GPU is ready. */
  draw(stage: Container): void {
    if (this.#renderer) this.#renderer.render({ container: stage });
    else this.#opening ??= this.#open().catch(reportError);
  }

  close(): void {
    this.#closed = true;
    this.#renderer?.destroy();
    this.#renderer = undefined;
  }

  async #open(): Promise<void> {
    const renderer = new WebGLRenderer();
    await renderer.init({
      canvas: this.canvas,
      width: this.width,
      height: this.height,
      backgroundAlpha: 0,
      // Pointer events and the accessibility layer would only stand between the player's keys and the game.
      skipExtensionImports: true,
    });
    if (this.#closed) renderer.destroy();
    else this.#renderer = renderer;
  }
}
