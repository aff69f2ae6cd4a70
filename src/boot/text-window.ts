export interface TextWindow {
  /** Stands above the text. */
  message: string;
  text: string;
  /** The labels of the buttons. */
  copy: string;
  save: string;
  close: string;
  onSave(): void;
}

/** Shows a text of any length for the player to take along, by copying or as a file. Completes when it is closed. */
export function showTextWindow({ message, text, copy, save, close, onSave }: TextWindow): Promise<void> {
  const frame = document.createElement('dialog');
  frame.className = 'text-window';
  const field = document.createElement('textarea');
  field.readOnly = true;
  field.value = text;
  const button = (label: string, press: () => void) => {
    const element = document.createElement('button');
    element.textContent = label;
    element.addEventListener('click', press);
    return element;
  };
  const copyText = () => {
    field.select();
    // The newer clipboard is missing where the game is served without encryption.
    document.execCommand('copy');
  };
  frame.append(
    message,
    field,
    button(copy, copyText),
    button(save, onSave),
    button(close, () => frame.close()),
  );
  // The keys work the window now, not the game. Releases still reach the game, for keys that were held before.
  frame.addEventListener('keydown', event => event.stopPropagation());
  document.body.append(frame);
  frame.showModal();
  return new Promise(resolve => {
    frame.addEventListener('close', () => {
      frame.remove();
      resolve();
    });
  });
}
