import { useMemo, useState } from 'react';
import styled from 'styled-components/native';
import { t } from '@/utils/translate';
import {
  dateColumns,
  dateTimeColumns,
  daysFrom,
  daysToOffer,
  turn,
  type Column,
  type Mode,
} from './datePicker/columns';
import { ROW_HEIGHT, ROWS_BESIDE, Wheel } from './datePicker/Wheel';

interface Props {
  date: Date;
  onDateChange: (date: Date) => void;
  mode?: Mode;
  minimumDate?: Date;
  maximumDate?: Date;
}

const Wheels = styled.View`
  width: 100%;
  max-width: 360px;
  flex-direction: row;
`;

const Band = styled.View`
  position: absolute;
  top: ${ROWS_BESIDE * ROW_HEIGHT}px;
  left: 0;
  right: 0;
  height: ${ROW_HEIGHT}px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.input.cardBackground};
`;

const shares: Record<Mode, Partial<Record<Column['name'], number>>> = {
  date: { day: 1, month: 2, year: 1.2 },
  datetime: { day: 2, hour: 1, minute: 1 },
};

const clamp = (date: Date, { minimumDate, maximumDate }: Pick<Props, 'minimumDate' | 'maximumDate'>) => {
  if (minimumDate && date < minimumDate) return minimumDate;
  return maximumDate && date > maximumDate ? maximumDate : date;
};

/** Wheels for a date, with or without time, in the operator's time zone. */
export const DatePicker = ({ date, onDateChange, mode = 'datetime', minimumDate, maximumDate }: Props) => {
  const [start] = useState(minimumDate ?? date);
  const [lastYear] = useState(() => (maximumDate ?? new Date()).getFullYear());
  const length = mode === 'datetime' ? daysToOffer(start, date) : 0;
  const days = useMemo(() => daysFrom(start, length), [start, length]);
  const columns = mode === 'date' ? dateColumns(date, lastYear) : dateTimeColumns(date, start, days);
  return (
    <Wheels>
      <Band />
      {columns.map(({ name, options, index }) => (
        <Wheel
          key={name}
          label={t(`acc_datepicker_${name}`)}
          options={options}
          index={index}
          share={shares[mode][name] ?? 1}
          onChange={to =>
            onDateChange(clamp(turn(mode, date, start, name, to), { minimumDate, maximumDate }))
          }
        />
      ))}
    </Wheels>
  );
};
