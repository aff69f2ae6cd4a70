import { fleetingList } from './fleeting';

/** The arguments that the event `Name` carries, as a tuple. */
export type EventArguments<Events, Name extends keyof Events> = Events[Name] extends unknown[] ? Events[Name] : never;

export type Listener<Host, Args extends unknown[]> = (this: Host, ...args: Args) => unknown;

/** A listener with its place in the order: lower priorities run earlier, a plain function has priority 0. */
export interface PriorityListener<Host, Args extends unknown[]> {
  listener: Listener<Host, Args>;
  priority: number;
}

export type Handler<Host, Args extends unknown[]> = Listener<Host, Args> | PriorityListener<Host, Args>;

// A method, so that handlers of a subclass count as handlers of its base class and can be handed from host to host.
interface StoredRecord<Args extends unknown[]> {
  listener(this: unknown, ...args: Args): unknown;
  priority: number;
}

export type StoredHandler<Args extends unknown[]> = StoredRecord<Args>['listener'] | StoredRecord<Args>;

/** The subscriptions to one event. Scripts may read and replace `handlers`, which stands in the order of running. */
export class EventEntry<Args extends unknown[]> {
  handlers = fleetingList<StoredHandler<Args>>();
  /** How many handlers have a priority other than 0; without any the list needs no sorting. */
  priorities = 0;
}

const priorityOf = (handler: StoredHandler<never>) => (typeof handler === 'function' ? 0 : handler.priority);

/**
 * Named events with ordered handlers. `Events` is an interface from event name to argument tuple:
 * `{ tick: []; choice: [choice: Choice] }`. A host with more events can stand where one with fewer is asked for.
 */
export class KintarEventHost<Events extends object = Record<string, unknown[]>> {
  events: { [Name in keyof Events]?: EventEntry<EventArguments<Events, Name>> } = Object.create(null);

  on<Name extends keyof Events>(name: Name, handler: Handler<this, EventArguments<Events, Name>>): this;
  /** Waits for the next firing of the event and gives its arguments. */
  on<Name extends keyof Events>(name: Name, priority?: number): Promise<EventArguments<Events, Name>>;
  on<Name extends keyof Events>(
    name: Name,
    subscription: Handler<this, EventArguments<Events, Name>> | number = 0,
  ): this | Promise<EventArguments<Events, Name>> {
    if (typeof subscription === 'number') return this.#next(name, subscription);
    const entry = (this.events[name] ??= new EventEntry());
    entry.handlers.push(subscription);
    if (priorityOf(subscription) !== 0) entry.priorities++;
    if (entry.priorities !== 0) entry.handlers.sort(byPriority);
    return this;
  }

  off<Name extends keyof Events>(name: Name, handler: Handler<this, EventArguments<Events, Name>>): this {
    const entry = this.events[name];
    const index = entry ? entry.handlers.indexOf(handler) : -1;
    if (entry && index !== -1) {
      entry.handlers.splice(index, 1);
      if (priorityOf(handler) !== 0) entry.priorities--;
    }
    return this;
  }

  /** Calls the handlers that are subscribed at this moment, with the host as `this`, and gives their results. */
  fire<Name extends keyof Events>(name: Name, ...args: EventArguments<Events, Name>): unknown[] {
    const handlers = this.events[name]?.handlers;
    if (!handlers || handlers.length === 0) return [];
    if (handlers.length === 1) return [this.#call(handlers[0], args)];
    return handlers.slice().map(handler => this.#call(handler, args));
  }

  #call<Args extends unknown[]>(handler: StoredHandler<Args>, args: Args): unknown {
    return (typeof handler === 'function' ? handler : handler.listener).apply(this, args);
  }

  #next<Name extends keyof Events>(name: Name, priority: number): Promise<EventArguments<Events, Name>> {
    return new Promise(resolve => {
      const listener = (...args: EventArguments<Events, Name>) => {
        this.off(name, handler);
        resolve(args);
      };
      const handler = priority === 0 ? listener : { listener, priority };
      this.on(name, handler);
    });
  }
}

// Infinite priorities are in use, and a difference of two of them would be no number.
function byPriority(a: StoredHandler<never>, b: StoredHandler<never>): number {
  const first = priorityOf(a);
  const second = priorityOf(b);
  return first === second ? 0 : first < second ? -1 : 1;
}
