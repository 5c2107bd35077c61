import type { StyleProp, ViewStyle } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { Close } from '@/shared/icons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { inField } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import type { RouteplannerInputState } from '../types';

interface Props {
  placeholder: string;
  fieldState: RouteplannerInputState;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
  onClearPressed: () => void;
}

const Field = styled.View`
  flex-direction: row;
  align-items: center;
  height: 48px;
  padding-right: 16px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.input.background};
`;

const TextArea = styled(SafeTouchable)`
  flex: 1;
  height: 48px;
  padding: 0 8px 0 16px;
  justify-content: center;
  border-radius: 8px;
`;

const Clear = styled(SafeTouchable)`
  width: 24px;
  height: 24px;
  align-items: center;
  justify-content: center;
`;

const slop = 12;

/** One of the planner's fields. A press opens the search for a place. */
export const RouteplannerInput = ({ placeholder, fieldState, style, onPress, onClearPressed }: Props) => {
  const { input } = useTheme();
  const text = fieldState.isCurrentLocation ? t('current_location') : fieldState.textValue;
  return (
    <Field style={style}>
      <TextArea
        accessibilityRole="button"
        accessibilityLabel={text ? `${placeholder}: ${text}` : placeholder}
        activeOpacity={0.8}
        hitSlop={{ top: slop, bottom: slop, left: slop }}
        onPress={onPress}
      >
        <Text
          large
          light={!text}
          medium={Boolean(text)}
          {...inField}
          maxFontSizeMultiplier={1.75}
          style={{ color: text ? input.text : input.placeholder }}
        >
          {text || placeholder}
        </Text>
      </TextArea>
      {text ? (
        <Clear
          accessibilityRole="button"
          accessibilityLabel={t('acc_search_clear_label')}
          accessibilityHint={t('acc_search_clear_hint')}
          hitSlop={slop}
          onPress={onClearPressed}
        >
          <Close large />
        </Clear>
      ) : null}
    </Field>
  );
};
