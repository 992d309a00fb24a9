/** Set on phones whose sockets lose the session cookie: from then on they speak over HTTP requests. */
export const WITHOUT_WEBSOCKET = 'force_android_websocket';
