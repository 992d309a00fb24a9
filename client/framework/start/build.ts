declare const __BUILD__: { debug: boolean; version: string; number: string; id: string; revision: string };

// Tests run the sources as they are, without the stamps of a build.
const stamps =
  typeof __BUILD__ === 'undefined' ? { debug: false, version: '', number: '', id: '', revision: '' } : __BUILD__;

/** What the build has stamped into the client. */
export const build = {
  /** True in the developers' build. The phone app clears it once the page has loaded. */
  isDebugTarget: stamps.debug,
  CLIENT_VERSION: stamps.version,
  BUILD_NUMBER: stamps.number,
  BUILD_ID: stamps.id,
  SVN_REVISION: stamps.revision,
};
