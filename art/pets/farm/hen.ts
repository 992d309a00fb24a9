/*
 * Draws a chick or a hen on the shared `bird` body. The baby leaves early with a much shorter set
 * of options, while the later ages share one set with comb, tail and wattles.
 */
import { PetAge } from '../../../contract/codes/pets.ts';
import { TEAL } from '../../base/colours.ts';
import { cord, felt, stitch } from '../../base/felt.ts';
import { at } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { bird } from '../parts/bird.ts';
import { kerchief } from '../parts/neckwear.ts';

/** Poppy. */
export const hen: Kind = {
  id: 34,
  voice: 'chicken',
  draw(age) {
    const red = '#DB4A38';
    const comb = felt('M-14 -228C-30 -252 -10 -266 0 -254C2 -276 28 -278 30 -256C42 -266 60 -252 46 -230Z', red, {
      shade: 5,
    });
    const tail =
      felt(
        'M-56 -60C-110 -66 -136 -110 -122 -142C-108 -146 -100 -134 -98 -124C-96 -146 -84 -156 -72 -148C-62 -130 -60 -110 -50 -96Z',
        '#C98447',
        { shade: 7 },
      ) + stitch('M-114 -130C-112 -104 -94 -82 -68 -74M-78 -138C-78 -120 -70 -104 -60 -94', '#FFF3DC', 2.6);
    // The comb and tail built above go unused for a baby, which gets two thin curls instead.
    if (age === PetAge.BABY)
      return bird(0, {
        colour: '#F9D54F',
        belly: '#FCE88A',
        top: 258,
        over: cord('M14 -240C8 -254 16 -262 24 -258M20 -240C26 -252 34 -252 38 -246', '#E8A92C', 4, 10),
      });
    // Two details still separate the adult from the middle age: a deeper body colour and a
    // kerchief, raised by 2. The comb goes in `behind`, while the wattles go in `under`.
    return bird(age, {
      colour: age === PetAge.ADULT ? '#E9B27A' : '#F6D28A',
      belly: '#FFF1D6',
      wing: '#C98447',
      tail,
      behind: comb,
      top: 272,
      under: felt(
        'M26 -146C14 -130 18 -114 28 -116C34 -118 36 -126 35 -132C36 -124 40 -116 46 -116C56 -116 56 -132 44 -146Z',
        red,
        { shade: 3 },
      ),
      wear: age === PetAge.ADULT ? at(0, -2, 1, kerchief(TEAL)) : '',
    });
  },
};
