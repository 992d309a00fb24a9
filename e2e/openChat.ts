import { expect, type Player, press } from './player.ts';

/** Opens a chat from the column of friends or that of the cafe, which phones keep behind buttons. */
export async function openChat(player: Player, name: string, tab: 'Friends' | 'Cafe' = 'Friends'): Promise<void> {
  const { page } = player;
  const isPhone = (await page.locator('#frame_friendbar').count()) === 0;
  const button = tab === 'Friends' ? '.friendBtn:visible' : ':is(.cafeBtn, .friendCafeBtn):visible';
  if (isPhone || tab === 'Cafe') await press(page.locator(button).first());
  const cards = page.locator('.friendlist .friendlist-polaroid-wrapper:visible');
  await cards.first().waitFor();
  // The column holds no more cards than one sees: whoever came earlier stands further down.
  for (let looks = 0; looks < 40 && (await cards.filter({ hasText: name }).count()) === 0; looks++) {
    await cards
      .last()
      .scrollIntoViewIfNeeded({ timeout: 1000 })
      .catch(() => undefined);
    await page.waitForTimeout(100);
  }
  await press(cards.filter({ hasText: name }));
  await expect(
    page.locator('#overlayContainer').locator('.one2one-chatMsg, .one2one-chat-not-available').first(),
  ).toBeVisible();
}
