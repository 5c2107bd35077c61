import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { addCardListener, scanCard } from '@/device/cardReader';
import { Button } from '@/shared/Button';
import { SceneContainer } from '@/shared/SceneContainer';
import { Text } from '@/shared/Text';

/** For developers: the data read from a smart card. */
export const LinkSubscriptionNfcDebugScreen = () => {
  const [text, setText] = useState('');
  const [isReading, setReading] = useState(false);
  useEffect(
    () =>
      addCardListener(data => {
        setText(data?.ExtractedJson || 'no result from scan');
        setReading(false);
      }),
    [],
  );
  const start = () => {
    setText('');
    setReading(true);
    scanCard();
  };
  return (
    <SceneContainer style={{ padding: 24, gap: 16 }}>
      <Button text="Start scan" loading={isReading} onPress={start} style={{ width: '100%' }} />
      {text ? (
        <ScrollView style={{ width: '100%' }}>
          <Text selectable>{text}</Text>
        </ScrollView>
      ) : null}
    </SceneContainer>
  );
};
