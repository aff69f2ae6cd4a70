// Gribb's crossword lies on a wide road, and Osbrick has an opinion on it.
import { content, music, sounds } from '#assets';
import { characters, hornkin } from '#content/common';
import {
  type Camera,
  fadeOut,
  held,
  lookAway,
  type Scenes,
  say,
  sayBelow,
  still,
  turnInTalks,
  walkOff,
} from '#content/common/stage';
import { isBrumewickWarned, isKillingRoute } from '#content/common/story/run';
import type { KintarInstance } from '#engine/audio';
import { type KintarCharacter, KintarHitbox, KintarSprite } from '#engine/scene';
import { antifreeze, choicer, player, temporary } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { interlude, reaches } from '../../stage';
import { plays } from '../../stage/things';
import { brumewickStates } from '../../states';
import { brumewickText } from '../../text';
import { enter, listen } from './cast';
import { mourningSong } from './maze';

const text = brumewickText.a_brumewick;

/**
 * Nothing is put on the road once the plot has reached at.crossword. Both scenes store that point
 * themselves, but at different moments: accuse before it plays, showCrossword after its last
 * words.
 */
export async function enterCrossword(): Promise<void> {
  if (SAVE.data.n.plot >= at.crossword) return;
  await (isKillingRoute() ? accuse() : showCrossword());
}

/**
 * The name given to plays has to stay the same as the key exported at the end. Without a barrier
 * the paper doesn't block the road, and its very low priority keeps it under whoever walks over
 * it.
 */
function layPaper(): void {
  const paper = new KintarHitbox({
    anchor: 0,
    metadata: { ...plays('crossword'), barrier: false },
    objects: [new KintarSprite({ anchor: 0, frames: [content.iooSCrossword] })],
    position: { x: 360, y: 160 },
    priority: -9999,
    size: { x: 15, y: 20 },
  });
  temporary(paper, 'main');
}

/** How far a player can turn back before they are told about the puzzle. */
const BACK = 205;

/**
 * Puts the player back to at least BACK, so that the test in letPass doesn't hold again at once.
 * From x 200 the larger of 203 and 205 is taken, from x 204 it is 207.
 */
async function callBack(): Promise<void> {
  const { checked } = brumewickStates.room('s_bros');
  await say(...(checked ? text.crossword4b() : text.crossword4a()));
  player.position.x = Math.max(player.x + 3, BACK);
  player.face = 'right';
}

/** The child may read it, or walk around it. */
async function letPass(): Promise<void> {
  // A tick doesn't wait for callBack to end. Without the test of game.movement, the words would be
  // started again on further ticks while they are still being said.
  const watch = () => void (game.movement && player.x < BACK && callBack());
  renderer.on('tick', watch);
  // Until the child stands in front of Gribb.
  await renderer.when(() => player.x > 438 && game.movement);
  // The watch must go before the talk begins, or turning back later would still call the player to
  // the puzzle.
  renderer.off('tick', watch);
}

/**
 * Builds the cast first and waits for the player to come near. If reaches tells that they haven't,
 * the plot stays as it was, so the next visit sets everything up again. With isAlone there is no
 * Osbrick, and each step that needs him is passed over.
 */
async function showCrossword(): Promise<void> {
  const isAlone = isBrumewickWarned();
  // Track and piece belong together: what is loaded here is what discuss unloads after the song
  // has faded.
  const [track, piece] = isAlone ? [content.amMuscle, music.muscle] : [content.amOsbrick, music.osbrick];
  const loading = track.load();
  const gribb = enter('gribb', [469, isAlone ? 160 : 170], 'left');
  listen(gribb);
  // Talked to afterwards, Gribb comes back to what was said.
  gribb.metadata.interact = false;
  const osbrick = isAlone ? undefined : enter('osbrick', [497, 154], 'left');
  layPaper();
  if (!(await reaches(230))) return;

  // The room's state is shared with readCrossword, which sets checked if the player reads the
  // paper during the walk.
  const state = brumewickStates.room('s_bros');
  // Hands back the running song, because it plays on while the player walks freely and is faded in
  // discuss.
  const present = async (camera: Camera) => {
    await camera.look(1000, { x: 360 });
    await antifreeze([loading, renderer.pause(650)]);
    await say(...text.crossword0());
    if (osbrick) {
      await renderer.pause(650);
      osbrick.face = 'down';
      gribb.face = 'up';
      await renderer.pause(850);
    }
    const song = piece.instance(renderer);
    if (isAlone) await renderer.pause(1250);
    await say(...text.crossword1());
    gribb.face = 'left';
    if (osbrick) osbrick.face = 'left';
    return song;
  };
  const discuss = async (camera: Camera, song: KintarInstance) => {
    // Until the paper has been read, checked may have no value at all. The comparison makes a
    // plain false of that.
    await say(...text.crossword2(state.checked === true));
    if (osbrick) {
      // The answer is copied from the choicer into the room's state before more is said. A result
      // of 0 leads to crossword3a, any other to crossword3b.
      state.choice = choicer.result;
      await say(...(state.choice === 0 ? text.crossword3a : text.crossword3b));
    }
    // Not awaited, so the brothers move while the music fades. The track is unloaded after the
    // fade, since the song still needs it until then.
    void fadeOut(song, 1000).then(() => track.unload());
    if (osbrick) {
      leave(osbrick);
      await renderer.pause(850);
    }
    await gribb.walk(renderer, 3, { y: 145 });
    gribb.face = 'down';
    if (osbrick) await say(...text.crossword3c);
    turnInTalks(gribb);
    await camera.lookBack(1000);
  };
  // The order matters here: letPass ends when the player has walked past x 438 with game.movement
  // on, so letGo has to come before it. The discussion then runs inside still.
  await interlude(async letGo => {
    await renderer.pause(650);
    await lookAway(async camera => {
      const song = await present(camera);
      letGo();
      await letPass();
      await still(() => discuss(camera, song));
    });
    if (!SAVE.data.b.oops) await say(...(state.checked ? text.truetext.gribb6 : text.truetext.gribb5));
    // Stored after the whole scene, unlike in accuse. From here on enterCrossword returns at once,
    // and Gribb can be talked to from the next line on.
    SAVE.data.n.plot = at.crossword;
    gribb.metadata.interact = true;
  });
}

/** Osbrick goes off around the corner. */
function leave(osbrick: KintarCharacter): void {
  void walkOff(osbrick, () => osbrick.walk(renderer, 4, { x: 620, y: 160 }, { y: 65 }));
}

/** There is no puzzle. Osbrick has something to deliver, and something to say. */
async function accuse(): Promise<void> {
  // Loading starts before the player is near, and is awaited together with the camera's move, so
  // the song doesn't begin without its track.
  const loading = content.amOsbrick.load();
  const osbrick = enter('osbrick', [510, 160], 'left', 'osbrickStark');
  if (!(await reaches(230))) return;

  SAVE.data.n.plot = at.crossword;
  await interlude(async () => {
    // Far enough in for the camera to keep Tavrin, who stands behind.
    await Promise.all([renderer.pause(650), player.walk(renderer, 3, { x: 250 })]);
    hornkin.face = 'right';
    await lookAway(async camera => {
      // So far that all of Osbrick's cape is seen.
      await Promise.all([camera.look(1000, { x: 368 }), loading]);
      const song = mourningSong();
      await renderer.pause(650);
      await sayBelow(...text.genotext.osbrickSolo2a);
      // Changed before he leaves, so that he walks off with the new look.
      osbrick.preset = characters.osbrickMad;
      leave(osbrick);
      void fadeOut(song, 1500).then(() => content.amOsbrick.unload());
      await camera.lookBack(1000);
    });
    await sayBelow(...text.genotext.tavrin17());
  });
}

/** Holds the paper close. */
async function readCrossword(): Promise<void> {
  // This mark changes three things in the scene: what is said to a player who turns back, the
  // lines of crossword2, and the closing thought.
  brumewickStates.room('s_bros').checked = true;
  const sheet = new KintarSprite({
    anchor: { x: 0 },
    frames: [content.iooSCrosswordScreen],
    position: { x: 160, y: -12 },
    priority: -1,
  });
  sounds.rustle.instance(renderer);
  renderer.attach('menu', sheet);
  await sayBelow(...text.crosswordSheet());
  renderer.detach('menu', sheet);
}

/**
 * The key is the name by which the paper in layPaper asks for this scene.
 */
export const crossword = { crossword: held(readCrossword) } satisfies Scenes;
