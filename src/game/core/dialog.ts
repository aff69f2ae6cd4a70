import { backend, type FileDialog, type Message } from './backend';
import { releaseKeys } from './keys';

/** Message boxes and file dialogs: the host's, or else the page's own plain ones. */
export const dialog = {
  /** Gives the number of the pressed button. The page's own box shows the message alone, with 1 for its "OK". */
  async message(isError: boolean, kind: 'alert' | 'confirm', message: Message): Promise<number> {
    return (
      backend?.exec('dialog.message', isError, message) ?? (closed(window[kind](message.message)) === true ? 1 : 0)
    );
  },

  /** Asks for a short text, beginning with the given one. Null when the player gives none. */
  prompt(message: string, text = ''): string | null {
    return closed(window.prompt(message, text));
  },

  /** Gives the text of the chosen file, or null. */
  async open(options: FileDialog): Promise<string | null> {
    return backend?.exec('dialog.open', options) ?? chooseFile();
  },

  /** Tells whether the text was saved. */
  async save(text: string, options: FileDialog): Promise<boolean> {
    return backend?.exec('dialog.save', text, options) ?? download(text);
  },
};

/** Passes on the answer of a box that the page itself showed. */
function closed<Answer>(answer: Answer): Answer {
  releaseKeys();
  return answer;
}

function chooseFile(): Promise<string | null> {
  return new Promise((resolve, reject) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.addEventListener('cancel', () => resolve(null));
    input.addEventListener('change', () => input.files![0].text().then(resolve, reject));
    input.click();
  });
}

function download(text: string): true {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(new Blob([text]));
  link.download = 'universe.json';
  link.click();
  // The browser reads the text after this, at a time it doesn't tell.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
  return true;
}
