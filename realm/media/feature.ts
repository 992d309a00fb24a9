import type { MediaMessages } from '../../contract/media.ts';
import { flag, whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { refusal } from '../framework/Refusal.ts';
import { sendVideo } from './sendVideo.ts';
import { videoTables } from './videos.ts';

const handlers: Handlers<MediaMessages> = {
  'media.video.view': {
    takes: { id: whole },
    answer({ id }, { store }) {
      const sql = 'update videos set views = views + 1 where id = ? returning views';
      const video = store.row<{ views: number }>(sql, id);
      if (!video) throw refusal();
      return { c: video.views };
    },
  },
  'media.video.like': {
    takes: { id: whole, like: flag },
    answer({ id, like }, { store, player }) {
      if (!store.row('select 1 from videos where id = ?', id)) throw refusal();
      if (like) store.run('insert or ignore into video_likes values (?, ?)', player, id);
      else store.run('delete from video_likes where player = ? and video = ?', player, id);
    },
  },
};

export const media = {
  name: 'videos',
  steps: [(store) => store.exec(videoTables)],
  handlers,
  addresses: { '/m/': { get: sendVideo } },
} satisfies Feature;
