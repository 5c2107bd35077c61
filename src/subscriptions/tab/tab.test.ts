import { cardsForReport, groupCards } from './groupCards';
import { tabStage, type TabStage } from './tabStage';

const usual = { isLoggedIn: true, isFirstLoad: false, isEmailVerified: true, hasFailed: false };

test.each<[TabStage, Partial<Parameters<typeof tabStage>[0]>]>([
  ['signedOut', { isLoggedIn: false, cardCount: 2 }],
  ['loading', { isFirstLoad: true, isEmailVerified: false }],
  ['unverified', { isEmailVerified: false, cardCount: 2 }],
  ['empty', { cardCount: 0, hasFailed: true }],
  ['cards', { cardCount: 2, hasFailed: true }],
  ['failed', { hasFailed: true }],
  ['nothing', {}],
])('%s', (stage, known) => {
  expect(tabStage({ ...usual, ...known })).toBe(stage);
});

test('the card for boarding comes first, and a report names them all', () => {
  const cards = ['1', '2', ''].map(printedPivexNumber => ({
    printedPivexNumber,
    digitalTravelEnabled: printedPivexNumber === '2',
  }));
  const { digital, others } = groupCards(cards);
  expect([...digital, ...others].map(({ printedPivexNumber }) => printedPivexNumber)).toEqual(['2', '1', '']);
  expect(cardsForReport(cards)).toBe('2 (digital), 1');
});
