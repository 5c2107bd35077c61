import { useState } from 'react';
import { View } from 'react-native';
import { ErrorNotice } from '@/shared/ErrorNotice';
import { InfoBanner } from '@/shared/InfoBanner';
import { ListMessage } from '@/shared/ListMessage';
import { SkeletonPlaceholder } from '@/shared/SkeletonPlaceholder';
import { Text } from '@/shared/Text';
import { ZappelMoreInfoCard } from '@/shared/ZappelMoreInfoCard';
import type { Example } from '@/shared/Gallery';
import { Button, ErrorMessage, WarningBanner, ZappelCTACard } from '../SharedComponents';

const nothing = () => {};

const SlidingBanner = () => {
  const [isVisible, setVisible] = useState(true);
  return (
    <View style={{ width: '100%', gap: 8 }}>
      <InfoBanner visible={isVisible} onClosePressed={() => setVisible(false)}>
        <Text small>Sign in to see your tickets here</Text>
      </InfoBanner>
      <Button type="tertiary" text="Show it again" onPress={() => setVisible(true)} />
    </View>
  );
};

export const notices: Example[] = [
  {
    name: 'ErrorNotice',
    states: {
      'with a retry': <ErrorNotice error="server-down" retry={nothing} showRetryIcon />,
      'with a public code': <ErrorNotice error={{ code: 'bad-request', publicCode: 'T-1042' }} />,
      'without permission': <ErrorNotice error={{ code: 'no-location' }} retry={nothing} />,
      'without consent': <ErrorNotice error={{ code: 'no-location-consent' }} fullWidth />,
    },
  },
  {
    name: 'ErrorMessage',
    states: {
      'with a code': (
        <View style={{ width: '100%', height: 380 }}>
          <ErrorMessage
            title="Something went wrong"
            message="Start the app again."
            buttonText="Restart"
            errorCode="k3f9geh"
          />
        </View>
      ),
    },
  },
  { name: 'ZappelCTACard', states: { usual: <ZappelCTACard style={{ width: '100%' }} /> } },
  { name: 'ZappelMoreInfoCard', states: { usual: <ZappelMoreInfoCard style={{ width: '100%' }} /> } },
  {
    name: 'WarningBanner',
    states: {
      'with a link': (
        <WarningBanner
          titleText="Your profile isn't complete"
          bodyText="Add your name, so that we can put it on your tickets."
          linkText="Complete my profile"
          showIcon
        />
      ),
      bigger: (
        <WarningBanner
          biggerText
          titleText="Confirm your e-mail address"
          bodyText="We sent you a message with a link."
          ctaSubtitle="Nothing there?"
          ctaButtonText="Send it again"
          secondaryButtonText="Use another address"
        />
      ),
      'text alone': <WarningBanner bodyText="From Monday on, lines 4 and 9 start at the station." />,
    },
  },
  {
    name: 'InfoBanner',
    states: {
      'with a refresh': (
        <InfoBanner visible showRefresh onPress={nothing}>
          <Text small>These times may have changed. Refresh for the latest.</Text>
        </InfoBanner>
      ),
      refreshing: (
        <InfoBanner visible showRefresh loading>
          <Text small>These times may have changed. Refresh for the latest.</Text>
        </InfoBanner>
      ),
      'to be closed': <SlidingBanner />,
    },
  },
  {
    name: 'ListMessage',
    states: {
      'nothing found': (
        <View style={{ alignSelf: 'stretch' }}>
          <ListMessage
            message="No results found for 'Xylofoonstraat'"
            messageHighlight="Xylofoonstraat"
            messageHighlightStyle={{ fontWeight: 'bold' }}
            buttonTitle="Try again"
            onButtonPressed={nothing}
            secondaryButtonTitle="Something else"
            onSecondaryButtonPressed={nothing}
          />
        </View>
      ),
    },
  },
  {
    name: 'SkeletonPlaceholder',
    states: {
      'a list': (
        <View style={{ width: '100%' }}>
          <SkeletonPlaceholder>
            <View style={{ gap: 8 }}>
              <View style={{ height: 64, borderRadius: 8 }} />
              <View style={{ height: 64, borderRadius: 8 }} />
            </View>
          </SkeletonPlaceholder>
        </View>
      ),
    },
  },
];
