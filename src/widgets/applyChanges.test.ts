import { applyChanges } from './applyChanges';
import type { WidgetConfig } from './widgetTypes';

/** Each letter stands for a widget of its own type. */
const widget = (id: string) => ({ id, type: id, visualisation: 'CAROUSEL' }) as unknown as WidgetConfig;
const list = (ids: string) => [...ids].map(widget);

test.each`
  change                                            | before    | now       | arrived   | expected
  ${'nothing'}                                      | ${'abc'}  | ${'abc'}  | ${'cxa'}  | ${'cxa'}
  ${'one more'}                                     | ${'abc'}  | ${'abcn'} | ${'abcx'} | ${'abcxn'}
  ${'one in front'}                                 | ${'abc'}  | ${'nabc'} | ${'abcx'} | ${'nabcx'}
  ${'the first ones'}                               | ${''}     | ${'mn'}   | ${'abc'}  | ${'abcmn'}
  ${'one less'}                                     | ${'abc'}  | ${'ac'}   | ${'xabc'} | ${'xac'}
  ${'one to the end'}                               | ${'abc'}  | ${'bca'}  | ${'abxc'} | ${'bxca'}
  ${'one to the top'}                               | ${'abc'}  | ${'cab'}  | ${'xabc'} | ${'xcab'}
  ${'one by a place, while another one moved, too'} | ${'abcd'} | ${'bacd'} | ${'dabc'} | ${'dbac'}
  ${'the whole order'}                              | ${'abcd'} | ${'dcba'} | ${'abcd'} | ${'dcba'}
  ${'one that was removed elsewhere'}               | ${'abc'}  | ${'cab'}  | ${'abx'}  | ${'abx'}
  ${'several at once'}                              | ${'abcd'} | ${'dbn'}  | ${'axbd'} | ${'xdbn'}
`('applied to the list that arrived: $change', ({ before, now, arrived, expected }) => {
  expect(applyChanges(list(before), list(now), list(arrived))).toEqual(list(expected));
});

test('each phone can set up the same widget in its own way', () => {
  const [before, now, arrived] = [
    [widget('a')],
    [{ ...widget('a'), numberOfStops: 9 }],
    [{ ...widget('a'), visualisation: 'LIST' as const }],
  ];
  expect(applyChanges(before, now, arrived)).toEqual([{ ...arrived[0], numberOfStops: 9 }]);
});

test('what both phones have added is there once', () => {
  const own = { ...widget('t'), id: 'own' };
  expect(applyChanges(list('ab'), [...list('ab'), own], list('tab'))).toEqual([...list('ab'), own]);
});
