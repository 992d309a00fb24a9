/*
 * Checks the step before the finder: a player without interests has to choose some first, and only
 * then is the finder opened through its slot.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { $ } from '../../framework/dom/ElementSet.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../framework/testing/useTemplates.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import markup from '../interests/Interests.overlayTemplate.fjor?raw';
import { logIn } from '../../testing/logIn.ts';
import { FriendFinderController } from './FriendFinderController.ts';
import { friendFinder } from './slot.ts';

/**
 * The 1 ms lets a request that was just made go out before it is answered.
 */
const answer = (name: string, body: object) => {
  vi.advanceTimersByTime(1);
  FakeSocket.last.answer(name, body);
};
const pressNext = () => $('#overlayContainer .interests-submit').trigger('click');

beforeEach(async () => {
  await logIn();
  useTemplates(markup);
  vi.spyOn(RealmUtil.get(), 'getInterestsActive').mockReturnValue(true);
  // Vitest runs the returned function after each test, which empties the shared slot.
  return () => (friendFinder.current = undefined);
});

it('whoever has never chosen interests begins with that', () => {
  const open = vi.fn();
  friendFinder.current = { open };
  FriendFinderController.openFriendFinder({});
  // An answer without a list of interests stands for a player who has never chosen any.
  answer('interests.get.account', {});
  answer('interests.get.all', { interests: ['Judo'], accountinterests: [] });
  pressNext();
  // Going on with nothing chosen brings one alert, and the finder stays closed.
  expect([vi.mocked(window.alert).mock.calls, open.mock.calls]).toEqual([[['[3636]']], []]);
  $('#overlayContainer .interests input').val('judo').trigger('input');
  $('#overlayContainer .interests-match').trigger('click');
  pressNext();
  expect(open).toHaveBeenCalledExactlyOnceWith({ forceNoReminder: true });
});
