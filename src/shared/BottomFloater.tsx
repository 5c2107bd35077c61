import { useContext } from 'react';
import { Animated, PixelRatio } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { TAB_BAR_HEIGHT } from './sizes';
import { t } from '@/utils/translate';
import { Button } from './Button';
import { useSlide } from './useSlide';
import { columnWidth, fixedLetters, isMagnified } from './styleUtil';

/** The buttons only grow when the font is more than twice its normal size. */
export const BUTTON_MAX_SIZE_MULTIPLIER = Math.max(PixelRatio.getFontScale() / 2, 1);

/** Scrolling content below the bar needs this much padding while the bar is visible. */
export const FLOATER_HEIGHT = Math.max(TAB_BAR_HEIGHT, 74) * BUTTON_MAX_SIZE_MULTIPLIER;

interface Props {
  visible: boolean;
  save: () => void;
  saveText?: string;
  cancel: () => void;
  saving?: boolean;
}

const Bar = styled(Animated.View)`
  position: absolute;
  right: 0;
  bottom: 0;
  left: 0;
  height: ${FLOATER_HEIGHT}px;
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: ${isMagnified ? 8 : 16}px;
  padding: 0 ${isMagnified ? 8 : 16}px;
  border: 1px solid ${({ theme }) => theme.bottomFloater.border};
  border-bottom-width: 0;
  border-top-left-radius: 12px;
  border-top-right-radius: 12px;
  background-color: ${({ theme }) => theme.bottomFloater.background};
`;

const half = { flex: 1, minWidth: 0, maxWidth: (columnWidth() - 16) / 2, paddingHorizontal: 8 };

/** Both labels must fit side by side. */
const letters = isMagnified && { fontSize: 12 };

const Content = ({ save, saveText, cancel, saving = false }: Omit<Props, 'visible'>) => {
  const insets = useContext(SafeAreaInsetsContext);
  const progress = useSlide({ isHidden: false, duration: 300, onEnd: () => {} }, true);
  return (
    <Bar
      style={{
        ...fixedLetters,
        paddingBottom: Math.min(insets?.bottom ?? 0, FLOATER_HEIGHT - 56),
        transform: [{ translateY: Animated.multiply(progress, FLOATER_HEIGHT) }],
      }}
    >
      <Button
        type="secondary"
        text={t('cancel')}
        accessibilityHint={t('accessibility_hint_click_to_cancel_changes')}
        maxFontSizeMultiplier={BUTTON_MAX_SIZE_MULTIPLIER}
        disabled={saving}
        onPress={cancel}
        style={half}
        textStyle={letters}
      />
      <Button
        text={saveText ?? t('save')}
        accessibilityHint={t('accessibility_hint_click_to_save_changes')}
        maxFontSizeMultiplier={BUTTON_MAX_SIZE_MULTIPLIER}
        loading={saving}
        onPress={save}
        style={half}
        textStyle={letters}
      />
    </Bar>
  );
};

/** A bar with the buttons to save or to cancel; shown while there are changes. */
export const BottomFloater = ({ visible, ...content }: Props) => visible && <Content {...content} />;
