// The arguments with which texts are called that take some.

type Speech = (...args: unknown[]) => unknown;

/** Values to try for a parameter, by its name. Parameters that aren't listed get false and true. */
const values: Readonly<Record<string, readonly unknown[]>> = {
  armor: [0],
  assist: [0, 1, 2],
  count: [0, 1, 2, 3, 4, 5, 6],
  endings: [[], ['a'], ['a', 'b'], ['a', 'b', 'c']],
  key: ['tibbra', 'quavra', 'lavvik', 'bloxen', 'glimwyrm'],
  kills: [0, 1],
  last: [-1],
  name: ['NAME'],
  previous: [0, 1],
  score: [100],
  share: [0, 0.15, 0.3, 0.6, 1],
  time: [0, 1, 2, 3],
  times: [0, 1, 2, 3],
  turn: [1, 2, 3, 4, 5],
  verse: ['first', 'second', 'third', 'red'],
};

export interface Call {
  args: unknown[];
  label: string;
}

const combine = (names: readonly string[]): Call[] =>
  names.reduce<Call[]>(
    (calls, name) =>
      calls.flatMap(({ args, label }) =>
        (values[name] ?? [false, true]).map(value => ({
          args: [...args, value],
          label: `${label}${label && ', '}${value === true ? name : value === false ? `not ${name}` : `${name} ${value}`}`,
        })),
      ),
    [{ args: [], label: '' }],
  );

/** One call for each combination of arguments, so that a text says all that it can say. */
export function callsOf(speech: Speech): Call[] {
  const [, parameters = ''] = /^(?:function )?\w*\s*\(([^)]*)\)/.exec(speech.toString()) ?? [];
  // Texts in pages take any arguments and pass them on.
  if (parameters.startsWith('...')) return [{ args: [], label: '' }, ...combine(['true']).slice(1)];
  return combine(
    parameters
      .split(',')
      .map(name => name.split('=')[0].trim())
      .filter(Boolean),
  );
}
