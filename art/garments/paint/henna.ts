import { GOLD } from '../../base/colours.ts';
import { rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';

const HENNA = '#8A3F22';

/** Henna vines on both hands and forearms; the golden dots show on every skin. */
export const henna: Design = () => {
  const hand =
    rule('M0 2q-7 5 0 10q7 -5 0 -10M0 12v5M-5 20v5M.6 20v6M5 18v5', HENNA, 2) +
    rule('M0 7h.1M-5 17h.1M5 15h.1', GOLD, 2.6);
  const arm =
    rule('M-3 24q8 6 0 12t0 12M4 30h.1M-5 38h.1M-8 48q8 4 16 0', HENNA, 2.2) +
    rule('M-7 26h.1M7 34h.1M-7 42h.1M6 50h.1', GOLD, 2.6);
  return [sprite(160, hand), sprite(30, hand), sprite(150, arm), sprite(20, arm)];
};
