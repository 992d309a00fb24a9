import type { HostElement } from '../../../contract/landingpage.ts';
import { cdnWrapUrl } from '../../framework/start/cdnWrapUrl.ts';

const FLAGS = new Set(['dk', 'no', 'se', 'fi', 'pl', 'nl', 'de', 'en', 'kr']);

/** Picture of a community's flag; one whose code is unknown shows the first. */
export function flagAddress({ c, img }: HostElement): string {
  if (!c && img) return cdnWrapUrl(img);
  return cdnWrapUrl(`img/flags/${c && FLAGS.has(c) ? c : 'dk'}.png`);
}
