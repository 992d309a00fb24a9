import { showAlert } from '../dialogs/showAlert.ts';
import { pavrin } from '../pavrin.ts';
import { build } from '../start/build.ts';

const LONGEST_MESSAGE = 100;
const LONGEST_SOURCE = 60;

function send(handle: 'log.debug' | 'log.error', source: string, referenceId: number | undefined, msg: string): void {
  if (build.isDebugTarget) {
    if (msg.length > LONGEST_MESSAGE) {
      if (handle === 'log.debug') console.log('log msg too long!', msg);
      else showAlert('log msg too long!');
    }
    if (source.length > LONGEST_SOURCE) showAlert('log source too long!');
  }
  pavrin.getGlobalPage().pipeRequest(handle, { source, referenceId: referenceId || 0, msg });
}

/** Short notes to the server: the code that reports, the number of an issue or 0, and what there is to say. */
export const Log = {
  debug: (source: string, referenceId: number | undefined, msg: string): void =>
    send('log.debug', source, referenceId, msg),
  error: (source: string, referenceId: number | undefined, msg: string): void =>
    send('log.error', source, referenceId, msg),
};
