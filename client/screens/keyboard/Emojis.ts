import { EmojiTabs } from '../../../contract/codes/chat.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { EMOJI } from './emoji.ts';

/** What children type for a face, and the emoji that it becomes. Where two begin at the same place, the earlier line wins. */
const SMILEYS: readonly [typed: RegExp, emoji: string][] = [
  [/:-?\)|=\)/, '😃'],
  [/:-?\(|=\(/, '😠'],
  [/;-?\)/, '😉'],
  [/:-?[Pp]/, '😋'],
  [/:-\\/, '😒'],
  [/:'-?\(/, '😥'],
  [/:-?D/, '😃'],
  [/:[Oo]|=?8-[Oo]/, '😨'],
  [/:@/, '😡'],
  [/:[Ss]/, '😳'],
  [/:\$/, '😝'],
  [/:\|/, '😞'],
  [/\+[Oo]\(/, '😷'],
  [/<3|\([Ll]\)/, '\u2764'],
];
const ANY_SMILEY = new RegExp(SMILEYS.map(([typed]) => `(${typed.source})`).join('|'), 'g');

const CLASSES: Record<EmojiTabs, string> = {
  [EmojiTabs.SMILIES]: 'emojis-smileys',
  [EmojiTabs.NATURE]: 'emojis-nature',
  [EmojiTabs.STUFF]: 'emojis-stuff',
  [EmojiTabs.URBAN]: 'emojis-urban',
  [EmojiTabs.SIGNS]: 'emojis-signs',
};

function build(tab: EmojiTabs): ElementSet {
  const $table = $new('div', 'emojiTable');
  for (const [i, emoji] of Array.from(EMOJI[tab]).entries()) {
    // The tab key goes to the first one, the arrow keys to the others.
    $table.append(
      $new('button', 'emojiIcon')
        .attr('tabindex', i && -1)
        .append($new('span', 'bounceEffect', emoji)),
    );
  }
  return $new('div', CLASSES[tab]).append($table);
}

/** The emoji that everybody can write, and the smileys that become emoji. */
export class Emojis {
  static #instance: Emojis | undefined;

  readonly #tabs = new Map<EmojiTabs, ElementSet>();

  static get(): Emojis {
    Emojis.#instance ??= new Emojis();
    return Emojis.#instance;
  }

  /** The tab's buttons: one element, which is built when it is first asked for. */
  getTab(tab: EmojiTabs): ElementSet {
    const $tab = this.#tabs.get(tab) ?? build(tab);
    this.#tabs.set(tab, $tab);
    return $tab;
  }

  /** Text fields do this while somebody types. */
  replaceSmileysWithEmoticons(text: string): string {
    return text.replace(ANY_SMILEY, (typed, ...groups: unknown[]) => {
      const which = groups.slice(0, SMILEYS.length).findIndex((group) => group !== undefined);
      return SMILEYS[which]?.[1] ?? typed;
    });
  }
}
