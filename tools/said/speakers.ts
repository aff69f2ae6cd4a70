const names: Readonly<Record<string, string>> = {
  basic: 'Voice',
  bimming: 'Bimm',
  darkgribb: 'Gribb',
  event: 'Event',
  finalghost: 'Sullimoop',
  human: 'You',
  osbricknt: 'Osbrick',
  story: 'Story',
  tavrin1: 'Tavrin',
  tavrin2: 'Tavrin',
  tavrin3: 'Tavrin',
  without: 'Zimble',
};

/** Who speaks from here on; nothing if it goes on as before. */
export function speakerOf(line: string): string | undefined {
  const [, key] = /\{#p\/(\w+)\}/.exec(line) ?? [];
  // Somebody in the room moves their mouth.
  if (/\{#n\d\}/.test(line) && (key === 'basic' || !key)) return `Resident ${/\{#n(\d)\}/.exec(line)![1]}`;
  return key && (names[key] ?? key[0].toUpperCase() + key.slice(1));
}
