interface Comb {
  /** Whether the place lies on the wall between two cells. */
  wall: boolean;
  column: number;
  row: number;
}

/** Where a place lies in a net of six-sided cells, each so many pixels wide. */
export function combAt(x: number, y: number, width: number): Comb {
  const high = y / (width * 0.867);
  const row = Math.floor(high);
  const across = x / width + (row % 2 ? 0.5 : 0);
  const column = Math.floor(across);
  const aside = Math.abs(across - column - 0.5);
  const down = high - row;
  // The upper third of a row holds the slanted walls, the rest the upright ones.
  const wall = down > 0.32 ? aside > 0.5 - 0.9 / width : Math.abs(aside - 0.5 + (0.32 - down) * 1.55) < 1.6 / width;
  return { wall, column, row };
}
