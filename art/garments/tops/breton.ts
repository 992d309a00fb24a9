import { type Design, knob } from '../garment.ts';
import { bodice } from '../tailor/bodice.ts';
import { woven } from '../tailor/cloth.ts';
import { sleeves } from '../tailor/sleeves.ts';

/** Sea stripes, a wide neck and two buttons on the shoulder. */
export const breton: Design = (cut, cloth) => {
  const sea = woven(cloth, 'breton');
  const top = -cut.trunk;
  const buttons = knob(27, top + 12, 3.2, cloth.thread) + knob(30, top + 22, 3.2, cloth.thread);
  return [
    bodice(cut, sea, { hem: 18, neck: [20, 5], band: cloth.main, over: buttons }),
    ...sleeves(cut, sea, { length: 1.82 }),
  ];
};
