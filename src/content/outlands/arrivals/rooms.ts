// Who and what is still there, by how the story has gone.
import { sounds, tints } from '#assets';
import { characters, epilogueOverride } from '#content/common';
import {
  type Arrivals,
  instanceDestroy,
  objectsByTag,
  onEntry,
  sayAbove,
  sayBelow,
  walkHer,
  walkOff,
} from '#content/common/stage';
import type { KintarAnimation, KintarCharacter, KintarObject } from '#engine/scene';
import { character, dialogue, instance, player, roomKills, world } from '#framework';
import { events, game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { stopMachine } from '../scenes/departures';
import { stalkerSetup } from '../stage/stalker';
import { outlandsStates } from '../states';
import { outlandsText } from '../text';

const text = outlandsText.a_outlands;

/** Whether nobody is to be met any more: the murderous have been here, or left as such. */
const isDeserted = () => world.genocide && SAVE.data.n.plot >= 16;
/** Whether too many are gone for the others to show themselves, until the story is over. */
const areFew = () => epilogueOverride(world.population < 6);

function enterAnnex(): void {
  if (SAVE.data.b.svr || world.runaway || areFew() || roomKills().w_annex > 2 || isDeserted())
    instance('main', 'w_afrog')?.destroy();
}

function enterJunction(): void {
  const { b, n } = SAVE.data;
  const away = (n.plot >= 48 && n.plot < 72) || roomKills().w_junction > 0 || b.yurvonel;
  if (away || world.genocide || world.runaway || b.svr || world.population < 6) instanceDestroy(['w_mutelo']);
}

function enterWonder(): void {
  if (!SAVE.isCanon() || SAVE.data.n.plot >= 7 || SAVE.flag.b.$aster) instanceDestroy(['w_goner']);
  if (SAVE.data.b.item_little_dipper) instance('below', 'w_dipper')?.destroy();
  // The taxi doesn't come here yet.
  instance('below', 'riverboi_x')?.destroy();
}

/** What lies on the table disappears when it is taken. */
function showStock(tag: string, taken: 'w_state_steak' | 'w_state_soda'): void {
  const [item] = objectsByTag(tags => tags.includes(tag));
  if (!item || item.metadata.active) return;
  item.metadata.active = true;
  item.on('tick', () => {
    item.alpha.value = SAVE.data.b[taken] ? 0 : 1;
  });
}

function enterParty(): void {
  const { b, n } = SAVE.data;
  if (b.item_halo) instance('below', 'w_halo')?.destroy();
  if (n.plot === 72) instance('main', 'w_djtable')?.destroy();
  const few = world.population < 6;
  if (few || n.plot > 17 || b.w_state_catnap || isDeserted()) {
    if (n.plot < 72 || world.runaway || b.svr) instanceDestroy(['w_bpatron']);
    instanceDestroy(['w2_steaksalesman']);
    if (!few) {
      for (const tag of ['w2_steakitem', 'w2_sodaitem', 'w2_table']) instanceDestroy([tag]);
      instanceDestroy(['w2_tablebarrier'], 'below');
    }
  }
  showStock('w2_steakitem', 'w_state_steak');
  showStock('w2_sodaitem', 'w_state_soda');
}

/** Whoever has come along notices where they are. */
async function enterZimble(): Promise<void> {
  const state = outlandsStates.room('w_zimble');
  if (state.goated) return;
  state.goated = true;
  const { n } = SAVE.flag;
  if (!world.hornkin || n.ga_tavrinOutlands7 >= 1) return;
  await renderer.when(() => game.room === 'w_zimble' && player.y > 60 && game.movement);
  n.ga_tavrinOutlands7 = 1;
  await dialogue('auto', ...text.noticestart);
}

/** After everything, whoever comes back by the front door is told to go on. */
async function enterEntrance(): Promise<void> {
  const { b, n } = SAVE.data;
  if (n.plot !== 72 || b.svr || b.oops || n.svr_adv >= 2) return;
  n.svr_adv = 2;
  await onEntry(() => dialogue('auto', ...text.finaltext.b));
}

/** Tavrin waits at the way out for somebody like them. */
async function enterExit(): Promise<void> {
  const state = outlandsStates.room('w_exit');
  const { n } = SAVE.data;
  if (state.hornkin || !world.genocide || n.plot >= 16) return;
  const tavrin = character('tavrin2', characters.tavrin, { x: 120, y: 30 }, 'up', {
    anchor: { x: 0, y: 1 },
    metadata: { args: ['partner', 'talk'], name: 'outlands' },
    size: { x: 40, y: 20 },
  });
  state.hornkin = tavrin;
  tavrin.on('tick', () => {
    if (game.room === 's_start') renderer.detach('main', tavrin);
    const here = game.room === 'w_exit';
    tavrin.preset = here ? characters.tavrin : characters.none;
    tavrin.metadata.barrier = tavrin.metadata.interact = here;
  });
  if (n.plot >= 15) return;
  n.plot = 15;
  await onEntry(() => introduceTavrin(tavrin));
  await Promise.race([events.on('teleport'), tavrin.walk(renderer, 3, { y: 30 })]);
  tavrin.task?.();
  for (const sprite of Object.values(characters.tavrin.walk)) sprite.reset();
}

async function introduceTavrin(tavrin: KintarCharacter): Promise<void> {
  await renderer.pause(2000);
  await sayAbove(...text.tavrin0);
  await renderer.pause(1000);
  await tavrin.walk(renderer, 3, { y: 140 });
  await renderer.pause(850);
  await sayBelow(...text.tavrin1());
}

const pictureOf = (object: KintarObject) => object.children[0] as KintarAnimation;

/** The caretaker, who watches the child learn which buttons to step on. */
class ButtonLesson {
  readonly #buttons = objectsByTag(tags => tags.includes('l_button'));
  readonly #last = this.#buttons.find(({ metadata }) => metadata.tags![0] === '22')!;
  #isSolved = false;
  #hasStepped = false;

  constructor(readonly morvena: KintarCharacter) {
    for (const button of this.#buttons) pictureOf(button).index = 1;
    const step = () => {
      if (SAVE.data.n.plot > 2 || this.#isSolved) morvena.off('tick', step);
      else this.#step();
    };
    morvena.on('tick', step);
  }

  #isOn(button: KintarObject): boolean {
    return this.morvena.position.extentOf(button.position.x, pictureOf(button).position.y) < 10;
  }

  #step(): void {
    for (const button of this.#buttons) {
      if (pictureOf(button).index !== 1 || !this.#isOn(button)) continue;
      pictureOf(button).index = 0;
      sounds.noise.instance(renderer);
      this.#hasStepped ||= button === this.#last;
    }
    if (this.#hasStepped && !this.#isOn(this.#last)) this.#solve();
  }

  async #solve(): Promise<void> {
    this.#isSolved = true;
    const show = (index: number) => {
      for (const button of this.#buttons) pictureOf(button).index = index;
    };
    sounds.noise.instance(renderer).rate.value = 1.2;
    show(1);
    await renderer.pause(350);
    show(0);
    sounds.depower.instance(renderer);
    const [field] = objectsByTag(tags => tags.includes('security_field'));
    if (!field) return;
    for (const [pause, alpha] of [
      [280, 0],
      [100, 1],
      [150, 0],
      [80, 1],
    ]) {
      await renderer.pause(pause);
      field.alpha.value = alpha;
    }
    await renderer.pause(70);
    renderer.detach('main', field);
  }
}

/** The way over the buttons, as she walks it. */
async function demonstrate(morvena: KintarCharacter): Promise<void> {
  const { lobby_puzzle1, lobby_puzzle2, lobby_puzzle3 } = text;
  await renderer.pause(600);
  await sayBelow(...lobby_puzzle1);
  await walkHer(morvena, { x: -2, y: 0 }, ({ x }) => x > 120);
  await walkHer(morvena, { x: 0, y: 2 }, ({ y }) => y < 160);
  await walkHer(morvena, { x: 2, y: 0 }, ({ x }) => x < 140);
  await walkHer(morvena, { x: 0, y: 2 }, ({ y }) => y < 200);
  await walkHer(morvena, { x: 2, y: 0 }, ({ x }) => x < 160);
  await walkHer(morvena, { x: 0, y: 2 }, ({ y }) => y < 230);
  await walkHer(morvena, { x: -2, y: 0 }, ({ x }) => x > 140);
  await walkHer(morvena, { x: 0, y: 2 }, ({ y }) => y < 250);
  morvena.face = 'down';
  await sayAbove(...lobby_puzzle2);
  await walkHer(morvena, { x: 0, y: -4 }, ({ y }) => y > 216);
  await walkHer(morvena, { x: 4, y: 0 }, ({ x }) => x < 240);
  await walkHer(morvena, { x: 0, y: -4 }, ({ y }) => y > 150);
  morvena.face = 'down';
  await sayBelow(...lobby_puzzle3);
  SAVE.data.n.plot = 2;
}

async function enterLobby(): Promise<void> {
  stalkerSetup(1);
  const { n } = SAVE.data;
  if (n.plot > 1) instanceDestroy(['security_field']);
  if (n.plot >= 2.01) return;
  const isNew = n.plot < 2;
  const place = isNew ? { x: 140, y: 130 } : { x: 240, y: 150 };
  const morvena = character('morvena', characters.morvena, place, 'down', {
    anchor: { x: 0, y: 1 },
    metadata: { barrier: true },
    size: { x: 25, y: 5 },
  });
  if (isNew) {
    new ButtonLesson(morvena);
    await onEntry(() => demonstrate(morvena));
  }
  await renderer.when(
    () => game.room !== 'w_lobby' || player.x > morvena.x || player.position.extentOf(morvena.position) < 60,
  );
  if (game.room !== 'w_lobby') {
    renderer.detach('main', morvena);
    return;
  }
  n.plot = 2.01;
  morvena.metadata.barrier = false;
  await walkOff(morvena, async () => {
    await walkHer(morvena, { x: 4, y: 0 }, ({ x }) => x < 290);
    await walkHer(morvena, { x: 0, y: -4 }, ({ y }) => y > 140);
  });
}

function enterBoard(): void {
  const { n } = SAVE.data;
  if (!world.postnoot || n.plot >= 5.3) return;
  n.plot = 5.3;
  world.nootflags.add('w_puzzle3');
}

export const rooms: Arrivals = {
  w_lobby: enterLobby,
  w_zimble: enterZimble,
  w_tutorial: () =>
    stalkerSetup(
      2,
      () => SAVE.data.n.plot === 2.2,
      () => game.room === 'w_tutorial',
    ),
  w_danger: () => stalkerSetup(3),
  w_tadrook: () => stalkerSetup(4),
  w_courtyard: () => stalkerSetup(7),
  w_puzzle3: enterBoard,
  w_candy: () => SAVE.data.n.state_wastelands_candy === 4 && stopMachine(),
  w_annex: enterAnnex,
  w_junction: enterJunction,
  w_wonder: enterWonder,
  w_party: enterParty,
  w_entrance: enterEntrance,
  w_exit: enterExit,
  w_coffin() {
    const [ground] = renderer.layers.below.list;
    if (ground) ground.tint = tints.dark02;
  },
};
