import { useState } from 'react';
import { getConfigType, getConfigTypes, setConfigType } from '@/config/remoteConfig';
import { restart } from '@/device/updates';
import { Button } from '@/shared/Button';
import { Text } from '@/shared/Text';
import { TextInput } from '@/shared/TextInput';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { preferencesActions, preferencesSelectors } from '@/store/preferences';
import { wait } from '@/utils/wait';
import { BackendStatus } from './developer/BackendStatus';
import { environmentsFor, letterFor, type Environment } from './developer/environments';
import { ListGroup } from './settings/ListGroup';
import { ListItem } from './settings/ListItem';
import { SettingsPage } from './settings/SettingsPage';
import { Note, Subtitle } from './settings/SettingsTexts';
import { SettingsSwitch } from '@/shared/SettingsSwitch';

const STAGING_NOTE =
  'Opmerking: Gebruik staging om de BFF net voor een productie swap te testen. Deze werkt enkel wanneer de RC op PRD of BETA staat (om zo beta en productie gedrag te testen).';

/** For developers: selects the remote configuration and the backend. */
export const ChooseRemoteConfigScreen = () => {
  const dispatch = useAppDispatch();
  const letter = useAppSelector(preferencesSelectors.getBackendForFrontendEnv);
  const localAddress = useAppSelector(preferencesSelectors.getLocalBackendIP);
  const [type, setType] = useState(getConfigType);
  const [showsOnboarding, setShowsOnboarding] = useState(false);
  const [hasChanged, setChanged] = useState(false);
  const environments = environmentsFor(type);

  const chooseLetter = (next: Environment) => {
    dispatch(preferencesActions.setBackendForFrontendEnv(next));
    setChanged(true);
  };
  const chooseType = (next: string) => {
    setType(next);
    void setConfigType(next);
    chooseLetter(letterFor(next, letter));
  };
  const restartApp = async () => {
    if (showsOnboarding) {
      dispatch(preferencesActions.setAppTourCompleted(false));
      await wait(500);
    }
    await restart();
  };

  return (
    <SettingsPage>
      <ListGroup style={{ marginBottom: 24 }}>
        <ListItem
          text="Show onboarding after restart"
          renderCustom={() => <SettingsSwitch value={showsOnboarding} onValueChange={setShowsOnboarding} />}
          showBottomSeparator={false}
          accessibilityRole="switch"
          accessibilityState={{ checked: showsOnboarding }}
          onPress={() => setShowsOnboarding(!showsOnboarding)}
        />
      </ListGroup>
      <Subtitle>Remote config</Subtitle>
      <ListGroup style={{ marginBottom: 24 }}>
        {getConfigTypes().map((name, index, all) => (
          <ListItem
            key={name}
            text={name}
            boldText={name === type}
            accessibilityState={{ selected: name === type }}
            showBottomSeparator={index < all.length - 1}
            onPress={() => chooseType(name)}
          />
        ))}
      </ListGroup>
      <Subtitle>Mobile Backend</Subtitle>
      <Note style={{ paddingTop: 0, paddingBottom: 8 }}>{STAGING_NOTE}</Note>
      <ListGroup>
        {environments.map(({ name, letter: own }, index) => (
          <ListItem
            key={name}
            text={name}
            boldText={own === letter}
            accessibilityState={{ selected: own === letter }}
            showBottomSeparator={index < environments.length - 1}
            onPress={() => chooseLetter(own)}
          />
        ))}
      </ListGroup>
      {letter === 'L' && (
        <TextInput
          useDefaultStyle
          accessibilityLabel="Address of the local backend"
          placeholder="http://{YOUR_IP_HERE}:3800"
          autoCapitalize="none"
          autoCorrect={false}
          value={localAddress}
          onChangeText={text => dispatch(preferencesActions.setLocalBackendIP(text))}
          containerStyle={{ margin: 16 }}
        />
      )}
      {hasChanged && (
        <>
          <Text color="font.redColor" style={{ margin: 16 }}>
            Restart the app for changes to take effect.
          </Text>
          <Button text="Restart app" style={{ marginHorizontal: 16 }} onPress={() => void restartApp()} />
        </>
      )}
      {/* The key refreshes the status, since another configuration may use another address. */}
      <BackendStatus key={`${letter} ${type}`} letter={letter} />
    </SettingsPage>
  );
};
