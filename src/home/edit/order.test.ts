import type { WidgetConfig, WidgetType } from '@/widgets/widgetTypes';
import { inOrder } from './order';

const widget = (id: string): WidgetConfig => ({ id, type: 'TICKETS_WIDGET' as WidgetType });
const stored = ['a', 'hidden', 'b', 'c'].map(widget);

test.each`
  what                                        | ids                   | expected
  ${'the new order'}                          | ${['c', 'a', 'b']}    | ${['c', 'hidden', 'a', 'b']}
  ${'nothing that was removed elsewhere'}     | ${['gone', 'b', 'a']} | ${['b', 'hidden', 'a', 'c']}
  ${'what came from elsewhere, in its place'} | ${['b', 'a']}         | ${['b', 'hidden', 'a', 'c']}
`('keeps $what', ({ ids, expected }) => {
  expect(inOrder(stored, ids).map(({ id }) => id)).toEqual(expected);
});
