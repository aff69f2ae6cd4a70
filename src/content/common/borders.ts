// The picture that fills the window around the game.

import { addressOf, type PagePicture } from '#assets';
import { type BorderEntry, battler } from '#framework';
import { events, game } from '#game/core';
import { SAVE } from '#game/save';
import { at, rewound, trueEnding } from '#game/story';

type Picture = PagePicture extends infer Key ? (Key extends `border-${infer Name}` ? Name : never) : never;
type Border = BorderEntry & readonly [picture: Picture | null, name: number];

/** The borders, each with the place of its name in the list that the settings show. Some share a picture. */
export const borders = {
  none: [null, 0],
  dynamic: [null, 1],
  bSimple: ['simple', 2],
  bMain: ['main', 3],
  bOutlands: ['outlands', 4],
  bMorvena: ['morvena', 5],
  bBrumewick: ['brumewick', 6],
  bFoundry: ['foundry', 7],
  bHalcyra: ['halcyra', 8],
  bRecCenter: ['rec-center', 9],
  bCore: ['core', 10],
  bCitadel: ['citadel', 11],
  bOrvald: ['orvald', 12],
  bArchive: ['orvald', 13],
  bArchiveOutlands: ['archive-outlands', 14],
  bArchiveBrumewick: ['archive-brumewick', 15],
  bArchiveFoundry: ['archive-foundry', 16],
  bArchiveHalcyra: ['halcyra', 17],
  bTavrinBattle: ['tavrin-battle', 18],
  bFrontier: ['frontier', 19],
  locked: [null, 20],
} as const satisfies Record<string, Border>;

type BorderKey = keyof typeof borders;

/** The plot from which on each area's border can be chosen. */
const areas: readonly [plot: number, border: BorderKey][] = [
  [at.dance, 'bOutlands'],
  [at.bedroom, 'bMorvena'],
  [at.gribb, 'bBrumewick'],
  [at.evening, 'bFoundry'],
  [at.tessop, 'bHalcyra'],
  [at.opera, 'bRecCenter'],
  [at.hotel, 'bCore'],
  [at.longRide, 'bCitadel'],
  [at.kingWalks, 'bOrvald'],
  [at.offer, 'bArchive'],
  [at.archiveEnd, 'bTavrinBattle'],
];

/** The progress within the archive from which on each memory's border can be chosen. */
const archives: readonly [progress: number, border: BorderKey][] = [
  [1, 'bArchiveOutlands'],
  [2, 'bArchiveBrumewick'],
  [3, 'bArchiveFoundry'],
  [5, 'bArchiveHalcyra'],
];

/** What surrounds each room in the dynamic border, by how its key begins. The first row that fits counts. */
const places: readonly [beginning: RegExp, border: BorderKey][] = [
  [/^_frontier8|^w_(start|zimble|entrance|wonder)|^s_taxi|^f_(entrance|taxi|bird|view|battle)|^a_lookout/, 'bMain'],
  [/^a_(elevator[45]|auditorium|aftershow|hub[1-5]|plaza|sleeping[1-3]|dining)/, 'bRecCenter'],
  [/^a_(lift|citadelevator)/, 'bSimple'],
  [/^_frontier/, 'bFrontier'],
  [/^c_archive_wasteland/, 'bArchiveOutlands'],
  [/^c_archive_brumewick/, 'bArchiveBrumewick'],
  [/^c_archive_foundry/, 'bArchiveFoundry'],
  [/^c_archive_halcyra/, 'bArchiveHalcyra'],
  [/^c_archive/, 'bArchive'],
  [/^a_core_/, 'bCore'],
  [/^a_/, 'bHalcyra'],
  [/^c_orvald_/, 'bOrvald'],
  [/^c_/, 'bCitadel'],
  [/^f_/, 'bFoundry'],
  [/^s_/, 'bBrumewick'],
  [/^w_morvena/, 'bMorvena'],
  [/^w_/, 'bOutlands'],
  [/(?:)/, 'bMain'],
];

/** Whether Tavrin has come into his power in the battle that runs. */
const empowered = () => battler.volatile[0]?.figure?.metadata.power === true;

/** How long a border takes to give way to the next. */
const TRANSITION = 1000;

/** Shows the borders on two layers around the game, of which one fades in as the other goes. */
export class BorderManager {
  transitionDuration = TRANSITION;
  /** Whether the border follows the player from room to room. */
  dynamic = false;
  currentBorder: Border = borders.none;
  readonly container = document.getElementById('border-container');
  activeBorder = this.#createLayer();
  inactiveBorder = this.#createLayer();

  #createLayer(): HTMLElement {
    const layer = document.createElement('div');
    layer.className = 'border';
    this.container?.prepend(layer);
    return layer;
  }

  getAvaliableBorder(): Border[] {
    const { plot, state_citadel_archive: archive } = SAVE.ready
      ? SAVE.data.n
      : { plot: at.landing, state_citadel_archive: 0 };
    const reached: BorderKey[] = [
      ...areas.filter(([start]) => plot >= start).map(([, border]) => border),
      ...archives.filter(([start]) => archive >= start).map(([, border]) => border),
      plot >= at.fieldOpen ? 'bFrontier' : 'locked',
    ];
    return [borders.none, borders.dynamic, borders.bMain, ...reached.map(key => borders[key])];
  }

  getDynamicBorder(room: string): Border {
    if (SAVE.ready) {
      const { neutral_zimble_stage: neutral, pacifist_marker: now } = SAVE.flag.n;
      if (neutral >= rewound.road && neutral < rewound.over) return borders.none;
      if (now >= trueEnding.white && now < trueEnding.tears)
        return now >= trueEnding.game || empowered() ? borders.bTavrinBattle : borders.bSimple;
    }
    return borders[places.find(([beginning]) => beginning.test(room))![1]];
  }

  /** Shows a border from the list. Beside the developers' panel there is no room for one. */
  handleUpdateBorder(choice: Border): void {
    const free = game.width === 640;
    this.dynamic = free && choice === borders.dynamic;
    events.off('teleport', this.updateBorder);
    if (this.dynamic) events.on('teleport', this.updateBorder);
    this.#show(this.dynamic ? this.getDynamicBorder(game.room) : free ? choice : borders.none);
  }

  /** Shows the border that the player has chosen. */
  restoreBorder(): void {
    const list = this.getAvaliableBorder();
    this.handleUpdateBorder(list[SAVE.flag.n.$option_border] ?? list[list.length - 1]);
  }

  /** Looks again which border the room has. */
  readonly updateBorder = (): void => {
    if (this.dynamic) this.#show(this.getDynamicBorder(game.room));
  };

  #show(border: Border): void {
    const framed = border !== borders.none;
    game.framewidth = framed ? 960 : game.width;
    game.frameheight = framed ? 540 : 480;
    game.resize();
    if (border === this.currentBorder) return;
    this.currentBorder = border;
    // The old picture stays on the other layer while it fades.
    [this.activeBorder, this.inactiveBorder] = [this.inactiveBorder, this.activeBorder];
    const [picture] = border;
    for (const { style } of [this.activeBorder, this.inactiveBorder])
      style.transitionDuration = `${this.transitionDuration}ms`;
    this.activeBorder.style.backgroundImage = picture ? `url("${addressOf(`border-${picture}`)}")` : '';
    this.activeBorder.style.opacity = '1';
    this.inactiveBorder.style.opacity = '0';
  }
}

export const borderManager = new BorderManager();
