import type { Game } from './index';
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

/** Plays the game as somebody would who knows the way: walks, reads on, and answers. */
export class Traveller {
  /** All that has been read, for tests and people to look at. */
  readonly lines: string[] = [];

  constructor(
    readonly game: Game,
    /** How fights end that aren't looked for. */
    public intent: Intent = 'spare',
    /** Called for every line before it is read on. */
    readonly onLine: (line: string) => unknown = () => {},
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
    const result = await this.#walk(goal);
    if (result === 'blocked')
      throw new Error(`No way to ${JSON.stringify(goal)} from ${JSON.stringify(await this.place())}`);
    return result === 'arrived';
  }

  #walk(goal: Goal): Promise<'arrived' | 'interrupted' | 'blocked'> {
    return this.game.page.evaluate(`import('/tests/driver/way.ts').then(({ walk }) => walk(${JSON.stringify(goal)}))`);
  }

  /** Hears out whoever speaks, and fights whoever wants to fight. */
  async meet(): Promise<void> {
    await this.read();
    if ((await this.place()).fights) await this.fight();
  }

  /** Goes through a door to a neighbouring room.  */
  async enter(room: string): Promise<void> {
    const old = (await this.place()).room;
    for (let attempt = 0; attempt < 20; attempt++) {
      await this.walk({ trigger: ['teleport', room] });
      await this.game.until(
        ({ atlas, battler, game }, old) => game.room !== old || atlas.target || battler.active || game.movement,
        old,
      );
      // Some have a last word for whoever goes through a door.
      const { room: now, walks } = await this.place();
      if (now === old && !walks) await this.meet();
      if ((await this.place()).room !== room) continue;
      // Whatever begins here begins with the first steps.
      await this.free();
      await this.game.ticks(3);
      await this.meet();
      return;
    }
    throw new Error(`Never got to ${room}: ${JSON.stringify(await this.place())}`);
  }

  /** Walks there, and deals with whoever comes in between. What they leave no way to has been dealt with as well. */
  async reach(goal: Goal): Promise<void> {
    if (await this.walk(goal)) return;
    for (let attempt = 0; attempt < 10; attempt++) {
      await this.meet();
      if ((await this.#walk(goal)) !== 'interrupted') return;
    }
    throw new Error(`Kept from ${JSON.stringify(goal)} at ${JSON.stringify(await this.place())}`);
  }

  /** Examines a thing or talks to somebody, by what the room calls for then. */
  async examine(...interact: string[]): Promise<void> {
    await this.reach({ interact });
    await this.game.press('KeyZ');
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
    for (;;) {
      await this.game.until(
        ({ atlas, battler, game, typer }) => {
          const { typers } = battler.multitext;
          for (const speaker of [typer, ...typers]) speaker.skip();
          // No key goes on with it, and a line that goes on by itself has been skimmed.
          if (atlas.target === null && typer.mode === 'idle') typer.read();
          if (atlas.target === 'dialoguerBase') return typers.every(({ mode }) => mode === 'idle');
          return (
            (game.movement && atlas.target === null && !battler.active) ||
            atlas.target === 'battlerAdvanced' ||
            atlas.target === 'choicer' ||
            (atlas.target !== null && typer.mode === 'idle' && typer.autonext === 0 && game.text !== '')
          );
        },
        undefined,
        // The credits take five minutes.
        360,
      );
      const { target, text, walks } = await this.game.ask(({ atlas, battler, game }) => ({
        target: atlas.target,
        text: game.text,
        walks: game.movement && atlas.target === null && !battler.active,
      }));
      if (walks || target === 'battlerAdvanced') return;
      this.lines.push(text);
      await this.onLine(text);
      if (target === 'choicer') {
        const answer = answers.shift() ?? 0;
        const down = Math.floor(answer / 2);
        // Where none is chosen yet, the first one lies to the left.
        if (await this.game.ask(({ choicer }) => choicer.isOpen)) await this.game.press('ArrowLeft');
        await this.game.press(...Array(answer % 2).fill('ArrowRight'), ...Array(down).fill('ArrowDown'));
      }
      await this.game.press('KeyZ');
    }
  }

  /**
   * Fights to the end. Whoever stands there has been brought to the point at which they can be spared, threatened away or
   * struck down, and no turn is the player's last. Those who make a scene of it have to be waited out.
   */
  async fight(intent = this.intent): Promise<void> {
    const hp = await this.game.ask(({ SAVE }) => SAVE.data.n.hp);
    for (let turn = 0; turn < 40; turn++) {
      await this.game.ask(({ battler, SAVE }, intent) => {
        SAVE.data.n.hp = 99;
        for (const entry of battler.alive) {
          if (entry.opponent.dramatic && intent !== 'kill') continue;
          // Some can't be frightened.
          const willing = intent === 'spare' || (intent === 'bully' && !entry.opponent.bullyable);
          Object.assign(entry, willing ? { sparable: true } : { hp: 1 });
        }
      }, intent);
      if (intent === 'kill') await this.strike();
      else await this.#choose('mercy', 'KeyZ');
      await this.read();
      if (!(await this.place()).walks) continue;
      await this.game.ask(({ SAVE }, hp) => {
        SAVE.data.n.hp = hp;
      }, hp);
      return;
    }
    throw new Error('The fight never ends');
  }

  /** Chooses an act by its place in the list. */
  async act(place = 0): Promise<void> {
    // They stand in two columns.
    const down = Array(Math.floor(place / 2)).fill('ArrowDown');
    await this.#choose('act', 'KeyZ', ...(place % 2 ? ['ArrowRight'] : []), ...down, 'KeyZ');
    await this.read();
  }

  async strike(): Promise<void> {
    await this.#choose('fight', 'KeyZ');
    await this.game.ticks(15);
    await this.game.press('KeyZ');
  }

  /** Opens one of the four menus and goes on from there. */
  async #choose(button: 'fight' | 'act' | 'mercy', ...keys: string[]): Promise<void> {
    while ((await this.game.ask(({ atlas }) => atlas.navigators.of('battlerAdvanced').selection())) !== button)
      await this.game.press('ArrowRight');
    await this.game.press('KeyZ', ...keys);
  }
}
