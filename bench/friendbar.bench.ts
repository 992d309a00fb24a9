/*
 * Measures the friend bar with 20 and with 500 friends, each in a browser of its own. `measure`
 * times showing the tab and lifting a card, then looks at what many changes leave in memory.
 * `compare` turns the figures around, so that each becomes a row with a column for either number
 * of friends.
 */
import { inBrowser, objectsOf, workOf } from './inBrowser.ts';
import type { Comparison } from './main.ts';

const STYLES = [
  'framework/kit/tokens',
  'framework/lists/StreamingList',
  'framework/kit/friendCard',
  'screens/friendbar/friendbar',
];
const LOOKS = '#frame { --column: 161px } body { margin: 0 } #pavrin_content { height: 700px }';
const FRIENDS = [20, 500];
/** The machine may be busy with other things: the calmest round counts. */
const ROUNDS = 9;
const CHANGES = 200;

/** What a list of friends costs, however long it is. */
async function measure(friends: number): Promise<Record<string, string>> {
  return inBrowser(
    'friendbar.ts',
    STYLES.map((name) => `client/${name}.css`),
    async (tab, devtools) => {
      await tab.addStyleTag({ content: LOOKS });
      const run = (call: string) => tab.evaluate<void>(`measurements.${call}`);
      await run(`start(${friends})`);
      const showing: number[] = [];
      const lifting: number[] = [];
      for (let round = 0; round < ROUNDS; round++) {
        // Leaves the friends' tab, so that there is something to show again. This isn't counted.
        await run('showCafe()');
        showing.push((await workOf(devtools, () => run('showFriends()')))[0]);
        lifting.push((await workOf(devtools, () => run('write()')))[0]);
      }
      // A first stroll creates what is made just once, so that it doesn't pass for growth.
      await run('wander(20)');
      const before = await objectsOf(devtools);
      await run(`wander(${CHANGES})`);
      // Can be negative when more was freed than made, so the plus sign below is added only to
      // growth.
      const grown = (await objectsOf(devtools)) - before;
      return {
        'work to show their tab': `${Math.min(...showing).toFixed(1)} ms`,
        'work to lift a card': `${Math.min(...lifting).toFixed(1)} ms`,
        [`objects after ${CHANGES} changes of tab and searches`]: `${grown > 0 ? '+' : ''}${grown.toFixed(0)} kB`,
      };
    },
  );
}

export async function compare(): Promise<Comparison> {
  const results: Comparison['results'] = {};
  for (const friends of FRIENDS) {
    for (const [what, value] of Object.entries(await measure(friends))) {
      // Keeps the column of the earlier count. This relies on `measure` using the same labels for
      // any number of friends.
      results[what] = { ...results[what], [`${friends} friends`]: value };
    }
  }
  return { title: 'The friend bar, with few friends and with many', results };
}
