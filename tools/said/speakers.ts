const names: Readonly<Record<string, string>> = {
  basic: 'Voice',
  bimming: 'Bimm',
  darkgribb: 'Gribb',
  event: 'Event',
  finalghost: 'Ghastrel',
  human: 'You',
  osbricknt: 'Osbrick',
  story: 'Story',
  tavrin1: 'Tavrin',
  tavrin2: 'Tavrin',
  tavrin3: 'Tavrin',
  without: 'Gribb',
};

const capitalized = (name: string) => name[0].toUpperCase() + name.slice(1);

/** Who speaks from here on; nothing if it goes on as before. */
export function speakerOf(line: string, key: string): string | undefined {
  const [, speaker] = /\{#p\/(\w+)\}/.exec(line) ?? [];
  // `{#n1}` moves the mouth of a resident in the room, who is speaking then.
  const [, mouth] = /\{#n(\d)\}/.exec(line) ?? [];
  if (mouth && (speaker ?? 'basic') === 'basic') return `Resident ${mouth}`;
  // Shopkeepers and opponents speak with the basic voice, so the text's key has to tell who they are.
  const [, owner] = /^(?:b_opponent|n_shop)_([a-z]+)/.exec(key) ?? [];
  if (speaker === 'basic' && owner) return capitalized(owner);
  return speaker && (names[speaker] ?? capitalized(speaker));
}
