import { KintarObject } from '#engine/scene';
import { ZorvaneBox } from '#game/records';

class BattleBox extends ZorvaneBox {
  /** Draws the lines that the purple heart runs on. */
  readonly lines = new KintarObject();
  /** Holds the bullets. Nothing in here is drawn outside the box. */
  readonly bullets = new KintarObject();
  /** Holds what moves with the box and may reach out of it. */
  readonly front = new KintarObject();

  constructor() {
    super();
    this.attach(this.lines, this.bullets, this.front);
  }
}

/** The box that the bullets stay in. */
export const battleBox = new BattleBox();

/** Puts the box where a battle begins. */
export function reposition(width = 282.5): void {
  battleBox.position.set(160, 160);
  battleBox.size.set(width, 65);
}

/** Pixels from one line to the next. */
export const LINE_GAP = 20;

/** How the lines are in one enemy turn. */
const newLines = () => ({
  active: false,
  /** The damage when scrolling lines carry the heart over the edge. */
  damage: 6,
  /** Pixels from the top of the lines to the first one. */
  offset: 12.5,
  /** Pixels that the lines scroll in a tick, downwards. */
  loop: 0,
  /** Whether the heart goes sideways with the box. */
  sticky: true,
  /** The way of a heart that changes the line: 1 is down, -1 up. */
  swap: 0,
  /** Whether the heart has begun to change the line in this tick. */
  swap_invuln: false,
  width: 100,
  /** The x of the box that the heart went along with last, and how far the heart is below the top. */
  pos: { x: 0, y: 0 },
  /** The limits of the heart's height on the screen, where they aren't the edges of the box. */
  maxY: null as number | null,
  minY: null as number | null,
});

/** The lines that the purple heart runs on. */
export const line = {
  ...newLines(),
  amount: (): number => line.amount_override ?? Math.floor(battleBox.size.y / LINE_GAP),
  amount_override: null as number | null,
  /** The top of the lines, where it isn't the box's. */
  box_override: null as number | null,
  /** How often the scrolling lines have started anew. */
  iterations: 0,

  /** Makes new lines, which are as usual unless told otherwise. The overrides stay. */
  reset(lines: Partial<ReturnType<typeof newLines>> = {}): void {
    Object.assign(line, newLines(), lines);
  },
};
