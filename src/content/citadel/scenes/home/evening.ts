// When everything is over, there is something on in Orvald's home: Gribb and Osbrick have come.
import { filters } from '#assets';
import { characters, picture } from '#content/common';
import { isParty } from '#content/common/story/run';
import { KintarImageUtils } from '#engine/assets';
import { KintarMath } from '#engine/core';
import { FEET, KintarHitbox, KintarObject, type KintarSprite, type Metadata } from '#engine/scene';
import { character, player, type Tag, temporary, ultimaFacer } from '#framework';
import { events, renderer, speech, typer } from '#game/core';
import type { Facing } from '#game/records';
import { plays, says } from '../../stage/things';

/** Gribb and Osbrick, in the kitchen, turn to a player who comes in while they talk, and otherwise to what they do. */
export function seatGuests(): void {
  if (!isParty()) return;
  seat('gribb', { x: 95, y: 201 }, 'right', { x: 23, y: 5 }, says('partygribb'));
  seat('osbrick', { x: 225, y: 167 }, 'up', { x: 25, y: 6 }, plays('npc', 'picnic_osbrick'));
}

function seat(
  who: 'gribb' | 'osbrick',
  position: { x: number; y: number },
  rest: Facing,
  size: { x: number; y: number },
  answer: Metadata,
): void {
  const guest = character(
    who,
    characters[who],
    position,
    rest,
    { anchor: FEET, metadata: { ...answer, tags: [`picnic_${who}`] }, size },
    null,
  );
  guest.on('tick', () => {
    if (speech.targets.has(guest.sprite)) guest.face = ultimaFacer(guest);
    else if (typer.mode === 'empty') guest.face = rest;
  });
  temporary(guest, 'main');
}

/** How bright the screen is, from one moment to the next: it begins and ends dark. */
const flicker = [0, ...Array.from({ length: 48 }, Math.random), 0];
/** The film goes round once in so many ticks. */
const REEL = 250;

const box = (x: number, width: number, metadata: Metadata) =>
  new KintarHitbox({
    anchor: FEET,
    metadata,
    position: { x },
    size: { x: width, y: 18 },
  });

/** Tessop and Nereth have found out what the couch was waiting for. */
export function spendEvening(): void {
  if (!isParty()) return;
  const onCouch = (tag: Tag, sheet: 'iocNerethDateSit' | 'iocTessopSit', x: number, y: number) =>
    temporary(
      new KintarObject({
        metadata: { tags: [tag] },
        objects: [picture(sheet, { anchor: FEET })],
        position: { x, y },
        priority: 96,
      }),
      'main',
    );
  const seen: KintarObject[] = [
    onCouch('tvlizard', 'iocTessopSit', 150, 88),
    onCouch('tvfish', 'iocNerethDateSit', 172, 92),
    temporary(
      picture('iooCTvBack', {
        anchor: FEET,
        objects: [box(0, 52, says('tv_back'))],
        position: { x: 160, y: 160 },
      }),
      'main',
    ),
    temporary(
      picture('iooCTopcouch', {
        anchor: FEET,
        objects: [
          box(0, 70, { barrier: true }),
          box(-10, 20, plays('npc', 'tvlizard')),
          box(12, 20, plays('npc', 'tvfish')),
        ],
        position: { x: 160, y: 95 },
      }),
      'main',
    ),
    player,
  ];
  const light = temporary(picture('iooCTvLite', { anchor: FEET, position: { x: 160, y: 160 } }), 'above');
  showFilm(light, seen);
}

function showFilm(light: KintarSprite, seen: KintarObject[]): void {
  const { container } = renderer.layers.above;
  container.filters = [filters.bloomX];
  void events.on('teleport-update').then(() => {
    container.filters = [];
    filters.bloomX.bloomScale = 1;
  });
  let time = 0;
  const shade = picture('iooCCOrvaldFrontOver', { priority: 1000 });
  shade.on('tick', () => {
    const level = KintarMath.linear((time++ % REEL) / REEL, ...flicker);
    light.alpha.value = 0.2 + 0.2 * level;
    filters.bloomX.bloomScale = 0.5 + 0.5 * level;
    const tint = KintarImageUtils.gradient(0, 0xffffff, light.alpha.value);
    for (const thing of [shade, ...seen]) thing.tint = tint;
  });
  temporary(shade, 'below', () => {
    player.tint = undefined;
  });
}
