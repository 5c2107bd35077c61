import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { useTheme } from 'styled-components/native';
import { SENTRY_DSN } from '@/config/buildConfig';
import type { Feedback } from '@/device/feedback';
import { Button } from '@/shared/Button';
import { Dialog } from '@/shared/Dialog';
import { DialogTitle } from '@/shared/DialogTitle';
import { InputLabel } from '@/shared/InputLabel';
import { TabSwitch } from '@/shared/TabSwitch';
import { Text } from '@/shared/Text';
import { TextInput } from '@/shared/TextInput';
import { offerForm } from '@/telemetry/bugReporter';
import { t } from '@/utils/translate';
import { useSending } from './form/useSending';

/** The service's limit. */
const MAX_LENGTH = 4000;

const Form = () => {
  const { input } = useTheme();
  const [isOpen, setOpen] = useState(false);
  const [kind, setKind] = useState<Feedback['kind']>('bug');
  const [message, setMessage] = useState('');
  const { step, fault, send, begin } = useSending();

  const open = useEffectEvent(() => {
    // After a failure the text stays.
    if (step === 'sent') setMessage('');
    if (step !== 'sending') begin();
    setOpen(true);
  });
  useEffect(() => offerForm(() => open()), []);
  const close = () => setOpen(false);

  const isSent = step === 'sent';
  return (
    <Dialog forceVisible visible={isOpen} onDialogClose={close}>
      <Dialog.Header>
        <DialogTitle>{t('feedback_cta')}</DialogTitle>
      </Dialog.Header>
      <Dialog.Content>
        {isSent ? (
          <Text light accessibilityRole="alert" style={{ padding: 16 }}>
            {t('feedback_thanks')}
          </Text>
        ) : (
          <View style={{ padding: 16, gap: 16 }}>
            <View style={{ marginHorizontal: -24 }}>
              <TabSwitch
                tabs={[
                  { id: 'bug', title: t('feedback_bug') },
                  { id: 'feedback', title: t('feedback_idea') },
                ]}
                selected={kind}
                onSelect={setKind}
              />
            </View>
            <View>
              <InputLabel label={t('feedback_message')} />
              <TextInput
                useDefaultStyle
                multiline
                accessibilityLabel={t('feedback_message')}
                maxLength={MAX_LENGTH}
                value={message}
                onChangeText={setMessage}
                containerStyle={{ backgroundColor: input.cardBackground }}
                inputStyle={{ height: 120, textAlignVertical: 'top' }}
              />
            </View>
            {fault && (
              <Text color="font.redColor" accessibilityRole="alert">
                {t(fault)}
              </Text>
            )}
          </View>
        )}
      </Dialog.Content>
      <Dialog.Footer>
        <View style={{ padding: 16, paddingTop: 0 }}>
          {isSent ? (
            <Button wide text={t('ok')} onPress={close} />
          ) : (
            <Button
              wide
              text={t('send_sms_text')}
              disabled={!message.trim()}
              loading={step === 'sending'}
              onPress={() => void send(kind, message)}
            />
          )}
        </View>
      </Dialog.Footer>
    </Dialog>
  );
};

/** The form for bug reports and feedback. Without a crash reporting service the website's form is used. */
export const FeedbackForm = () => (SENTRY_DSN ? <Form /> : null);
