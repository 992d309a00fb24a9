import { heapOf, inBrowser } from './inBrowser.ts';
import type { Comparison } from './main.ts';
import { median } from './median.ts';

const STYLES = ['framework/kit/tokens', 'framework/kit/base', 'framework/kit/cards', 'profile/profile'];
/** As in the measurement of lists. */
const SLOWER = 4;
const ROUNDS = 40;

/** What a profile costs beside a copy of its finished elements, and what many of them leave behind. */
export function compare(): Promise<Comparison> {
  const styles = STYLES.map((name) => `client/${name}.css`);
  return inBrowser('profile.ts', styles, async (tab, devtools) => {
    const run = (call: string) => tab.evaluate<number>(`measurements.${call}`);
    await run('start()');
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
    const built: number[] = [];
    const copied: number[] = [];
    for (let i = 0; i < ROUNDS; i++) {
      built.push(await run('show()'));
      copied.push(await run('copy()'));
    }
    const visit = async (from: number, to: number) => {
      for (let id = from; id < to; id++) await run(`show(${100 + id})`);
      return heapOf(devtools);
    };
    const ten = await visit(0, 10);
    const fifty = await visit(10, 50);
    return {
      title: `Profiles, on a machine made ${SLOWER} times slower`,
      results: {
        'one built, beside a copy of its elements': {
          ours: `${median(built).toFixed(1)} ms`,
          beside: `${median(copied).toFixed(1)} ms`,
          times: (median(built) / median(copied)).toFixed(2),
        },
        'heap after fifty, beside that after ten': {
          ours: `${fifty.toFixed(0)} kB`,
          beside: `${ten.toFixed(0)} kB`,
          times: (fifty / ten).toFixed(2),
        },
      },
    };
  });
}
