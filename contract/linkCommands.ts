/**
 * An action that the server puts behind a button: a web address, a command record, or the JSON text of one.
 * Records nest: a command's buttons and `after` hold link commands again.
 */
export type LinkCommand = string | CommandRecord;

interface Common {
  /** Run once this command has run, `delay` ms later (2000 where absent). */
  after?: LinkCommand | (CommandRecord & { delay?: number });
  /** Addresses of tracking pixels, one a line. */
  track_img_url?: string;
}

type Id = number | string;
type Text = string | number; // a number is a text id

export type CommandRecord = Common &
  (
    | { cmd: 'alert'; text: Text; title?: string; button?: string; onclick?: LinkCommand }
    | {
        cmd: 'overlay';
        account?: Id;
        text: string;
        button?: Text;
        button1?: Text;
        button2?: Text;
        onclick?: LinkCommand;
        onclick1?: LinkCommand;
        onclick2?: LinkCommand;
      }
    | { cmd: 'exec'; content: LinkCommand }
    | { cmd: 'exec_platform'; ios?: LinkCommand; android?: LinkCommand; other?: LinkCommand }
    | { cmd: 'to_profile' | 'to_chat' | 'to_wallpost' | 'level_reward_overlay' | 'open_scheduled_overlay'; id: Id }
    | { cmd: 'to_petgarden' | 'to_owned_pets'; id?: Id }
    | { cmd: 'to_petshelter' | 'to_pet_shop'; tab?: Id }
    | { cmd: 'to_roomitemshop' | 'to_shop'; col?: Id; cat?: Id }
    | {
        cmd:
          | 'to_room'
          | 'to_wallm'
          | 'to_wallf'
          | 'to_wallg'
          | 'to_walld'
          | 'to_videos'
          | 'to_wardrobe'
          | 'change_name';
      }
    | { cmd: 'hashtag_search' | 'hashtag_search_gwall'; hashtag: string }
    | { cmd: 'to_billing'; tab?: Id; openinfo?: boolean | number }
    | { cmd: 'friend_invite'; id: Id; confirm?: boolean | number }
  );
