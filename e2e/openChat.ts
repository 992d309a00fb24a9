import { expect, type Player, press } from './player.ts';

/** Opens a chat from the column of friends or that of the cafe, which phones keep behind buttons. */
export async function openChat(player: Player, name: string, tab: 'Friends' | 'Cafe' = 'Friends'): Promise<void> {
  const { page } = player;
  const isPhone = (await page.locator('#frame_friendbar').count()) === 0;
  const button = tab === 'Friends' ? '.friendBtn:visible' : ':is(.cafeBtn, .friendCafeBtn):visible';
  if (isPhone || tab === 'Cafe') await press(page.locator(button).first());
  await press(page.locator('.friendlist .friendlist-polaroid-wrapper:visible', { hasText: name }));
  await expect(
    page.locator('#overlayContainer').locator('.one2one-chatMsg, .one2one-chat-not-available').first(),
  ).toBeVisible();
}
