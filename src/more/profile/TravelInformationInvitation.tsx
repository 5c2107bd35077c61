import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { useLogin } from '@/account/useLogin';
import { Button } from '@/shared/Button';
import { Markdown } from '@/shared/Markdown';
import { PersonalisedNotifications } from '@/shared/moreIcons';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { columnWidth } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { Foot } from './Foot';

const Header = styled.View`
  height: 200px;
  align-items: center;
  justify-content: center;
  gap: 16px;
`;

const Words = styled.View`
  width: 100%;
  max-width: ${columnWidth(24)}px;
  align-self: center;
  padding: 0 24px 24px;
`;

/** Shown without a login: explains notifications about one's own lines and stops. */
export const TravelInformationInvitation = () => {
  const { login, loading, isNewAccount } = useLogin();
  return (
    <NonCenteredSceneContainer subtle>
      <ScrollView>
        <Header>
          <PersonalisedNotifications style={{ width: 100, height: 100 }} />
          <Text large medium>
            {t('not_logged_in')}
          </Text>
        </Header>
        <Words>
          <Markdown content={t('personal_travel_information_not_logged_in')} />
        </Words>
      </ScrollView>
      <Foot>
        <Button
          text={t('new_account_button')}
          loading={loading && isNewAccount}
          disabled={loading}
          onPress={() => void login({ isSignup: true })}
        />
        <Button
          type="secondary"
          text={t('sign_in_button')}
          loading={loading && !isNewAccount}
          disabled={loading}
          onPress={() => void login()}
        />
      </Foot>
    </NonCenteredSceneContainer>
  );
};
