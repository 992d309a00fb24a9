import { SimpleTextOverlay } from '../../framework/dialogs/SimpleTextOverlay.ts';
import { $, $new } from '../../framework/dom/ElementSet.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import type { TextId } from '../../framework/texts/TextId.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';

const WRONG_LANGUAGE = 11;

/** By the code that the server knows, in the order in which they are offered. */
const REASONS: readonly [code: number, lumt: TextId][] = [
  [20, 3017],
  [4, 3010],
  [10, 3027],
  [6, 3026],
  [WRONG_LANGUAGE, 6152],
  [8, 3014],
  [3, 3016],
];

/** Asks a moderator why a post, or with its own question something else, is to go. The reason is null when none was chosen. */
export function askDeleteReason(onConfirm: (reason: number | null) => void, question: TextId = 3018): void {
  SimpleTextOverlay.openOverlay({
    header: 1022,
    body: `${Lumt.get(question)}<div class="delete-reasons"></div>`,
    right: { label: 1015, onClick: () => onConfirm(chosenReason()) },
    left: { label: 1035, onClick: () => undefined },
    disableNormalClose: true,
    closesOnBack: true,
  });
  const $reasons = $('.delete-reasons');
  const isEnglish = RealmUtil.get().getRealmNameLowerCase() === 'en';
  for (const [code, lumt] of REASONS) {
    if (code === WRONG_LANGUAGE && !isEnglish) continue;
    const $choice = $new('input', 'choice').attr('type', 'radio').attr('name', 'reason').attr('value', code);
    $reasons.append($new('label', 'choice-label', Lumt.get(lumt)).prepend($choice));
  }
}

function chosenReason(): number | null {
  const code = $('.delete-reasons :checked').val();
  return code === '' ? null : Number(code);
}
