/** Path of a small five-pointed star around 0, 0; several motifs carry one. */
export const STAR = 'M0 -11L3.2 -3.8L11 -3L5.2 2.2L6.8 10L0 6L-6.8 10L-5.2 2.2L-11 -3L-3.2 -3.8Z';
