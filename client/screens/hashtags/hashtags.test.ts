/*
 * Checks which words become hashtag links, that marking leaves text and markup as they were, and
 * where a press on a link leads.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { $new } from '../../framework/dom/ElementSet.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { logIn } from '../../testing/logIn.ts';
import { dehashtagify, hashtagify } from './Hashtags.ts';
import { markHashtags } from './markHashtags.ts';

beforeEach(() => logIn());

const marked = ($words: ReturnType<typeof $new>) =>
  markHashtags($words)
    .find('.hashtag')
    .elements.map((link) => link.textContent);

// A hashtag needs the start or white space before it: `#moon`, `a#sun`, `(#sun)` and `&#sun` fail
// on that. The vowel sign in the Hindi row ends the tag after its first letter.
it.each([
  ['#sun is up, I like #sun', '#sun #sun'],
  ['#sun#moon, a#sun, (#sun) and &#sun', '#sun'],
  ['#sun!\n#rain\u00a0#snow', '#sun #rain #snow'],
  ['# sun #! #', ''],
  ['#über_2 #мир #한국 #日本 #\u08a0', '#über_2 #мир #한국'],
  ['#हिन्दी', '#ह'],
  ['<b>#sun</b> #<i>', ''],
])('in "%s" the hashtags are "%s"', (text, hashtags) => {
  const $words = $new('p', '', text);
  expect(marked($words).join(' ')).toBe(hashtags);
  expect($words.text()).toBe(text);
});

it('markup of a guide stays whole, and only its words are looked at', () => {
  // `#no` touches the last letter of `Hat` although an element ends between them, while the line
  // break before `#yes` starts afresh.
  const $words = $new('div').html('<b style="color: #f00" title="a #b">Hat</b>#no<br>#yes <i>#too</i>');
  expect(marked($words)).toEqual(['#yes', '#too']);
  expect($words.find('b').attr('style')).toBe('color: #f00');
});

it('a press searches on the discovery page, or where the realm has none, on the global wall', () => {
  const goTo = vi.spyOn(pavrin, 'navigateTo').mockImplementation(() => undefined);
  const hasDiscovery = vi.spyOn(RealmUtil.get(), 'isDiscoEnabled').mockReturnValue(true);
  const $page = hashtagify($new('div', '', 'Look: #sun').appendTo(document.body));
  markHashtags($page).find('.hashtag').trigger('click');
  // The address is made at the press, not kept from the marking, so the same link now leads
  // elsewhere.
  hasDiscovery.mockReturnValue(false);
  $page.find('.hashtag').trigger('click');
  expect(goTo.mock.calls).toEqual([['/walls/walld.fjor&hashtag=sun'], ['/walls/wallg.fjor&hashtag=sun']]);
  dehashtagify($page);
});
