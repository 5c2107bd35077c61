import { useState } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { Alert } from '@/shared/Alert';
import { DatePicker } from '@/shared/DatePicker';
import { Calendar, Close } from '@/shared/icons';
import { SafeTouchable, type SafeTouchableProps } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { format } from '@/utils/dateUtils';
import { t } from '@/utils/translate';

interface Props extends SafeTouchableProps {
  date?: Date;
  /** The initial date of the picker while no date is set. */
  defaultDate?: Date;
  minDate?: Date;
  maxDate?: Date;
  onClear: () => void;
  onDateChange: (date: Date) => void;
}

const Field = styled(SafeTouchable)`
  height: 56px;
  padding: 8px 48px 8px 16px;
  border-radius: 8px;
  flex-direction: row;
  align-items: center;
  background-color: ${({ theme }) => theme.input.background};
`;

const Sign = styled.View`
  position: absolute;
  top: 0;
  right: 16px;
  height: 56px;
  justify-content: center;
`;

/** A date field that can be cleared. */
export const DateFilter = ({
  date,
  defaultDate,
  minDate,
  maxDate,
  onClear,
  onDateChange,
  ...touchable
}: Props) => {
  const [isOpen, setOpen] = useState(false);
  const [wheel, setWheel] = useState(() => date ?? defaultDate ?? new Date());
  const text = date ? format(date, 'dd/MM/yyyy') : 'dd/mm/yyyy';

  const clear = () => {
    setWheel(defaultDate ?? new Date());
    onClear();
  };
  const confirm = () => {
    onDateChange(wheel);
    setOpen(false);
  };

  return (
    <View style={{ marginBottom: 16 }}>
      <Field
        accessible
        accessibilityRole="button"
        accessibilityLabel={`${t('acc_date_input')} ${text}`}
        {...touchable}
        onPress={() => setOpen(true)}
      >
        <Text color={date ? 'input.text' : 'input.placeholder'}>{text}</Text>
      </Field>
      {/* Beside the field instead of inside, since nested buttons can't be reached by keyboard. */}
      <Sign pointerEvents={date ? 'box-none' : 'none'}>
        {date ? (
          <Close
            large
            accessible
            accessibilityRole="button"
            accessibilityLabel={`${t('delete_favorite_confirm')}: ${text}`}
            onPress={clear}
          />
        ) : (
          <Calendar style={{ width: 20, height: 20 }} />
        )}
      </Sign>
      <Alert
        visible={isOpen}
        cancelButtonText={t('cancel')}
        cancelButtonOnPress={() => setOpen(false)}
        actionButtonText={t('confirm')}
        actionButtonOnPress={confirm}
      >
        <View style={{ alignItems: 'center' }}>
          <DatePicker
            mode="date"
            date={wheel}
            onDateChange={setWheel}
            minimumDate={minDate}
            maximumDate={maxDate}
          />
        </View>
      </Alert>
    </View>
  );
};
