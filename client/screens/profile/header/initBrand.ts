/*
 * Dresses a brand's profile: an ad label at the title, up to two buttons below the text, a
 * tracking call if the account names one, and a picture if it has one. The result tells
 * ProfileHeader whether to build figure and picture slots. Presses on the picture or a button go
 * through LinkButtonUtil, with a tracking name of their own.
 */
import type { LinkCommand } from '../../../../contract/linkCommands.ts';
import type { AdTrackingType } from '../../../../contract/codes/ads.ts';
import { $new } from '../../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { part } from '../../../framework/pages/template.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { triggerExternalTrackingImgUrl } from '../../../framework/util/trackingPixel.ts';
import { LinkButtonUtil } from '../../../players/links/LinkButtonUtil.ts';
import type { ProfileView } from '../ProfileView.ts';

/**
 * Marks the profile of a brand as an ad, and shows its buttons. True where it has a picture of its own, which takes the place
 * of figure and frames.
 */
export function initBrand(view: ProfileView): boolean {
  const { $header, account } = view;
  part($header, '.profile-title')
    .addClass('commercial')
    .append($new('span', 'profile-sponsored smallText', Lumt.get(1517)));
  initButtons(view);
  const tracking = account.getExternalTrackingUrlProfileView();
  if (tracking) triggerExternalTrackingImgUrl(tracking);

  const picture = account.getCommercialCharacterProfileImageUrl(LayoutTarget.w320.isActive());
  // Label, buttons and tracking are done by now, so a brand without a picture has them too, next
  // to the usual figure and frames.
  if (!picture) return false;
  const link = account.getCommercialCharacterProfileImageClickUrl();
  const $picture = $new('img').attr('src', picture).attr('alt', account.getName());
  // Without a link the frame is a plain div, so that it isn't offered as something to press.
  const $frame = $new(link ? 'button' : 'div', 'profile-brand picture-frame').append($picture);
  if (link)
    $frame.on('click', () => LinkButtonUtil.click(link, 'ACCOUNT_PROFILE_IMAGE_LINK_CLICK', account.getAccountId()));
  // Clearing these areas fits the result true, after which ProfileHeader puts nothing into them.
  part($header, '.profile-large').empty().append($new('div', 'card card-plain').append($frame));
  part($header, '.profile-small').remove();
  return true;
}

function initButtons({ $header, account }: ProfileView): void {
  // Words, command and tracking name stay together in one entry, so the second button is tracked
  // under its own name even where the first has no words and is skipped.
  const buttons: [string | null, LinkCommand | null, AdTrackingType][] = [
    [
      account.getCommercialCharacterProfileButton1Text(),
      account.getCommercialCharacterProfileButton1Action(),
      'ACCOUNT_PROFILE_BUTTON_ONE_CLICKED',
    ],
    [
      account.getCommercialCharacterProfileButton2Text(),
      account.getCommercialCharacterProfileButton2Action(),
      'ACCOUNT_PROFILE_BUTTON_TWO_CLICKED',
    ],
  ];
  const $row = $new('div', 'profile-brand-buttons');
  for (const [words, command, tracking] of buttons) {
    if (!words) continue;
    const press = () => LinkButtonUtil.click(command, tracking, account.getAccountId());
    $row.append($new('button', 'button', words).on('click', press));
  }
  // This places the row within the profile's words, which is why ProfileWords hides just the text,
  // and not the whole area, when a brand has buttons but no text.
  part($header, '.profile-text').after($row);
}
