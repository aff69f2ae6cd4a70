// Bimm runs his round through both streets of the town. Where he is goes on being saved, and on in the other street
// while nobody watches.
import { content } from '#assets';
import { isKillingRoute } from '#content/common/story/run';
import { KintarUtils } from '#engine/core';
import { FEET, KintarAnimation, KintarHitbox } from '#engine/scene';
import { player, ultimaFacer, world } from '#framework';
import { game, renderer, speech } from '#game/core';
import type { Facing } from '#game/records';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { plays } from '../../stage/things';
import { brumewickStates } from '../../states';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** The kid has stopped to talk. */
    pause?: boolean;
    /** Bimm stands at one of his two places, out of breath. */
    wait?: boolean;
  }
}

type Street = keyof typeof rounds;
type Side = 'left' | 'right';

/** Everything that has to be known of Bimm, as the save keeps it. */
export interface BimmWalker {
  anim: { active: boolean; index: number; step: number };
  face: Facing;
  room: Street;
  state: 'trip' | 'wait' | 'walk';
  /** How long Bimm has been lying there. */
  trip: number;
  /** Whether Bimm can be run into. */
  volatile: boolean;
  /** How long Bimm is going to stand there. */
  wait: number;
  x: number;
  y: number;
}

const atFirst: BimmWalker = {
  anim: { active: true, index: 0, step: 0 },
  face: 'right',
  room: 's_town1',
  state: 'walk',
  trip: 0,
  volatile: true,
  wait: 0,
  x: 420,
  y: 150,
};

/**
 * Bimm's way through each street: in to the row in which he runs along it, past the stone over which he trips, to a
 * door where he gets his breath back, and out by the other passage.
 */
const rounds = {
  s_town1: { in: 'up', row: 150, along: 'right', stone: 500, place: 580, door: 115, turn: 750, out: 'down', edge: 370 },
  s_town2: { in: 'down', row: 230, along: 'left', stone: 500, place: 450, door: 195, turn: 250, out: 'up', edge: 10 },
} as const;

const PACE = 4;
const BREATHER = 600;
/** The last picture of the fall, and how long he stays on the ground. */
const FALLEN = 19;
const DAZED = 15;
/** How far he flies. */
const FLIGHT = 18;

const walking = {
  down: content.iocBimmDown,
  left: content.iocBimmLeft,
  right: content.iocBimmRight,
  up: content.iocBimmUp,
};
const talking = {
  down: content.iocBimmDownTalk,
  left: content.iocBimmLeftTalk,
  right: content.iocBimmRightTalk,
  up: content.iocBimmUpTalk,
};
const tripping = { left: content.iocBimmLeftTrip, right: content.iocBimmRightTrip };

const isStreet = (room: string): room is Street => room in rounds;

/**
 * Lets Bimm run, unless he is about already. He is inside for good once the fog thickens, and doesn't play near a
 * killer.
 */
export function letKidOut(): void {
  const streets = brumewickStates.room('s_town1');
  const staysIn = SAVE.data.n.plot >= at.osbrick || isKillingRoute() || world.population === 0;
  if (streets.spawnedThaKid || staysIn) return;
  streets.spawnedThaKid = true;
  new Kid(() => {
    streets.spawnedThaKid = false;
  });
}

class Kid {
  readonly #at: BimmWalker;
  readonly #picture: KintarAnimation;
  readonly #body: KintarHitbox;
  #fades = false;
  #listens = false;

  constructor(readonly whenGone: () => void) {
    const kid = KintarUtils.parse<BimmWalker>(SAVE.data.s.state_brumewick_s_town1, structuredClone(atFirst));
    this.#at = kid;
    this.#picture = new KintarAnimation({ anchor: FEET, resources: this.#look(), ...kid.anim });
    this.#body = new KintarHitbox({
      anchor: { x: 0 },
      metadata: { ...plays('bimmTalk'), tags: ['s_pacikid'] },
      objects: [this.#picture],
      size: { x: 20 },
    });
    this.#picture.on('tick', () => this.#animate());
    this.#body.on('tick', () => this.#live());
    if (kid.state === 'trip') this.#picture.position.y = -1;
    this.#animate();
    this.#live();
    renderer.attach('main', this.#body);
  }

  #look() {
    const { face, state } = this.#at;
    if (state === 'wait') return talking.down;
    return state === 'trip' ? tripping[face === 'left' ? 'left' : 'right'] : walking[face];
  }

  #animate(): void {
    const kid = this.#at;
    const picture = this.#picture;
    picture.alpha.value = game.room === kid.room ? 1 : 0;
    if (kid.state === 'trip' && picture.index === FALLEN) {
      picture.disable();
      if (++kid.trip === DAZED) this.#getUp();
    }
    const { active, index, step } = picture;
    kid.anim = { active, index, step };
    SAVE.data.s.state_brumewick_s_town1 = KintarUtils.serialize(kid);
  }

  #live(): void {
    const kid = this.#at;
    const body = this.#body;
    if (SAVE.data.n.plot > at.thirdThought || !isStreet(game.room)) {
      renderer.detach('main', body);
      this.whenGone();
      return;
    }
    if (body.metadata.pause) this.#listen();
    else this.#run();

    const isHere = game.room === kid.room;
    const waits = kid.state === 'wait';
    body.anchor.y = waits ? 1 : 0;
    body.size.y = waits ? 5 : 40;
    body.metadata.barrier = body.metadata.interact = isHere && waits;
    body.metadata.trigger = isHere && (waits || (kid.state !== 'trip' && kid.volatile));
    body.metadata.wait = waits;
    body.position.set(kid.x, kid.y);
  }

  /** Stops, and looks at a player who speaks to him. */
  #listen(): void {
    if (this.#listens) return;
    this.#listens = true;
    const face = this.#at.state === 'wait' ? 'down' : ultimaFacer(this.#body);
    this.#picture.use(talking[face]).disable();
    speech.targets.add(this.#picture);
  }

  #run(): void {
    if (this.#listens) {
      this.#listens = false;
      speech.targets.delete(this.#picture);
      this.#picture.use(this.#look()).reset();
    }
    const kid = this.#at;
    if (kid.state === 'wait' && kid.wait-- === 0) kid.state = 'walk';
    else if (kid.state === 'walk') this.#goOn(rounds[kid.room]);
  }

  #goOn(round: (typeof rounds)[Street]): void {
    const kid = this.#at;
    const ahead = (x: number) => (round.along === 'right' ? kid.x < x : kid.x > x);
    if (ahead(round.place)) {
      if (kid.y !== round.row) this.#step(round.in, round.row);
      else if (!ahead(round.stone)) this.#step(round.along, round.place);
      else if (this.#step(round.along, round.stone)) this.#fall(round.along);
    } else if (kid.x === round.place && !(kid.y === round.row && kid.face === 'down')) {
      kid.volatile = false;
      if (kid.face === 'down') this.#step('down', round.row);
      else if (this.#step('up', round.door)) this.#rest();
    } else {
      kid.volatile = true;
      if (ahead(round.turn)) this.#step(round.along, round.turn);
      else if (this.#step(round.out, round.edge)) void this.#leave(round);
    }
  }

  /** A step towards a line, which he doesn't cross. Tells whether he has reached it. */
  #step(face: Facing, line: number): boolean {
    const kid = this.#at;
    const axis = face === 'left' || face === 'right' ? 'x' : 'y';
    const way = line - kid[axis];
    kid[axis] += Math.sign(way) * Math.min(PACE, Math.abs(way));
    if (this.#picture.resources !== walking[face]) {
      kid.face = face;
      this.#picture.use(walking[face]);
    }
    this.#picture.enable();
    return kid[axis] === line;
  }

  #fall(side: Side): void {
    const kid = this.#at;
    kid.state = 'trip';
    kid.trip = 0;
    kid.x += side === 'left' ? -FLIGHT : FLIGHT;
    this.#picture.use(tripping[side]).enable();
    this.#picture.position.y = -1;
  }

  #getUp(): void {
    this.#at.state = 'walk';
    this.#at.trip = 0;
    this.#picture.use(this.#look()).enable();
    this.#picture.position.y = 0;
  }

  #rest(): void {
    const kid = this.#at;
    kid.face = 'down';
    kid.state = 'wait';
    kid.wait = BREATHER;
    this.#picture.use(this.#look()).disable();
  }

  /** Fades out of one street and goes on in the other. */
  async #leave({ along }: (typeof rounds)[Street]): Promise<void> {
    if (this.#fades) return;
    this.#fades = true;
    const kid = this.#at;
    this.#picture.reset();
    await this.#body.alpha.modulate(renderer, 300, 0);
    this.#fades = false;
    kid.room = along === 'right' ? 's_town2' : 's_town1';
    kid.y = along === 'right' ? rounds.s_town2.edge : rounds.s_town1.edge;
    this.#body.alpha.value = 1;
  }
}

/** The player runs into Bimm, or he into them; or they find him out of breath. */
export const kidBody = (): KintarHitbox | undefined =>
  renderer.layers.main.list.find(({ metadata }) => metadata.tags?.includes('s_pacikid')) as KintarHitbox | undefined;

/** A player who stands where Bimm has just sat down is moved out of him. */
export function pushOut({ position: { x, y } }: KintarHitbox): boolean {
  const { position: child } = player;
  if (Math.abs(child.x - x) >= 10 || child.y <= y - 5 || child.y >= y + 3) return false;
  child.y = child.y > y ? y + 3 : y - 5;
  return true;
}
