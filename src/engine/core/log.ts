const STYLE = {
  backgroundColor: '#000',
  color: '#fff',
  fontFamily: 'monospace',
  fontSize: '16px',
  fontStyle: 'italic',
  fontWeight: 'bold',
  padding: '4px 8px',
};

/** Writes a styled line to the console. */
export function status(text: string, style: Partial<typeof STYLE> = {}): void {
  const css = Object.entries({ ...STYLE, ...style }).map(
    ([name, value]) => `${name.replace(/[A-Z]/g, letter => `-${letter.toLowerCase()}`)}:${value}`,
  );
  console.log('%c%s', css.join(';'), text);
}

/** The line with the seconds that have passed since the program started. */
export const timed = (text: string) => `${text} (${Math.floor(performance.now()) / 1000})`;

/** Every module says so when it has loaded. */
export const loadLine = (name: string) => status(timed(`LOAD MODULE: ${name}`), { color: '#07f' });
