import { $new } from '../dom/ElementSet.ts';
import { parseFJOR } from '../pages/fjorTagFactory.ts';
import { setTemplates } from '../pages/template.ts';

/** Hands the templates of this markup out, as the client does with those that it has loaded. */
export const useTemplates = (markup: string): void => setTemplates($new('div').html(parseFJOR(markup)));
