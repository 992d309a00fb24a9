/** What may become of a tag or its film. From 100 on the codes are those of all ad servers, which hear of them. */
export const VastError = {
  vErr_initialVastTimeout: 90,
  vErr_initialVast404: 91,
  vErr_initialVastNetwork: 92,
  vErr_clientException: 99,
  vErr_xmlParse: 100,
  vErr_wrapperGeneralError: 300,
  vErr_wrapperTimeout: 301,
  vErr_wrapperLimit: 302,
  vErr_mediaFileNotFound: 401,
  vErr_mediaFileTimeout: 402,
  vErr_noSupportedMediaFile: 403,
  vErr_mediaFileProblem: 405,
  vErr_unspecified: 900,
} as const;
export type VastError = (typeof VastError)[keyof typeof VastError];

/** By the code of the browser's media error. */
const PLAYBACK: Partial<Record<number, VastError>> = {
  2: VastError.vErr_mediaFileTimeout,
  3: VastError.vErr_mediaFileProblem,
  4: VastError.vErr_mediaFileNotFound,
};

/** Why a film doesn't play, in the words of ad servers. */
export const mediaErrorToVideoError = (error: Pick<MediaError, 'code'> | null | undefined): VastError =>
  PLAYBACK[error?.code ?? 0] ?? VastError.vErr_unspecified;
