/*
 * Pins down edge cases of the small containers, the random numbers and the address parser. Most
 * cases run several operations on one object and then compare the whole outcome, so the order of
 * the calls within a case matters.
 */
import { describe, expect, it } from 'vitest';
import { ArrayList } from './ArrayList.ts';
import { RNG } from './RNG.ts';
import { Utils } from './Utils.ts';

describe('ArrayList', () => {
  it('keeps its own copy and finds ids written as text or number', () => {
    const source = ['5', 7, '5'];
    const list = new ArrayList(source);
    // Shortens the source only: the list still holds three elements, and removing 5 takes the
    // first '5' and leaves the second.
    source.pop();
    expect(list.addWithoutDuplicate(5)).toBe(false);
    expect(list.remove(5)).toBe(true);
    expect(list.getArray()).toEqual([7, '5']);
  });

  it('holds a single value, and nothing for what counts as false', () => {
    expect(new ArrayList({ id: 1 }).size()).toBe(1);
    expect(new ArrayList<number>(0).isEmpty()).toBe(true);
  });

  it('stops a walk at the first result that counts', () => {
    const seen: number[] = [];
    const list = new ArrayList([4, 5, 6]);
    // The callback gives false for 4 and an object for 5, so 6 is never visited and the object is
    // what `each` returns.
    expect(list.each((element, index) => (seen.push(element), element === 5 && { index }))).toEqual({ index: 1 });
    expect(seen).toEqual([4, 5]);
    // 0 counts as no result, so the walk reaches its end and gives null.
    expect(list.each(() => 0)).toBeNull();
  });
});

describe('Queue', () => {
  it('keeps the order over removals, and lets an item go first', () => {
    const queue = Utils.newQueue<string>();
    for (const item of ['a', 'b', 'c', 'd', 'e']) queue.enqueue(item);
    expect([queue.dequeue(), queue.dequeue()]).toEqual(['a', 'b']);
    // Two items have already left, so this puts 'x' before 'c', at a front that has moved.
    queue.addToQueueFront('x');
    const rest: string[] = [];
    queue.forEach((item) => rest.push(item));
    expect(rest).toEqual(['x', 'c', 'd', 'e']);
    while (!queue.isEmpty()) queue.dequeue();
    expect([queue.dequeue(), queue.peek(), queue.getLength()]).toEqual([null, null, 0]);
    // An emptied queue must still take an item at its front.
    queue.addToQueueFront('again');
    expect(queue.peek()).toBe('again');
  });
});

describe('ToggleSet', () => {
  it('tells numbers from texts', () => {
    const selected = new Utils.ToggleSet<number | string>();
    // The second 3 switches the first off again. 5 and '5' both stay, since a Set compares without
    // converting.
    for (const value of [3, 5, 3, '5']) selected.toggle(value);
    expect(selected.getAll()).toEqual([5, '5']);
  });
});

describe('RNG', () => {
  it('draws the numbers that every client draws, rounding included', () => {
    const draw = (seed: number, count: number) => {
      const random = new RNG(seed);
      return Array.from({ length: count }, () => random.nextInt());
    };
    // Exact values on purpose: a change to the arithmetic that shifts a single rounding fails
    // here.
    expect(draw(1, 4)).toEqual([1103527590, 377401600, 333417792, 314102912]);
    expect(draw(42, 2)).toEqual([1250496027, 1116302080]);
  });

  it('takes ranges from the upper bits', () => {
    const random = new RNG(1);
    // Seed 1 draws 1103527590 first, as above. That is even, so a remainder by 2 would give 0
    // where 1 is expected.
    expect([random.nextRange(0, 2), random.nextRange(3, 8), random.nextRange(3, 8), random.nextRange(0, 2)]).toEqual([
      1, 3, 3, 0,
    ]);
  });
});

describe('parseQueryString', () => {
  // The last two rows differ: a pair with two "=" is dropped and leaves no keys, while an empty
  // address still gives one pair, an empty key with an empty value.
  it.each([
    ['?/walls/wallm.fjor&accountId=5', { accountId: '5' }],
    ['?/walls/wallg.fjor&hashtag=abc&hashtag=def', { hashtag: 'abc' }],
    ['?/rooms/room.fjor&fenbys&aid=7', { fenbys: 'fenbys', aid: '7' }],
    ['?/walls/wallg.fjor', { '/walls/wallg.fjor': '/walls/wallg.fjor' }],
    ['x=1=2', {}],
    ['', { '': '' }],
  ])('reads %j', (query, values) => {
    expect(Utils.parseQueryString(query)).toEqual(values);
  });
});
