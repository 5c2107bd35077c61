import { getDescriptionsByType } from './ticketTexts';

test('a product without a short description falls back on its validity, a long one on nothing', () => {
  const text = (en: string) => ({ nl: en, fr: en, en });
  expect(getDescriptionsByType({ id: 'ML', validity: text('60 minutes') }, 'active')).toEqual({
    shortDescription: '60 minutes',
    longDescription: '',
  });
});
