import { SimpleTextOverlay } from '../dialogs/SimpleTextOverlay.ts';
import { $, $new } from '../dom/ElementSet.ts';
import { LayoutTarget } from '../environment/LayoutTarget.ts';
import { waitIn } from '../pages/loadInto.ts';
import { showFailure } from '../pages/showFailure.ts';
import { addTemplates } from '../pages/template.ts';
import { pavrin } from '../pavrin.ts';
import { Lumt } from '../texts/Lumt.ts';
import { getOfflineLumt } from '../texts/offlineTexts.ts';
import { attempt } from '../util/attempt.ts';
import { quietly } from './quietly.ts';
import { reload } from './reload.ts';

/** How a player sees that a script is on its way, or that the line is down. */
interface Signs {
  /** Returns how to take the sign away. */
  wait(): () => void;
  fail(): void;
}

/** For a page: the place of its content. */
export const inPage: Signs = {
  wait() {
    const $place = $('#contentarea').addClass('pavrin_unstarted');
    const endWaiting = waitIn($place);
    return () => {
      $place.removeClass('pavrin_unstarted');
      endWaiting();
    };
  },
  fail: () => showFailure(getOfflineLumt(1097), getOfflineLumt(1214), reload),
};

/** For what opens over the page, and perhaps over what is open already. */
const overAll: Signs = {
  wait() {
    const $spool = $new('span', 'late-spool loading loading-large').appendTo('#flyingStuff');
    $spool.attr('role', 'img').attr('aria-label', Lumt.get(6109));
    return () => $spool.remove();
  },
  fail() {
    const right = { label: getOfflineLumt(1214), onClick: reload };
    SimpleTextOverlay.openOverlay({ header: getOfflineLumt(1215), body: getOfflineLumt(1097), right });
  },
};

/**
 * Makes a function whose script comes when somebody first needs it, or quietly before:
 *
 *     const openCard = late(() => import('./card/Card.ts'), ({ Card }, id: number) => new Card(id).open());
 *
 * Once the script is there, it runs at once. Until then only the last call counts, and only while its page is open.
 */
export function late<Script, Wanted extends unknown[]>(
  load: () => Promise<Script>,
  use: (script: Script, ...wanted: Wanted) => void,
  signs = overAll,
): (...wanted: Wanted) => void {
  let script: Script | undefined;
  let endWaiting: (() => void) | undefined;
  const fetch = async () => (script ??= await load());
  quietly(fetch);

  return (...wanted) => {
    endWaiting?.();
    if (script) {
      use(script, ...wanted);
      return;
    }
    const page = pavrin.getPage();
    const removeSign = signs.wait();
    const end = () => {
      endWaiting = undefined;
      page.removeOnCloseFunction(end);
      removeSign();
    };
    endWaiting = end;
    page.addOnCloseFunction(end);
    const answer = (action: () => void) => {
      if (endWaiting !== end) return;
      end();
      attempt(action);
    };
    fetch().then(
      (arrived) => answer(() => use(arrived, ...wanted)),
      (error: unknown) => {
        console.error(error);
        answer(() => signs.fail());
      },
    );
  };
}

/**
 * Styles and templates of a folder whose scripts come late; the build lets them call this first of all. Styles are given
 * by layout, those of all under "". They lie behind the first sheet in its order, whichever script comes first.
 */
export function addLooks(folder: string, styles: Record<string, string>, templates: string): void {
  if (templates) addTemplates(templates);
  addStyle(`all ${folder}`, styles['']);
  addStyle(`one ${folder}`, styles[LayoutTarget.get().getName()]);
}

function addStyle(place: string, css: string | undefined): void {
  if (!css) return;
  const style = document.createElement('style');
  style.dataset['place'] = place;
  style.textContent = css;
  const others = document.head.querySelectorAll<HTMLStyleElement>('style[data-place]');
  const next = [...others].find((other) => (other.dataset['place'] ?? '') > place);
  document.head.insertBefore(style, next ?? null);
}
