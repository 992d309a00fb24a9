import { bags } from './bags/index.ts';
import type { Category } from './category.ts';
import { contacts } from './contacts/index.ts';
import { dresses } from './dresses/index.ts';
import { eyes } from './eyes/index.ts';
import { glasses } from './glasses/index.ts';
import { hair } from './hair/index.ts';
import { hats } from './hats/index.ts';
import { jackets } from './jackets/index.ts';
import { jewellery } from './jewellery/index.ts';
import { lipstick } from './lipstick/index.ts';
import { makeup } from './makeup/index.ts';
import { paint } from './paint/index.ts';
import { pants } from './pants/index.ts';
import { scarves } from './scarves/index.ts';
import { shoes } from './shoes/index.ts';
import { skirts } from './skirts/index.ts';
import { studs } from './studs/index.ts';
import { stuff } from './stuff/index.ts';
import { tops } from './tops/index.ts';

/** Every shelf, by the name of its folder. */
export const WARDROBE: Record<string, Category> = {
  tops,
  pants,
  skirts,
  dresses,
  jackets,
  shoes,
  hair,
  hats,
  glasses,
  bags,
  scarves,
  jewellery,
  stuff,
  eyes,
  contacts,
  makeup,
  lipstick,
  paint,
  studs,
};
