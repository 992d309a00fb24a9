/** How long a request may wait for its answer, in ms; also the limit of a single HTTP request. */
export const REQUEST_TIMEOUT = 10_000;
/** While the client starts, everything is asked at once and the server is busiest. */
export const REQUEST_TIMEOUT_DURING_BOOT = 30_000;
/** After a reconnect. */
export const REQUEST_TIMEOUT_SECOND_TRY = 25_000;
