import { useContext, useId, useRef, useState } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { useCorrectedSafeAreaInsets } from '@/shared/dialogLayout';
import { Close } from '@/shared/icons';
import { Overlay } from '@/shared/Overlay';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { useIsWide } from '@/shared/useIsWide';
import { useModalBoolean } from '@/shared/useModalBoolean';
import { t } from '@/utils/translate';
import type { ChangeEvent, Subject } from '../changes/kinds';
import { CarouselButtons } from './CarouselButtons';
import { Carousel, type CarouselCommands } from './Carousel';
import { PopupCard } from './PopupCard';
import { useAnswers } from './useAnswers';

export interface PopupProps extends Subject {
  /** Only those that weren't shown before. */
  announcements: ChangeEvent[];
  /** Called whenever the pop-up is closed. */
  onMarkAllAsRead: () => void;
}

interface Props extends PopupProps {
  /** Whether it should open, as soon as no other dialog is open. */
  isWaiting: boolean;
  onHidden: () => void;
}

const CloseButton = styled(SafeTouchable)`
  width: 24px;
  height: 24px;
  margin-right: 20px;
  border-radius: 12px;
  align-self: flex-end;
  align-items: center;
  justify-content: center;
  background-color: ${({ theme }) => theme.carouselModal.background};
`;

const HideLink = styled(SafeTouchable)`
  align-self: center;
  padding: 8px 12px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.carouselModal.background};
`;

// Aligns the close button with the card, whose maximum width is 560.
const aboveCard = { width: '100%', maxWidth: 600, alignSelf: 'center' } as const;

/** New changes, one per card, at the bottom of the screen. */
export const PopupSheet = ({ announcements, stop, line, onMarkAllAsRead, isWaiting, onHidden }: Props) => {
  // Registered when its code is loaded, since the traveller may have opened something else meanwhile.
  const isItsTurn = useModalBoolean(isWaiting);
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  const insets = useCorrectedSafeAreaInsets();
  const titleId = useId();
  const isWide = useIsWide();
  const carousel = useRef<CarouselCommands>(null);
  const [chosen, setIndex] = useState(0);
  const { close, press, showNoMore } = useAnswers({ stop, line }, onMarkAllAsRead);

  const count = announcements.length;
  const index = Math.min(chosen, count - 1);
  const cards = announcements.map((event, place) => (
    <PopupCard
      key={event.id}
      event={event}
      stop={stop}
      line={line}
      titleId={place === index ? titleId : undefined}
      onPress={action => press(event, action)}
      style={count > 1 ? { flexGrow: 1 } : { marginVertical: 12 }}
    />
  ));
  return (
    // Can't be closed by the back button or a press outside, since the traveller should read it.
    <Overlay
      isOpen={isWaiting && isItsTurn}
      onHidden={onHidden}
      dimming={screenReaderEnabled ? 0 : 0.6}
      labelledBy={titleId}
    >
      <View
        pointerEvents="box-none"
        onAccessibilityEscape={close}
        style={{
          flex: 1,
          justifyContent: isWide ? 'center' : 'flex-end',
          gap: 12,
          paddingTop: insets.top + 12,
          paddingLeft: insets.left,
          paddingBottom: insets.bottom + 20,
        }}
      >
        <View pointerEvents="box-none" style={aboveCard}>
          <CloseButton
            accessibilityRole="button"
            accessibilityLabel={t('acc_close_label')}
            accessibilityHint={t('acc_announcement_popup_close_hint')}
            hitSlop={16}
            onPress={close}
          >
            <Close medium />
          </CloseButton>
        </View>
        {count > 1 ? <Carousel ref={carousel} cards={cards} onIndexChange={setIndex} /> : cards}
        {count > 1 && (
          <CarouselButtons index={index} count={count} onGoTo={place => carousel.current?.goTo(place)} />
        )}
        <HideLink
          accessibilityRole="button"
          accessibilityLabel={t('announcements_carousel_hide_link')}
          accessibilityHint={t('acc_announcement_popup_hide_hint')}
          hitSlop={16}
          onPress={showNoMore}
        >
          <Text small underline color="carouselModal.linkColor">
            {t('announcements_carousel_hide_link')}
          </Text>
        </HideLink>
      </View>
    </Overlay>
  );
};
