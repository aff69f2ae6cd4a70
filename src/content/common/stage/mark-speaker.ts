// Where many speak, one sees who has the word: whoever takes it hops, and a mark floats over them until they are done.
import { Graphics } from 'pixi.js';
import { KintarObject } from '#engine/scene';
import { fetchCharacters, heightOf, sineWaver } from '#framework';
import { atlas, renderer, typer } from '#game/core';
import { atCues } from './at-cues';
import { hop } from './hop';

/** How far the mark keeps from a head. */
const GAP = 7;
/** Where the mark floats at the highest, so that neither the picture's edge nor the box at the top hides it. */
const highest = (): number => (atlas.target === 'dialoguerTop' ? 88 : 7);

/** Where somebody is in the room, who may be carried by others. */
function placeOf(speaker: KintarObject): { x: number; y: number } {
  let { x, y } = speaker;
  for (let { parent } = speaker; parent; parent = parent.parent) {
    x += parent.x;
    y += parent.y;
  }
  return { x, y };
}

/** A small golden point, which looks down at somebody. */
export class Mark extends KintarObject {
  readonly #shape = new Graphics();
  #speaker: KintarObject | undefined;
  #height = 0;

  constructor() {
    super({ alpha: 0, priority: -5 });
    for (const [color, grow] of [
      [0x1c1230, 1],
      [0xffd75e, 0],
    ])
      for (let row = 0; row < 5; row++)
        this.#shape.rect(row - 4 - grow, row - 5 - grow, 9 - 2 * row + 2 * grow, 1 + 2 * grow).fill(color);
    this.show(this.#shape);
    this.on('pre-render', this.#follow);
  }

  point(speaker?: KintarObject): void {
    this.#speaker = speaker;
    this.#height = speaker ? heightOf(speaker) : 0;
    this.alpha.value = speaker ? 1 : 0;
  }

  #follow = (): void => {
    const speaker = this.#speaker;
    if (!speaker) return;
    const float = speaker.offsets[0];
    const { x, y } = placeOf(speaker);
    const place = renderer.projection({ x: x + float.x, y: y + float.y - this.#height - GAP });
    this.position.set(place.x, Math.max(place.y, highest()) + sineWaver(0, 900, -1, 1));
  };
}

/** Shows a mark while somebody talks. `follow` points it at whoever the cues name, and it is gone when all is read. */
export async function withMark<Result>(
  follow: (mark: Mark, cue: string) => void,
  talk: () => Promise<Result>,
): Promise<Result> {
  const mark = new Mark();
  const hide = () => mark.point();
  typer.on('empty', hide);
  renderer.attach('menu', mark);
  try {
    return await atCues(cue => follow(mark, cue), talk);
  } finally {
    typer.off('empty', hide);
    renderer.detach('menu', mark);
  }
}

/**
 * Shows who speaks during a talk, by the names of their voices: somebody in the room whose key it is, or one of the
 * `others`, whom people may join and leave.
 */
export const markSpeakers = <Result>(
  others: Readonly<Record<string, KintarObject | undefined>>,
  talk: () => Promise<Result>,
): Promise<Result> =>
  withMark((mark, cue) => {
    if (!cue.startsWith('p/')) return;
    const voice = cue.slice(2);
    const speaker = others[voice] ?? fetchCharacters().find(({ key }) => key === voice);
    mark.point(speaker);
    if (speaker) void hop(speaker);
  }, talk);

/** Shows who of two speaks, who do so in turn: the first one after the cue "n1", the second one after "n2". */
export const markTurns = <Result>(
  first: KintarObject,
  second: KintarObject,
  talk: () => Promise<Result>,
): Promise<Result> => {
  const speakers: Readonly<Record<string, KintarObject>> = { n1: first, n2: second };
  return withMark((mark, cue) => {
    if (!Object.hasOwn(speakers, cue)) return;
    mark.point(speakers[cue]);
    void hop(speakers[cue]);
  }, talk);
};
