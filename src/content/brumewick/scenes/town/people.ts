// Torvash and all others who have a seat somewhere, and the seats that they have left.
import { sounds } from '#assets';
import { handsFull, held, pictureWith, receive, type Scenes, say, talkInTurn } from '#content/common/stage';
import { isRescue } from '#content/common/story/run';
import { instance, player, type Tag, world } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { brumewickStates } from '../../states';
import { brumewickText } from '../../text';

const text = brumewickText.a_brumewick;

/** Who speaks, and who puts in a word. Of the two rocks always the same one begins, and Torvash has Redbird for it. */
const voices: Readonly<Partial<Record<Tag, readonly [first: Tag, second?: Tag]>>> = {
  s_moonrocks1: ['s_moonrocks1', 's_moonrocks2'],
  s_moonrocks2: ['s_moonrocks1', 's_moonrocks2'],
  g_tarrak: ['g_tarrak', 'g_tarrelina'],
  g_tarrelina: ['g_tarrelina', 'g_tarrak'],
  g_torvash: ['g_redbird'],
};

/** A guest who stands or sits in the room says their words of the moment. */
async function chat(tag: Tag): Promise<void> {
  const [first, second] = voices[tag] ?? [tag];
  const words = text.npcinter[tag as keyof typeof text.npcinter];
  await talkInTurn(first, second, 'auto', ...words());
  if (tag === 'g_torvash' && SAVE.data.n.plot === at.evening && !SAVE.data.b.item_fast_food) await takeDish();
}

/** Gribb has left something on the bar. */
async function takeDish(): Promise<void> {
  if (handsFull()) return say(...text.fast_food2);
  SAVE.data.b.item_fast_food = true;
  const dish = pictureWith('foodz');
  if (dish) dish.alpha.value = 0;
  receive(SAVE.data.b.fryz ? 'fryz' : 'burgerz');
  await say(...text.fast_food1());
}

// The same press of a key reaches a guest who sits there, so an empty place holds up none who has something to say.

/** From some sides a seat can't be seen. It is worth a word only once nobody sits there. */
function lookAtSeat(tag: Tag, rule: string): void {
  if (!game.movement || instance('main', tag)) return;
  if ((rule === 'no_d' && player.face === 'down') || (rule === 'no_r' && player.face === 'right')) return;
  void say(...(isRescue() ? text.garbanzo : text.gonezo()));
}

function lookAtTable(): void {
  if (!game.movement || instance('main', 'tabler')) return;
  void say(...(game.room === 's_tomery' ? text.emptytable1() : text.emptytable2()));
}

/** The great dog springs up, and all holds its breath, the music included. */
async function springUp(): Promise<void> {
  const dog = pictureWith('g_greatdog')!;
  const track = brumewickStates.room('s_torvashs').customs;
  const song = track ?? game.music;
  dog.index++;
  song?.rate.set(0);
  await renderer.pause(450);
  dog.index++;
  sounds.boing.instance(renderer);
  await renderer.pause(850);
  dog.index -= 2;
  song?.rate.set(track ? track.daemon.rate : world.ambiance);
}

export const people = {
  npc: held(chat),
  stool: lookAtSeat,
  emptytable: lookAtTable,
  greatdog: held(springUp),
} satisfies Scenes;
