// The graph in the corner of Vexalon's last show: how many are watching, what that is worth, and what they make of
// everything.
import { content } from '#assets';
import { KintarMath, KintarPoint } from '#engine/core';
import { KintarObject, KintarRectangle } from '#engine/scene';
import { KintarText } from '#engine/text';
import { renderer } from '#game/core';
import { halcyraText } from '../../text';
import { graphMetadata, shownRating, worth } from './ratings';

const SIZE = { x: 90, y: 57 };

/** How close the line comes to the lower and the upper edge. */
const MARGIN = 3;

/** How many notes fit beneath the graph, whatever is shot to pieces at once. */
const ROOM = 9;

/** Where the next piece of the line can end, from its lowest to its highest place: mostly near the middle. */
const jumps = [0, 0.44, 0.46, 0.48, 0.5, 0.52, 0.54, 0.56, 1];

/** Without anything to see, the audience drifts away; a negative gain leads to the usual rating and not past it. */
function drift(): void {
  const { ratingsbase: rating, ratingsgain: gain, ratingsmin: usual } = graphMetadata;
  const distance = Math.abs(usual - rating);
  graphMetadata.ratingsbase =
    rating < usual
      ? Math.min(rating - gain * 5 ** KintarMath.remap_clamped(distance, -1, 1, 0, 2000), usual)
      : Math.max(rating + gain * 5 ** KintarMath.remap_clamped(distance, -1, 0, 0, 1000), usual);
  graphMetadata.ratingsbase += graphMetadata.ratingsboost;
}

/** What has just happened, and what that has done to the number. It trembles, and fades. */
function note(notes: KintarObject, label: string, change: number): void {
  const text = new KintarText({
    content: `${label} ${change > 0 ? '+' : ''}${change}`,
    fill: change > 0 ? 0x00ff00 : change < 0 ? 0xff0000 : 0x7f7f7f,
    fontFamily: content.fKorrisoft,
    fontSize: 8,
    stroke: -1,
  });
  let wobble = 4;
  text.on('tick', () => {
    text.position.set(wobble * (2 * Math.random() - 1), 10 * notes.children.indexOf(text));
    wobble *= 0.6;
  });
  notes.detach(...notes.children.slice(ROOM - 1));
  notes.objects.unshift(text);
  void renderer
    .pause(1000)
    .then(() => text.alpha.modulate(renderer, 1000, 0))
    .then(() => notes.detach(text));
}

function drain(notes: KintarObject): void {
  for (const { label, score } of graphMetadata.eventQueue.splice(0)) {
    const before = shownRating();
    graphMetadata.ratingsbase += score;
    note(notes, label, shownRating() - before);
  }
}

/** Draws the line on by one piece, which then wanders off to the left. */
function draw(line: KintarObject): void {
  const start = new KintarPoint(85, graphMetadata.next);
  const height = (SIZE.y * shownRating()) / graphMetadata.ratingscap;
  const low = Math.max(height - 8, MARGIN);
  const high = Math.min(height + 8, SIZE.y - MARGIN);
  graphMetadata.next = -KintarMath.remap(KintarMath.linear(Math.random(), ...jumps), low, high);
  const end = new KintarPoint(SIZE.x, graphMetadata.next);
  const piece = new KintarRectangle({
    anchor: { x: -1, y: 0 },
    fill: 0xff00ff,
    position: start,
    rotation: start.angleTo(end),
    size: { x: start.extentOf(end), y: 1 },
    stroke: -1,
    velocity: { x: -5 / 3 },
  });
  piece.on('tick', () => {
    if (piece.x < 2) void renderer.post().then(() => line.detach(piece));
  });
  line.attach(piece);
}

/** Makes the graph. The ratings only move while it is on the stage. */
export function graphGen(): KintarRectangle {
  const figure = (fontSize: number, y: number, fill: number) =>
    new KintarText({ fill, fontFamily: content.fKorrisoft, fontSize, position: { y }, stroke: -1 });
  const goal = new KintarRectangle({ fill: 0xffff00, size: { x: SIZE.x, y: 1 }, stroke: -1 });
  const rating = figure(16, 2, 0xffffff);
  const line = new KintarObject();
  const notes = new KintarObject({ position: { y: 29 } });
  const gold = figure(8, 19, 0xffff00);
  const graph = new KintarRectangle({
    anchor: { x: -1, y: 1 },
    border: 1,
    fill: -1,
    objects: [goal, rating, line, notes, gold],
    position: { x: 10, y: 69 },
    priority: -999,
    size: SIZE,
    stroke: 0xffffff,
  });
  return graph.on('tick', () => {
    goal.position.y = -MARGIN - (graphMetadata.ratingstier / graphMetadata.ratingscap) * (SIZE.y - 2 * MARGIN);
    drift();
    drain(notes);
    graphMetadata.ratingsbase = Math.max(graphMetadata.ratingsbase, 0);
    rating.content = halcyraText.a_halcyra.ratings.replace('$(x)', `${shownRating()}`);
    gold.content = halcyraText.a_halcyra.gold.replace('$(x)', `${worth()}`);
    if (++graphMetadata.offset < 3) return;
    graphMetadata.offset = 0;
    draw(line);
  });
}
