import { useState } from 'react';
import { KeyboardAvoidingView, Platform, ScrollView, View } from 'react-native';
import styled from 'styled-components/native';
import { useUpdateProfileMutation, type ProfileResultQuery } from '@/backend/graphqlOperations';
import { dismissKeyboard } from '@/device/keyboard';
import { Button } from '@/shared/Button';
import { PlainCard } from '@/shared/Card';
import { DateInput } from '@/shared/DateInput';
import { ErrorNotice } from '@/shared/ErrorNotice';
import { InputLabel } from '@/shared/InputLabel';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { columnWidth } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { TextInput } from '@/shared/TextInput';
import { useNetworkInfo } from '@/shared/useNetworkInfo';
import { safeParseISO } from '@/utils/dateUtils';
import { t } from '@/utils/translate';
import { writeBirthday } from './birthday';
import { OfflineLine } from './OfflineLine';
import { findErrors, hasChanged, toInput, type PersonalData } from './profileInput';

interface Props {
  profile: NonNullable<ProfileResultQuery['profile']>;
  onSaved: () => void;
}

const Form = styled.View`
  width: 100%;
  max-width: ${columnWidth(16)}px;
  align-self: center;
  gap: 24px;
  padding: 24px 16px;
`;

const names = [
  { name: 'givenName', label: 'first_name_label', hint: 'first_name_placeholder', fill: 'given-name' },
  { name: 'familyName', label: 'last_name_label', hint: 'last_name_placeholder', fill: 'family-name' },
] as const;

/** The form for personal data. Typed text is kept after a failed attempt and when the profile is refetched. */
export const ProfileForm = ({ profile: { person, email }, onSaved }: Props) => {
  const { isConnected } = useNetworkInfo();
  const [known] = useState<PersonalData>(person ?? {});
  const [held, setHeld] = useState(known);
  const [errors, setErrors] = useState<ReturnType<typeof findErrors>>({});
  const [update, { loading, error }] = useUpdateProfileMutation();

  const save = async () => {
    dismissKeyboard();
    const found = findErrors(known, held);
    setErrors(found);
    if (found.givenName || found.familyName) return;
    try {
      await update({ variables: { input: toInput(known, held) } });
    } catch {
      // The form shows the error.
      return;
    }
    onSaved();
  };

  return (
    <NonCenteredSceneContainer>
      {!isConnected && <OfflineLine />}
      <KeyboardAvoidingView style={{ flex: 1 }} behavior={Platform.OS === 'ios' ? 'padding' : undefined}>
        <ScrollView keyboardShouldPersistTaps="handled">
          <Form>
            {error && (
              <PlainCard>
                <ErrorNotice error="unknown" />
              </PlainCard>
            )}
            {names.map(({ name, label, hint, fill }) => (
              <View key={name}>
                <InputLabel label={t(label)} />
                <TextInput
                  useDefaultStyle
                  accessibilityLabel={t(label)}
                  placeholder={t(hint)}
                  autoComplete={fill}
                  error={Boolean(errors[name])}
                  value={held[name] ?? ''}
                  onChangeText={text => setHeld({ ...held, [name]: text })}
                />
                {errors[name] && (
                  <Text small color="font.redColor" accessibilityLiveRegion="polite" style={{ marginTop: 6 }}>
                    {t(errors[name])}
                  </Text>
                )}
              </View>
            ))}
            {email ? (
              <View>
                <InputLabel label={t('email_label')} />
                <TextInput
                  useDefaultStyle
                  accessibilityLabel={t('email_label')}
                  editable={false}
                  value={email}
                  // Read-only.
                  containerStyle={{
                    opacity: 1,
                    paddingHorizontal: 0,
                    paddingVertical: 4,
                    backgroundColor: 'transparent',
                  }}
                />
                <Text small light style={{ marginTop: 6 }}>
                  {t('email_explanation')}
                </Text>
              </View>
            ) : null}
            <View>
              <InputLabel label={t('birth_date_label')} />
              <DateInput
                date={safeParseISO(held.birthday)}
                onDateChange={date => setHeld({ ...held, birthday: writeBirthday(date) })}
              />
            </View>
            <Button
              text={t('save')}
              loading={loading}
              disabled={!hasChanged(known, held)}
              onPress={() => void save()}
            />
          </Form>
        </ScrollView>
      </KeyboardAvoidingView>
    </NonCenteredSceneContainer>
  );
};
