import { logout } from '@/account/accountApi';
import { useAuth0Id } from '@/account/keychain';
import { useLogin } from '@/account/useLogin';
import { Button } from '@/shared/Button';
import type { Example } from '@/shared/Gallery';
import { Text } from '@/shared/Text';

const Account = () => {
  const auth0Id = useAuth0Id();
  const { login, loading } = useLogin();
  return auth0Id ? (
    <>
      <Text>{`Signed in as ${auth0Id}`}</Text>
      <Button text="Sign out" onPress={() => void logout('USER_TRIGGERED')} />
    </>
  ) : (
    <>
      <Text>Signed out</Text>
      <Button text="Sign in" loading={loading} onPress={() => void login()} />
    </>
  );
};

export const accountExamples: Example[] = [{ name: 'Account', states: { 'of this browser': <Account /> } }];
