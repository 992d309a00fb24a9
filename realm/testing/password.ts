/** Password of the realm's own players in tests. */
export const PASSWORD = 'wool and tin';
