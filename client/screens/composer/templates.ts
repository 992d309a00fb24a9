import { template } from '../../framework/pages/template.ts';

/** Markup of a composer for posts, as walls, looks and rooms use it. */
export const getCreatePostFieldHTML$ = template('.create-post-container');

export const getCreateCommentFieldHTML$ = template('.create-comment-container');

export const getCreateContentOverlayTemplate$ = template('.create-content-overlay');
