// How the keys go through a text, whichever typewriter it comes from.
import type { KintarTyper } from '#engine/text';
import { saver } from '../run/saver';

/** Shows the rest of the line at once. */
export function skipLine(typer: KintarTyper): void {
  if (typer.skip()) saver.skip();
}

/** Rushes through all lines, for as long as it is called on every tick. */
export function hurry(typer: KintarTyper): void {
  typer.read();
  if (typer.skip(false, true)) saver.skip();
}
