import { View } from 'react-native';
import { useProfile } from '@/profile/useProfile';
import { Button } from '@/shared/Button';
import { Text } from '@/shared/Text';
import { useAppSelector } from '@/store/hooks';
import { useTolviaDebugMode } from '@/store/useTolviaDebugMode';
import { useTolvia } from '../TolviaContext';
import { resetTolviaSdk } from '../sdk/TolviaSDK';
import { isTolviaEnabled } from '../isTolviaEnabled';

const yesOrNo = (value: boolean) => (value ? 'YES' : 'NO');

const Panel = () => {
  const tolvia = useTolvia();
  const profile = useProfile({ fetchPolicy: 'cache-only' }).data?.profile;
  const { error } = tolvia;
  const rows: [label: string, value?: string | number][] = [
    ['isInitialized:', yesOrNo(tolvia.isInitialized)],
    ['Profile wallet id (profile):', profile?.galtiroWalletId || 'null'],
    ['Cached wallet id (mmkv):', tolvia.walletId || 'null'],
    ['tolviaSDKEnvironment:', tolvia.tolviaSDKEnvironment],
    ['isActivatingContract:', yesOrNo(tolvia.isActivatingContract)],
    ['isInstalling:', yesOrNo(tolvia.isInstalling)],
    ['isConnecting:', yesOrNo(tolvia.isConnecting)],
    ['isRefreshing:', yesOrNo(tolvia.isRefreshing)],
    ['buyableProducts:', tolvia.buyableProducts.length],
    ['boughtTickets:', tolvia.boughtTickets.length],
    ['activeTickets:', tolvia.activeTickets.length],
  ];
  const buttons: [text: string, action: () => unknown][] = [
    ['INSTALL SDK', tolvia.init],
    ['REFRESH DATA', tolvia.refresh],
    ['RECONNECT USER', tolvia.reconnect],
    ['RESET SDK', resetTolviaSdk],
  ];
  const red = error ? 'font.redColor' : undefined;
  return (
    <View style={{ opacity: 0.5, padding: 24, gap: 8 }}>
      <Text bold>Tolvia Debug Info:</Text>
      {rows.map(([label, value]) => (
        <View key={label} style={{ flexDirection: 'row', justifyContent: 'space-between', gap: 8 }}>
          <Text medium>{label}</Text>
          <Text style={{ flexShrink: 1 }}>{value}</Text>
        </View>
      ))}
      <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
        <Text medium color={red}>
          error:
        </Text>
        {!error && <Text>None</Text>}
      </View>
      {error && <Text color={red}>{error}</Text>}
      {buttons.map(([text, action]) => (
        <Button key={text} type="secondary" text={text} onPress={() => void action()} />
      ))}
    </View>
  );
};

/** For developers: the state of the joint ticket, with buttons for each step. */
export const TolviaDebugView = () => {
  const [isDebugged] = useTolviaDebugMode();
  const isEnabled = useAppSelector(isTolviaEnabled);
  return isDebugged && isEnabled && <Panel />;
};
