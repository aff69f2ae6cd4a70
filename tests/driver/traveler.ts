import type { Game, Way } from './index';
import type { Goal } from './way';

/** Where the player is, and whether they can walk. */
interface Place {
  room: string;
  x: number;
  y: number;
  plot: number;
  target: string | null;
  fights: boolean;
  walks: boolean;
}

export type Intent = 'spare' | 'bully' | 'kill';

/** After so many seconds in which nothing has happened, the traveler presses up and the button. */
const PATIENCE = 20;

/** Plays the game as somebody would who knows the way: walks, reads on, and answers. */
export class Traveler {
  /** All that has been read, each box in one row, for tests and people to look at. */
  readonly lines: string[] = [];
  /** How to fight opponents for whom `fight` isn't enough, by their names. */
  tactics: Readonly<Record<string, (you: Traveler) => Promise<unknown>>> = {};

  constructor(
    readonly game: Game,
    /** How fights end that come up on the way. */
    public intent: Intent = 'spare',
    /** Called for every line before it is read on. */
    public onLine: (line: string) => unknown = () => {},
  ) {}

  place(): Promise<Place> {
    return this.game.ask(({ atlas, battler, game, player, SAVE }) => ({
      room: game.room,
      x: player.x,
      y: player.y,
      plot: SAVE.data.n.plot,
      target: atlas.target,
      fights: battler.active,
      walks: game.movement && atlas.target === null && !battler.active,
    }));
  }

  /** Walks until the player is there, or until something happens on the way. */
  async walk(goal: Goal): Promise<boolean> {
    const result = await this.#inPage<'arrived' | 'interrupted' | 'blocked'>('walk', goal);
    if (result === 'blocked')
      throw new Error(`No way to ${JSON.stringify(goal)} from ${JSON.stringify(await this.place())}`);
    return result === 'arrived';
  }

  /** Whether there is a way. */
  canReach(goal: Goal): Promise<boolean> {
    return this.#inPage('canReach', goal);
  }

  /** The next room on the shortest way to another one. */
  nextRoom(room: string): Promise<string> {
    return this.#inPage('nextRoom', room);
  }

  #inPage<Answer>(name: 'canReach' | 'nextRoom' | 'walk', goal: Goal | string): Promise<Answer> {
    return this.game.page.evaluate(`import('/tests/driver/way.ts').then(way => way.${name}(${JSON.stringify(goal)}))`);
  }

  /** Hears out whoever speaks, with an answer for each question, and fights whoever wants to fight. */
  async meet(...answers: number[]): Promise<void> {
    await this.read(...answers);
    if (!(await this.place()).fights) return;
    const names = await this.game.ask(({ battler, opponents }) =>
      Object.entries(opponents).flatMap(([name, one]) =>
        battler.volatile.some(({ opponent }) => opponent === one) ? [name] : [],
      ),
    );
    const tactics = names.map(name => this.tactics[name]).find(Boolean);
    await (tactics ? tactics(this) : this.fight());
  }

  /** Goes from one room to the next, through as many doors as it takes. */
  async enter(...rooms: string[]): Promise<void> {
    for (const room of rooms) {
      for (let door = 0; (await this.place()).room !== room; door++) {
        if (door === 60) throw new Error(`Never got to ${room}: ${JSON.stringify(await this.place())}`);
        await this.#goTowards(room);
      }
    }
  }

  /** Goes through the first door on the way to a room, and deals with whoever has something to say to that. */
  async #goTowards(room: string): Promise<void> {
    const { room: old } = await this.place();
    await this.walk({ trigger: ['teleport', await this.nextRoom(room)] });
    await this.game.until(
      ({ atlas, battler, game }, old) => game.room !== old || atlas.target || battler.active || game.movement,
      old,
    );
    await this.#look();
  }

  /** Scenes of a room begin with the first ticks in it: plays through them. */
  async #look(): Promise<void> {
    await this.meet();
    await this.game.ticks(3);
    await this.meet();
  }

  /** Plays through a scene until it has brought the player to a room. */
  async arrive(room: string): Promise<void> {
    for (;;) {
      await this.game.until(
        ({ atlas, battler, game }, room) => game.room === room || atlas.target || battler.active,
        room,
      );
      if ((await this.place()).room === room) break;
      await this.meet();
    }
    await this.#look();
  }

  /**
   * Walks to the goal, and deals with whoever comes in between. If there is no way left after that, the scene has taken
   * care of the goal.
   */
  async reach(goal: Goal): Promise<void> {
    if (await this.walk(goal)) return;
    for (let attempt = 0; attempt < 10; attempt++) {
      await this.meet();
      if ((await this.#inPage('walk', goal)) !== 'interrupted') return;
    }
    throw new Error(`Kept from ${JSON.stringify(goal)} at ${JSON.stringify(await this.place())}`);
  }

  /** Goes to each of the places, given as x and y. */
  async goTo(...places: (readonly [x: number, y: number])[]): Promise<void> {
    for (const [x, y] of places) await this.reach({ place: { x, y } });
  }

  /** Walks on until something keeps the player from it, and hears it out. */
  async runOn(way: Way = 'Right', ...answers: number[]): Promise<void> {
    await this.game.walkOn(way);
    await this.meet(...answers);
  }

  /** Examines a thing or talks to somebody, given the script and arguments that the room calls for it. */
  async examine(...interact: string[]): Promise<void> {
    await this.reach({ interact });
    await this.game.press('KeyZ');
  }

  /** Examines something and reads what is said, with an answer for each question. */
  async ask(interact: string[], ...answers: number[]): Promise<void> {
    await this.examine(...interact);
    await this.read(...answers);
  }

  /** Rests at the save point of the room, and saves the game there. */
  async save(): Promise<void> {
    await this.examine('save');
    while (!(await this.place()).walks) {
      await this.game.ticks(20);
      await this.game.press('KeyZ');
    }
  }

  /** Waits until the player can walk again, or has to do something. */
  async free(): Promise<Place> {
    await this.game.until(
      ({ atlas, game, typer }) => game.movement || (atlas.target !== null && typer.mode === 'idle'),
      undefined,
      120,
    );
    return this.place();
  }

  /** Skims what is said until the player can walk or a battle's menu opens, and answers each question with the next number. */
  async read(...answers: number[]): Promise<void> {
    // The credits take five minutes.
    for (let silence = 0; silence < 360; ) {
      const hasHappened = await this.game.within(PATIENCE, ({ atlas, battler, game, typer }) => {
        const { typers } = battler.multitext;
        for (const speaker of [typer, ...typers]) speaker.skip();
        // While no menu is open, no key reads on; and skimming stops lines that go on by themselves.
        if (atlas.target === null && typer.mode === 'idle') typer.read();
        if (atlas.target === 'dialoguerBase') return typers.every(({ mode }) => mode === 'idle');
        return (
          (game.movement && atlas.target === null && !battler.active) ||
          atlas.target === 'battlerAdvanced' ||
          atlas.target === 'choicer' ||
          (atlas.target !== null && typer.mode === 'idle' && typer.autonext === 0 && game.text !== '')
        );
      });
      if (hasHappened === undefined) {
        silence += PATIENCE;
        await this.game.press('ArrowUp', 'KeyZ');
        continue;
      }
      const { target, text, walks } = await this.game.ask(({ atlas, battler, game }) => ({
        target: atlas.target,
        text: game.text.replaceAll(/\s+/g, ' '),
        walks: game.movement && atlas.target === null && !battler.active,
      }));
      if (walks || target === 'battlerAdvanced') return;
      silence = 0;
      this.lines.push(text);
      await this.onLine(text);
      if (target === 'choicer') {
        const answer = answers.shift() ?? 0;
        const down = Math.floor(answer / 2);
        await this.game.press(...Array(answer % 2).fill('ArrowRight'), ...Array(down).fill('ArrowDown'));
      }
      await this.game.press('KeyZ');
    }
    throw new Error(`Nothing happens any more: ${JSON.stringify(await this.place())}`);
  }

  /** Takes turns until the fight is over. The player can't lose it, since their HP are infinite meanwhile. */
  async takeTurns(play: (turn: number) => unknown): Promise<void> {
    const hp = await this.game.ask(({ SAVE }) => SAVE.data.n.hp);
    await this.read();
    for (let turn = 0; (await this.place()).fights; turn++) {
      if (turn === 200) throw new Error('The fight never ends');
      await this.game.ask(({ SAVE }) => {
        SAVE.data.n.hp = Infinity;
      });
      await play(turn);
      await this.read();
    }
    await this.game.ask(({ SAVE }, hp) => {
      // JSON has no `Infinity`, so it arrives here as null.
      SAVE.data.n.hp = hp ?? Infinity;
    }, hp);
  }

  /**
   * Fights to the end. Opponents are made ready to be spared, threatened away or struck down at once, except for those
   * who make a scene of it (`dramatic`): they have to be waited out.
   */
  fight(intent = this.intent): Promise<void> {
    return this.takeTurns(async () => {
      await this.game.ask(({ battler }, intent) => {
        for (const entry of battler.alive) {
          if (entry.opponent.dramatic && intent !== 'kill') continue;
          // Opponents that can't be bullied are spared instead.
          const willing = intent === 'spare' || (intent === 'bully' && !entry.opponent.bullyable);
          Object.assign(entry, willing ? { sparable: true } : { hp: 1 });
        }
      }, intent);
      await (intent === 'kill' ? this.strike() : this.choose('mercy', 'KeyZ'));
    });
  }

  /** Chooses an act by its place in the list. */
  async act(place = 0): Promise<void> {
    // The acts stand in two columns.
    const down = Array(Math.floor(place / 2)).fill('ArrowDown');
    await this.choose('act', 'KeyZ', ...(place % 2 ? ['ArrowRight'] : []), ...down, 'KeyZ');
    await this.read();
  }

  async strike(): Promise<void> {
    await this.choose('fight', 'KeyZ');
    await this.game.ticks(15);
    await this.game.press('KeyZ');
  }

  /** Opens one of the four menus of a fight and goes on from there. */
  async choose(button: 'fight' | 'act' | 'item' | 'mercy', ...keys: string[]): Promise<void> {
    while ((await this.game.ask(({ atlas }) => atlas.navigators.of('battlerAdvanced').selection())) !== button)
      await this.game.press('ArrowRight');
    await this.game.press('KeyZ', ...keys);
  }
}
