import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import * as keychain from '@/account/keychain';
import { forgetAnswers, getApolloClient, initApollo } from '@/backend/apollo';
import { gql } from '@/backend/gql';
import { useIsMarkedFavorite } from './favoriteIds';

jest.mock('@/account/keychain', () => ({ useLoggedIn: jest.fn(() => true) }));

const query = gql`
  query Favorites {
    profile {
      email
      lineGroups {
        id
      }
    }
  }
`;

const save = (...ids: string[]) =>
  getApolloClient().writeQuery({
    query,
    data: {
      profile: {
        __typename: 'Profile',
        email: 'noor@ravelo.example',
        lineGroups: ids.map(id => ({ __typename: 'LineGroup', id })),
      },
    },
  });

const drawn = jest.fn();
const Mark = ({ id }: { id: string }) => {
  const isFavorite = useIsMarkedFavorite('lineGroups', id);
  drawn(id);
  return <Text>{`${id} ${isFavorite}`}</Text>;
};

it('marks the favorites of the cached profile and redraws only those that change', async () => {
  await initApollo();
  save('0012');
  render(
    <>
      <Mark id="0012" />
      <Mark id="0044" />
    </>,
  );
  expect(screen.getByText('0012 true')).toBeTruthy();
  expect(screen.getByText('0044 false')).toBeTruthy();

  drawn.mockClear();
  act(() => void save('0012', '0044'));
  expect(screen.getByText('0044 true')).toBeTruthy();
  expect(drawn.mock.calls).toEqual([['0044']]);

  await act(() => forgetAnswers());
  expect(screen.getByText('0012 false')).toBeTruthy();
});

it('marks nothing for somebody who is signed out, whatever the cache still holds', async () => {
  await initApollo();
  save('0012');
  jest.mocked(keychain.useLoggedIn).mockReturnValue(false);
  render(<Mark id="0012" />);
  expect(screen.getByText('0012 false')).toBeTruthy();
});
