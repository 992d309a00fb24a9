import type { ClientDataRecord } from './accounts.ts';
import type { AvatarGender } from './codes/items.ts';
import type { ConsentRecord } from './consent.ts';
import type { Nothing } from './message.ts';

/** Something that newcomers may put on. */
export interface StarterItem {
  aiid: number;
  gender: AvatarGender;
  category: number;
}

export interface SignUpMessages {
  'newbie.items.get': { request: Nothing; answer: { nItems: StarterItem[] }; refusal: { reason: string } };
  'account.create.name.validate': {
    request: { name: string };
    /** The name that was judged: by the time of the answer another one may stand in the field. */
    answer: { name: string };
    refusal: { nameValidationReasonLumt: number; name: string };
  };
  'account.create.submit': {
    request: {
      name: string;
      password: string;
      gender: AvatarGender;
      aiids: number[];
      poseId: number;
      consentResult?: ConsentRecord;
    };
    answer: { clientData: ClientDataRecord; autologinKey: string };
    refusal: { nameValidationReasonLumt: number; passwordValidationReasonLumt: number };
  };
}
