import { useState } from 'react';
import { View } from 'react-native';
import { Alert } from '@/shared/Alert';
import { asOneElement } from '@/shared/accessibilityProps';
import { Markdown } from '@/shared/Markdown';
import { plainText } from '@/shared/plainText';
import { SAMPLE_STOP } from '@/signs/sampleStop';
import { StopIcon } from '@/signs/StopIcon';
import { t } from '@/utils/translate';

const Kind = ({ content }: { content: string }) => (
  <View {...asOneElement(plainText(content))} style={{ flexDirection: 'row', gap: 8 }}>
    <StopIcon large stop={SAMPLE_STOP} />
    <View style={{ flex: 1 }}>
      <Markdown content={content} paragraphMargin={0} />
    </View>
  </View>
);

/**
 * Explains the difference between replacement and temporary stops. Render `explanation` once, and call `explain` to
 * open it.
 */
export const useExplanation = () => {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const explanation = (
    <Alert
      visible={isOpen}
      title={t('replacement_and_temporary_stop_modal_title')}
      actionButtonText={t('replacement_and_temporary_stop_modal_button')}
      actionButtonOnPress={close}
      cancelButtonOnPress={close}
    >
      <View style={{ gap: 8 }}>
        <Kind content={t('replacement_and_temporary_stop_modal_replacement_content')} />
        <Kind content={t('replacement_and_temporary_stop_modal_temporary_content')} />
      </View>
    </Alert>
  );
  return { explanation, explain: () => setOpen(true) };
};
