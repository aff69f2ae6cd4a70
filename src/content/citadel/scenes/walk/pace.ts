// Orvald speaks in time with his song. What a line takes longer to be read is taken off the next pause.
import { sayAbove, sayBelow } from '#content/common/stage';
import { renderer, typer } from '#game/core';
import { SAVE } from '#game/save';
import { inPassing } from '../../stage';
import { citadelText } from '../../text';

const text = citadelText.a_citadel.story;

/** How long a line stands when it has been said, in letters. */
const REST = 15;
/** Within how many milliseconds a player has to read on for a pause to get longer, and by how much it can. */
const PROMPT = 60;
const MOST = 500;

const boxes = { above: sayAbove, below: sayBelow };
type Box = keyof typeof boxes;

export class Pace {
  /** What the next pause is longer by, or shorter. */
  #credit = 0;

  /** The cue that ends each line. */
  readonly note = async (cue: string): Promise<void> => {
    if (cue !== 'x1') return;
    const start = renderer.time;
    await typer.on('read');
    this.#credit += PROMPT - (renderer.time - start);
  };

  wait(ms: number): Promise<void> {
    const extra = Math.min(this.#credit, MOST);
    this.#credit -= extra;
    return renderer.pause(Math.max(ms + extra, 0));
  }

  /** Tells a part of the tale. What another voice remembers of it is read on the way to the next stop. */
  async tell(part: number, box: Box = 'above', aside: Box = 'above'): Promise<void> {
    typer.magic = `{^5}{#x1}{%${REST}}`;
    try {
      await boxes[box](...text[`orvaldStory${part}` as 'orvaldStory1']);
    } finally {
      typer.magic = '';
    }
    const memory: string[] | undefined = text[`orvaldStory${part}r` as 'orvaldStory1r'];
    if (memory && !SAVE.data.b.oops) void boxes[aside](...inPassing(memory));
  }
}
