import type { Traveler } from '../driver/traveler';

type Place = readonly [x: number, y: number];

/**
 * Walks to and fro until all opponents who can turn up are dead, and on until a line says that nobody comes any more.
 */
export async function hunt(you: Traveler, ...places: [Place, Place]): Promise<void> {
  const isEmpty = () => you.game.ask(({ world }) => world.population === 0);
  let heard = 0;
  for (let way = 0; you.lines.length === heard || !(await isEmpty()); way++) {
    if (await isEmpty()) heard ||= you.lines.length;
    await you.goTo(places[way % 2]);
  }
}
