import { useContext, type ComponentProps } from 'react';
import { View } from 'react-native';
import { useTheme } from 'styled-components/native';
import { useLogin } from '@/account/useLogin';
import { useNavigate } from '@/navigation/navigation';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { ListMessage } from '@/shared/ListMessage';
import { User } from '@/shared/moreIcons';
import { getSwitchOffset } from '@/shared/sizes';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { showNearbyStops } from './lists/addFavorite';

interface Props {
  /** The list has its own screen. */
  separateScreen?: boolean;
  /** On the home screen, where widgets have their own margins. */
  inWidget?: boolean;
}

const marginsOf = ({ separateScreen, inWidget }: Props) => {
  if (inWidget) return undefined;
  return separateScreen
    ? { marginHorizontal: 16, marginTop: 16 }
    : { marginHorizontal: 24, marginTop: getSwitchOffset() + 12 };
};

const SignIn = ({
  separateScreen,
  inWidget,
  onPress,
  ...message
}: Props & { onPress?: () => void } & ComponentProps<typeof ListMessage>) => {
  const theme = useTheme();
  const { login } = useLogin();
  return (
    <View style={marginsOf({ separateScreen, inWidget })}>
      <ListMessage
        {...message}
        buttonIcon={<User large tintColor={theme.button.primary.text} />}
        buttonTitle={t('sign_in_button')}
        onButtonPressed={() => {
          onPress?.();
          void login();
        }}
      />
    </View>
  );
};

export const NotSignedInStops = (props: Props) => {
  const navigate = useNavigate();
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  return (
    <SignIn
      {...props}
      message={t('no_login_description')}
      onPress={() => void logEvent('PRESS_LOGIN_VRDN_CARD')}
      secondaryButtonTitle={t('show_nearby_stops')}
      onSecondaryButtonPressed={() => showNearbyStops(navigate, screenReaderEnabled)}
    />
  );
};

export const NotSignedInLines = (props: Props) => (
  <SignIn
    {...props}
    message={t(props.inWidget ? 'widget_favorite_lines_login_description' : 'no_login_description_lines')}
  />
);

export const NotSignedInLocations = (props: Props) => (
  <SignIn {...props} message={t('widget_favorite_locations_login_description')} />
);

export const NotSignedInRoutes = (props: Props) => (
  <SignIn {...props} message={t('widget_favorite_routes_login_description')} />
);
