/** A message box: its buttons, title and text. */
export interface Message {
  buttons: readonly string[];
  title: string;
  message: string;
}

/** What a file dialog shows: the label of its button, the name of the file type, the title. */
export interface FileDialog {
  buttonLabel: string;
  name: string;
  title: string;
}

/** What the host does when asked. Without an answer at once the page does it itself. */
export interface HostOperations {
  /** Widens and heightens the window by this much beyond 640 x 480. */
  pad(size: readonly [width: number, height: number]): void;
  'dialog.message'(isError: boolean, message: Message): number | Promise<number>;
  'dialog.open'(dialog: FileDialog): string | null | Promise<string | null>;
  'dialog.save'(text: string, dialog: FileDialog): boolean | Promise<boolean>;
  reload(): unknown;
  devtools(open: true): void;
  /** Toggles the full screen of the window. */
  f4(): unknown;
  /** Opens the folder of modifications. */
  mods(): void;
}

/** What a desktop program that shows the game offers to it. */
export interface Backend {
  /** The stored save list. */
  data(): string;
  writeSave(saveList: string): void;
  /** The names of the installed modification folders. */
  mods(): string[] | null | undefined;
  exec<Name extends keyof HostOperations>(
    operation: Name,
    ...args: Parameters<HostOperations[Name]>
  ): ReturnType<HostOperations[Name]> | null | undefined;
}

const host: unknown = Reflect.get(globalThis, '___deduzorev___');

/** The desktop host, or null in a plain browser. */
export const backend = typeof host === 'object' ? (host as Backend | null) : null;
