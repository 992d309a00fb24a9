import type { Feature } from '../framework/Feature.ts';
import { returnPicture, takePicture } from './pictureRelay.ts';

/** Pictures of figures, on their way to whoever keeps them. */
export const avatars = {
  name: 'avatars',
  addresses: { '/imgdlrelay': { get: returnPicture, post: takePicture } },
} satisfies Feature;
