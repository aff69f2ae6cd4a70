import { KintarUtils } from '#engine/core';
import { ateThreshold, dialogue_primitive, heal, saver, world } from '#framework';
import { atlas, game, typer } from '#game/core';
import { aboveBox } from '../stage/look-away';
import { areFew } from '../story/population';
import { haveMoreFledThanDied, isKillingRoute } from '../story/run';
import { commonText } from '../text';

/** The player rests at a save point, and may save the game there. */
export async function rest(): Promise<void> {
  heal();
  const lines = thoughts();
  if (!lines.length) return atlas.switch('save');
  await aboveBox(async () => {
    atlas.switch('dialoguerBottom');
    await dialogue_primitive(...lines);
    atlas.switch('save');
  });
}

/** What comes to mind there: the place, unless the player has better things to count. */
function thoughts(): string[] {
  const { save1, save2 } = commonText.a_common;
  const { population } = world;
  const isKiller = isKillingRoute();
  const place = game.room[0];
  if ((population === 0 && (isKiller || !haveMoreFledThanDied())) || (isKiller && place === 'w')) return [save2];
  if (place !== '_' && place !== 'c' && (isKiller || isHunting())) {
    typer.variables.x = String(population);
    return [save1];
  }
  return KintarUtils.provide(saver.locations.of(game.room).text);
}

const isHunting = () => areFew() && world.population < world.popmax_area() && ateThreshold();
