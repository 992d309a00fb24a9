import type { AccountRecord, CommercialRecord, Flag } from '../../../contract/accounts.ts';
import { AccountType, AccountViewUpdateType } from '../../../contract/codes/accounts.ts';
import type { AvatarGender } from '../../../contract/codes/items.ts';
import { LevelRewardId } from '../../../contract/codes/levelRewards.ts';
import type { LinkCommand } from '../../../contract/linkCommands.ts';
import { ads } from '../../screens/ads/slot.ts';
import { Avatar } from '../avatars/Avatar.ts';
import { AvatarPet } from '../avatars/AvatarPet.ts';
import { showAlert } from '../../framework/dialogs/showAlert.ts';
import { $, $new, type Elements } from '../../framework/dom/ElementSet.ts';
import { type View, Views } from '../../framework/util/Views.ts';
import { filterHTML } from '../../framework/dom/safeText.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { cdnWrapUrl } from '../../framework/start/cdnWrapUrl.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { makeErrorMsgWithStackTrace } from '../../framework/util/ErrorUtils.ts';
import { formatUnixTimestampForOnlineStatus } from '../../framework/util/timeTexts.ts';
import { friends } from '../../screens/friendbar/slot.ts';
import { getAdminAssetUrl } from '../image/imageUrls.ts';
import { LevelRewardController } from '../levels/LevelRewardController.ts';
import { pets } from '../../screens/pets/slot.ts';
import { patternClassOf, patternClassToUrl } from './backgroundPatterns.ts';
import { ClientContext } from './ClientContext.ts';
import { drawnStar } from './drawnStar.ts';
import { generateLevel100StarSvg, generateLevelStarSvg, generateTeskuLiteSvg, getLevelStarSVG } from './levelStar.ts';

/** Shows an account and is told of every change, until it is removed. */
export type AccountView = View<AccountViewUpdateType>;

const GUIDES: readonly AccountType[] = [
  AccountType.FRIEND_MAREL_CHARACTER,
  AccountType.FRIEND_TOBEN_CHARACTER,
  AccountType.POLICE_CHARACTER,
];
const STAFF: readonly AccountType[] = [AccountType.MODERATOR, AccountType.EMPLOYEE, ...GUIDES];

/** In `lite` as a set of bits: what has been agreed to. */
const MAY_TAKE_PART = 128;
const ALL_AGREED = 504;

/**
 * An account as the server tells it: the player's own or anybody else's. `AccountDataStore` keeps one object for
 * each, so that every screen sees the same; only it makes them.
 */
export class Account {
  static readonly _patternClassToUrl = patternClassToUrl;

  #record: AccountRecord;
  /** Stays as it came first. */
  readonly #extras: CommercialRecord | undefined;
  /** The avatar as text, until it is changed here. */
  #avatarText: string | undefined;
  #avatar: Avatar | undefined;
  readonly #views = new Views<AccountViewUpdateType>();

  constructor(record: AccountRecord | undefined) {
    if (!record) throw new Error(makeErrorMsgWithStackTrace('jso must be defined when creating a new Account'));
    this.#record = record;
    this.#extras = record.customJso;
    this.#avatarText = record.avatar;
  }

  // Who it is

  getAccountId(): number {
    return this.#record.accountId;
  }

  getName(): string {
    return this.#record.name;
  }

  getNameFiltered(): string {
    return filterHTML(this.#record.name);
  }

  getType(): AccountType {
    return this.#record.type;
  }

  getGender(): AvatarGender {
    return this.#record.gender;
  }

  getLanguagePreference(): number {
    return this.#record.l ?? 0;
  }

  getRevision(): number | undefined {
    return this.#record.revision;
  }

  /** Guides and brands have none. */
  getLevelNumber(): number | '' {
    return this.isNonInteractable() || this.isCommercialCharacter() ? '' : this.#record.level;
  }

  isNonInteractable(): boolean {
    return GUIDES.includes(this.#record.type);
  }

  hasModeratorPermissions(): boolean {
    return STAFF.includes(this.#record.type);
  }

  isCommercialCharacter(): boolean {
    return this.#record.type === AccountType.COMMERCIAL;
  }

  isEmployee(): boolean {
    return this.#record.type === AccountType.EMPLOYEE;
  }

  isModerator(): boolean {
    return this.#record.type === AccountType.MODERATOR;
  }

  isPartner(): boolean {
    return this.#record.type === AccountType.PARTNER;
  }

  isDesigner(): boolean {
    return Boolean(this.#record.d);
  }

  isSMA(): boolean {
    return Boolean(this.#record.sma);
  }

  isFG(): boolean {
    return Boolean(this.#record.fg);
  }

  amITiny(): boolean {
    return Boolean(this.#record.imTiny);
  }

  isFriend(): boolean {
    return friends.current?.isFriend(this.#record.accountId) ?? false;
  }

  /** The server has accepted another name; the client starts anew right after. */
  setName(name: string): void {
    this.#record.name = name;
  }

  /** The server has confirmed a new level. */
  setLevel(level: number): void {
    this.#record.level = level;
    this.updateViews(AccountViewUpdateType.LEVEL_UPDATE);
  }

  // Online

  isOnline(): boolean {
    return Boolean(this.#record.online) || this.isNonInteractable();
  }

  setOnline(online: boolean): void {
    if (online === this.isOnline()) return;
    this.#record.online = online;
    this.updateViews(AccountViewUpdateType.ONLINE_STATE);
  }

  getLastSeenOnlineText(): string {
    const { lastOnline } = this.#record;
    if (this.isOnline() || lastOnline * 1000 > Date.now()) return Lumt.get(1395);
    return Lumt.get(1394).replace('$AGO', () => formatUnixTimestampForOnlineStatus(lastOnline));
  }

  // Consent

  /** Whether the account may not do everything yet. Its settings ask for more agreements than the rest of the client. */
  isTeskuLite(forConsentOverlay = false): boolean {
    const { lite } = this.#record;
    if (typeof lite !== 'number' || lite <= 1) return Boolean(lite);
    return forConsentOverlay ? lite < ALL_AGREED : (lite & MAY_TAKE_PART) === 0;
  }

  setTeskuLite(lite: Flag): void {
    const isNews = Boolean(lite) !== Boolean(this.#record.lite);
    this.#record.lite = lite;
    if (isNews) this.updateViews(AccountViewUpdateType.DATA_UPDATE); // the star becomes a disc, or a star again
    if (!ClientContext.get().isOwnAccount(this.#record.accountId)) return;
    ads.current?.onConsentChange();
    if (this.isTeskuLite()) LevelRewardController.get().lockTeskuLite();
    else LevelRewardController.get().unlockLevelReward(LevelRewardId.TESKU_LITE_LOCKED);
  }

  // Brands

  getCommercialCharacterProfileImageUrl(isW320: boolean): string | null {
    return this.#assetUrl(isW320 ? 'profileImageW320' : 'profileImageW768');
  }

  getCommercialCharacterProfileButton(isW320: boolean): string | null {
    return this.#assetUrl(isW320 ? 'oneToOneProfileIconW320' : 'oneToOneProfileIconW768');
  }

  getCommercialCharacterProfileImageClickUrl(): string | null {
    return this.#extras?.profileImageClickUrl || null;
  }

  getCommercialCharacterProfileButton1Text(): string | null {
    return this.#extras?.buttonOneText || null;
  }

  getCommercialCharacterProfileButton2Text(): string | null {
    return this.#extras?.buttonTwoText || null;
  }

  getCommercialCharacterProfileButton1Action(): LinkCommand | null {
    return this.#extras?.buttonOneAction || null;
  }

  getCommercialCharacterProfileButton2Action(): LinkCommand | null {
    return this.#extras?.buttonTwoAction || null;
  }

  getExternalTrackingUrlProfileView(): string | null {
    return this.#extras?.externalTrackingUrlProfileView || null;
  }

  getMainMenuProfileIcon(): number | null {
    return this.#extras?.mainMenuProfileIcon ?? null;
  }

  isHiddenGender(): boolean {
    return this.#extras?.hideGender ?? false;
  }

  /** A brand may show a square picture in place of a portrait. */
  getSquareMugShotImageUrl(): string | null {
    if (!this.isCommercialCharacter()) return null;
    const custom = this.getAvatar().getAvatarCustom();
    return custom?.isSquareMugshot() ? `${pavrin.getHostUrlPrefix()}${custom.getMugshotAsset()}` : null;
  }

  #assetUrl(name: 'profileImageW320' | 'profileImageW768' | 'oneToOneProfileIconW320' | 'oneToOneProfileIconW768') {
    const assetId = this.#extras?.[name] ?? 0;
    return assetId > 0 ? getAdminAssetUrl(assetId) : null;
  }

  // Figure and pet

  /** An account that has come without one gets the figure that everybody starts with. */
  getAvatar(): Avatar {
    if (!this.#avatar) {
      const text = this.#avatarText;
      if (!text) showAlert(`getAvatar(${this.#record.accountId}) avatarJson=${text}`);
      this.#avatar = Avatar.parseJson(text ?? '', true);
    }
    return this.#avatar;
  }

  getAvatarJson(): string {
    return this.#avatarText || this.getAvatar().getAvatarJson();
  }

  updateAvatar(avatar: Avatar): void {
    this.#avatar = avatar;
    this.#avatarText = undefined;
    this.updateViews(AccountViewUpdateType.AVATAR_UPDATE);
  }

  updateAvatarItems(poseId: number, itemIds: readonly number[]): void {
    this.updateAvatar(new Avatar(this.#record.gender, poseId, itemIds, this.getAvatarPet()));
  }

  setAvatarString(text: string): void {
    this.updateAvatar(Avatar.parseJson(text, false));
  }

  getAvatarPet(): AvatarPet | null {
    return this.getAvatar().getAvatarPet();
  }

  getAvatarPetId(): number | null {
    return this.getAvatarPet()?.getPetId() || null;
  }

  isWalkingPet(): boolean {
    return this.getAvatarPet() !== null;
  }

  /** With null the pet stays at home. */
  updateAvatarPet(pet: AvatarPet | null): void {
    const before = this.getAvatarPetId();
    this.#walkWith(pet);
    if (before) pets.current?.followingChanged(before);
  }

  /** The pet has grown, perhaps: if it is the one that walks along, it is shown as it is now. */
  updateAvatarPetFromItemData(pet: Pick<AvatarPet, 'getPetTypeId' | 'getPetPoints' | 'getPetId'>): void {
    const petId = pet.getPetId();
    if (!this.isWalkingPet() || this.getAvatarPetId() !== petId) return;
    this.#walkWith(new AvatarPet(pet.getPetTypeId(), pet.getPetPoints(), petId));
  }

  #walkWith(pet: AvatarPet | null): void {
    const avatar = this.getAvatar();
    this.updateAvatar(new Avatar(this.#record.gender, avatar.getPoseId(), avatar.getItemIds(), pet));
  }

  // Background and level star

  getPatternClass(): string {
    return patternClassOf(this.#record.type, this.#record.name, this.#record.accountId, this.#record.bg_pat);
  }

  getPatternUrl(): string {
    return cdnWrapUrl(patternClassToUrl[this.getPatternClass()] ?? '');
  }

  setBackgroundPattern(number: number): void {
    if (this.#record.bg_pat === number) return;
    this.#record.bg_pat = number;
    this.updateViews(AccountViewUpdateType.DATA_UPDATE);
  }

  /** Writes the level over its star. The star may have a place of its own; then it is a large one. */
  setLevelStarClassAndContent(textElement: Elements, containerElement?: Elements): void {
    const level = this.getLevelNumber();
    const star = drawnStar(this.getLevelStarSVG(containerElement !== undefined));
    const number = $new('span', 'hw-accelerate', String(level));
    $(textElement)
      .toggleClass('l100', level === 100)
      .empty()
      .append(number);
    const place = $(containerElement ?? textElement).css('background-image', 'none');
    place.children('svg').remove();
    place.prepend(star);
  }

  getLevelStarSVG(drawInner: boolean): string {
    return getLevelStarSVG(this, drawInner);
  }

  generateLevelStarSvg = generateLevelStarSvg;
  generateLevel100StarSvg = generateLevel100StarSvg;
  generateTeskuLiteSvg = generateTeskuLiteSvg;

  // Views and new records

  addView(view: AccountView): void {
    this.#views.add(view);
  }

  removeView(view: AccountView): void {
    this.#views.remove(view);
  }

  hasViews(): boolean {
    return !this.#views.isEmpty();
  }

  updateViews(kind: AccountViewUpdateType): void {
    this.#views.update(kind);
  }

  /** Takes the server's newer record; `AccountDataStore` decides which is newer. */
  updateData(record: AccountRecord): void {
    this.#record = record;
    this.#avatar = undefined;
    this.#avatarText = record.avatar;
    this.updateViews(AccountViewUpdateType.DATA_UPDATE);
  }

  /** Whether both would look the same; what only some screens show does not count. */
  equals(other: Account): boolean {
    return (
      this === other ||
      (this.getAccountId() === other.getAccountId() &&
        this.getName() === other.getName() &&
        this.getLevelNumber() === other.getLevelNumber() &&
        this.isOnline() === other.isOnline() &&
        this.getType() === other.getType() &&
        this.#hasAvatarOf(other))
    );
  }

  #hasAvatarOf(other: Account): boolean {
    if (this.#avatarText !== undefined && this.#avatarText === other.#avatarText) return true;
    try {
      return this.getAvatar().equals(other.getAvatar());
    } catch {
      return false; // one that cannot be read is like no other, and must not keep the rest of the record back
    }
  }

  $checkViewIntegrity(): void {
    this.#views.$checkIntegrity('Account');
  }
}
