import { vi } from 'vitest';
import { $new } from '../dom/ElementSet.ts';
import { TemplateFactory } from '../pages/TemplateFactory.ts';

/** Hands the templates of this markup out, as the client does with those that it has loaded. */
export function useTemplates(markup: string): void {
  const templates = $new('div').html(markup);
  const copy = (selector: string) => templates.find(selector).clone();
  vi.spyOn(TemplateFactory.get(), '_getTemplateClone$').mockImplementation(copy);
  vi.spyOn(TemplateFactory.get(), '_getOverlayTemplateClone$').mockImplementation(copy);
}
