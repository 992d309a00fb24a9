/** What still has to reach the server when the app is closed or loaded anew, run while the line stands. */
export const lastWords = new Set<() => void>();
