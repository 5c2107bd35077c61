import { useState } from 'react';
import { useTheme } from 'styled-components/native';
import { DEVELOPER_CODE_WORD } from '@/config/buildConfig';
import { Alert } from '@/shared/Alert';
import { TextInput } from '@/shared/TextInput';
import { isCodeWord } from './isCodeWord';

interface Props {
  visible: boolean;
  onAnswer: (isRight: boolean) => void;
}

export const NerdDialog = ({ visible, onAnswer }: Props) => {
  const [entered, setEntered] = useState('');
  return (
    <Alert
      visible={visible}
      title="Enable NERD mode"
      description="Want to enable NERD mode?"
      cancelButtonText="Cancel"
      cancelButtonOnPress={() => onAnswer(false)}
      actionButtonText="Start"
      actionButtonOnPress={() => onAnswer(isCodeWord(entered, DEVELOPER_CODE_WORD))}
    >
      <TextInput
        useDefaultStyle
        accessibilityLabel="Code word"
        autoCapitalize="none"
        autoCorrect={false}
        value={entered}
        onChangeText={setEntered}
        containerStyle={{ backgroundColor: useTheme().input.cardBackground }}
      />
    </Alert>
  );
};
