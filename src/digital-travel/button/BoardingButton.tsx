import { useContext, useEffect, useRef, useState, type RefObject } from 'react';
import { StyleSheet, View, type AccessibilityRole } from 'react-native';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { Close } from '@/shared/icons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { Tooltip } from '@/shared/Tooltip';
import { useModalBoolean } from '@/shared/useModalBoolean';
import { t } from '@/utils/translate';
import { BoardingIcon } from './BoardingIcon';

interface Props {
  /** The traveller is on board, so the button shows the code. */
  isBoarded: boolean;
  /** From 0 to 1: the icon's transition from phone to code. */
  progress: number;
  isDimmed?: boolean;
  label: string;
  role?: AccessibilityRole;
  onPress: () => void;
  /** The tooltip that explains the button, until it was closed once. */
  hint: { wasClosed: boolean; isDue: boolean; delay: number; onClose: () => void };
}

const styles = StyleSheet.create({
  button: { width: 60, height: 60, borderRadius: 30, boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.25)' },
  bubble: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
});

interface HintProps {
  isOpen: boolean;
  anchor: RefObject<View | null>;
  onClose: () => void;
}

const Hint = (props: HintProps) => (
  <Tooltip {...props} width={310} height={100}>
    <View style={styles.bubble}>
      <Text style={{ flex: 1 }}>{t('digital_travel_tooltip_stop_screen')}</Text>
      <Close large />
    </View>
  </Tooltip>
);

/** A round button above a panel: boards, and shows the code afterwards. */
export const BoardingButton = ({ isBoarded, progress, isDimmed, label, role, onPress, hint }: Props) => {
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  const anchor = useRef<View>(null);
  const [isHintOpen, setHintOpen] = useState(false);

  const { wasClosed, isDue, delay } = hint;
  const isHintsTurn = useModalBoolean(isDue && !wasClosed && !isBoarded && !screenReaderEnabled);
  useEffect(() => {
    if (!isHintsTurn) return;
    const timer = setTimeout(() => setHintOpen(true), delay);
    return () => clearTimeout(timer);
  }, [isHintsTurn, delay]);

  const closeHint = () => {
    setHintOpen(false);
    hint.onClose();
  };
  // Not after boarding, when an inspector may be waiting for the code.
  const explains = !wasClosed && !isBoarded && !screenReaderEnabled;
  return (
    <View ref={anchor}>
      <SafeTouchable
        accessible
        accessibilityRole={role ?? 'button'}
        accessibilityLabel={label}
        activeOpacity={0.9}
        hitSlop={explains ? 40 : undefined}
        onPress={explains ? () => (isHintOpen ? closeHint() : setHintOpen(true)) : onPress}
        style={styles.button}
      >
        <BoardingIcon progress={isBoarded ? progress : 0} isDimmed={isDimmed} />
      </SafeTouchable>
      <Hint isOpen={isHintOpen} anchor={anchor} onClose={closeHint} />
    </View>
  );
};
