// Each stands in, under its name, for a part of the game that the boot calls and that has no file of its own yet.
interface TouchKey {
  onPress?: () => void;
}

export const mobileConfigKeys: TouchKey[] = [{}, {}, {}, {}, {}];
export const mobileDebugKey: TouchKey = {};
export const mobileFullscreenKey: TouchKey = {};
export const mobileResetKey: TouchKey = {};
