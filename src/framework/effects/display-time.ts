/** A number of game ticks as minutes and seconds. */
export function displayTime(ticks: number): string {
  const seconds = Math.floor(ticks / 30);
  return `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
}
