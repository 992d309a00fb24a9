/*
 * Joins the message tables of the features into two interfaces, one for requests and one for
 * pushes, and derives from them the types that belong to a single message name. The name is the
 * key: it picks a line, and the line yields the shapes of request, answer and refusal. Two
 * features that declare the same name with different shapes stop the build here, because an
 * interface can't extend both. A feature's table counts only once it stands in an `extends` list.
 * All of this is types, so nothing of it remains at run time.
 */
import type { AccountMessages, AccountPushes } from './accounts.ts';
import type { AdMessages } from './ads.ts';
import type { AniventMessages, AniventPushes } from './anivent.ts';
import type { BillingMessages } from './billing.ts';
import type { CalendarMessages } from './calendar.ts';
import type { ConsentMessages } from './consent.ts';
import type { SignUpMessages } from './createaccount.ts';
import type { DailyGiftMessages } from './dailygift.ts';
import type { FriendBarMessages, FriendBarPushes } from './friendbar.ts';
import type { FriendFinderMessages } from './friendfinder.ts';
import type { FriendMessages, FriendPushes } from './friends.ts';
import type { GiftMessages } from './gifts.ts';
import type { ImageMessages, ImagePushes } from './image.ts';
import type { InterestMessages } from './interests.ts';
import type { ItemMessages } from './items.ts';
import type { ClientMessages, LandingPageMessages, LandingPagePushes } from './landingpage.ts';
import type { LevelMessages } from './levels.ts';
import type { LookBookMessages } from './lookbook.ts';
import type { MarketPushes } from './market.ts';
import type { MediaMessages } from './media.ts';
import type { Message } from './message.ts';
import type { ModerationMessages } from './moderation.ts';
import type { NewbieMessages } from './newbie.ts';
import type { NoticeMessages, NoticePushes } from './notices.ts';
import type { NotificationMessages, NotificationPushes } from './notifications.ts';
import type { ChatMessages, ChatPushes } from './one2one.ts';
import type { ErrorBody, PipeMessages } from './packets.ts';
import type { PasswordMessages, PasswordPushes } from './password.ts';
import type { PetMessages, PetPushes } from './pets.ts';
import type { PetTradeMessages } from './petTrades.ts';
import type { PiluMessages } from './pilus.ts';
import type { ProfileMessages } from './profile.ts';
import type { RealmDataMessages } from './realmData.ts';
import type { ReportMessages } from './reports.ts';
import type { RoomChatMessages, RoomChatPushes } from './roomChat.ts';
import type { RoomMessages, RoomPushes } from './rooms.ts';
import type { RoomShopMessages } from './roomShop.ts';
import type { RulesMessages } from './rules.ts';
import type { SettingsMessages } from './settings.ts';
import type { ShopMessages } from './shop.ts';
import type { TopbarMessages } from './topbar.ts';
import type { TrackingMessages } from './tracking.ts';
import type { VideoPlayerMessages } from './videoplayer.ts';
import type { WallMessages, WallPushes } from './walls.ts';

/**
 * Every request of the client. Client and realm both compile against this table, so a wrong name or field fails the
 * build, and so does a message that the realm doesn't answer. Each feature keeps its lines in a file of its own.
 */
export interface Messages
  extends
    PipeMessages,
    ClientMessages,
    LandingPageMessages,
    RealmDataMessages,
    TrackingMessages,
    AccountMessages,
    ItemMessages,
    FriendMessages,
    LevelMessages,
    MediaMessages,
    ChatMessages,
    FriendBarMessages,
    NotificationMessages,
    TopbarMessages,
    PiluMessages,
    PetMessages,
    PetTradeMessages,
    GiftMessages,
    DailyGiftMessages,
    BillingMessages,
    CalendarMessages,
    RoomChatMessages,
    WallMessages,
    ReportMessages,
    ImageMessages,
    ProfileMessages,
    SettingsMessages,
    SignUpMessages,
    ConsentMessages,
    PasswordMessages,
    NewbieMessages,
    RulesMessages,
    InterestMessages,
    VideoPlayerMessages,
    AdMessages,
    AniventMessages,
    FriendFinderMessages,
    ModerationMessages,
    NoticeMessages,
    RoomMessages,
    RoomShopMessages,
    ShopMessages,
    LookBookMessages {}

/** Everything that the server sends without being asked. */
export interface Pushes
  extends
    AniventPushes,
    LandingPagePushes,
    AccountPushes,
    FriendPushes,
    ChatPushes,
    FriendBarPushes,
    NotificationPushes,
    RoomChatPushes,
    MarketPushes,
    WallPushes,
    ImagePushes,
    PasswordPushes,
    RoomPushes,
    PetPushes,
    NoticePushes {}

/**
 * A union of literal names that grows by itself when a feature's table gets a new line, so no list
 * of names has to be kept in step.
 */
export type MessageName = keyof Messages;
/**
 * May overlap with the request names. `Heard` tests this set first, so a name in both tables is
 * heard with the payload of the push.
 */
export type PushName = keyof Pushes;

/**
 * The feature tables aren't bound to `Message` where they are declared, so the shape is tested
 * here. The test also lets the types below index `request` and `answer` for a generic name. A line
 * that lacks one of the two becomes `never`, and so do the types taken from it.
 */
type Line<Name extends MessageName> = Messages[Name] extends Message ? Messages[Name] : never;

/**
 * For 'lookbook.delete.look' this gives `{ lookId: number }`.
 */
export type Request<Name extends MessageName> = Line<Name>['request'];
export type Answer<Name extends MessageName> = Line<Name>['answer'];
/**
 * The fields are optional because one refusal needn't carry them all, so readers have to check
 * each. 'lookbook.delete.look' gives `ErrorBody` with `look_not_found?: boolean`;
 * 'landingpage.logout' declares no refusal and gives `ErrorBody` alone.
 */
export type Refusal<Name extends MessageName> = ErrorBody &
  (Line<Name> extends { refusal: infer Fields extends object } ? Partial<Fields> : object);

/** What a listener is called with: a push, or the answer to a request of that name. */
export type Heard<Name extends MessageName | PushName> = Name extends PushName
  ? Pushes[Name]
  : Name extends MessageName
    ? Answer<Name>
    : never;
