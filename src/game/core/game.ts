import type { KintarInstance } from '#engine/audio';
import { KintarObject } from '#engine/scene';
import { backend } from './backend';
import { movement } from './hold';
import type { RoomKey } from './room-keys';

/** The state of the running program. Anyone may change it; what must outlive the program lives in the save store. */
export const game = {
  /** Whether the game proper runs, as opposed to its front end. */
  active: false,
  /** What the camera follows. */
  camera: new KintarObject(),
  /** The frame that is fitted into the window: wider with a border than without. */
  framewidth: 640,
  frameheight: 480,
  /** The size of the page element that holds the canvases. */
  width: 640,
  height: 480,
  /** Window pixels for each pixel of the frame. */
  ratio: 1,
  /** Whether the renderer has been started. */
  init: false,
  /** Whether the player's keys act on the game. */
  input: true,
  /** Whether objects can be examined and menus opened. */
  interact: true,
  /** Whether the menu of the overworld can be opened. */
  menu: true,
  /** The player's moves in this tick. */
  mspeed: 0,
  /** The music of the room. */
  music: null as KintarInstance | null,
  /** Where the next room's music starts, in seconds; used once. */
  music_offset: 0,
  /** Whether the player walks through barriers. */
  noclip: false,
  /** Whether the game itself is reloading the page. */
  reload: false,
  /** The key of the present room. */
  room: '' as RoomKey,
  /** Whether the special key makes the player very fast; for developers. */
  sprint: false,
  /** What the dialogue shows at this moment. */
  text: '',
  /** Whether the play time is counted. */
  timer: false,
  /** Whether something slows the game down for a while, and to which share of its speed. */
  vortex: false,
  vortex_factor: 1,

  /**
   * Whether the player walks, or in a fight the heart moves. Whoever writes it decides that for everybody; a scene that
   * needs the player to stand takes a `Hold`.
   */
  get movement(): boolean {
    return movement.get();
  },
  set movement(free) {
    movement.set(free);
  },

  /** Fits the frame into the window. */
  resize(): void {
    const [frame, wrapper, borders] = ['frame', 'wrapper', 'border-container'].map(id => document.getElementById(id)!);
    game.ratio = Math.min(frame.clientWidth / game.framewidth, frame.clientHeight / game.frameheight);
    wrapper.style.width = `${game.width}px`;
    wrapper.style.height = `${game.height}px`;
    borders.style.transform = `scale(${game.ratio})`;
    backend?.exec('pad', [game.framewidth - 640, game.frameheight - 480]);
  },
};
