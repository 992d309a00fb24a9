import { NewbieWelcomePage } from '../../../contract/codes/accounts.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';

const { WALLM2, WALLF, WALLG, WALLD, WARDROBE, MEDIA, PET_GARDEN, ROOMS, SHOP } = NewbieWelcomePage;

const TEXTS: Partial<Record<NewbieWelcomePage, number>> = {
  [WALLM2]: 1367,
  [WALLF]: 1349,
  [WALLG]: 1350,
  [WALLD]: 3033,
  [WARDROBE]: 1351,
  [MEDIA]: 1352,
  [PET_GARDEN]: 1898,
  [ROOMS]: 2709,
};

/** What the guide says on a page that somebody sees for the first time. */
export function welcomeText(page: NewbieWelcomePage): number {
  const vouchers = ClientContext.get().getClientData()?.getShopVoucherCurrency() ?? 0;
  if (page === SHOP) return vouchers > 0 ? 2360 : 1353;
  return TEXTS[page] ?? 0;
}
