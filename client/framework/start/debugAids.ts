/*
 * Puts pickers for layout and language, a button for frame times and a line of information into
 * the page. Both pickers store the choice first and then reload the app, so that the new run can
 * start with it. `showDebugInfo` writes into the span that `addDebugAids` creates, and therefore
 * has to be called after it.
 */
import { AppReloadReason, Language } from '../../../contract/codes/startUp.ts';
import { $, $new } from '../dom/ElementSet.ts';
import { LayoutTarget } from '../environment/LayoutTarget.ts';
import { build } from './build.ts';
import { reloadAppWithReason } from './reload.ts';
import { FORCED_LANGUAGE } from './textLanguage.ts';

const LANGUAGES: [label: string, id: number][] = [
  ['(auto)', 0],
  ...(['DA', 'DE', 'NO', 'SV', 'NL', 'FI', 'PL', 'KO'] as const).map((name): [string, number] => [
    name,
    Language[name],
  ]),
  ['(EN)', Language.EN],
  ['(Master)', Language.MASTER],
];

/** In developers' builds: pickers for layout and language, and what is running. */
export function addDebugAids(): void {
  const aids = $new('div', 'clmark debug-aids').append(layoutPicker()).append(languagePicker());
  aids.append(frameMeter()).append($new('span', 'debug-info'));
  document.body.append(...aids);
}

/** Starts and stops the display of frame times. */
function frameMeter() {
  let isOn = false;
  // The meter's script is fetched on the first press. `isOn` changes only after the import, so a
  // failed fetch leaves the state as it was and the next press tries again.
  const turn = async () => {
    const { VuskPerf } = await import('../analytics/VuskPerf.ts');
    isOn = !isOn;
    if (isOn) VuskPerf.get().start();
    else VuskPerf.get().stop();
  };
  return $new('button', '', 'Frames').on('click', () => void turn());
}

function picker(options: [label: string, value: string][], chosen: string, onChange: (value: string) => void) {
  const select = $new('select');
  for (const [label, value] of options) select.append($new('option', '', label).attr('value', value));
  // With nothing forced the picker is almost transparent, at 0.1; a forced value makes it fully
  // visible.
  select.val(chosen).css('opacity', chosen ? 1 : 0.1);
  return select.on('change', () => onChange(select.val()));
}

function layoutPicker() {
  const names = LayoutTarget.all().map((layout): [string, string] => [layout.getName(), layout.getName()]);
  // The first entry names the detected layout in brackets, to show what applies without a choice.
  const options: [string, string][] = [[`(${LayoutTarget._detect().getName()})`, ''], ...names];
  const chosen = LayoutTarget._overwritten ? LayoutTarget.get().getName() : '';
  return picker(options, chosen, (name) => {
    if (LayoutTarget.store(name)) reloadAppWithReason(AppReloadReason.LOGGED_IN_ELSEWHERE);
  });
}

function languagePicker() {
  const chosen = sessionStorage.getItem(FORCED_LANGUAGE) ?? '';
  // Option values and sessionStorage hold text, hence the conversion; id 0 stands for no forced
  // language.
  const options = LANGUAGES.map(([label, id]): [string, string] => [label, id ? String(id) : '']);
  return picker(options, chosen, (id) => {
    sessionStorage.setItem(FORCED_LANGUAGE, id);
    reloadAppWithReason(AppReloadReason.LOGGED_IN_ELSEWHERE);
  });
}

/** Which client talks to which server, once that has been chosen. */
export function showDebugInfo(host: string): void {
  // Page origin and server are named only if the page comes from another host than the game
  // server.
  const origin = window.location.host === host ? '' : `${window.location.origin} ${host} `;
  $('.debug-info').text(`${origin}${build.CLIENT_VERSION} ${build.SVN_REVISION}`);
}
