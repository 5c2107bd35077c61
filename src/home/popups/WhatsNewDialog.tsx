import { useEffect, useEffectEvent, useImperativeHandle, useState, type Ref } from 'react';
import { Image } from 'react-native';
import styled from 'styled-components/native';
import { appVersion } from '@/config/appVersion';
import { getWhatsNewChangelog, withScheme, type WhatsNewChangelog } from '@/content/contentfulApi';
import { Button } from '@/shared/Button';
import { Dialog } from '@/shared/Dialog';
import { Band } from '@/shared/dialogParts';
import { Markdown } from '@/shared/Markdown';
import { openLink } from '@/shared/openInAppBrowser';
import { Text } from '@/shared/Text';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getWhatsNewSeen, whatsNewActions } from '@/store/whatsNew';
import { logEvent } from '@/telemetry/analytics';
import { createLogger } from '@/utils/logger';
import { getPropertyForLanguage } from '@/utils/translate';
import { wait } from '@/utils/wait';
import { isWhatsNewDue } from './isWhatsNewDue';

const logger = createLogger('WhatsNewDialog');

/** In milliseconds, until the dialog has closed. */
const OPEN_AFTER = 300;

export interface WhatsNewHandle {
  showWhatsNew: () => void;
}

interface Props {
  ref: Ref<WhatsNewHandle>;
  onWhatsNewAvailable: () => void;
  onWhatsNewDone: () => void;
}

const Title = styled(Text)`
  margin: 20px 56px 0 16px;
`;

const Body = styled.View`
  padding: 12px 16px 16px;
`;

const Action = styled.View`
  padding: 0 16px 16px;
`;

/** The news about the current version, from the content service. */
export const WhatsNewDialog = ({ ref, onWhatsNewAvailable, onWhatsNewDone }: Props) => {
  const dispatch = useAppDispatch();
  const seen = useAppSelector(getWhatsNewSeen);
  const [changelog, setChangelog] = useState<WhatsNewChangelog>();
  const [isVisible, setVisible] = useState(false);
  const changelogVersion = changelog?.version ?? 0;
  const isDue = Boolean(changelog) && isWhatsNewDue(appVersion, changelogVersion, seen);

  useEffect(() => {
    getWhatsNewChangelog(appVersion).then(setChangelog, () => undefined);
  }, []);

  const announce = useEffectEvent(onWhatsNewAvailable);
  useEffect(() => {
    if (isDue) announce();
  }, [isDue]);

  useImperativeHandle(ref, () => ({
    showWhatsNew: () => {
      setVisible(true);
      void logEvent('SCREEN_WHATSNEW', { appVersion, changelogVersion });
    },
  }));

  const close = () => {
    dispatch(whatsNewActions.setWhatsNewSeen({ appVersion, changelogVersion }));
    setVisible(false);
    onWhatsNewDone();
  };

  const press = () => {
    close();
    const link = changelog?.buttonDeeplink;
    if (!link) return;
    wait(OPEN_AFTER)
      .then(() => openLink(link))
      .catch(error => logger.error('The link could not be opened', error));
  };

  const { imageUrl, title, description, button } = changelog ?? {};
  return (
    <Dialog
      visible={isVisible}
      allowHeaderBehindClose
      backdropClose={Boolean(imageUrl)}
      onDialogClose={close}
    >
      <Dialog.Header>
        {imageUrl && (
          <Band height={175} color="transparent">
            <Image
              source={{ uri: withScheme(imageUrl) }}
              resizeMode="cover"
              style={{ width: '100%', height: '100%' }}
            />
          </Band>
        )}
        <Title XL bold accessibilityRole="header">
          {getPropertyForLanguage(title)}
        </Title>
      </Dialog.Header>
      <Dialog.Content>
        <Body>
          <Markdown content={getPropertyForLanguage(description)} />
        </Body>
      </Dialog.Content>
      {button && (
        <Dialog.Footer>
          <Action>
            <Button text={getPropertyForLanguage(button)} onPress={press} />
          </Action>
        </Dialog.Footer>
      )}
    </Dialog>
  );
};
