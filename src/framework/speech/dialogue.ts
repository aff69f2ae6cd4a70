import { atlas, game, Hold, renderer, typer } from '#game/core';

/** The boxes that dialogue is shown in; "auto" is the one away from the player. */
export type DialogueBox = 'auto' | 'dialoguerBottom' | 'dialoguerTop' | 'battlerAdvancedText';

/** The conversation under way. */
export const dialogueSession = new Hold();

/** The dialogue box on the half of the screen where the player isn't. */
export const autoNav = (): 'dialoguerBottom' | 'dialoguerTop' =>
  renderer.projection(game.camera.position).y < 155 ? 'dialoguerBottom' : 'dialoguerTop';

/**
 * Shows the lines one after the other, while the player stands still. A dialogue that was going on ends at once.
 */
export async function dialogue(box: DialogueBox, ...lines: string[]): Promise<void> {
  if (!lines.length) return;
  if (dialogueSession.active) typer.reset(true);
  dialogueSession.active = true;
  const menu = box === 'auto' ? autoNav() : box;
  if (atlas.target !== menu) atlas.switch(menu);
  game.text = '';
  try {
    const read = typer.text(...lines);
    // At once, so that nothing else can come in between and find the box open.
    read.then(close);
    await read;
  } catch (failure) {
    // One of the first cues has thrown an error.
    typer.reset(true);
    close();
    throw failure;
  }
}

function close(): void {
  atlas.switch(null);
  dialogueSession.active = false;
}

/** Types the lines for whichever box is open. */
export async function dialogue_primitive(...lines: string[]): Promise<void> {
  game.text = '';
  await typer.text(...lines);
}

/** Shows what there is to say about a thing that the player examines. They can walk afterwards in any case. */
export function trivia(...lines: string[]): Promise<void> {
  const told = dialogue('auto', ...lines);
  if (lines.length) dialogueSession.movement = true;
  return told;
}

/** Waits until the text that is being typed gives a cue. */
export function header(cue: string): Promise<void> {
  return new Promise(resolve => {
    const listen = (heard: string) => {
      if (heard !== cue) return;
      typer.off('header', listen);
      resolve();
    };
    typer.on('header', listen);
  });
}
