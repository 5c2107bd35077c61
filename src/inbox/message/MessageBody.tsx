import { MessageView } from '@ua/react-native-airship';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorNotice } from '@/shared/ErrorNotice';
import { LoadingIndicator } from '@/shared/LoadingIndicator';
import { isIOS } from '@/store/deviceInfo';
import type { MessageBodyProps } from './messageBodyProps';

const styles = StyleSheet.create({ page: { flex: 1, alignSelf: 'stretch' } });

/** Uses the push service's own view. */
export const MessageBody = ({ id, onClose }: MessageBodyProps) => {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  if (state === 'failed') return <ErrorNotice flexible error="unknown" retry={() => setState('loading')} />;
  return (
    <View style={styles.page}>
      <MessageView
        messageId={id}
        style={styles.page}
        onLoadFinished={() => setState('shown')}
        onLoadError={() => setState('failed')}
        // On Android the button in the header closes the message.
        onClose={isIOS() ? onClose : undefined}
      />
      {state === 'loading' && <LoadingIndicator style={StyleSheet.absoluteFill} />}
    </View>
  );
};
