/**
 * Numbers the three kinds of medium; the type of the same name admits just these values.
 */
export const ProfileMediaFlowControllerConfig = {
  LARGE_IMAGE: 1,
  SMALL_IMAGE: 2,
  YOUTUBE: 3,
} as const;
export type ProfileMediaFlowControllerConfig =
  (typeof ProfileMediaFlowControllerConfig)[keyof typeof ProfileMediaFlowControllerConfig];
