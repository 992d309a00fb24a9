import type { ClientDataRecord } from './accounts.ts';
import type { LinkCommand } from './linkCommands.ts';
import type { Ignored, Nothing } from './message.ts';

/** One game server of the host list. */
export interface HostElement {
  /** Empty: the host that the page was loaded from. */
  hostName: string;
  text: string;
  /** Picture of the flag, where there is no code. */
  img?: string;
  /** Language or country code, which also names the flag. */
  c?: string;
  /** Style class of a flag with a shape of its own. */
  class?: string;
}

export interface HostList {
  hostList: HostElement[];
  /** "en" where a host without a code is the one to fall back to. */
  c?: string;
}

/** What a client says about itself when it opens a session, as JSON. What it doesn't know is left out. */
export interface SessionRequest {
  client_version: string;
  build_number: string;
  svn_revision: string;
  /** Whether the run before ended in a crash. */
  client_crash: 'true' | 'false';
  isDebugTarget?: 'true';
  /** Why and how long after its start the run before has reloaded itself, and how many errors it showed. */
  reload_app_reason?: string;
  reload_app_info?: string;
  reload_app_time?: string;
  client_error_count?: string;
  browser_client_host?: string;
  /** From here on only in the phone app. */
  pg_model?: string;
  pg_platform?: string;
  pg_os_version?: string;
  pg_uuid?: string;
  push_token?: string | null;
  asid?: string | null;
  asid_local_storage?: string | null;
  uid?: string;
  hms?: number;
}

/** Answer of the session request. Without `success` it is a refusal. */
export interface SessionReply {
  success?: boolean;
  evalAction?: LinkCommand;
  sid?: string;
  did?: string;
  sessid?: string;
  realm?: string;
  preferHttps?: boolean;
  gocode?: string;
  errorText?: string;
  titleText?: string;
  buttonText?: string;
  buttonAction?: string;
}

/** A text, or the id of one, with a variant for phones. */
export interface SystemMessage {
  text?: string;
  mobile_text?: string;
  lumt?: number;
  mobile_lumt?: number;
}

interface Sleep {
  isSleeping?: boolean;
  sleepPageMessage?: string;
}

/** What a client tells of itself and its device while it runs. */
export interface ClientMessages {
  'page.unload.subscriptions': { request: Nothing; answer: Ignored };
  'app.paused': { request: { value: boolean }; answer: Ignored };
  'account.apn.shown': { request: Nothing; answer: Ignored };
  'account.apn.update': { request: { push_token: string }; answer: Ignored };
}

export interface LandingPageMessages {
  'landingpage.check': {
    request: { autologinKey: string | null };
    answer: Sleep & { clientData?: ClientDataRecord; allowSignup?: boolean; allowSignupErrorText?: string };
    refusal: Sleep & { titleText?: string; buttonText?: string };
  };
  'landingpage.login': {
    request: { loginName: string; loginPassword: string };
    answer: { clientData: ClientDataRecord; autologinKey?: string };
    /** `errorText` is "name" or "password" where one of the two is wrong. */
    refusal: object;
  };
  'landingpage.logout': { request: { autologinkey: string | null }; answer: Ignored };
}

export interface LandingPagePushes {
  'app.kick': { message?: string; messageBoxTitle?: string };
  'pipe.loggedInElsewhere': Nothing;
  'pipe.loggedOut': Nothing;
  'system.message': { systemMessage: SystemMessage };
  'system.serverOpen': Nothing;
  'system.serverClosed': Nothing;
}
