import type { UserReportContentType } from '../../../contract/codes/accounts.ts';
import { ReportOverlay } from './ReportOverlay.ts';

let isOpen = false;

/**
 * Opens the report form for anything that players write or show; one at a time, else it returns false.
 * `contentSubId` is what the thing is part of, `contentContextId` where it lies:
 *
 *     checkAllowReport(commentId, UserReportContentType.WALL_COMMENT, postId);
 */
export function checkAllowReport(
  contentId: number,
  contentTypeId: UserReportContentType,
  contentSubId?: number | null,
  contentContextId?: number | null,
): boolean {
  if (isOpen) return false;
  isOpen = true;
  const content = { contentId, contentTypeId, ...(contentContextId !== undefined && { contentContextId }) };
  new ReportOverlay(content, contentSubId, () => (isOpen = false)).open();
  return true;
}
