/*
 * Builds the settings dialog for one film. Choices gather in chosen and in the tag editor while
 * the film's record stays as it is; closing the dialog sends them in one request, and the record
 * follows once that has succeeded. Deleting takes a path of its own, which must keep the closing
 * dialog from saving.
 */
import type { UserVideo } from '../../../../contract/media.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import { showConfirm } from '../../../framework/dialogs/showConfirm.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { FixedSizeOverlay } from '../../../framework/overlays/FixedSizeOverlay.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { TextId } from '../../../framework/texts/TextId.ts';
import { handleError } from '../../../framework/util/ErrorUtils.ts';
import { EventUtil } from '../../../framework/util/EventUtil.ts';
import { MediaUtils } from '../MediaUtils.ts';
import { TagEditor } from './TagEditor.ts';

const MOST_COVERS = 6;

/** What the check has said: a class for its sign, a word and an explanation. */
function checkOf({ st }: UserVideo): [sign: string, word: TextId, explanation: TextId] {
  // 10 has to be caught here, or it would fall through to approved: 2 and 10 are pending, 3 and 4
  // rejected, 5 approved.
  if (st <= 2 || st === 10) return ['pending', 3525, 3528];
  return st <= 4 ? ['rejected', 3526, 3529] : ['approved', 3527, 3530];
}

const section = (title: TextId, explanation?: TextId): ElementSet => {
  const $section = $new('section').append($new('h3', '', Lumt.get(title)));
  return explanation ? $section.append($new('p', 'grayText', Lumt.get(explanation))) : $section;
};

/**
 * Shows what has become of one's own film, who may see it, its tags and its cover, or deletes it. What is different is
 * saved when the dialog closes; `onReload` runs once the list shows something old.
 */
export function openVideoSettings(video: UserVideo, onReload: () => void): void {
  // Made into numbers so that the strict comparisons below hold for the radio buttons and the
  // covers.
  const chosen = { privacy: Number(video.pr), cover: Number(video.thumb) };
  let isChanged = false;
  // Without an argument it just notes that something is different; the tags use it so, as their
  // editor keeps them itself.
  const change = (what: Partial<typeof chosen> = {}) => {
    Object.assign(chosen, what);
    isChanged = true;
  };
  const tags = new TagEditor(video.tags, () => change());
  const save = () => {
    const { privacy, cover } = chosen;
    const fields = { videoid: video.id, tags: tags.getTags(), thumb: cover, priv: privacy };
    pavrin.getPage().pipeRequest(
      'media.video.settings.update',
      fields,
      () => {
        // Worked out before the record is overwritten, or the covers would always be equal. Cover
        // 2 changed to 4 reloads the list; new tags alone don't, unless privacy is 1.
        const isOld = privacy === 1 || cover !== Number(video.thumb);
        // Changed in place, so opening the settings again with this record starts from what was
        // saved.
        Object.assign(video, { pr: privacy, thumb: cover, tags: fields.tags });
        if (isOld) onReload();
      },
      (_handle, { errorText }) => {
        if (errorText) handleError(errorText);
      },
    );
  };

  const [sign, word, explanation] = checkOf(video);
  const $check = section(3524)
    .append($new('h4', `video-check ${sign}`, Lumt.get(word)))
    .append($new('p', '', Lumt.get(explanation)));

  const $privacy = section(3512, 3513);
  // The places 0 to 2 stand for the stored values 1 to 3, hence the + 1 below.
  for (const [number, label] of [3514, 1027, 3515].entries() as Iterable<[number, TextId]>) {
    const field = document.createElement('input');
    Object.assign(field, { type: 'radio', name: 'video-privacy', className: 'choice' });
    field.checked = chosen.privacy === number + 1;
    field.addEventListener('change', () => change({ privacy: number + 1 }));
    $privacy.append(
      $new('label', 'choice-label')
        .append(field)
        .append($new('span', '', Lumt.get(label))),
    );
  }
  $privacy.append($new('p', 'grayText', Lumt.get(3516)));

  const $covers = $new('div', 'video-covers');
  // One element for all covers: appending it to another cover moves it there, so two can't be
  // ticked.
  const $tick = $new('i', 'tick');
  // Covers are counted from 1. With video.d at 3 there are three pictures, with 9 there are six,
  // with 0 none.
  for (let cover = 1; cover <= Math.min(video.d, MOST_COVERS); cover++) {
    const $picture = $new('img').attr('alt', '').attr('src', MediaUtils.getVideoThumbnail(video.key, cover));
    const $cover = $new('button', 'picture-frame').append($picture);
    const isChosen = cover === chosen.cover;
    $cover.attr('aria-label', `${Lumt.get(3519)} ${cover}`).attr('aria-pressed', String(isChosen));
    if (isChosen) $cover.append($tick);
    $cover.on('click', () => {
      // All are released first, then the pressed one is marked; the other way round would clear it
      // again.
      $covers.children().attr('aria-pressed', 'false');
      $cover.attr('aria-pressed', 'true').append($tick);
      change({ cover });
    });
    $covers.append($cover);
  }

  const remove = () =>
    pavrin.getPage().pipeRequest(
      'media.delete.video',
      { videoid: video.id },
      () => {
        // Must come before the overlay closes, as onClose would otherwise send settings for a film
        // that has just been deleted.
        isChanged = false;
        overlay.closeAllAboveIncludingThis();
        onReload();
      },
      (_handle, error) => tellRefusal(error),
    );
  const $delete = $new('button', 'button', Lumt.get(1015)).on('click', () => {
    if (!EventUtil.clickSpam()) {
      // The request goes out from the confirmation, not from this button.
      showConfirm(Lumt.get(3523), Lumt.get(2883), Lumt.get(1015), Lumt.get(1035), remove);
    }
  });

  const $content = $new('div', 'video-settings')
    .append($new('h2', 'video-settings-title', Lumt.get(3302)))
    .append($check)
    .append($privacy)
    .append(section(3517, 3518).append(tags.$element))
    .append(section(3519, 3520).append($covers))
    .append(section(3521, 3522).append($delete));
  // Declared after remove, which uses it; that works because remove can't run before the dialog is
  // open.
  const overlay = new FixedSizeOverlay($content, { closesOnBack: true, onClose: () => isChanged && save() });
  overlay.open();
}
