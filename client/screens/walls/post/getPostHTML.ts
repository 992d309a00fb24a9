import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { UserFeedWallPost } from '../UserFeedWallPost.ts';

export const getPostTemplate$ = template('.walls-post-container');

/** Lines that a wall shows of a post, and how many characters of a typical one fill a line. */
const LINES = 10;
const LINE_LENGTH = 20;

/** How many lines the words will need, roughly: good enough to offer the rest, without measuring. */
const estimateLines = (words: string): number => words.length / LINE_LENGTH + words.split(/\r\n|\r|\n/).length;

/**
 * The markup of a post, for a wall or, with `isOpened`, for the post opened over the page. A `WallPostController` fills
 * it and brings it to life.
 */
export function getPostHTML(post: UserFeedWallPost, isOpened = false): ElementSet {
  const $post = getPostTemplate$();
  const remove = (selector: string) => part($post, selector).remove();
  if (LayoutTarget.w320.isActive()) {
    remove('.walls-post-avatar-cloud');
    part($post, '.walls-post-header').prepend(part($post, '.walls-post-avatar'));
  } else if (post.getShownAccount().isCommercialCharacter()) {
    part($post, '.walls-post-avatar-cloud').addClass('walls-post-avatar-cloud-commercial');
  }
  part($post, '.post-target-icon')
    .addClass(post.isGlobal() ? 'icon-globe' : 'icon-pals friends')
    .attr('aria-label', Lumt.get(post.isGlobal() ? 1028 : 1027));

  if (!post.isAd()) remove('.walls-post-sponsered-placeholder');
  if (!post.getToAccount() && !post.hasShareAccount()) remove('.walls-post-other-name-wrapper');
  if (isOpened || estimateLines(post.getReadableText()) <= LINES) remove('.walls-post-see-more-wrapper');
  if (!post.getPollType() || !post.getPollOptions()) remove('.walls-post-pollContainer');
  if (post.isBlocked()) remove('.walls-post-stats-wrapper');
  if (isOpened) decorateOpened($post, post.isBlocked());
  return $post;
}

/** An opened post can be closed, and has room for comments and for the field in which one is written. */
function decorateOpened($post: ElementSet, isBlocked: boolean): void {
  const $card = part($post.addClass('postviewContext'), '.walls-post-body-wrapper');
  const $close = $new('button', 'fixedSizeOverlayCloseBtn close').attr('aria-label', Lumt.get(2315));
  part($card, '.post-frame').eq(0).after($close);
  if (!isBlocked) part($card, '.walls-post-body-content').after($new('div', 'postview-createCommentArea'));
}
