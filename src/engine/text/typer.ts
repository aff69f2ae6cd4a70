import type { KintarDaemon, KintarInstance } from '#engine/audio';
import { KintarEventHost, Vow } from '#engine/core';
import { KintarRenderer } from '#engine/scene';
import { closingBrace, prepareLine, strip } from './markup';

export interface TyperEvents {
  /** The visible part of the line, after each step. */
  text: [content: string];
  /** A voice sound has started. */
  inst: [instance: KintarInstance];
  char: [character: string];
  /** What stands in a pair of braces. */
  code: [code: string];
  /** A cue for the game: a code that begins with "#", without it. */
  header: [cue: string];
  /** A line begins. */
  read: [];
  /** The line is complete. */
  idle: [];
  /** The last line has been read. */
  empty: [];
  skip: [];
}

export interface TyperOptions {
  /** Characters between two refreshes of the visible text. */
  chunksize?: number;
  /** Wraps the lines that ask for it with a leading "<width>". */
  formatter?: (text: string, width: number) => string;
  /** Sub-ticks for each character, and the unit of pauses; 0 types a line at once. */
  interval?: number;
  /** What the code "{~}" inserts. */
  magic?: string;
  /** For diagnostics. */
  name?: string;
  /** Characters that end a chunk. */
  punctuation?: (character: string) => boolean;
  /** Its sub-ticks time the typing and the voice; by default a clock of the typer's own. */
  renderer?: KintarRenderer;
  /** The voice: one of these, at random, with each refresh. */
  sounds?: KintarDaemon[];
  /** The part of a voice sound that has to pass before the next one. */
  threshold?: number;
  /** What "$(name)" stands for. */
  variables?: Record<string, string>;
}

/**
 * Types dialogue, line by line. It shows nothing itself but tells the visible text, and the cues in the text, to whoever
 * listens. However a line is hurried, all its cues come, in their order.
 */
export class KintarTyper extends KintarEventHost<TyperEvents> {
  /** The text as it is read, without any codes. */
  static readonly strip = strip;

  chunksize: number;
  formatter: (text: string, width: number) => string;
  interval: number;
  magic: string;
  name: string;
  punctuation: (character: string) => boolean;
  renderer: KintarRenderer;
  sounds: KintarDaemon[];
  threshold: number;
  variables: Record<string, string>;

  /** "read" while a line is being typed, "idle" when it is complete and waits for the reader. */
  mode: 'empty' | 'read' | 'idle' = 'empty';
  lines: string[] = [];
  index_line = 0;
  /** The place in the line. */
  index = 0;
  /** Characters typed one by one so far, by which chunks are counted. */
  index_chunk = 0;
  /** The visible pieces of the line: characters and display codes. */
  display: string[] = [];
  content = '';
  /** Sub-ticks until typing goes on. */
  autonext = 0;
  /** Sub-ticks until the typer reads on by itself. */
  autoread = 0;
  skippable = true;
  skippable_fast = true;
  /** Whether the voice may sound again. */
  sfx = true;
  /** Tells the caller of `text` that the text is over. */
  task: (() => void) | null = null;

  /** Whether the typing loop is running. */
  #typing = false;
  /** Whether the rest of the line is shown at once. */
  #hurried = false;
  /** Whether the next line starts when this one is complete. */
  #passing = false;

  constructor(options: TyperOptions = {}) {
    super();
    this.chunksize = options.chunksize ?? 1;
    this.formatter = options.formatter ?? (text => text);
    this.interval = options.interval ?? 0;
    this.magic = options.magic ?? '';
    this.name = options.name ?? '';
    this.punctuation = options.punctuation ?? (() => false);
    this.renderer = options.renderer ?? new KintarRenderer();
    this.sounds = options.sounds ?? [];
    this.threshold = options.threshold ?? 0;
    this.variables = options.variables ?? {};
  }

  /** Types the lines, in place of any others, and gives the signal that they have been read or replaced. */
  text(...lines: string[]): Vow {
    this.reset(true);
    const vow = new Vow();
    const prepared = lines.map(line => prepareLine(line, this.variables, this.formatter)).filter(line => line !== '');
    if (prepared.length === 0) {
      vow.confirm();
      return vow;
    }
    this.task = () => vow.confirm();
    this.lines = prepared;
    void this.renderer.when(() => {
      if (vow.active) this.#count();
      return !vow.active;
    });
    this.#begin();
    return vow;
  }

  /** Goes on to the next line when this one is complete and no pause is left; by force in any case. */
  read(force = false): void {
    if (force) this.skip(true);
    if (force && this.#typing && this.mode === 'read') {
      // Called by a listener in the middle of the line, which has to come to its end first.
      this.autonext = 0;
      this.#passing = true;
    }
    if (this.mode !== 'idle' || (this.autonext > 0 && !force)) return;
    if (this.index_line < this.lines.length) {
      this.reset();
      this.#begin();
      return;
    }
    this.emit();
    this.mode = 'empty';
    this.reset(true);
    this.fire('empty');
  }

  /** Shows the rest of the line at once, where the line lets itself be skipped. */
  skip(force = false, fast = false): boolean {
    if (this.mode !== 'read' || !(force || (fast ? this.skippable_fast : this.skippable))) return false;
    this.fire('skip');
    this.next(true);
    return true;
  }

  /** Clears the line; in full, ends the text. */
  reset(full = false): void {
    this.autoread = 0;
    this.autonext = 0;
    this.display = [];
    this.index = 0;
    this.index_chunk = 0;
    this.skippable = true;
    this.skippable_fast = true;
    this.#hurried = false;
    this.#passing = false;
    if (!full) return;
    this.lines = [];
    this.index_line = 0;
    const { task } = this;
    this.task = null;
    task?.();
  }

  /** Types on until the next delay, or to the end of the line. */
  next(skipping = false): void {
    if (skipping) this.#hurried = true;
    // A listener that types on leaves the work to the loop that called it: so the cues keep their order.
    if (this.#typing) return;
    this.#typing = true;
    try {
      while (this.mode === 'read') {
        const line = this.lines[this.index_line];
        if (line === undefined) break;
        if (this.index >= line.length) this.#complete();
        else if (this.autonext > 0 && !this.#hurried) break;
        else if (line[this.index] === '{') this.#code(line);
        else this.#character(line);
      }
    } finally {
      this.#typing = false;
    }
  }

  /** Tells the visible text, with the voice where it may sound. */
  emit(sound = true): void {
    this.content = this.display.join('');
    this.fire('text', this.content);
    const speaking = sound && this.sfx && this.mode === 'read' && this.sounds.length > 0;
    if (speaking && this.content.at(-1)?.trim()) void this.#speak();
  }

  #begin(): void {
    this.fire('read');
    this.mode = 'read';
    this.next();
  }

  /** Runs on every sub-tick while there is text. */
  #count(): void {
    try {
      if (this.autoread > 0 && --this.autoread <= 0) this.read(true);
      else if (this.autonext > 0 && --this.autonext <= 0) this.next();
    } catch (error) {
      // Let out, it would end the counting, and with it the typing of lines that can't be skipped.
      reportError(error);
    }
  }

  #character(line: string): void {
    const character = line[this.index++];
    this.display.push(character);
    if (this.#hurried) {
      this.fire('char', character);
      return;
    }
    this.autonext = this.interval;
    const chunk = this.index_chunk++ % this.chunksize === 0 || this.punctuation(character);
    this.fire('char', character);
    // The last character is shown when the line is complete.
    if (chunk && this.index < line.length) this.emit();
  }

  /**
   * Follows a code:
   *
   * - `{#cue}` is for the game, `{@fill=#ff0000}` for the display;
   * - `{&2605}` is a character by its number, `{~}` stands for `magic`;
   * - `{^5}` waits for five intervals, `{%5}` reads on by itself after as many, `{%}` at once;
   * - `{!}` shows the rest of the line at once, unless it can't be skipped; `{!!}` does so even then;
   * - `{|}` keeps the line from being skipped by a press, `{*}` by a held key as well.
   */
  #code(line: string): void {
    this.emit(false);
    const end = closingBrace(line, this.index);
    const code = line.slice(this.index + 1, end);
    this.index = end + 1;
    this.fire('code', code);
    // A listener may have gone over to another text.
    if (this.lines[this.index_line] !== line) return;
    const argument = code.slice(1);
    switch (code[0]) {
      case '#':
        this.fire('header', argument);
        break;
      case '@':
        this.display.push(`§${argument}§`);
        break;
      case '&':
        this.display.push(String.fromCharCode(Number.parseInt(argument, 16)));
        break;
      case '~':
        this.lines[this.index_line] = line.slice(0, this.index) + this.magic + line.slice(this.index);
        break;
      case '^':
        if (!this.#hurried) this.autonext = this.#intervals(argument);
        break;
      case '%': {
        const wait = this.#intervals(argument);
        if (wait > 0) this.autoread = wait;
        else this.#hurried = this.#passing = true;
        break;
      }
      case '!':
        if (this.skippable || argument === '!') this.#hurried = true;
        break;
      case '|':
        this.skippable = false;
        break;
      case '*':
        this.skippable = this.skippable_fast = false;
        break;
    }
  }

  /** The sub-ticks that a code asks for. */
  #intervals(count: string): number {
    return Math.round(Number(count) * this.interval) || 0;
  }

  #complete(): void {
    const passing = this.#passing;
    this.mode = 'idle';
    this.index_line++;
    this.fire('idle');
    // Unless a listener has gone on already.
    if (this.mode !== 'idle') return;
    this.emit();
    if (passing) this.read();
  }

  async #speak(): Promise<void> {
    const sound = this.sounds[Math.floor(Math.random() * this.sounds.length)];
    this.sfx = false;
    this.fire('inst', sound.instance(this.renderer));
    if (this.threshold > 0) {
      await this.renderer.pause(this.threshold * sound.audio.value.duration * 1000);
    } else {
      await this.renderer.post();
      await this.renderer.post();
    }
    this.sfx = true;
  }
}
