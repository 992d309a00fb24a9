import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { LayoutTarget } from '../environment/LayoutTarget.ts';
import { startTimeout, stopTimer } from '../pages/timers.ts';
import { AdvertisingIdentifierController } from './AdvertisingIdentifierController.ts';
import { DEVICE_EVENTS } from './bridge.ts';
import { DeviceBoot } from './DeviceBoot.ts';
import { PushNotificationWrapper } from './PushNotificationWrapper.ts';

type Plugin = [name: string, plugin: { init(onReady: () => void): void }];

const PLUGINS: Plugin[] = [
  ['PushNotificationWrapper', PushNotificationWrapper],
  ['AdvertisingIdentifierController', AdvertisingIdentifierController],
];

/** A plugin that has not answered by then is done without. */
const PLUGIN_TIMEOUT = 10_000;

/** In the phone app: waits until the phone is ready, starts its plugins, and then the client. */
export function startDevice(start: () => void): void {
  document.addEventListener(DEVICE_EVENTS.ready, () => onDeviceReady(start), { once: true });
  for (const event of ['online', 'offline']) window.addEventListener(event, () => console.log(`Network is ${event}`));
}

/** Android leaves the soft keyboard up when the field that it belongs to loses the focus. */
function hideKeyboardWithFocus(): void {
  const { keyboard } = window.deviceBridge ?? {};
  if (!BrowserSupport.get().isAndroid() || !keyboard?.hide) return;
  document.getElementById('pavrin_content')?.addEventListener('focusout', () => keyboard.hide?.());
}

function listenForPauses(): void {
  const ios = BrowserSupport.get().isIos();
  const [pause, resume] = ios
    ? [DEVICE_EVENTS.iosPause, DEVICE_EVENTS.iosResume]
    : [DEVICE_EVENTS.pause, DEVICE_EVENTS.resume];
  document.addEventListener(pause, () => DeviceBoot.onPause());
  document.addEventListener(resume, () => DeviceBoot.onResume());
}

function onDeviceReady(start: () => void): void {
  // The platform is known only now; what the app did before is no pause of a running client.
  listenForPauses();
  hideKeyboardWithFocus();
  window.deviceBridge?.statusBar?.hide();
  window.isDeviceApp = true;
  const support = BrowserSupport.get();
  startPlugins(PLUGINS, () => {
    if (LayoutTarget.w320.isActive() && support.isIos()) {
      window.deviceBridge?.keyboard?.disableScroll?.(true);
      window.deviceBridge?.keyboard?.hideFormAccessoryBar?.(true);
    }
    start();
  });
  if (support.isIosVersionEqualsorGreater(11) || support.isAndroidChromeWebview()) support.insertSpecialCss();
}

/** Starts all plugins side by side and goes on, once, when each has answered or taken too long. */
export function startPlugins(plugins: Plugin[], onSettled: () => void): void {
  const waiting = new Set(plugins.map(([name]) => name));
  for (const [name, plugin] of plugins) {
    const settle = () => {
      stopTimer(timer);
      if (waiting.delete(name) && waiting.size === 0) onSettled();
    };
    const timer = startTimeout(
      () => {
        console.log(`Plugin ${name} did not answer in time`);
        settle();
      },
      PLUGIN_TIMEOUT,
      true,
    );
    plugin.init(settle);
  }
}
