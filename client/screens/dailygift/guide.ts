import { AvatarGender } from '../../../contract/codes/items.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { AvatarPaintTarget } from '../../players/avatars/AvatarPaintTarget.ts';

/** Toben stands behind the eggs of boys, Marel behind those of girls. */
export const isForBoy = (): boolean => ClientContext.get().getClientData()?.getGender() === AvatarGender.BOY;

/** 0 where the realm has no such guide. */
export function getGuideId(): number {
  const realm = RealmUtil.get();
  return isForBoy() ? realm.getTobenAccountId() : realm.getMarelAccountId();
}

export const getGuideTarget = (): AvatarPaintTarget =>
  AvatarPaintTarget[LayoutTarget.w320.isActive() ? 'IMG366x427' : 'IMG700x818'];
