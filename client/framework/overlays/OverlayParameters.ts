import { CloseMode, OpenMode, OverlayType } from '../../../contract/codes/interface.ts';
import type { Elements } from '../dom/ElementSet.ts';

interface Settings {
  /** The part that takes input; whoever presses beside it closes the overlay. Everything, if not given. */
  $reactiveContainer: Elements;
  openMode: OpenMode;
  closeMode: CloseMode;
  overlayType: OverlayType;
  /** Presses on the dimmed ground don't close the overlay, nor does Escape. */
  dimmerClickDisabled: boolean;
  /**
   * Others make room for it, and move when it goes. So it waits for the click: a press beside it closes it when that has
   * reached its goal.
   */
  movesOthers: boolean;
  /**
   * "Back" closes it in place of leaving the page below; and where that goes all the same, the overlay ends with it. For
   * whatever acts on the page, and for what is only looked at.
   */
  closesOnBack: boolean;
  /** The floating top bar of phones stays down while this overlay is on top. */
  keepTopbarAlwaysOpen: boolean;
  /** The main menu goes without its fade. */
  disableMenuFadeOut: boolean;

  /** The overlay is in the document, and its opening begins. */
  onPostDomPreTransition(): void;
  onOpenTransitionCompleted(): void;
  /** No overlay above this one is left, or one has come. */
  onOverlayTop(): void;
  onOverlayNotTop(): void;
  /** The emoji keyboard comes or goes while this overlay is on top. */
  onSmileyKeyboardOpen(): void;
  onSmileyKeyboardClose(): void;
  /**
   * The overlay has closed, whoever has closed it. With `CloseMode.CUSTOM` it only begins to close, and gets a last step:
   * call it when your own transition has ended.
   */
  onClose: (removeFromDom: () => void) => void;
}

/** How an overlay behaves; what is missing takes its default. */
export type OverlayParameters = { [Key in keyof Settings]?: Settings[Key] | null | undefined };

const nothing = (): void => undefined;

const DEFAULTS: Omit<Settings, '$reactiveContainer'> = {
  openMode: OpenMode.SIMPLE_BUBBLE,
  closeMode: CloseMode.FADE,
  overlayType: OverlayType.STANDARD,
  dimmerClickDisabled: false,
  movesOthers: false,
  closesOnBack: false,
  keepTopbarAlwaysOpen: false,
  disableMenuFadeOut: false,
  onPostDomPreTransition: nothing,
  onOpenTransitionCompleted: nothing,
  onOverlayTop: nothing,
  onOverlayNotTop: nothing,
  onSmileyKeyboardOpen: nothing,
  onSmileyKeyboardClose: nothing,
  onClose: nothing,
};

export function resolveParameters(parameters: OverlayParameters, $container: Elements): Settings {
  if (parameters.closeMode === CloseMode.CUSTOM && !parameters.onClose) {
    throw new Error('onClose must be set when using CloseMode.CUSTOM');
  }
  const given = Object.entries(parameters).filter(([, value]) => Boolean(value));
  return { $reactiveContainer: $container, ...DEFAULTS, ...Object.fromEntries(given) };
}
