/*
 * Gathers the separately drawn pets into one table, keyed by shop category, with six kinds in each
 * of eight groups. PetCategory is imported as a value because its members are the table's keys at
 * run time. Loading this table loads each kind's module, but draws nothing: a picture is made when
 * draw is called. A kind's place in its list is not its id, as unicorn comes first with id 32 and
 * cloudlamb fourth with 59, so lists can be reordered without touching stored pets.
 */
import { PetCategory } from '../../contract/codes/pets.ts';
import { calico } from './cats/calico.ts';
import { ginger } from './cats/ginger.ts';
import { longhair } from './cats/longhair.ts';
import { midnight } from './cats/midnight.ts';
import { siamese } from './cats/siamese.ts';
import { tabby } from './cats/tabby.ts';
import { beagle } from './dogs/beagle.ts';
import { corgi } from './dogs/corgi.ts';
import { dalmatian } from './dogs/dalmatian.ts';
import { husky } from './dogs/husky.ts';
import { poodle } from './dogs/poodle.ts';
import { sheepdog } from './dogs/sheepdog.ts';
import { elephant } from './exotic/elephant.ts';
import { giraffe } from './exotic/giraffe.ts';
import { koala } from './exotic/koala.ts';
import { lion } from './exotic/lion.ts';
import { panda } from './exotic/panda.ts';
import { toucan } from './exotic/toucan.ts';
import { cow } from './farm/cow.ts';
import { duck } from './farm/duck.ts';
import { hen } from './farm/hen.ts';
import { pig } from './farm/pig.ts';
import { pony } from './farm/pony.ts';
import { sheep } from './farm/sheep.ts';
import { bear } from './forest/bear.ts';
import { deer } from './forest/deer.ts';
import { fox } from './forest/fox.ts';
import { owl } from './forest/owl.ts';
import { raccoon } from './forest/raccoon.ts';
import { squirrel } from './forest/squirrel.ts';
import { cloudlamb } from './imaginary/cloudlamb.ts';
import { dragon } from './imaginary/dragon.ts';
import { griffin } from './imaginary/griffin.ts';
import { mothwing } from './imaginary/mothwing.ts';
import { unicorn } from './imaginary/unicorn.ts';
import { yeti } from './imaginary/yeti.ts';
import type { Kind } from './kind.ts';
import { axolotl } from './marine/axolotl.ts';
import { goldfish } from './marine/goldfish.ts';
import { octopus } from './marine/octopus.ts';
import { penguin } from './marine/penguin.ts';
import { seahorse } from './marine/seahorse.ts';
import { seal } from './marine/seal.ts';
import { budgie } from './pets/budgie.ts';
import { crumb } from './pets/crumb.ts';
import { hamster } from './pets/hamster.ts';
import { hedgehog } from './pets/hedgehog.ts';
import { rabbit } from './pets/rabbit.ts';
import { tortoise } from './pets/tortoise.ts';

/**
 * The categories that own kinds, which leaves out ALL and SECONDHAND. Because the table is a
 * Record over this type, a new member of PetCategory fails to compile until it gets a list there
 * or is excluded here. The lists are readonly to the type checker alone; at run time they are
 * ordinary arrays.
 */
export type Group = Exclude<PetCategory, typeof PetCategory.ALL | typeof PetCategory.SECONDHAND>;

/** All kinds, by the group in which the shop has them. */
export const GROUPS: Record<Group, readonly Kind[]> = {
  [PetCategory.IMAGINARY]: [unicorn, dragon, mothwing, cloudlamb, griffin, yeti],
  [PetCategory.EXOTIC]: [lion, elephant, panda, toucan, koala, giraffe],
  [PetCategory.DOGS]: [beagle, husky, dalmatian, poodle, corgi, sheepdog],
  [PetCategory.CATS]: [tabby, ginger, siamese, calico, midnight, longhair],
  [PetCategory.PETS]: [crumb, rabbit, hamster, hedgehog, budgie, tortoise],
  [PetCategory.FARM]: [sheep, pig, cow, pony, hen, duck],
  [PetCategory.MARINE]: [goldfish, seahorse, seal, penguin, octopus, axolotl],
  [PetCategory.FOREST]: [fox, bear, owl, deer, squirrel, raccoon],
};
