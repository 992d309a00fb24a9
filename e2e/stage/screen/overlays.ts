/*
 * Opens the framework's overlays with made-up content, on a page that has no real topbar or
 * player. Small replacements for the bars and the user are put in place first, then the
 * controllers start. Each kind of overlay is one function in a shared record, which serves twice:
 * as a button to press by hand and as a scene.
 */
import { pageBar, phoneBar } from '../../../client/framework/bars.ts';
import { Dimensions } from '../../../client/framework/Dimensions.ts';
import { $, $new, type ElementSet } from '../../../client/framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../client/framework/environment/LayoutTarget.ts';
import { CenteredOverlay } from '../../../client/framework/overlays/CenteredOverlay.ts';
import { DynamicHeightOverlay } from '../../../client/framework/overlays/DynamicHeightOverlay.ts';
import { FixedSizeOverlay } from '../../../client/framework/overlays/FixedSizeOverlay.ts';
import { FullScreenMobileOverlay } from '../../../client/framework/overlays/FullScreenMobileOverlay.ts';
import { FullSizeOverlay } from '../../../client/framework/overlays/FullSizeOverlay.ts';
import { OverlayController } from '../../../client/framework/overlays/OverlayController.ts';
import { user } from '../../../client/framework/start/user.ts';
import { DimmingMode, OpenMode } from '../../../contract/codes/interface.ts';
import { openInTurn } from './openInTurn.ts';
import { prepare } from './prepare.ts';

/**
 * The space at the end keeps the sentences apart when repeat joins several copies.
 */
const RULES = `Tesku is a friendly place. These few rules keep it that way. Be kind: write to others as you want them to
  write to you. Keep secrets: your password, address and school are yours alone. Tell us: if something feels wrong, press
  the flag. We look at it the same day. Every picture is looked at before others see it. `;

await prepare();
const bar = $('.topbar');
/**
 * Only the two dim methods do something: they swap the classes, so that the bar carries one of
 * them and not both. The others just have to be there to be called, and the floating bar counts as
 * closed.
 */
const topbar = {
  hideUnderDim: () => bar.removeClass('over-dim').addClass('under-dim'),
  showOverDim: () => bar.removeClass('under-dim').addClass('over-dim'),
  showFriendbarButtons: () => undefined,
  hideFriendbarButtons: () => undefined,
  rollFloatingTopbar: () => undefined,
  setFloatingTopBarAlwaysOpen: () => undefined,
  openFloatingTopbar: () => undefined,
  closeFloatingTopbar: () => undefined,
  floatingTopbarIsOpen: () => false,
};
// Bars and user are filled in before the two init calls, so whatever the controllers read from
// them is already there.
pageBar.current = topbar;
phoneBar.current = { getStaticBarHeight: () => 52, getDynamicBarHeight: () => 52 };
user.current = { id: 1, gender: 'GIRL' };
OverlayController.init();
Dimensions.init();
const overlays = OverlayController.get();

/**
 * The void drops whatever closeTop returns, so this fits as a handler without a result.
 */
const closeTop = (): void => void overlays.closeTop();

/**
 * A button without a handler of its own closes the topmost overlay.
 */
const button = (words: string, looks: string, onPressed = closeTop) =>
  $new('button', `button ${looks}`, words).on('click', onPressed);

/**
 * Element sets are spread into one flat array for append, so each part adds its elements in this
 * order. Without buttons the row for them is still there, only empty.
 */
function dialog(header: string, body: string, ...buttons: ElementSet[]): ElementSet {
  const $close = $new('button', 'close').attr('aria-label', 'Close');
  return $new('div', 'dialog').append([
    ...$close.on('click', () => overlays.closeTop()),
    ...$new('h2', 'dialog-header', header),
    ...$new('div', 'dialog-body scroll', body),
    ...$new('div', 'dialog-buttons').append(buttons.flatMap((one) => [...one])),
  ]);
}

const page = (header: string, ...content: ElementSet[]) =>
  $new('div')
    .css({ padding: '14px 24px', 'text-align': 'center' })
    .append([...$new('h2', 'largeText', header), ...content.flatMap((part) => [...part])]);

/**
 * Makes a new field at each call and hands it out beside its page, because showInputError needs
 * the very field that stands on that page.
 */
const names = () => {
  const $field = $new('input', 'field').attr('type', 'text').attr('aria-label', 'Name').val('Signe');
  return { $field, $page: page('A new name?', $new('p').css('height', 150), $field) };
};

/**
 * Closes nothing below it, so opened from a dialog it lies on top of that dialog.
 */
function saved(): void {
  new CenteredOverlay(
    dialog('Picture saved', 'Your picture is in your album.', button('OK', 'button-main')),
    DimmingMode.ALL,
  ).open();
}

const kinds: Record<string, () => void> = {
  centered: () => {
    const buttons = [button('Not now', 'button-quiet'), button('I will keep them', 'button-main', saved)];
    new CenteredOverlay(dialog('The rules of Tesku', RULES.repeat(4), ...buttons), DimmingMode.ALL).open();
  },
  stacked: () => {
    // The rules must open first, so that the saved notice ends up above them. The lookup is
    // optional because a record of this type may lack the key.
    kinds['centered']?.();
    saved();
  },
  dynamic: () => {
    const $content = dialog('As high as its words', 'Short.', button('Lovely', 'button-main'));
    new DynamicHeightOverlay($content, DimmingMode.ALL_AND_TOPBAR).open();
  },
  fixed: () => {
    // One overlay with two pages: Next calls turn, which puts new content and new buttons into the
    // same handle. The scene alone stops at the first page; the second comes only when somebody
    // presses.
    const hdl = new FixedSizeOverlay(page('A new name?', $new('p', '', 'Your friends will see it at once.'))).open();
    const turn = () => {
      const { $field, $page } = names();
      hdl.setNewOverlayContent($page);
      hdl.setButtons(
        button('Back', 'button-quiet'),
        button('Save', 'button-main', () =>
          hdl.showInputError($field, 'Somebody has that name already.<br>How about another one?'),
        ),
      );
    };
    hdl.setButtons(button('Not now', 'button-quiet'), button('Next', 'button-main', turn));
  },
  // Goes straight to the error that fixed reaches after two presses. Save has no handler here, so
  // it closes the overlay.
  refused: () => {
    const { $field, $page } = names();
    const hdl = new FixedSizeOverlay($page).open();
    hdl.setButtons(button('Save', 'button-main'));
    hdl.showInputError($field, 'Somebody has that name already.<br>How about another one?');
  },
  long: () => {
    new FixedSizeOverlay(page('A long page', $new('p', '', RULES.repeat(6)))).open();
    // The body is looked up in the page, so the overlay has to be open by now.
    $('.framed-body').get()?.scrollTo(0, 90);
  },
  wide: () => {
    const hdl = new FullSizeOverlay(page('The wide twin', $new('p', '', RULES.repeat(3)))).open();
    hdl.setButtons(button('OK', 'button-main'));
  },
  high: () => {
    const $picture = $new('div', 'card').css({ width: 300, height: 1400, 'text-align': 'center' });
    $picture.append([...$new('p', 'mediumText', 'Higher than the screen'), ...button('At the top', 'button-quiet')]);
    new CenteredOverlay($picture, DimmingMode.ALL).open();
  },
  bubble: () => {
    const $bubble = $new('div', 'bubble bubble-below', 'A bubble: press anywhere, and the press still counts.');
    // The outer element holds the position, and the bubble sits inside it.
    const $place = $new('div').css({ position: 'absolute', left: 30, bottom: 90 }).append($bubble);
    overlays.openOverlay($place, DimmingMode.NO_DIM, { openMode: OpenMode.BUBBLE });
  },
};
// In this layout the wide overlay gives way to the full screen one. It has to happen before the
// lines below, as both read the record just once.
if (LayoutTarget.w320.isActive()) {
  delete kinds['wide'];
  kinds['screen'] = () => {
    const $content = page('New post', $new('p', '', 'First kite of the year! Who wants to fly it with me?'));
    new FullScreenMobileOverlay($content.append(button('Back', 'button-quiet'))).open();
  };
}

// These buttons open at once and leave other overlays alone, while the scenes close everything
// first.
for (const [name, open] of Object.entries(kinds)) $('#contentarea').append(button(name, 'button-small', open));
openInTurn(kinds);
