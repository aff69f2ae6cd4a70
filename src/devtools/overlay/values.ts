// The pages of the overlay that tell what is loaded and what is saved.
import { oversaver } from '#content/common';
import { KintarAsset } from '#engine/assets';
import { saver } from '#framework';
import { SAVE } from '#game/save';
import { colored, label, line, typeOf, uncoded, WIDTH } from './lines';

const domains = ['b', 'n', 's'] as const;

/** A list of saved values under a title. */
function block(title: string, values: readonly (readonly [key: string, value: unknown])[]): string[] {
  const entries = values
    .filter(([, value]) => value !== null && value !== undefined)
    .map(([key, value]) => `${colored('red', uncoded(key))}: ${colored('green', uncoded(`${value}`))}`);
  return ['', `< ${label('registry')} - ${title} >`, entries.join(', ')];
}

/** A loaded asset and what it consists of, as far as that fits into a line. */
function describe(name: string, value: unknown): string {
  const start = `> ${name} -> ${typeOf(value)}`;
  if (!Array.isArray(value)) return start;
  const more = '...';
  let text = `${start} -> `;
  for (const [index, member] of value.entries()) {
    const type = typeOf(member) + (index < value.length - 1 ? ', ' : '');
    if (text.length + type.length + more.length > WIDTH) return text + more;
    text += type;
  }
  return text;
}

export const loadedAssets = (): string[] => [
  `${label('trackedAssets')}:`,
  ...KintarAsset.collect().map(
    // `_value` gives no error report for an asset that isn't loaded, as `value` would.
    ({ _value, loaded, name }) => colored(loaded ? 'green' : 'white', describe(name, _value)),
  ),
];

export const savedData = (): string[] => [
  line('oversaver', label(oversaver.primed ? 'primed' : 'inert')),
  line('lastSavedTime', saver.time_saved),
  ...domains.flatMap(domain => block(`data:${domain}`, Object.entries(SAVE.state[domain] ?? {}))),
];

export const slotFlags = (): string[] => [
  line('namespace', SAVE.namespace),
  ...domains.flatMap(domain => {
    const start = `${SAVE.namespace}:${domain}:`;
    const keys = SAVE.keys().filter(key => key.startsWith(start));
    return block(
      `flag:${domain}`,
      keys.map(key => [key.slice(start.length), SAVE.manager.getItem(key)]),
    );
  }),
];
