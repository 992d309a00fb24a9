/** Bytes that a picture may have. */
export const LARGEST_PICTURE = 4_194_304;
