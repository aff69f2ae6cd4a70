type Records<Named> = Partial<Named> & { [name: string]: object | undefined };

/**
 * What an area remembers until the program is closed, by the names of its rooms and of its scenes. What must last longer
 * lives in the save store.
 */
export class AreaStates<Rooms extends object, Scripts extends object> {
  /** Those of all areas, for developers to look into. */
  static readonly all: AreaStates<object, object>[] = [];

  readonly rooms = {} as Records<Rooms>;
  readonly scripts = {} as Records<Scripts>;

  constructor() {
    AreaStates.all.push(this);
  }

  /** What is remembered of a room. */
  room<Name extends keyof Rooms>(name: Name): Rooms[Name] {
    return ((this.rooms as Partial<Rooms>)[name] ??= {} as Rooms[Name]);
  }

  /** What is remembered of a scene. */
  script<Name extends keyof Scripts>(name: Name): Scripts[Name] {
    return ((this.scripts as Partial<Scripts>)[name] ??= {} as Scripts[Name]);
  }
}
