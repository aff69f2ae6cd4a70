// Band-limited wave tables: every shape is kept once for each half octave of pitch, so that no overtone folds back.

const size = 2048;

/** How strong the overtone `n` of each shape is; 1 is the fundamental. */
const shapes = {
  sine: (n: number) => (n === 1 ? 1 : 0),
  triangle: (n: number) => (n % 2 ? 0.81 / (n * n) : 0),
  square: (n: number) => (n % 2 ? 1.27 / n : 0),
  /** Open a quarter of the time: nasal, like a reed pipe. */
  pulse: (n: number) => (1.27 / n) * Math.sin(n * Math.PI * 0.25),
  /** Open an eighth of the time: thin and sharp. */
  thin: (n: number) => (1.27 / n) * Math.sin(n * Math.PI * 0.125),
  saw: (n: number) => 0.64 / n,
  /** Drawbars 1, 2, 3, 4 and 6. */
  organ: (n: number) => ({ 1: 0.5, 2: 0.34, 3: 0.22, 4: 0.16, 6: 0.1 })[n] ?? 0,
  /** A soft flute: hardly more than the first overtones. */
  flute: (n: number) => ({ 1: 0.9, 2: 0.28, 3: 0.15, 4: 0.07, 5: 0.04, 6: 0.025, 7: 0.015 })[n] ?? 0,
};

export type Shape = keyof typeof shapes;

interface Table {
  overtones: number;
  samples: Float32Array;
}

const tables = new Map<Shape, Table[]>();

function build(shape: Shape): Table[] {
  const strength = shapes[shape];
  const sine = Float64Array.from({ length: size }, (_, i) => Math.sin((2 * Math.PI * i) / size));
  // Sharp edges come from cosines in step; everything symmetrical is built of sines.
  const turn = shape === 'pulse' || shape === 'thin' ? size / 4 : 0;
  const sum = new Float64Array(size);
  const built: Table[] = [];
  let next = 1;
  for (let n = 1; n <= size / 2; n++) {
    const amount = strength(n) * (shape === 'triangle' && n % 4 === 3 ? -1 : 1);
    if (amount) for (let i = 0; i < size; i++) sum[i] += amount * sine[(i * n + turn) & (size - 1)];
    if (n < next && n < size / 2) continue;
    const samples = new Float32Array(size + 1);
    samples.set(sum);
    samples[size] = sum[0];
    built.push({ overtones: n, samples });
    next = Math.max(n + 1, Math.floor(n * Math.SQRT2));
  }
  return built.reverse();
}

/**
 * One turn of a shape in 2048 samples and one more, so that reading between two of them needs no test.
 * `step` is the pitch in turns a sample.
 */
export function waveTable(shape: Shape, step: number): Float32Array {
  let built = tables.get(shape);
  if (!built) tables.set(shape, (built = build(shape)));
  const room = 0.48 / step;
  return (built.find(table => table.overtones <= room) ?? built[built.length - 1]).samples;
}

export const tableSize = size;
