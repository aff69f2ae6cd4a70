/*
 * Paints borders for places under the sky. A ground fills the whole canvas, then lays stars or
 * hills over it; a side sets scenery on the left strip. The mirrored left strip then replaces the
 * ground on the right, so what a ground paints there is lost. Stars come from generators with
 * fixed seeds, while snowflakes, leaves and flowers draw on the one handed to the side.
 */
import { box, type Color, ellipse, mix, polygon, random, rope, toneOf } from '#art/kit';
import { stuff } from '../../materials';
import { chanceAt, clouds, drawStars, halo } from '../../sky';
import { type Border, height, view, width } from './frame';
import { hang, nightSky, rafts } from './walls';

export const outside: Readonly<Record<string, Border>> = {
  main: { ground: nightSky(3), side: rafts, line: 'copper', glint: 'honey' },
  brumewick: {
    ground: canvas => {
      // The tone climbs from about 0 at the top to nearly 2.6 at the bottom, and the clouds bend
      // its bands. Dividing x by 60 but y by 14 stretches them sideways.
      for (let y = 0; y < height; y++)
        for (let x = 0; x < width; x++)
          canvas.set(
            x,
            y,
            toneOf(
              ['ink', mix('ink', 'navy', 0.5), 'navy', mix('navy', 'lilac', 0.3)],
              (y / height) * 2.6 + (clouds(x / 60, y / 14, 8) - 0.5),
              2,
            ),
          );
      drawStars(canvas, random('brumewick'), 90, 120);
    },
    side: (side, random) => {
      for (const [x, base, size] of [
        [62, 236, 0.8],
        [12, 240, 1.1],
        [40, 252, 1.35],
      ] as const) {
        for (let tier = 0; tier < 6; tier++) {
          // Tiers start 19 × size apart but are 30 × size tall, so each overlaps the one above.
          // For the last tree, size 1.35, the tops run from 252 − 162 = 90 down to about 218.
          const [top, half] = [base - (120 - tier * 19) * size, (7 + tier * 4.5) * size];
          side.fill(
            polygon([
              [x, top],
              [x + half, top + 30 * size],
              [x - half, top + 30 * size],
            ]),
            'abyss',
          );
          side.fill(
            polygon([
              [x, top],
              [x + half * 0.5, top + 12 * size],
              [x - half * 0.6, top + 15 * size],
            ]),
            tier ? 'petrol' : 'ice',
          );
        }
      }
      // The snow comes after the trees to lie over their feet, with its surface between 236 and
      // 244. The boxes reach past the bottom edge, so no gap is left there.
      for (let x = 0; x < view.x; x++) {
        const top = 240 + Math.round(Math.sin(x / 13) * 4);
        side
          .fill(box(x, top, 1, height), 'lilac')
          .fill(box(x, top, 1, 3), 'white')
          .fill(box(x, top + 3, 1, 4), 'ice');
      }
      for (let flake = 0; flake < 46; flake++)
        side.set(random.int(0, 79), random.int(0, 238), random.chance(0.3) ? 'white' : 'fog');
      hang(side, 46);
    },
    line: 'slate',
    glint: 'ice',
  },
  halcyra: {
    ground: canvas => {
      for (let y = 0; y < height; y++) {
        for (let x = 0; x < width; x++) {
          // The ribbon has one height per column, between 62 and 102. Its glow fades to nothing 42
          // rows away, and rounding makes five steps of it: halfway out, 0.5 × 4 / 9 gives a
          // weight of 2/9.
          const ribbon = Math.sin(x / 34 + clouds(x / 50, 1, 4) * 4) * 20 + 82;
          const aurora = Math.max(0, 1 - Math.abs(y - ribbon) / 42);
          canvas.set(x, y, mix(toneOf(stuff.plum, (y / height) * 1.7, 2), 'jade', Math.round(aurora * 4) / 9));
        }
      }
      drawStars(canvas, random('halcyra'), 200, 170);
    },
    side: side => {
      for (const [x, top, wide, tone] of [
        [52, 118, 20, 0.5],
        [8, 92, 18, 0.3],
        [30, 140, 24, 0.1],
      ] as const) {
        // Later towers take less ink and are drawn over earlier ones, so they seem nearer.
        const wall = mix('violet', 'ink', 0.25 + tone);
        side.fill(
          [
            box(x, top, wide, height),
            polygon([
              [x - 2, top],
              [x + wide + 2, top],
              [x + wide / 2, top - wide * 1.3],
            ]),
          ],
          wall,
        );
        side
          .fill([box(x, top, 1, height), box(x - 2, top, wide + 4, 2)], mix('honey', wall, 0.3))
          .fill(box(x + wide / 2, top - wide * 1.3 - 9, 1, 10), 'honey');
        // Stopping at 240 keeps the windows, 4 rows tall, clear of the cream band at 244. Swapping
        // the arguments gives the colour a roll of its own, apart from the one that lights the
        // window.
        for (let y = top + 7; y < 240; y += 9)
          for (let window = x + 3; window < x + wide - 3; window += 6)
            if (chanceAt(window, y, 6) > 0.4)
              side.fill(box(window, y, 3, 4), chanceAt(y, window) > 0.8 ? 'mint' : 'honey');
      }
      side
        .fill(box(0, 244, 80, 26), 'cream')
        .fill(box(0, 244, 80, 2), 'white')
        .fill(box(0, 250, 80, 1), 'honey');
      for (let x = 0; x < 80; x += 16) side.fill(box(x, 251, 1, 20), 'honey');
    },
    line: 'honey',
    glint: 'cream',
  },
  frontier: {
    ground: canvas => {
      for (let y = 0; y < height; y++)
        for (let x = 0; x < width; x++)
          canvas.set(
            x,
            y,
            toneOf(
              ['cobalt', 'sky', 'ice', 'cream', 'blush'],
              (y / 190) * 3.6 + (clouds(x / 60, y / 12, 2) - 0.5) * 0.8,
              1,
            ),
          );
      // Hills from far to near. Their crests swing by 7 round bases at least 20 apart, so a nearer
      // hill never hides a farther one entirely. Adding the base to the phase keeps the waves from
      // running in step.
      for (const [base, wave, color, rim] of [
        [196, 40, 'jade', 'mint'],
        [216, 27, 'leaf', 'lime'],
        [240, 33, 'moss', 'leaf'],
      ] as const) {
        for (let x = 0; x < width; x++) {
          const top = base + Math.round(Math.sin(x / wave + base) * 7);
          canvas.fill(box(x, top, 1, height), color).set(x, top, rim);
        }
      }
    },
    side: (side, random) => {
      side.fill(rope('36,250,6 34,200,5 40,150,4'), 'bark').fill(rope('34,250,2 32,200,2 38,150,1.5'), 'clay');
      const crown = [
        [40, 120, 30],
        [20, 140, 18],
        [60, 142, 17],
        [36, 96, 20],
        [54, 104, 16],
      ] as const;
      // All dark discs come before the light ones, or one disc's rim would cut across its
      // neighbour's leaves. The moss is shifted up and left: at radius 30, the rim is 1 pixel wide
      // on the left and 3 on the right.
      for (const [x, y, radius] of crown) side.fill(ellipse(x, y, radius), 'pine');
      for (const [x, y, radius] of crown)
        side
          .fill(ellipse(x - 1, y - 2, radius - 2), 'moss')
          .fill(ellipse(x - radius * 0.25, y - radius * 0.3, radius * 0.62), 'leaf');
      for (let spot = 0; spot < 40; spot++)
        side.fill(box(random.int(14, 66), random.int(80, 152), 2, 1), random.chance(0.5) ? 'lime' : 'moss');
      for (let flower = 0; flower < 24; flower++) {
        const [x, y] = [random.int(2, 77), random.int(238, 262)];
        side
          .fill(box(x, y, 1, 6), 'pine')
          .fill([box(x - 1, y - 1, 3, 1), box(x, y - 2, 1, 3)], random.pick(['white', 'honey', 'coral', 'lilac']));
      }
    },
    line: 'bark',
    glint: 'sand',
  },
  'tavrin-battle': {
    ground: canvas => {
      const bands: readonly Color[] = ['cherry', 'coral', 'amber', 'honey', 'lime', 'aqua', 'cobalt', 'orchid'];
      for (let y = 0; y < height; y++) {
        for (let x = 0; x < width; x++) {
          const [dx, dy] = [x - width / 2, y - height / 2];
          // The angle runs from 0 to 16 and so passes the eight bands twice; both ends are 0
          // modulo 8, which hides the seam on the left. Each 60 pixels of distance add one band
          // and bend the rays into spirals.
          const turn = ((Math.atan2(dy, dx) / Math.PI + 1) * 8 + Math.hypot(dx, dy) / 60) % 8;
          // The weight grows in steps from 0 at the centre to 7/12, as 0.9 × 8 = 7.2 rounds to 7.
          const strength = Math.min(0.9, Math.hypot(dx, dy) / 300);
          canvas.set(x, y, mix('ink', bands[Math.floor(turn)], Math.round(strength * 8) / 12));
        }
      }
      drawStars(canvas, random('tavrin'), 260, height);
    },
    side: side => {
      for (const [x, y, size] of [
        [38, 52, 17],
        [20, 128, 10],
        [54, 176, 13],
        [26, 236, 16],
      ] as const) {
        // Even corners reach the full radius, odd ones 0.32 of it, which makes four points, the
        // first straight up.
        const star = (radius: number) =>
          polygon(
            Array.from({ length: 8 }, (_, corner) => {
              const reach = corner % 2 ? radius * 0.32 : radius;
              return [x + Math.sin((corner * Math.PI) / 4) * reach, y - Math.cos((corner * Math.PI) / 4) * reach];
            }),
          );
        halo(side, [x, y], size * 1.5, 'white', { strength: 0.3 });
        side.fill(star(size), 'lilac').fill(star(size * 0.76), 'white');
      }
    },
    line: 'white',
    glint: 'white',
  },
};
