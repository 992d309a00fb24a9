/** The picture in which figures are laid out is 600 x 700; they stand on this point of it. */
export const AVATAR_BASE_X = 300;
export const AVATAR_BASE_Y = 652;

/** How far a figure steps aside for its pet. */
export const AVATAR_PET_X = 30;
export const AVATAR_BASE_X_WITH_PET = AVATAR_BASE_X - AVATAR_PET_X;

/** Size of a pet beside its figure. */
export const AVATAR_PET_SCALE = 0.42;
