// Osbrick's sixteen tiles, and numbers that tell how many of them are to be lit side by side in each line.
import { content, sounds } from '#assets';
import { depower, held, pictureOf, say, tagged, unlockPuzzle } from '#content/common/stage';
import { isKillingRoute } from '#content/common/story/run';
import { KintarRectangle } from '#engine/scene';
import { KintarText } from '#engine/text';
import { temporary } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { brumewickStates } from '../../states';
import { set_gen } from '../../story';
import { columns, isRow, type Line, rows, runs, type Tile, tilesOf } from '../../story/tiles';
import { brumewickText } from '../../text';
import { lightTowers } from './towers';

const text = brumewickText.a_brumewick;

const all = rows.flatMap(tilesOf);
const lines: readonly Line[] = [...rows, ...columns];

const pictureAt = (tile: Tile) => pictureOf(tagged('puzzle3tile', ...tile)[0]);
const isLit = (tile: Tile) => pictureAt(tile).index === 1;
const isSolved = () => SAVE.data.n.plot >= at.tiles;

/** Where the lines lie: the first tile's corner, and how far it is to the next. */
const board = { x: 140, y: 80, column: 40, row: 34, tile: 20 };

export function layTiles(): void {
  const wanted = set_gen();
  const isWanted = ([row, column]: Tile) => wanted.some(([r, c]) => r === row && c === column);
  if (isSolved()) {
    unlockPuzzle();
    for (const tile of all) pictureAt(tile).index = Number(isWanted(tile));
  }
  // Kept until the player leaves the room, so that the puzzle doesn't change if the story does.
  const state = brumewickStates.room('s_puzzle3');
  state.isWanted = isWanted;
  state.beam = temporary(new KintarRectangle({ alpha: 0.3, fill: 0x27e0ff, priority: -2 }), 'main');
  state.signs = lines.map(line => temporary(number(line, runs(line, isWanted)), 'main'));
  choose();
  check();
}

/** Tells what a line wants, on the plate at its end that has no tower. */
function number(line: Line, wish: string): KintarText {
  const index = Number(line[1]) - 1;
  return new KintarText({
    anchor: 0,
    content: wish,
    fontFamily: content.fKorrimono,
    fontSize: 16,
    position: isRow(line)
      ? { x: board.x + 160, y: board.y + board.row * index + 9 }
      : { x: board.x + board.column * index + 10, y: board.y + 132 },
    priority: -1,
    spacing: { x: -2 },
  });
}

/** The numbers of lines that have got what they want turn green. */
function check(): void {
  const { signs = [] } = brumewickStates.room('s_puzzle3');
  for (const [index, sign] of signs.entries())
    sign.fill = runs(lines[index], isLit) === sign.content ? 0x2ce05a : 0xffffff;
}

/** Puts a light on the floor along a line, and on its tower. */
function choose(line?: Line): void {
  const state = brumewickStates.room('s_puzzle3');
  state.chosen = line;
  lightTowers(name => name === line);
  const { column, row, tile, x, y } = board;
  const size = { x: tile + 8, y: tile + 8 };
  const position = { x: x - 4, y: y - 4 };
  if (line && isRow(line)) {
    position.y += row * (Number(line[1]) - 1);
    size.x += 3 * column;
  } else if (line) {
    position.x += column * (Number(line[1]) - 1);
    size.y += 3 * row;
  }
  state.beam!.position.set(position);
  state.beam!.size.set(line ? size : 0);
}

/** A first tower chooses its line, and one across it turns over the tile where the two meet. */
export async function useTower(line?: Line): Promise<void> {
  if (isSolved()) return await say(...text.towerAsleep());
  const { chosen, isWanted } = brumewickStates.room('s_puzzle3');
  sounds.noise.instance(renderer).rate.value = line ? 1.2 : 0.6;
  if (!line) for (const tile of all) pictureAt(tile).index = 0;
  if (!line || !chosen || isRow(chosen) === isRow(line)) choose(line);
  else {
    const picture = pictureAt((isRow(line) ? [line, chosen] : [chosen, line]) as Tile);
    picture.index = 1 - picture.index;
  }
  check();
  if (!line && isKillingRoute()) await say(...text.tilesHint);
  if (all.every(tile => isLit(tile) === isWanted!(tile))) await open();
}

const open = held(async () => {
  choose();
  await depower();
  SAVE.data.n.plot = at.tiles;
});
