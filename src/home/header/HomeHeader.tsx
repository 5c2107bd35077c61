import { StyleSheet, View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { useLoggedIn } from '@/account/keychain';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { HeaderPicture } from '@/shared/HeaderPicture';
import { memoised } from '@/shared/memoised';
import { Pencil, User } from '@/shared/homeIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { notchSize } from '@/shared/sizes';
import { Text } from '@/shared/Text';
import { getCurrentHourInBelgium } from '@/utils/dateUtils';
import { t } from '@/utils/translate';
import { useHomeFrame } from '../content/WidgetColumns';
import { greetingAt } from './greeting';
import { NotLoggedInBanner } from './NotLoggedInBanner';

interface Props {
  editButtonEnabled: boolean;
  /** Called by the edit button if nobody is signed in. */
  onLogin: () => void;
}

const Ground = styled.View`
  padding-top: ${notchSize}px;
  background-color: ${({ theme }) => theme.coloredHeader.background};
`;

const Row = styled.View`
  flex-flow: row wrap;
  align-items: center;
  justify-content: space-between;
  gap: 8px 16px;
  padding: 16px;
`;

const Edit = styled(SafeTouchable)`
  flex-direction: row;
  align-items: center;
  gap: 8px;
`;

/** The greeting and the edit button. */
export const HomeHeader = memoised(({ editButtonEnabled, onLogin }: Props) => {
  const { font } = useTheme();
  const navigate = useNavigate();
  const frame = useHomeFrame();
  const isLoggedIn = useLoggedIn();
  const greeting = t(greetingAt(getCurrentHourInBelgium()));
  const Icon = isLoggedIn ? Pencil : User;
  const action = t(isLoggedIn ? 'edit_favorite_stops_button' : 'login_link');
  return (
    <View>
      <Ground>
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <HeaderPicture />
        </View>
        <Row style={frame}>
          <Text XL bold accessibilityRole="header" aria-level={1}>
            {greeting}
          </Text>
          <Edit
            accessibilityRole="button"
            accessibilityLabel={isLoggedIn ? t('acc_edit') : action}
            accessibilityHint={isLoggedIn ? t('acc_edit_homescreen_hint') : undefined}
            disabled={!editButtonEnabled}
            hitSlop={12}
            onPress={() => (isLoggedIn ? navigate(Screens.EDIT_HOMESCREEN) : onLogin())}
            style={!editButtonEnabled && { opacity: 0.5 }}
          >
            <Icon large allowScaling tintColor={font.defaultColor} />
            <Text bold>{action}</Text>
          </Edit>
        </Row>
      </Ground>
      <View style={frame}>
        <NotLoggedInBanner />
      </View>
    </View>
  );
});
HomeHeader.displayName = 'HomeHeader';
