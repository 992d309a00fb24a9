import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { build } from './build.ts';

const INVERTED = 'con';

declare global {
  interface Console {
    /** Switches the client's notes on and off, for as long as the tab lives. */
    toggle?(): void;
  }
}

let isOn = true;

/** Whether notes reach the console: what is costly to write down can wait until they do. */
export const isLogOn = (): boolean => isOn;

/** Players of the web site's client see no notes in the console; developers can have them. Warnings always show. */
export function installConsoleSwitch(): void {
  const { log, debug } = console;
  const nothing = () => undefined;
  const support = BrowserSupport.get();
  const quiet = support.isBrowserClient() && !build.isDebugTarget;
  const isInverted = () => support.supportsLocalStorage() && sessionStorage.getItem(INVERTED) !== null;
  const apply = () => {
    isOn = quiet === isInverted();
    Object.assign(console, isOn ? { log, debug } : { log: nothing, debug: nothing });
  };
  console.toggle = () => {
    if (isInverted()) sessionStorage.removeItem(INVERTED);
    else sessionStorage.setItem(INVERTED, '1');
    apply();
    log(`Now ${isOn ? 'enabled' : 'disabled'}`);
  };
  apply();
}
