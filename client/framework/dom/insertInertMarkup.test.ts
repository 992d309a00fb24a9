/*
 * Puts markup into elements in both states of the module: while the purifier is still to be
 * loaded, and once it is there. The order matters, since a loaded purifier stays for the rest of
 * the run and the first test would then never see the bare words.
 */
import { beforeAll, describe, expect, it, vi } from 'vitest';
import { $new } from './ElementSet.ts';
import { insertInertMarkup, loadPurifier } from './insertInertMarkup.ts';

/**
 * Leaves a mark on the window if it ever runs. Inside frames, slice(7) cuts off "window." so that
 * "parent.ran = true" marks this page and not the frame.
 */
const RUN = 'window.ran = true';
const FOREIGN = 'script, iframe, object, embed, form, style, link, meta, base, svg, math, #frame, [name]';

it('rich markup shows its words before the log-in, and soon its looks', async () => {
  const content = $new('div');
  // The class makes this markup rich; a bare b tag would go in at once, without the purifier.
  insertInertMarkup(content, '<b class="big">Good</b> night<img src="x" onerror="1">');
  expect([content.text(), content.find('b').length]).toEqual(['Good night', 0]);
  await vi.waitFor(() => expect(content.find('b.big').text()).toBe('Good'));
});

describe('after the log-in', () => {
  beforeAll(loadPurifier);

  it.each([
    ['a script', `<script>${RUN}</script>`],
    ['a picture', `<img src="missing.png" onerror="${RUN}">`],
    ['an unfinished picture', `<img src="missing.png" onerror="${RUN}" `],
    ['a link', `<a href="java&#10;script:${RUN}">!</a>`],
    ['a link into a frame of data', `<a href="data:text/html,<script>${RUN}</script>">!</a>`],
    ['a form that hides its attributes', `<form onmousemove="${RUN}"><input name="attributes">!</form>`],
    ['a form that hides its children', `<form><input name="childNodes"><b onmousemove="${RUN}">!</b></form>`],
    ['a frame', `<iframe srcdoc="<script>parent.${RUN.slice(7)}</script>"></iframe>`],
    ['an object', `<object data="data:text/html,<script>parent.${RUN.slice(7)}</script>"></object>`],
    ['a style sheet', `<style>* { display: none }</style><link rel="stylesheet" href="x.css">`],
    ['an address for all links', `<base href="https://example.com/"><meta http-equiv="refresh" content="0">`],
    ['a drawing', `<svg onload="${RUN}"><a><set attributeName="href" to="javascript:${RUN}"/><text>!</text></a></svg>`],
    [
      'a formula that changes when it is read again',
      `<math><mtext><table><mglyph><style><!--</style><img title="--&gt;&lt;img src=1 onerror=${RUN}&gt;">`,
    ],
    ['an element with a name of ours', `<div id="frame"><img name="body"></div>`],
  ])('%s in the markup of others does nothing', async (_what, markup) => {
    // Frames, objects and style sheets load only inside the document.
    const content = $new('div').appendTo(document.body);
    insertInertMarkup(content, `<b>News</b>${markup}`);
    for (const element of content.find('*')) {
      element.dispatchEvent(new MouseEvent('mousemove', { bubbles: true }));
      element.dispatchEvent(new MouseEvent('click'));
    }
    // Failed pictures and frames act later, so they get real time to do so.
    await new Promise((resolve) => setTimeout(resolve, 50));
    // Only the first b is read, because a row may bring its own and text() would join both to
    // "News!". Nothing takes the mark away, so one row that runs makes later rows fail too.
    expect([content.find('b').eq(0).text(), content.find(FOREIGN).length, 'ran' in window]).toEqual(['News', 0, false]);
    content.remove();
  });

  it('what a pop-up or a post is made of stays', () => {
    // Written just as the browser writes it back, tbody included, since the comparison is by exact
    // text.
    const markup =
      '<h2 class="largeText" style="color: red">Fair</h2><table><tbody><tr><td>1</td></tr></tbody></table>' +
      '<img src="img/fair.png" alt="A fair"><a href="https://example.com/" target="_blank">More</a>' +
      '<button type="button" class="skyButton" data-day="3">Go</button>';
    const content = $new('div');
    insertInertMarkup(content, markup);
    expect(content.html()).toBe(markup);
  });
});
