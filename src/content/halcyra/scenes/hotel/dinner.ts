// Gribb asks the player to dinner. He knows a way in for deliveries.
import { music, sounds } from '#assets';
import { characters, picture } from '#content/common';
import {
  endWithRoom,
  held,
  lookAt,
  lookAway,
  markSpeakers,
  pictureWith,
  receive,
  type Scenes,
  say,
  sayAbove,
  sayBelowAs,
  turnInTalks,
  wait,
  walkOff,
  walkRoute,
} from '#content/common/stage';
import { hasGribbLostTrust, isOsbrickDoomed } from '#content/common/story/run';
import { FEET, KintarAnimation, KintarCharacter, type KintarEntity, KintarHitbox } from '#engine/scene';
import { character, choicer, instance, interactionCheck, player, teleport, temporary } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { plays } from '../../stage/things';
import { adultEvac } from '../../story';
import { halcyraText } from '../../text';

const text = halcyraText.a_halcyra;

/** After the opera Gribb stands about in the hall, for a hungry player. */
export function awaitGuest(): void {
  // He waits only up to the end of the opera in the plot. The tag given below is how invite and
  // dine find him again.
  if (SAVE.data.n.plot > at.operaEnd || adultEvac() || isOsbrickDoomed() || hasGribbLostTrust()) return;
  const gribb = character(
    'gribb',
    characters.gribb,
    { x: 240, y: 129 },
    'down',
    {
      anchor: FEET,
      metadata: { ...plays('gribbdate'), tags: ['dategribb'] },
      size: { x: 22, y: 7 },
    },
    null,
  );
  turnInTalks(gribb);
  temporary(gribb, 'main');
}

/** Puts the chef's surprise on its table. */
export function serveDish(): void {
  // An older dish goes first, so there is never more than one on the table.
  instance('main', 'hotelfood')?.destroy();
  // Priority 271 puts the dish in front of the table at 270 and of those who sit at 270.5. The
  // hitbox has to stay the first child, because lookAtTable takes children[0].
  const dish = picture('iooAHotelfood', {
    active: true,
    anchor: FEET,
    metadata: { tags: ['hotelfood'] },
    objects: [new KintarHitbox({ anchor: 0, position: { y: 15 }, size: { x: 7, y: 30 } })],
    position: { x: 129, y: 231 },
    priority: 271,
  });
  temporary(dish, 'main');
}

async function takeDish(): Promise<void> {
  await say(...text.hotelfood0());
  if (choicer.result !== 0) return say(...text.hotelfood3);
  // The dish is removed only once it has been received. If that fails, both the dish and its flag
  // stay for another try.
  if (!receive('mystery_food')) return say(...text.hotelfood2);
  instance('main', 'hotelfood')?.destroy();
  SAVE.data.b.a_state_hotelfood = false;
  return say(...text.hotelfood1());
}

async function lookAtTable(): Promise<void> {
  const dish = instance('main', 'hotelfood')?.object;
  // The table and the dish share one interaction. Only a player who reaches the dish's hitbox is
  // asked about the food, and anybody else just gets the table's text.
  const isAtDish = dish && interactionCheck(dish.children[0] as KintarHitbox);
  return isAtDish ? takeDish() : say(...text.overworld.DINNERTIME());
}

/** Draws somebody down to the waist, or to the feet again. */
function hideLegs(figure: KintarEntity, height: number): void {
  // A character has separate pictures for talking and walking, and all sides of both are cropped.
  // Otherwise the legs would be back as soon as somebody turns or speaks on a chair.
  const looks = figure instanceof KintarCharacter ? [figure.preset.talk, figure.preset.walk] : [figure.sprites];
  for (const sides of looks)
    for (const side of Object.values(sides)) if (side instanceof KintarAnimation) side.subcrop.bottom = height;
}

/** Puts somebody on a chair of the table that is drawn at 270. */
function sit(figure: KintarEntity, x: number): void {
  hideLegs(figure, 8);
  figure.position.set(x, 246);
  figure.priority.value = 270.5;
}

function getUp(figure: KintarEntity, x: number): void {
  // The crop stays on the pictures until it is set to 0 here, so everyone who sits down has to get
  // up through this function.
  hideLegs(figure, 0);
  figure.position.set(x, 240);
  figure.priority.value = 0;
}

/** Gribb's chair and the player's, and where they stand beside them. */
const chairs = { gribb: 78, player: 142 };
/**
 * Each stands 18 further out than the chair, Gribb on the left and the player on the right.
 */
const beside = { gribb: 60, player: 160 };

/** The dining hall is on the right, so Gribb goes left. */
async function leadAway(gribb: KintarCharacter): Promise<void> {
  // Gribb starts at 240. If the player is right of 219, the way left is free and he goes there
  // first. Otherwise he goes down first, and so gets around somebody standing at his left.
  await gribb.walk(renderer, 3, player.x > 219 ? { x: 190 } : { y: 160 });
  await gribb.walk(renderer, 3, { x: 190, y: 160 });
  lookAt(gribb);
  await wait(1000);
  await say(...text.dinnerdate3);
  await Promise.all([
    gribb.walk(renderer, 3, { x: 10 }).then(() => gribb.alpha.modulate(renderer, 300, 0)),
    player.walk(renderer, 3, { y: 160 }, { x: 10 }),
  ]);
  // He is taken out of the hall before the change of room. Dine attaches the same figure again in
  // the dining hall.
  renderer.detach('main', gribb);
  await teleport('a_dining', 'right', 20, 110, { cutscene: true });
}

async function findTable(gribb: KintarCharacter): Promise<void> {
  await wait(950);
  gribb.face = 'left';
  await wait(750);
  await say(...text.dinnerdate4);
  await Promise.all([player.walk(renderer, 3, { x: 60 }, { y: 185 }), gribb.walk(renderer, 3, { x: 60 }, { y: 216 })]);
  await wait(850);
  await say(...text.dinnerdate5);
  gribb.face = 'up';
  await say(...text.dinnerdate5b());
  // Each sits down when their own walk is over, and the talk waits for both. The player goes round
  // below the table's far side and needs longer.
  await Promise.all([
    player.walk(renderer, 3, { y: 205 }, { x: beside.player }, { y: 240 }).then(() => {
      player.face = 'left';
      sit(player, chairs.player);
    }),
    gribb.walk(renderer, 3, { y: 240 }).then(() => {
      gribb.face = 'right';
      sit(gribb, chairs.gribb);
    }),
  ]);
}

/** Gribb looks at the player, and then at the wall. The words leave the table free. */
async function confide(gribb: KintarCharacter): Promise<void> {
  await wait(1850);
  await sayAbove(...text.dinnerdate8());
  gribb.face = 'up';
  await wait(2250);
  await sayAbove(...text.dinnerdate10);
  gribb.face = 'right';
  await sayAbove(...text.dinnerdate11());
  gribb.face = 'up';
  await wait(1450);
  await sayAbove(...text.dinnerdate13);
  gribb.face = 'right';
  await sayAbove(...text.dinnerdate14);
}

/** At the counter somebody has an opinion, and is seen while she gives it. */
async function fetchFood(gribb: KintarCharacter): Promise<void> {
  // He must have his legs back before he walks to the counter.
  getUp(gribb, beside.gribb);
  await lookAway(async camera => {
    // The camera moves while Gribb is already walking, both on the way there and on the way back.
    void camera.look(1500, { y: 120 });
    await walkRoute(gribb, 3, 'up 105', 'right 170', 'up 90');
    await wait(3000);
    await markSpeakers({ grivena: pictureWith('a_foodreceptionist') }, () =>
      sayBelowAs('a_foodreceptionist', ...text.dinnerdate14comment()),
    );
    await wait(1000);
    void camera.lookBack(1500);
    await walkRoute(gribb, 3, 'down 105', 'left 60', 'down 200', 'right 110', 'down 215');
  });
  await wait(850);
  // The dish appears when Gribb is back at the table and the camera has returned to the player.
  serveDish();
  sounds.noise.instance(renderer);
  await wait(1250);
}

async function sayGoodbye(gribb: KintarCharacter): Promise<void> {
  await walkRoute(gribb, 3, 'up 200', 'left 60', 'down 240');
  sit(gribb, chairs.gribb);
  await wait(850);
  gribb.face = 'right';
  await sayAbove(...text.dinnerdate16());
  await wait(850);
  gribb.face = 'down';
  await wait(1150);
  await sayAbove(...text.dinnerdate18());
  gribb.face = 'right';
  await sayAbove(...text.dinnerdate19());
  // Both get up before the scene ends, or the player would walk on without legs and with a chair's
  // priority.
  getUp(gribb, beside.gribb);
  getUp(player, beside.player);
}

async function dine({ position }: KintarCharacter): Promise<void> {
  game.music?.stop();
  await say(...text.dinnerdate2b);
  // The Gribb of the hall carries the script and the tag. An actor without them takes his place at
  // the same position, so he can't be invited again on the way.
  instance('main', 'dategribb')?.destroy();
  const gribb = character('gribb', characters.gribb, position, 'down');
  await leadAway(gribb);

  const song = music.gribbdate.instance(renderer);
  // The volume is noted before the song fades to 0 for the trip to the counter, so that it can
  // come back just as loud.
  const loudness = song.gain.value;
  gribb.position.set(45, 110);
  gribb.face = 'right';
  gribb.alpha.value = 1;
  renderer.attach('main', gribb);
  await findTable(gribb);
  await confide(gribb);
  void song.gain.modulate(renderer, 4000, 0);
  await fetchFood(gribb);
  await sayAbove(...text.dinnerdate15());
  void song.gain.modulate(renderer, 1000, loudness);
  await sayGoodbye(gribb);

  SAVE.data.n.plot = at.hotel;
  // This marks the dish as still there, until takeDish clears it.
  SAVE.data.b.a_state_hotelfood = true;
  // Until the player leaves, Gribb's song stays.
  game.music = null;
  void endWithRoom(song);
  // Nobody waits for Gribb to leave, so the dinner is over for the player while he is still on his
  // way out.
  void walkOff(gribb, () => walkRoute(gribb, 3, 'up 110', 'left -40'));
}

async function invite(): Promise<void> {
  const gribb = instance('main', 'dategribb')?.object as KintarCharacter | undefined;
  if (!gribb) return;
  await say(...text.dinnerdate1());
  // Only the first answer begins the dinner. After a refusal Gribb stays and the plot is
  // unchanged, so he can be asked again.
  await (choicer.result === 0 ? dine(gribb) : say(...text.dinnerdate2a()));
}

export const dinner = { DINNERTIME: held(lookAtTable), gribbdate: held(invite) } satisfies Scenes;
