// Each stands in, under its name, for a part of the game that the boot calls and that has no file of its own yet.
import { content, music } from '#assets';
import { KintarNavigator } from '#engine/input';
import { type KintarRenderer, KintarSprite } from '#engine/scene';
import { KintarText } from '#engine/text';
import { battler } from '#framework';
import { atlas, events, init, keys, renderer } from '../core';
import { SAVE } from '../save';
import { systemsText } from '../texts';

export const borderManager = {
  getAvaliableBorder: () => ['none', 'dynamic', 'bMain', 'locked'],
  handleUpdateBorder(_border: string): void {},
};

/** Shows, on the renderer that is noted here, that holding the quit key ends the game. */
export const escText = new KintarText({ metadata: { renderer: null as KintarRenderer | null } });

export const frontEnder = {
  mobileLoadConfig(): void {},
  mobileSaveConfig(): void {},
};

/** The settings: an empty page that any key leaves. */
const leaveSettings = () => (battler.active ? 'battlerAdvanced' : null);
atlas.navigators.register('frontEndSettings', new KintarNavigator({ next: leaveSettings, prev: leaveSettings }));

export const gamepadder = {
  gamepad: null as Gamepad | null,
  async connect(_pad: Gamepad): Promise<void> {},
  controls: (_pad: Gamepad): { readonly pressed: boolean }[] => [],
  down: (_renderer: KintarRenderer, _controls: { readonly pressed: boolean }[]) => new Promise<number>(() => {}),
  update(): void {},
};

export const godhome = { room: '' };

export async function langSelector(): Promise<void> {
  SAVE.flag.s.$option_language = 'default';
}

export const logician = {
  suspend(error: unknown): void {
    console.error(error);
    if (error instanceof Error && error.cause) logician.suspend(error.cause);
  },
};

interface TouchKey {
  onPress?: () => void;
}
export const mobileConfigKeys: TouchKey[] = [{}, {}, {}, {}, {}];
export const mobileDebugKey: TouchKey = {};
export const mobileFullscreenKey: TouchKey = {};
export const mobileResetKey: TouchKey = {};

export const panel = {
  active: false,
  ready: false,
  activate(): void {},
  start(): void {},
};

/** The title: its picture, and music once a key is pressed. */
events.on('init-between', async () => {
  await Promise.all([content.ieSplashForeground, content.amMenu1].map(asset => asset.load()));
  const prompt = new KintarText({
    anchor: 0,
    content: systemsText.general.landing1,
    fill: 0x808080,
    fontFamily: content.fKorrimono,
    fontSize: 8,
    position: { x: 160, y: 179 },
  });
  init();
  renderer.attach('menu', new KintarSprite({ frames: [content.ieSplashForeground] }), prompt);
  keys.interactKey.on('down').then(() => {
    renderer.detach('menu', prompt);
    music.menu1.instance(renderer);
  });
});
