/**
 * For developers, set by hand in the session's storage: "meter" shows how painting goes on, "instant_paint" waits for no
 * frame, "serial" loads the catalogue piece by piece, "avatar_fs_cache" keeps every picture on the device,
 * "avatar_safeframe" shows the edges of pictures.
 */
export type Switch = 'meter' | 'instant_paint' | 'serial' | 'avatar_fs_cache' | 'avatar_safeframe';

export const isSwitchedOn = (name: Switch): boolean => Boolean(sessionStorage.getItem(name));
