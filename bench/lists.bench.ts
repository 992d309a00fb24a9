/*
 * Measures two lists in a slowed browser page and turns the numbers into a table. `compare` lets
 * the contenders take turns for several rounds, and `measure` returns one array of numbers per
 * round and contender. The arrays carry no names: a number is matched to its label by its position
 * in `UNITS`. The page keeps the mounted list between calls to `measurements`, so each step in
 * `measure` works on what the step before it left.
 */
import { heapOf, inBrowser, workOf } from './inBrowser.ts';
import type { Comparison } from './main.ts';
import { median } from './median.ts';

const STYLES = ['StreamingList', 'ScrollBar'].map((name) => `client/framework/lists/${name}.css`);
const LOOKS = `
  .frame { height: 700px; width: 400px } body { margin: 0; font: 16px/22px sans-serif }
  .virtual { height: 100%; overflow: auto; overflow-anchor: none } .virtual > div { position: relative }
  .virtual .row { position: absolute; inset: 0 0 auto } .row { padding: 12px; border-bottom: 1px solid }
  .row i { float: left; width: 50px; height: 50px; margin-right: 10px; background: teal } .row p { margin: 0 }`;
const CONTENDERS = { 'our list': 'streamingList', '@tanstack/virtual-core': 'tanstack' };
/** A phone is about that much slower than the machine that measures. */
const SLOWER = 4;
/** They take turns, so that whatever else the machine does hits both. */
const ROUNDS = 3;
const STARTS = 9;
/** Longer than this, in ms, and a frame is missed. */
const LATE = 25;

/**
 * The order is binding: `compare` uses the position of a key as the index into the array from
 * `measure`. A new entry needs its number at the same place there.
 */
const UNITS: Record<string, string> = {
  'work to mount it': 'ms',
  'height is stable after': 'ms',
  'heap then': 'kB',
  'jump to the end, off by': 'px',
  'late frames of 200 in a fast scroll': '',
  'work for a step of it': 'ms',
  'gaps seen in it': '',
  'work for a row pushed on top': 'ms',
  'text moved by that': 'px',
  'heap after all that': 'kB',
};

/** One round of one contender, in the order of the units. */
function measure(name: string): Promise<number[]> {
  return inBrowser('lists.ts', STYLES, async (tab, devtools) => {
    await tab.addStyleTag({ content: LOOKS });
    const run = <Result>(call: string) => tab.evaluate<Result>(`measurements.${call}`);
    const empty = await heapOf(devtools);
    // Set after the empty heap was read; it holds for everything below.
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
    const starts: number[] = [];
    const settled: number[] = [];
    // Stopping comes first in each pass, so the list of the last pass stays mounted for all later
    // steps.
    for (let times = 0; times < STARTS; times++) {
      await run('stop()');
      // `workOf` gives the work first and the result of the call second; only the work counts
      // here.
      starts.push((await workOf(devtools, () => run(`start('${name}')`)))[0]);
      settled.push(await run<number>('settle()'));
    }
    const heap = (await heapOf(devtools)) - empty;
    const off = await run<number>('jump()');
    // Otherwise the scroll would begin where the jump ended.
    await run('toTop()');
    const [scrolling, { steps, gaps }] = await workOf(devtools, () =>
      run<{ steps: number[]; gaps: number }>('scroll()'),
    );
    const late = steps.filter((time) => time > LATE).length;
    await run('read()');
    const [pushing, { rows, moved }] = await workOf(devtools, () => run<{ rows: number; moved: number }>('push()'));
    const heapAfter = (await heapOf(devtools)) - empty;
    // Totals become shares here: 400 ms of work over 200 steps are 2 ms for a step.
    return [
      median(starts),
      median(settled),
      heap,
      off,
      late,
      scrolling / steps.length,
      gaps,
      pushing / rows,
      moved,
      heapAfter,
    ];
  });
}

/** A list of 10,000 rows of varying height, beside the library that one would take for it. */
export async function compare(): Promise<Comparison> {
  const rounds: Record<string, number[][]> = {};
  for (let round = 0; round < ROUNDS; round++) {
    for (const [title, name] of Object.entries(CONTENDERS)) (rounds[title] ??= []).push(await measure(name));
  }
  const results: Comparison['results'] = {};
  Object.entries(UNITS).forEach(([what, unit], index) => {
    const values = Object.entries(rounds).map(([title, measured]) => {
      // The median is taken over the rounds for each measurement by itself, so one table column
      // can mix rounds. In ms, 12.34 becomes "12.3 ms"; without a unit, 3 becomes "3 ", which
      // `trim` shortens to "3".
      const value = median(measured.map((one) => one[index] ?? NaN));
      return [title, `${value.toFixed(unit === 'ms' ? 1 : 0)} ${unit}`.trim()];
    });
    results[what] = Object.fromEntries(values) as Record<string, string>;
  });
  return { title: `10,000 rows of varying height, on a machine made ${SLOWER} times slower`, results };
}
