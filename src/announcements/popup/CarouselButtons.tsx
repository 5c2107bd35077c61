import { View } from 'react-native';
import styled from 'styled-components/native';
import { Bullets } from '@/shared/Bullets';
import { ArrowRight } from '@/shared/icons';
import { ArrowLeft } from '@/shared/moreIcons';
import { Touchable } from '@/shared/Touchable';
import { t } from '@/utils/translate';

interface Props {
  index: number;
  count: number;
  onGoTo: (index: number) => void;
}

const NavButton = styled(Touchable)`
  width: 48px;
  height: 36px;
  border-radius: 8px;
  align-items: center;
  justify-content: center;
  background-color: ${({ theme }) => theme.carouselModal.background};
`;

const faint = { opacity: 0.3 };

/** Buttons for the previous and next card, as an alternative to swiping. */
export const CarouselButtons = ({ index, count, onGoTo }: Props) => {
  const isFirst = index === 0;
  const isLast = index === count - 1;
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 24 }}>
      <NavButton
        accessibilityRole="button"
        accessibilityLabel={t('acc_announcement_popup_previous_label')}
        accessibilityHint={t('acc_announcement_popup_previous_hint')}
        disabled={isFirst}
        onPress={() => onGoTo(index - 1)}
      >
        <ArrowLeft large style={isFirst && faint} />
      </NavButton>
      <Bullets
        showBadge
        index={index}
        max={count}
        accessibilityLabelWithCurrentAndMax="acc_announcement_popup_index"
      />
      <NavButton
        accessibilityRole="button"
        accessibilityLabel={t('acc_announcement_popup_next_label')}
        accessibilityHint={t('acc_announcement_popup_next_hint')}
        disabled={isLast}
        onPress={() => onGoTo(index + 1)}
      >
        <ArrowRight large style={isLast && faint} />
      </NavButton>
    </View>
  );
};
