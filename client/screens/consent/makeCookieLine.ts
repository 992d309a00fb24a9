/*
 * Builds a paragraph from a translated sentence, with a button where the sentence has its mark.
 */
import { $, $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { settings } from '../../framework/start/settings.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { LinkButtonUtil } from '../../players/links/LinkButtonUtil.ts';

const LINK = '$LINKTEXT$';

/** One line that leads to the page about cookies. */
export function makeCookieLine$(): ElementSet {
  // "See $LINKTEXT$." gives "See " and ".". Without the mark the whole sentence stands before the
  // button.
  const [before = '', after = ''] = Lumt.get(2954).split(LINK);
  const $link = $new('button', 'link', Lumt.get(2955)).on('click', () => LinkButtonUtil.openUrl(settings.cookiePage));
  const $line = $new('p', 'cookie-line');
  $line.get()?.append(before, ...$($link), after);
  return $line;
}
