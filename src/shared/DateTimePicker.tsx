import { addDays } from 'date-fns';
import { useState } from 'react';
import styled from 'styled-components/native';
import type { TimestampChoice } from '@/backend/graphqlOperations';
import { getStartOfExploitationDay, startOfDayInBelgium } from '@/utils/dateUtils';
import { t } from '@/utils/translate';
import { Button } from './Button';
import { DatePicker } from './DatePicker';
import { Spacer, SpecialButton, SpecialButtonRow, Tab, TabContainer } from './datePicker/parts';
import { usePickedMoment, type Visualisation } from './datePicker/usePickedMoment';
import { Dialog } from './Dialog';
import { fixedLetters, sideBySide } from './styleUtil';
import { Text } from './Text';

export type { Visualisation };

interface Props {
  visible: boolean;
  onHide: () => void;
  /** Doesn't close the dialog; the caller does. */
  onConfirm: (date: Date, visualisation: Visualisation, timestampChoice: TimestampChoice) => void;
  initialDate: Date;
  showTimestampChoiceTabs?: boolean;
  showTomorrowButton?: boolean;
  initialTimestampChoice?: TimestampChoice;
}

const Body = styled.View`
  align-items: center;
  padding: 8px 16px;
`;

/** Has a fixed height, so that the wheels don't move when an error appears. */
const ErrorLine = styled(Text)`
  min-height: 20px;
  margin-top: 8px;
  text-align: center;
`;

const Foot = styled.View`
  flex-flow: row wrap;
  gap: 8px;
  padding: 8px 16px 16px;
`;

const tomorrowMorning = () => getStartOfExploitationDay(addDays(new Date(), 1));

/** Picks the departure or arrival time of a journey. Past times are refused. */
export const DateTimePicker = ({
  visible,
  onHide,
  onConfirm,
  initialDate,
  showTimestampChoiceTabs = false,
  showTomorrowButton = true,
  initialTimestampChoice = 'DEPARTURE',
}: Props) => {
  const [minimumDate] = useState(() => startOfDayInBelgium(new Date()));
  const [picked, pick] = usePickedMoment(initialDate, visible);
  const [choice, setChoice] = useState(initialTimestampChoice);
  const [knownChoice, setKnownChoice] = useState(initialTimestampChoice);
  if (initialTimestampChoice !== knownChoice) {
    setKnownChoice(initialTimestampChoice);
    setChoice(initialTimestampChoice);
  }

  const isArrival = choice === 'ARRIVAL';
  const tab = (name: TimestampChoice, text: string, hint: string) => (
    <Tab
      accessibilityRole="tab"
      accessibilityState={{ selected: choice === name }}
      accessibilityHint={hint}
      onPress={() => setChoice(name)}
      $selected={choice === name}
    >
      <Text large bold={choice === name}>
        {text}
      </Text>
    </Tab>
  );

  return (
    <Dialog allowHeaderBehindClose forceVisible showClose={false} visible={visible} onDialogClose={onHide}>
      <Dialog.Header>
        {showTimestampChoiceTabs && (
          <TabContainer accessibilityRole="tablist">
            {tab('DEPARTURE', t('depart'), t('acc_datepicker_departure_tab_hint'))}
            {tab('ARRIVAL', t('arrival'), t('acc_datepicker_arrival_tab_hint'))}
          </TabContainer>
        )}
        <SpecialButtonRow style={fixedLetters}>
          <SpecialButton
            accessible
            accessibilityRole="button"
            accessibilityLabel={t(isArrival ? 'acc_datepicker_arrival_now' : 'acc_datepicker_depart_now')}
            disabled={isArrival}
            onPress={() => pick(new Date(), 'now')}
          >
            <Text bold>{t('now')}</Text>
          </SpecialButton>
          {showTomorrowButton && (
            <>
              <Spacer />
              <SpecialButton
                accessible
                accessibilityRole="button"
                accessibilityLabel={t('acc_datepicker_depart_tomorrow')}
                onPress={() => pick(tomorrowMorning(), 'tomorrow')}
              >
                <Text bold>{t('tomorrow')}</Text>
              </SpecialButton>
            </>
          )}
        </SpecialButtonRow>
      </Dialog.Header>
      <Dialog.Content>
        <Body>
          <DatePicker
            date={picked.date}
            minimumDate={minimumDate}
            onDateChange={date => pick(date, 'date')}
          />
          <ErrorLine bold color="font.redColor" accessibilityLiveRegion="polite">
            {picked.isPast && t('datetimepicker_in_past_error')}
          </ErrorLine>
        </Body>
      </Dialog.Content>
      <Dialog.Footer>
        <Foot>
          <Button
            type="secondary"
            text={t('datepicker_close_button')}
            accessibilityLabel={t('datepicker_close_button')}
            onPress={onHide}
            style={sideBySide}
          />
          <Button
            text={t('confirm')}
            accessibilityLabel={t('acc_datepicker_confirm_button')}
            accessibilityHint={t('acc_datepicker_confirm_button_hint')}
            disabled={picked.isPast}
            onPress={() => onConfirm(picked.date, picked.visualisation, choice)}
            style={sideBySide}
          />
        </Foot>
      </Dialog.Footer>
    </Dialog>
  );
};
