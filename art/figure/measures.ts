export type Gender = 'girl' | 'boy';

/** Lengths and half widths of a figure, in avatar units. Every garment is cut from them. */
export interface Measures {
  gender: Gender;
  /** Hip joint to neck. */
  trunk: number;
  shoulder: number;
  waist: number;
  hip: number;
  upperArm: number;
  forearm: number;
  /** Full width of an upper arm; of a thigh. */
  armWidth: number;
  legWidth: number;
  thigh: number;
  shin: number;
  /** Ankle joint to the ground. */
  ankle: number;
  /** Garments are cut the other way: long sleeves short and short ones long, trousers down to the shin. */
  altered?: boolean;
}

export const MEASURES: Record<Gender, Measures> = {
  girl: {
    gender: 'girl',
    trunk: 112,
    shoulder: 36,
    waist: 26,
    hip: 32,
    upperArm: 62,
    forearm: 54,
    armWidth: 24,
    legWidth: 38,
    thigh: 92,
    shin: 86,
    ankle: 32,
  },
  boy: {
    gender: 'boy',
    trunk: 122,
    shoulder: 43,
    waist: 33,
    hip: 35,
    upperArm: 68,
    forearm: 58,
    armWidth: 27,
    legWidth: 40,
    thigh: 94,
    shin: 90,
    ankle: 34,
  },
};
