import { build } from './build.ts';

export type Description = Record<string, string | number | null>;

/** Why the last run ended; delivered with the next session that opens. */
export const REPORT = ['reload_app_reason', 'reload_app_info', 'reload_app_time', 'client_error_count'];

export const SESSION_HEADERS = { 'Content-Type': 'application/x-www-form-urlencoded; charset=UTF-8' };

/** Which client asks for a session, and how its last run ended. */
export function describeClient(hasCrashed: boolean): Description {
  const body: Description = {
    client_version: build.CLIENT_VERSION,
    build_number: build.BUILD_NUMBER,
    svn_revision: build.SVN_REVISION,
    client_crash: String(hasCrashed),
  };
  if (build.isDebugTarget) body['isDebugTarget'] = 'true';
  for (const key of REPORT) {
    const value = sessionStorage.getItem(key);
    if (value !== null) body[key] = value;
  }
  return body;
}
