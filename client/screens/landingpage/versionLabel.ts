import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { build } from '../../framework/start/build.ts';

/** Puts the client's version into a corner, where a tap shows and hides it. */
export function versionLabel(corner: ElementSet, withBuildId: boolean): void {
  const id = withBuildId ? ` \u00a0\u00a0\u00a0 ${build.BUILD_ID.replace('_', ' ')}` : '';
  const label = $new('span', '', `Version: ${build.CLIENT_VERSION} \u00a0 ${build.SVN_REVISION}${id}`);
  const element = label.css('visibility', 'hidden').get();
  corner.append(label).on('click', () => {
    if (element) element.style.visibility = element.style.visibility === 'hidden' ? 'visible' : 'hidden';
  });
}
