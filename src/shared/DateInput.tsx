import { useEffect, useEffectEvent, useState } from 'react';
import styled from 'styled-components/native';
import { format } from '@/utils/dateUtils';
import { t } from '@/utils/translate';
import { Button } from './Button';
import { DatePicker } from './DatePicker';
import { Dialog } from './Dialog';
import { Calendar } from './icons';
import { SafeTouchable, type SafeTouchableProps } from './SafeTouchable';
import { Text } from './Text';

interface Props extends Omit<SafeTouchableProps, 'onFocus'> {
  date?: Date;
  onDateChange: (date: Date) => void;
  error?: boolean;
  /** Called each time the dialog opens. */
  onFocus?: () => void;
}

const Field = styled(SafeTouchable)`
  min-height: 56px;
  padding: 0 16px;
  border-radius: 8px;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: 8px;
  background-color: ${({ theme }) => theme.input.background};
`;

const Body = styled.View`
  align-items: center;
  padding: 48px 16px 16px;
`;

const Foot = styled.View`
  padding: 0 16px 16px;
`;

/** The initial date of the picker: most birth dates are far from today. */
const anyBirthDate = new Date('2000-01-01');

/** A form field for a date. */
export const DateInput = ({ date, onDateChange, error = false, onFocus, ...touchable }: Props) => {
  const [isOpen, setOpen] = useState(false);
  const [pending, setPending] = useState(date ?? anyBirthDate);
  const [today] = useState(() => new Date());

  const opened = useEffectEvent(() => onFocus?.());
  useEffect(() => {
    if (isOpen) opened();
  }, [isOpen]);

  const text = date ? format(date, 'dd/MM/yyyy') : t('birth_date_placeholder');
  const usualColor = date ? 'input.text' : 'input.placeholder';
  const open = () => {
    // `date` may have changed, for example when the profile was loaded.
    setPending(date ?? anyBirthDate);
    setOpen(true);
  };
  const confirm = () => {
    onDateChange(pending);
    setOpen(false);
  };

  return (
    <>
      <Field
        accessibilityRole="button"
        accessibilityLabel={`${t('acc_date_input')} ${text}`}
        {...touchable}
        onPress={open}
      >
        <Text large bold color={error ? 'font.redColor' : usualColor}>
          {text}
        </Text>
        <Calendar style={{ width: 20, height: 20 }} />
      </Field>
      <Dialog visible={isOpen} onDialogClose={() => setOpen(false)}>
        <Dialog.Content>
          <Body>
            <DatePicker mode="date" date={pending} onDateChange={setPending} maximumDate={today} />
          </Body>
        </Dialog.Content>
        <Dialog.Footer>
          <Foot>
            <Button text={t('confirm')} onPress={confirm} />
          </Foot>
        </Dialog.Footer>
      </Dialog>
    </>
  );
};
