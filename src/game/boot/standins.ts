// Each stands in, under its name, for a part of the game that the boot calls and that has no file of its own yet.
export const godhome = { room: '' };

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
