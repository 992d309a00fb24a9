/*
 * Starts the attribution SDK where the page has one, and otherwise does nothing. The config that
 * the service makes from the token is filled in first and handed to its start last. Modes and
 * callbacks are called optionally, so an SDK without one of them still starts.
 */
import { build } from './build.ts';
import { settings } from './settings.ts';

type Report = (data: unknown) => void;

interface AttributionConfig {
  setSessionSuccessCallback?(report: Report): void;
  setSessionFailureCallback?(report: Report): void;
  setEventFailureCallback?(report: Report): void;
  /** Modes for apps made for children, where the SDK has them. */
  enablePlayStoreKidsApp?(): void;
  enableCoppaCompliance?(): void;
}

declare global {
  interface Window {
    /** Tells where an installation comes from; the SDK brings it along. */
    attributionService?: {
      start(config: AttributionConfig): void;
      configure(token: string, environment: string): AttributionConfig;
    };
  }
}

export function initAttribution(): void {
  const service = window.attributionService;
  if (!service) return;
  const config = service.configure(settings.attributionToken, build.isDebugTarget ? 'sandbox' : 'production');
  config.enablePlayStoreKidsApp?.();
  config.enableCoppaCompliance?.();
  // Only a debug target, which also runs in the sandbox, logs the reports; elsewhere no callback
  // is set.
  if (build.isDebugTarget) {
    const log: Report = (data) => console.log('Attribution', data);
    config.setSessionSuccessCallback?.(log);
    config.setSessionFailureCallback?.(log);
    config.setEventFailureCallback?.(log);
  }
  service.start(config);
}
