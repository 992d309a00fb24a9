import { expect, test, vi } from 'vitest';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { checkPassword } from './checkPassword.ts';

test.each([
  ['', 2916],
  ['seven', 2916],
  ['button', undefined],
  ['fifteen letters', undefined],
  ['sixteen letters!', 2830],
  [' grün grün', 1258],
  [' x123456', 1187],
  ['abc  def', 1188],
  ['abcdef ', undefined],
  ['abcdef ', 1187, true],
  ['My123456', 2917],
  ['XTESKU123', 2917],
  ['MyPassWord1', 2917],
  ['xxmOOnxx', 2918],
])('"%s" breaks rule %s', (password, rule, atTheEnd = false) => {
  vi.spyOn(Lumt, 'get').mockReturnValue('Password');
  const realm = { getLegalCharactersPasswordRegExpString: () => '[^ -~]' };
  vi.spyOn(RealmUtil, 'get').mockReturnValue(realm as RealmUtil);
  expect(checkPassword(password, 'Moon', atTheEnd)).toBe(rule);
});
