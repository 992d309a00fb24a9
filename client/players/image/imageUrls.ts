import { ClientContext } from '../accounts/ClientContext.ts';
import { showAlert } from '../../framework/dialogs/showAlert.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { sessionQuery } from '../../framework/pipe/sessionQuery.ts';
import { build } from '../../framework/start/build.ts';
import { settings } from '../../framework/start/settings.ts';

/**
 * Names a picture: the number of one that a player has uploaded, or the key of one that the realm hands out to
 * everybody. Servers send numbers as text, too.
 */
export type ImageId = number | string | null | undefined;

const isKey = (id: ImageId): id is string => typeof id === 'string' && (id.trim() === '' || Number.isNaN(Number(id)));

const inBase36 = (id: ImageId): string => Number(id).toString(36);

function keyUrl(key: string): string {
  const host = settings.globalAssetHost ? `https://${settings.globalAssetHost}` : pavrin.getHostUrlPrefix();
  return `${host}/ga/${key}?lid=${ClientContext.get().getLanguageId()}`;
}

function uploadUrl(folder: string, id: ImageId): string {
  if (id === null || id === undefined || id === '') return '';
  return isKey(id) ? keyUrl(id) : `${pavrin.getHostUrlPrefix()}/${folder}/${inBase36(id)}${sessionQuery()}`;
}

/** A picture in the size that fits into posts, comments and messages of the active layout. */
export const getThumbnailUrl = (id: ImageId): string => uploadUrl(LayoutTarget.w320.isActive() ? 'i2' : 'i1', id);

export const getFullsizeUrl = (id: ImageId): string => uploadUrl('i0', id);

/** A picture that the realm's staff has uploaded. */
export function getAdminAssetUrl(id: ImageId): string {
  if (!id || Number.isNaN(id)) {
    const warning = `adminAsset is ${id}`;
    if (build.isDebugTarget) showAlert(warning);
    else console.warn(warning);
    return '';
  }
  return isKey(id) ? keyUrl(id) : `${pavrin.getHostUrlPrefix()}/aa/${inBase36(id)}`;
}

/** Where files of players go. */
export const getImageUploadUrl = (): string => `${pavrin.getHostUrlPrefix()}/upload`;

export function getLocalImageUrl(path: string): string {
  if (!path) return '';
  return `${pavrin.getHostUrlPrefix()}${path.startsWith('/') ? '' : '/'}${path}`;
}

/** The tenth character of a clip's id tells which host has its stills. */
function stillUrl(videoId: string, file: string): string {
  const shard = (videoId.charCodeAt(9) || 0) % settings.clipStillHosts.length;
  const host = settings.clipStillHosts[shard];
  return `${host ? `https://${host}` : pavrin.getHostUrlPrefix()}/vi/${videoId}/${file}.jpg`;
}

export const getYoutubeImageUrl_120x90 = (videoId: string): string => stillUrl(videoId, 'default');
export const getYoutubeImageUrl_320x180 = (videoId: string): string => stillUrl(videoId, 'mqdefault');
export const getYoutubeImageUrl_480x360 = (videoId: string): string => stillUrl(videoId, 'hqdefault');
