import { homeContentOf } from './homeContent';

const calm = { loading: false, error: false, lastSyncedAt: 1 };
test.each`
  when                                   | state                                                | content
  ${'the account was never asked'}       | ${{ ...calm, lastSyncedAt: undefined }}              | ${'skeletons'}
  ${'everything is asked anew'}          | ${{ ...calm, loading: true, data: [1] }}             | ${'skeletons'}
  ${'the first exchange failed'}         | ${{ ...calm, error: true, lastSyncedAt: undefined }} | ${'error'}
  ${'an answer failed, with widgets'}    | ${{ ...calm, error: true, data: [1] }}               | ${'widgets'}
  ${'an answer failed, without widgets'} | ${{ ...calm, error: true }}                          | ${'error'}
  ${'the traveller removed all'}         | ${{ ...calm, data: [] }}                             | ${'empty'}
  ${'the account holds no list'}         | ${calm}                                              | ${'empty'}
`('shows $content when $when', ({ state, content }) => {
  expect(homeContentOf(state)).toBe(content);
});
