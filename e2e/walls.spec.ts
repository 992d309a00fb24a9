/*
 * Plays the walls through real pages. One test has two players in separate browser contexts, where
 * a post, a like, a share and a deletion by one must reach the page of the other or of the author.
 * The other test votes in a poll and then reloads to see which wall opens. Both find posts by
 * their words, so a locator can match a post and its share alike.
 */
import type { Locator } from '@playwright/test';
import { expect, type Player, press, test } from './player.ts';

const openWall = async ({ page }: Player): Promise<void> => {
  await page.evaluate("pavrin.navigateTo('/walls/wallg.fjor')");
  await expect(page.getByRole('article').first()).toBeVisible({ timeout: 30_000 });
};
const post = ({ page }: Player, words: string): Locator => page.getByRole('article').filter({ hasText: words });

test('two players see what the other does on the wall as it happens', async ({ player }) => {
  test.slow();
  await player.enter('w768', 'Zigzag');
  await openWall(player);
  const friend = await player.invite('w320', 'Lemon Sock');
  await openWall(friend);

  // The tags are part of what is searched for later, so the post is found only if they appear as
  // plain text and are not turned into bold type.
  const words = 'My kite has <b>two</b> tails! #twotails';
  await press(player.page.getByRole('button', { name: 'What did you make today?' }));
  await player.page.getByRole('dialog').getByRole('textbox').fill(words);
  await press(player.page.getByRole('dialog').getByRole('button', { name: 'Post', exact: true }));
  await expect(post(player, words)).toBeVisible();

  await press(friend.page.getByRole('button', { name: /^\d+ new$/ })); // the realm's own players write, too
  const theirs = post(friend, words);
  await press(theirs.getByRole('button', { name: 'Like', exact: true }));
  // The realm's own players like posts, too.
  await press(post(player, words).getByRole('button', { name: /^\d+ likes?$/ }));
  const likers = player.page.getByRole('dialog');
  await expect(likers.getByText('Lemon Sock')).toBeVisible();
  await player.page.keyboard.press('Escape');
  await expect(likers).toHaveCount(0);

  // On phones the field for comments lies over the opened post, and must leave its buttons free.
  await press(theirs.getByRole('button', { name: 'Comments', exact: true }));
  const dialogs = friend.page.getByRole('dialog');
  await press(dialogs.getByRole('button', { name: 'Share', exact: true }));
  // The opened post and the question about sharing are both dialogs now, and the last one is on
  // top. Once it is confirmed, one dialog must be left: the post, which Escape then closes.
  await press(dialogs.last().getByRole('button', { name: 'Share', exact: true }));
  await expect(dialogs).toHaveCount(1);
  await friend.page.keyboard.press('Escape');
  await expect(
    post(player, words)
      .first()
      .getByRole('button', { name: /^\d+ shares?$/ }),
  ).toBeVisible();

  // The share holds the same words and may be a second match, hence first. The count of 0 below
  // covers shares too, so deleting the post must take them off this wall as well.
  await press(post(player, words).first().getByRole('button', { name: 'Delete' }));
  await press(player.page.getByRole('dialog').getByRole('button', { name: 'Delete' }));
  await expect(post(player, words)).toHaveCount(0);
  await friend.context.close();
});

test('a vote shows who leads, and the next start opens the wall that was visited last', async ({ player }) => {
  test.slow();
  await player.enter('browser', 'Sunday Hat');
  await openWall(player);
  const { page } = player;
  await page.getByRole('search').getByRole('searchbox').fill('#poll and more');
  await press(page.getByRole('search').getByRole('button', { name: 'Search' }));
  // Other players have voted here and there before.
  const open = page.getByRole('article').filter({ has: page.getByRole('radio') });
  // A locator looks anew each time it is used. Voting removes the radio buttons, after which
  // open.first() would mean another poll, so this one is held by its text.
  const poll = post(player, await open.first().locator('.walls-post-text').innerText());
  await press(poll.getByRole('radio').first());
  await press(poll.getByRole('button', { name: 'Vote' }));
  await expect(poll.getByRole('button', { name: /\d+ votes$/ }).first()).toBeVisible();
  await expect(poll.getByRole('radio')).toHaveCount(0);

  await press(page.getByRole('navigation').getByRole('button', { name: 'Friends' }));
  const friendWall = page.getByRole('heading', { name: 'What your friends post' });
  await expect(friendWall).toBeVisible({ timeout: 30_000 });
  // No wall is opened by the test after this, so the heading can only come from what was
  // remembered of the last visit.
  await page.reload();
  await player.expectToBeIn();
  await expect(friendWall).toBeVisible({ timeout: 30_000 });
});
