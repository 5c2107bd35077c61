import { useState } from 'react';
import { format } from '@/utils/dateUtils';
import type { Example } from '@/shared/Gallery';
import { Button, DateInput, DatePicker, DateTimePicker } from '../SharedComponents';

const WheelExample = ({ mode }: { mode: 'date' | 'datetime' }) => {
  const [date, setDate] = useState(() => new Date());
  return <DatePicker mode={mode} date={date} onDateChange={setDate} />;
};

const FieldExample = () => {
  const [date, setDate] = useState<Date>();
  return <DateInput date={date} onDateChange={setDate} style={{ width: '100%' }} />;
};

const MomentExample = () => {
  const [isOpen, setOpen] = useState(false);
  const [date, setDate] = useState(() => new Date());
  return (
    <>
      <Button type="secondary" text={format(date, 'HH:mm')} onPress={() => setOpen(true)} />
      <DateTimePicker
        showTimestampChoiceTabs
        visible={isOpen}
        initialDate={date}
        onHide={() => setOpen(false)}
        onConfirm={picked => {
          setDate(picked);
          setOpen(false);
        }}
      />
    </>
  );
};

export const pickers: Example[] = [
  {
    name: 'DatePicker',
    states: { 'date and time': <WheelExample mode="datetime" />, 'a date': <WheelExample mode="date" /> },
  },
  {
    name: 'DateInput',
    states: {
      usual: <FieldExample />,
      wrong: <DateInput error date={new Date(0)} onDateChange={() => undefined} style={{ width: '100%' }} />,
    },
  },
  { name: 'DateTimePicker', states: { 'with tabs': <MomentExample /> } },
];
