/*
 * Checks the order, results and removal of event handlers on a small host with two events. Its
 * name lets handlers prove which host they were called on. The last test also relies on the type
 * checker, for assigning hosts and for wrong arguments.
 */
import { expect, test } from 'vitest';
import { KintarEventHost } from './events';

interface BellEvents {
  ring: [];
  chime: [hour: number, tune: string];
}

class Bell extends KintarEventHost<BellEvents> {
  name = 'bell';
}

test('handlers run by priority, equals in the order of subscription, with the host as context', () => {
  const order: string[] = [];
  // An arrow function would not receive the host as its this.
  const note = (name: string) =>
    function (this: Bell) {
      order.push(`${this.name} ${name}`);
    };
  new Bell()
    .on('ring', note('A'))
    .on('ring', { listener: note('last'), priority: Infinity })
    .on('ring', { listener: note('B'), priority: 0 })
    .on('ring', { listener: note('first'), priority: -Infinity })
    .on('ring', note('C'))
    .fire('ring');
  // C was subscribed after last but is sorted before it; an explicit priority of 0 ranks like a
  // plain function.
  expect(order).toEqual(['bell first', 'bell A', 'bell B', 'bell C', 'bell last']);
});

test('fire gives the results, also of handlers that another one has just removed', () => {
  const bell = new Bell();
  const second = { listener: (hour: number) => hour * 2, priority: 3 };
  bell.on('chime', () => bell.off('chime', second) === bell).on('chime', second);
  // fire walks a copy of the list, so the removed handler still gives 4 × 2 = 8. In the next round
  // off finds nothing, yet returns the host again.
  expect(bell.fire('chime', 4, 'low')).toEqual([true, 8]);
  expect(bell.fire('chime', 4, 'low')).toEqual([true]);
  expect(bell.fire('ring')).toEqual([]);
  expect(bell.events.ring).toBeUndefined();
});

test('waiting for an event gives its arguments once', async () => {
  const bell = new Bell();
  const waits = [bell.on('chime'), bell.on('chime', 5)];
  bell.fire('chime', 6, 'high');
  bell.fire('chime', 7, 'low');
  expect(await Promise.all(waits)).toEqual([
    [6, 'high'],
    [6, 'high'],
  ]);
  // Both waits unsubscribed at the first firing, which also took back the count for priority 5.
  expect(bell.events.chime).toEqual({ handlers: [], priorities: 0 });
});

test('a host can take over the handlers of another, and stand for one with fewer events', () => {
  const bell = new Bell().on('ring', () => 'ding');
  const plain: KintarEventHost<{ ring: [] }> = bell;
  const other = new Bell().on('ring', plain.events.ring!.handlers[0]);
  expect(other.fire('ring')).toEqual(['ding']);
  // @ts-expect-error: the arguments belong to the event.
  other.fire('chime', 'high');
});
