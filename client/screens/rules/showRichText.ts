import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { insertInertMarkup } from '../../framework/dom/insertInertMarkup.ts';
import { formatHeaderText } from '../../framework/texts/headerText.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import type { TextId } from '../../framework/texts/TextId.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';

/** The text of an id, with the address of the people who help. */
export const textWithSupport = (lumt: TextId): string =>
  Lumt.get(lumt).replaceAll('$SUPPORT_EMAIL$', () => RealmUtil.get().getSupportEmail());

/** Fills an element with headings, paragraphs and lists; the points of a list are sewn on. */
export function showRichText($target: ElementSet, lumt: TextId): void {
  insertInertMarkup($target, textWithSupport(lumt));
  $target.find('ul').addClass('sewn-list');
}

export const showHeader = ($header: ElementSet, lumt: TextId): void =>
  insertInertMarkup($header, formatHeaderText(Lumt.get(lumt)) ?? '');
