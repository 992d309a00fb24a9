/*
 * Finds markup by selector in one of two template areas, remembers it and returns a clone. The
 * getters differ only in selector and area; all end in `#copy`. The areas are looked up once, when
 * the first `get()` builds the shared instance, so they must be in the document by then.
 */
import { $, ElementSet } from '../dom/ElementSet.ts';

/**
 * Hands out fresh copies of the ready-made markup in the page's two hidden template areas.
 * A getter arrives here with its template; names ending in "$" return element sets.
 */
export class TemplateFactory {
  static #instance: TemplateFactory | undefined;

  readonly #templates = $('#templates');
  readonly #overlayTemplates = $('#overlayTemplates');
  readonly #found = new Map<string, ElementSet>();

  static get(): TemplateFactory {
    TemplateFactory.#instance ??= new TemplateFactory();
    return TemplateFactory.#instance;
  }

  getSpecialCharOverlayTemplate$ = (): ElementSet => this._getOverlayTemplateClone$('.special-char-overlay-container');
  getSimpleTextOverlayTemplate$ = (): ElementSet => this._getOverlayTemplateClone$('.simpleText-overlay-container');
  getAvatarDownloadButtonsTemplate$ = (): ElementSet => this._getTemplateClone$('.download-avatar-flow-btns');
  getAccountListViewClone = (): ElementSet => this._getTemplateClone$('.accountListView');
  getLevelUpOverlayTemplate$ = (): ElementSet => this._getTemplateClone$('.levelup-overlay');
  getLevelRewardOverlayTemplate$ = (): ElementSet => this._getOverlayTemplateClone$('.levelreward-overlay-container');

  _getTemplateClone$(selector: string): ElementSet {
    return this.#copy(this.#templates, selector);
  }

  _getOverlayTemplateClone$(selector: string): ElementSet {
    return this.#copy(this.#overlayTemplates, selector);
  }

  #copy(area: ElementSet, selector: string): ElementSet {
    // The area's id is part of the key, since the same selector may mean different markup in each
    // area.
    const key = `${area.attr('id')} ${selector}`;
    const template = this.#found.get(key) ?? area.find(selector);
    // A miss is not remembered, so the next call searches again. The caller gets a clone of the
    // empty set, not an error.
    if (template.length === 0) console.warn(`There is no template '${selector}'`);
    else this.#found.set(key, template);
    return template.clone();
  }
}
