/*
 * Builds the filter dialog for a section and writes each choice into the caller's record at once.
 * The caller hears of it when the dialog closes, however many choices were made, so the list is
 * loaded anew just once.
 */
import { MediaPageSection } from '../../../../contract/codes/walls.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { FixedSizeOverlay } from '../../../framework/overlays/FixedSizeOverlay.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { TextId } from '../../../framework/texts/TextId.ts';
import type { VideoFilters } from './filters.ts';

function choice(
  kind: 'checkbox' | 'radio',
  label: TextId,
  isOn: boolean,
  onChange: (isOn: boolean) => void,
): ElementSet {
  const field = document.createElement('input');
  // The shared name makes the radio buttons one group, in which the browser unticks the other one.
  Object.assign(field, { type: kind, checked: isOn, name: kind === 'radio' ? 'video-order' : '', className: 'choice' });
  field.addEventListener('change', () => onChange(field.checked));
  return $new('label', 'choice-label')
    .append(field)
    .append($new('span', '', Lumt.get(label)));
}

/** Lets the player choose what a list of films shows; `onChange` runs once the dialog has closed, if something is different. */
export function openFilterSettings(section: MediaPageSection, filters: VideoFilters, onChange: () => void): void {
  // Not taken back when a box is ticked and unticked again, so that reloads the list too.
  let isChanged = false;
  const flag = (name: 'pending' | 'blocked' | 'friends' | 'onlyshort', label: TextId) =>
    choice('checkbox', label, filters[name] ?? false, (isOn) => {
      filters[name] = isOn;
      isChanged = true;
    });
  const order = (newest: boolean, label: TextId) =>
    choice('radio', label, (filters.sortbynewest ?? false) === newest, () => {
      filters.sortbynewest = newest;
      isChanged = true;
    });
  const $content = $new('div', 'video-settings')
    .append($new('h2', 'video-settings-title', Lumt.get(3535)))
    .append($new('p', '', Lumt.get(3536)));
  // Each section offers just its own filters; those of the other keep their values in the record.
  if (section === MediaPageSection.BrowseVideos) {
    $content.append(flag('friends', 1027)).append(flag('onlyshort', 3537));
    $content.append($new('p', 'video-settings-order', Lumt.get(3538)));
    $content.append(order(false, 3539)).append(order(true, 3540));
  } else {
    $content.append(flag('blocked', 3526)).append(flag('pending', 3525));
  }
  // Runs for the button and for going back alike. There is no way to cancel, as the record has
  // already been changed.
  const overlay = new FixedSizeOverlay($content, { closesOnBack: true, onClose: () => isChanged && onChange() });
  const $ok = $new('button', 'button button-main', Lumt.get(1056)).on('click', () => overlay.closeOnlyThis());
  overlay.open().setButtons($ok);
}
