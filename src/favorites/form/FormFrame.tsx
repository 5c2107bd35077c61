import { useState, type ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { Alert } from '@/shared/Alert';
import { Button } from '@/shared/Button';
import { TrashRed } from '@/shared/moreIcons';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { columnWith, isMagnified } from '@/shared/styleUtil';
import { t, type TextKey } from '@/utils/translate';
import type { FormSubmit } from './useFormSubmit';

interface Props {
  children: ReactNode;
  canSave: boolean;
  saving: FormSubmit;
  /** Undefined for a new favorite. */
  deleting?: FormSubmit;
  texts: Record<'confirmTitle' | 'confirmMessage' | 'saveFailed' | 'deleteFailed', TextKey>;
}

const SIDE = 16;
const BELOW_BUTTONS = 36;
const content = { ...columnWith(SIDE), padding: SIDE };
const buttons = { ...columnWith(SIDE), paddingHorizontal: SIDE, gap: 8 };

/** Above the lower end of the form; below the form on a magnified page, which is too low for that. */
const Buttons = styled.View`
  ${isMagnified ? '' : 'position: absolute; bottom: 0; left: 0; right: 0;'}
  padding: 8px 0 ${isMagnified ? 8 : BELOW_BUTTONS}px;
  background-color: ${({ theme }) => theme.screen.background};
`;

interface FailureProps {
  attempt: FormSubmit;
  message: TextKey;
}

const Failure = ({ attempt, message }: FailureProps) => (
  <Alert
    visible={attempt.hasFailed}
    title={t('error_title')}
    description={t(message)}
    cancelButtonText={t('cancel')}
    cancelButtonOnPress={attempt.dismiss}
    actionButtonText={t('try_again')}
    actionButtonOnPress={() => void attempt.start()}
  />
);

/** The frame of both forms, with the buttons to save and delete and their dialogs. */
export const FormFrame = ({ children, canSave, saving, deleting, texts }: Props) => {
  const theme = useTheme();
  const [isAsking, setAsking] = useState(false);
  const stopAsking = () => setAsking(false);
  const [buttonsHeight, setButtonsHeight] = useState(0);
  return (
    <NonCenteredSceneContainer>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[content, { paddingBottom: buttonsHeight + SIDE }]}
      >
        {children}
      </ScrollView>
      <Buttons onLayout={({ nativeEvent }) => setButtonsHeight(nativeEvent.layout.height)}>
        <View style={buttons}>
          {deleting && (
            <Button
              type="destructive"
              text={t('delete_favorite_confirm')}
              icon={<TrashRed tintColor={theme.button.destructive.text} />}
              disabled={saving.isRunning}
              loading={deleting.isRunning}
              onPress={() => setAsking(true)}
            />
          )}
          <Button
            text={t('edit_favorites_save_button')}
            disabled={!canSave || deleting?.isRunning}
            loading={saving.isRunning}
            onPress={() => void saving.start()}
          />
        </View>
      </Buttons>
      <Failure attempt={saving} message={texts.saveFailed} />
      {deleting && (
        <>
          <Alert
            visible={isAsking}
            title={t(texts.confirmTitle)}
            description={t(texts.confirmMessage)}
            cancelButtonText={t('cancel')}
            cancelButtonOnPress={stopAsking}
            actionButtonText={t('delete_favorite_confirm')}
            actionButtonOnPress={() => {
              stopAsking();
              void deleting.start();
            }}
          />
          <Failure attempt={deleting} message={texts.deleteFailed} />
        </>
      )}
    </NonCenteredSceneContainer>
  );
};
