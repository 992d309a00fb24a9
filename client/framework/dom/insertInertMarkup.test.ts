import { expect, it } from 'vitest';
import { $new } from './ElementSet.ts';
import { insertInertMarkup } from './insertInertMarkup.ts';

const RUN = 'window.ran = true';

it.each([
  ['script', `<script>${RUN}</script>`],
  ['picture', `<img src="missing.png" onerror="${RUN}">`],
  ['link', `<a class="tap" href="java&#10;script:${RUN}">!</a>`],
  ['frame', `<iframe srcdoc="<script>parent.${RUN.slice(7)}</script>"></iframe>`],
  ['drawing', `<svg><a><set attributeName="href" to="javascript:${RUN}"/><text class="tap">!</text></a></svg>`],
])('a %s in the markup of others shows and does nothing', async (_what, markup) => {
  const content = $new('div').appendTo(document.body);
  insertInertMarkup(content, `<b>News</b>${markup}`);
  content.find('.tap').each((element) => element.dispatchEvent(new MouseEvent('click')));
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect([content.find('b').text(), 'ran' in window]).toEqual(['News', false]);
});
