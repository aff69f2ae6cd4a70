import { KintarTyper } from '#engine/text';
import { events } from './events';
import { renderer } from './renderer';

/** Types the dialogue of the game. */
export const typer = new KintarTyper({ name: 'standard', renderer });

typer.on('read', () => {
  events.fire('read', typer, typer.lines);
});
