/*
 * Measures two things about chats in one slowed browser tab and returns each as a ratio.
 * `inBrowser` loads the styles and the bundled script, whose `measurements` are then called by
 * name as text. Both kinds of figures are reduced to medians before `row` compares them.
 */
import { inBrowser } from './inBrowser.ts';
import type { Comparison } from './main.ts';
import { median } from './median.ts';

const STYLES = [
  'framework/kit/tokens',
  'framework/kit/base',
  'framework/kit/bubbles',
  'framework/kit/loading',
  'framework/lists/StreamingList',
  'screens/one2one/bubbles',
].map((name) => `client/${name}.css`);
const LOOKS = '.frame { width: 350px } .frame:has(.slist) { height: 500px }';
/** As in the measurement of lists. */
const SLOWER = 4;
const FILLS = 25;

/** What a chat costs: a message that is sent into a short and into a long one, and its bubbles beside copies of finished ones. */
export function compare(): Promise<Comparison> {
  return inBrowser('chat.ts', STYLES, async (tab, devtools) => {
    await tab.addStyleTag({ content: LOOKS });
    const run = <Result>(call: string) => tab.evaluate<Result>(`measurements.${call}`);
    // Set once the script has loaded, so the loading runs at full speed and the measurements below
    // are slowed.
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
    const short = median(await run<number[]>('send(10)'));
    const long = median(await run<number[]>('send(500)'));
    const built: number[] = [];
    const copied: number[] = [];
    // Building and copying take turns, so a busy spell of the machine falls on both.
    for (let i = 0; i < FILLS; i++) {
      built.push(await run<number>('built()'));
      copied.push(await run<number>('copied()'));
    }
    // For example, `row(30, 20, 2)` gives a `times` of 1.50 beside a limit of 2.
    const row = (ours: number, others: number, most: number) => ({
      time: `${ours.toFixed(1)} ms`,
      beside: `${others.toFixed(1)} ms`,
      times: (ours / others).toFixed(2),
      'at most': String(most),
    });
    return {
      title: `Chats, on a machine made ${SLOWER} times slower`,
      results: {
        'a message sent into a chat of 500, beside one of 10': row(long, short, 2),
        '100 bubbles built, beside 100 copied': row(median(built), median(copied), 1.5),
      },
    };
  });
}
