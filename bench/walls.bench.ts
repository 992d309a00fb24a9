import { readFile } from 'node:fs/promises';
import { inBrowser } from './inBrowser.ts';
import type { Comparison } from './main.ts';

const TEMPLATES = ['post/Post', 'polls/PollAnswer', 'specials/Question'];
const STYLES = [
  ...['wall', 'post/post', 'polls/polls'].map((name) => `client/screens/walls/${name}.css`),
  'client/screens/videoplayer/clips.css',
];
const CONTENDERS = { 'our wall': 'ours', React: 'react' };
const MEDIA = { clips: 'clips', pictures: 'pictures' };
/** Rounds for walls of so many posts. Contenders take turns, and the fastest round counts: other work only adds to it. */
const ROUNDS: Record<number, number> = { 0: 40, 500: 8 };

/** What ten posts cost with all that can be pressed on them, beside React rendering the same elements. */
export async function compare(): Promise<Comparison> {
  const files = TEMPLATES.map((name) => readFile(`client/screens/walls/${name}.template.fjor`, 'utf8'));
  const templates = (await Promise.all(files)).join('');
  const results: Comparison['results'] = {};
  await inBrowser('walls.ts', STYLES, async (tab) => {
    await tab.evaluate(`measurements.start(${JSON.stringify(templates)})`);
    const race = async (contenders: Record<string, string>, posts: number, rounds: number) => {
      const best: Record<string, number> = {};
      for (let round = 0; round < rounds; round++) {
        for (const [title, name] of Object.entries(contenders)) {
          const time = await tab.evaluate<number>(`measurements.add('${name}', ${posts})`);
          best[title] = Math.min(best[title] ?? Infinity, time);
        }
      }
      const row = Object.entries(best).map(([title, time]) => [title, `${time.toFixed(1)} ms`]);
      return Object.fromEntries(row) as Record<string, string>;
    };
    for (const [posts, rounds] of Object.entries(ROUNDS))
      results[`ten posts on a wall of ${posts}`] = await race(CONTENDERS, Number(posts), rounds);
    results['a wall of a hundred posts with'] = await race(MEDIA, 100, 20);
  });
  return { title: 'Posts of a wall', results };
}
