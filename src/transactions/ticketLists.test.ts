import { ApolloError } from '@apollo/client/errors';
import { BoughtProductsDocument } from '@/backend/graphqlOperations';
import { askForLists, renewLists } from './ticketLists';

const mockQuery = jest.fn();
jest.mock('@/backend/apollo', () => ({
  getApolloClient: () => ({
    query: ({ query }: { query: unknown }) => mockQuery(query),
    readQuery: () => ({ boughtProducts: [], activeProducts: [] }),
  }),
}));

const lost = new ApolloError({ networkError: new Error('timeout') });
const broken = new ApolloError({ graphQLErrors: [{ message: 'Out of order' }] });

const answer = (bought?: Error, active?: Error) =>
  mockQuery.mockImplementation(async query => {
    const error = query === BoughtProductsDocument ? bought : active;
    if (error) throw error;
  });

test.each([
  ['bought', lost, undefined, { active: [] }],
  ['active', undefined, lost, { bought: [] }],
  ['both, but one by the server', lost, broken, {}],
])('a transaction goes on without the list of %s tickets', async (_, bought, active, lists) => {
  answer(bought, active);
  await expect(renewLists()).resolves.not.toThrow();
  expect(await askForLists()).toEqual(lists);
});

test('without any answer it stops before anything is sent', async () => {
  answer(lost, lost);
  await expect(renewLists()).rejects.toBe(lost);
});
