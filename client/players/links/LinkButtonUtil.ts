import type { AdTrackingType } from '../../../contract/codes/ads.ts';
import type { CommandRecord, LinkCommand } from '../../../contract/linkCommands.ts';
import { showAlert } from '../../framework/dialogs/showAlert.ts';
import { runsAsScript } from '../../framework/dom/safeText.ts';
import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';
import { startTimeout } from '../../framework/pages/timers.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { AdTrackingUtil } from '../../framework/util/AdTrackingUtil.ts';
import { EventUtil } from '../../framework/util/EventUtil.ts';
import { triggerExternalTrackingImgUrl } from '../../framework/util/trackingPixel.ts';
import type { Commands, Exec } from './command.ts';
import { otherCommands } from './otherCommands.ts';
import { pageCommands } from './pageCommands.ts';

/** Where a command says nothing else, the next one follows after this time. */
const AFTER_DELAY = 2000;

const commands: Commands = { ...pageCommands, ...otherCommands };
const COMMANDS = new Map(Object.entries(commands)) as ReadonlyMap<string, (record: CommandRecord, exec: Exec) => void>;

const isRecord = (value: unknown): value is CommandRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const refuse = (value: unknown): void =>
  showAlert(`Illegal link button url: ${typeof value === 'string' ? value : JSON.stringify(value)}`);

/** Opens a web address, a page of the game host, or the page of an app store, outside the client. */
function openUrl(address: string): void {
  if (runsAsScript(address)) {
    refuse(address);
    return;
  }
  const host = address.startsWith('/') ? pavrin.getHostUrlPrefix() || window.location.origin : 'http://';
  const whole = address.includes('//') ? address : host + address;
  if (BrowserSupport.get().isDeviceApp()) {
    window.open(`${pavrin.getHostUrlPrefix()}/redir?url=${encodeURIComponent(whole)}`, '_system');
  } else {
    window.open(whole, '_system', 'noopener'); // else the other page could send ours elsewhere
  }
}

function runRecord(record: CommandRecord): void {
  const command = COMMANDS.get(record.cmd);
  if (!command) {
    showAlert(`Illegal link button cmd: '${record.cmd}'`);
    return;
  }
  command(record, _exec);
  const { after, track_img_url: pixels } = record;
  if (after) {
    const delay = (isRecord(after) && 'delay' in after && after.delay) || AFTER_DELAY;
    startTimeout(() => _exec(after), delay, pavrin.getGlobalPage());
  }
  if (pixels) triggerExternalTrackingImgUrl(pixels);
}

/** Runs a link command: a record, the JSON text of one, or an address. */
function _exec(command: unknown): void {
  if (typeof command === 'string') {
    const text = command.trim();
    if (text.includes('{')) _exec(JSON.parse(text));
    else openUrl(text);
  } else if (isRecord(command)) {
    runRecord(command);
  } else {
    refuse(command);
  }
}

/** A tap on a button of the server. With the id of its content the tap is reported. */
function click(command: LinkCommand | null | undefined, type?: AdTrackingType, contentId?: number): void {
  if (EventUtil.clickSpam() || !command) return;
  if (type) AdTrackingUtil.doTrack(type, contentId);
  try {
    _exec(command);
  } catch (error) {
    showAlert(String(error));
  }
}

/** Does what the server has put behind its buttons, banners and adverts. Nothing of it ever runs as script. */
export const LinkButtonUtil = { click, _exec, openUrl };
