/*
 * Pins down how `Avatar` reads server records, writes them again, and tells looks apart by `hash`
 * and `equals`. Most cases go through `Avatar.parseJson`; the last builds avatars by hand and puts
 * a fake into the shared `pets` slot.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';
import { AvatarGender } from '../../../contract/codes/items.ts';
import { type Pets, pets, type PetVisual } from '../../screens/pets/slot.ts';
import { Avatar } from './Avatar.ts';
import { AvatarPet } from './AvatarPet.ts';

/**
 * Reads as a boy in pose 4 wearing 300, 5000 and 20000, and those parts are written as this same
 * text again.
 */
const BOY = 'AkEsmIJggnBiwxB';

// The slot is module state, so a fake left in it would reach later tests.
afterEach(() => {
  pets.current = undefined;
});

describe('the avatar of a server record', () => {
  it('may walk a pet and stand before a background, and is given back as it came', () => {
    // `new` is a field that `Avatar` doesn't know. It survives because the text that was read is
    // kept, whereas the clone writes its own and loses both `new` and the background.
    const json = `{"bgId":-3,"avatarString":"${BOY}","petTypeId":12,"petPoints":340,"petId":904,"new":1}`;
    const avatar = Avatar.parseJson(json);
    expect([avatar.getPoseId(), avatar.getItemIds(), avatar.getBgId()]).toEqual([4, [300, 5000, 20_000], -3]);
    expect(avatar.getAvatarPet()?.getPetId()).toBe(904);
    expect(avatar.getAvatarJson()).toBe(json);
    expect(avatar.clone().getAvatarJson()).toBe(`{"avatarString":"${BOY}","petTypeId":12,"petPoints":340,"petId":904}`);
  });

  it('walks alone and stands nowhere when the numbers are 0', () => {
    // No `petPoints` are needed here, as a type of 0 means that no pet is read at all.
    const avatar = Avatar.parseJson(`{"avatarString":"${BOY}","petTypeId":0,"bgId":0}`);
    expect([avatar.getAvatarPet(), avatar.getBgId()]).toEqual([null, null]);
  });

  it('may be a bare text, as in older records', () => {
    expect(Avatar.parse(Avatar.parseJson(BOY)).getAvatarString()).toBe(BOY);
  });

  it('may be a picture of its own', () => {
    // An empty `avatarString` leads to the custom picture. The leading `-` stays in the mugshot's
    // asset but is missing from the hash.
    const custom = Avatar.parseJson('{"avatarString":"","asset":"/aa/1","mugshotAsset":"-/aa/m1.png"}');
    expect(custom.getAvatarCustom()?.isSquareMugshot()).toBe(false);
    expect([custom.getAvatarCustom()?.getMugshotAsset(), custom.hash()]).toEqual(['-/aa/m1.png', '/aa/1_/aa/m1.png']);
    expect(custom.equals(Avatar.parseJson('{"asset":"/aa/2"}'))).toBe(false);
  });

  it('is the figure that everybody starts with when there is none', () => {
    const alert = vi.spyOn(window, 'alert').mockImplementation(() => undefined);
    expect(Avatar.parseJson('', true).getAvatarString()).toBe('ATADABAPAA');
    expect(alert).not.toHaveBeenCalled();
    expect(Avatar.parseJson(null).isGirl()).toBe(true);
    expect(alert).toHaveBeenCalledWith('Error: Avatar.parseJson(null)');
  });

  // One case for each stage: the checksum, the pet's numbers, the picture's fields, and text cut
  // off before it is valid JSON.
  it.each([
    [`{"avatarString":"${BOY}A"}`, 'Checksum error on avatarString'],
    [`{"avatarString":"${BOY}","petTypeId":12}`, 'Invalid petTypeId=12 or petPoints=undefined'],
    ['{"mugshotAsset":7}', 'Invalid avatarJson: "{\\"mugshotAsset\\":7}"'],
    ['{"avatarString"', 'JSON'],
  ])('%s is refused', (json, message) => {
    // Unreadable JSON is logged before the error is thrown on, which would clutter the test
    // output.
    vi.spyOn(console, 'log').mockImplementation(() => undefined);
    expect(() => Avatar.parseJson(json)).toThrow(message);
  });
});

it('shares its pictures with all that look alike, the pet counting only where it is seen', () => {
  const visual = { hash: '12-1' } as PetVisual;
  // 350 points make level 7 and 400 make level 8, the last numbers in the hashes below.
  const level = (points: number) => ({ getLevelNumber: () => points / 50, getPetAge: () => 1 as const });
  const type = { getPetCategory: () => 3 as const, getPetVisual: () => visual };
  pets.current = { getPetType: () => type, getPetLevelByPoints: level } as unknown as Pets;
  const [alone, walking, grown, otherPet] = [undefined, [350, 904], [400, 904], [350, 905]].map((pet) => {
    const [points = 0, id] = pet ?? [];
    return new Avatar(AvatarGender.BOY, 4, [300, 5000, 20_000], pet ? new AvatarPet(12, points, id) : null);
  }) as [Avatar, Avatar, Avatar, Avatar];
  expect([alone.hash(), walking.hash(), grown.hash()]).toEqual([BOY, `${BOY}_p12-1-7`, `${BOY}_p12-1-8`]);
  expect(walking.hash(true)).toBe(alone.hash());
  // `otherPet` differs from `walking` only in its pet's id, and that is enough to make them
  // unequal.
  expect([alone, grown, otherPet].map((avatar) => avatar.equals(walking))).toEqual([false, false, false]);
  expect(walking.equals(walking.clone())).toBe(true);
});
