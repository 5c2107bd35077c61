import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { t } from '@/utils/translate';
import { asHeading } from './accessibilityProps';
import { Counter } from './Counter';
import { Glyph } from './Glyph';
import { mdiChevronDown, mdiChevronUp, mdiInformationOutline } from './glyphs';
import type { Icon } from './icons';
import { SafeTouchable } from './SafeTouchable';
import { Text } from './Text';
import { Touchable } from './Touchable';

interface Props {
  /** A text or an element. */
  title: ReactNode;
  /** Every change opens or closes the section; between changes the traveller controls it. */
  expanded?: boolean;
  /** Also called with the initial state. */
  onExpandedChange?: (expanded: boolean) => void;
  children?: ReactNode;
  image?: Icon;
  counter?: number;
  showCounter?: boolean;
  highlightWhenCounterBiggerThan0?: boolean;
  onInfoPressed?: () => void;
  showHeaderAsCard?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  accessibilityHintExpanded?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

const Header = styled.View<{ $card: boolean; $open: boolean }>`
  flex-direction: row;
  align-items: center;
  margin: 0 ${({ $card }) => ($card ? 16 : 24)}px;
  ${({ theme, $card, $open }) =>
    $card &&
    `padding: 0 16px;
     background-color: ${theme.card.background};
     border-radius: ${$open ? '8px 8px 0 0' : '8px'};
     border-bottom-width: ${$open ? 2 : 0}px;
     border-bottom-color: ${theme.separator};`}
`;

const Rule = styled.View<{ $hidden: boolean }>`
  flex: 1;
  height: 2px;
  margin: 0 10px 0 16px;
  background-color: ${({ theme, $hidden }) => ($hidden ? 'transparent' : theme.ticketsGroup.horizontalLine)};
`;

const row = { flexDirection: 'row', alignItems: 'center', paddingVertical: 16 } as const;

/** A title that expands and collapses the content below it. */
export const Section = ({
  title,
  expanded,
  onExpandedChange,
  children,
  image: Picture,
  counter,
  showCounter = true,
  highlightWhenCounterBiggerThan0 = false,
  onInfoPressed,
  showHeaderAsCard = false,
  accessibilityLabel,
  accessibilityHint,
  accessibilityHintExpanded,
  containerStyle,
}: Props) => {
  const theme = useTheme();
  const [isOpen, setOpen] = useState(expanded ?? false);
  const [imposed, setImposed] = useState(expanded);
  if (imposed !== expanded) {
    setImposed(expanded);
    if (expanded !== undefined) setOpen(expanded);
  }
  const toggle = () => setOpen(!isOpen);
  const report = useEffectEvent(() => onExpandedChange?.(isOpen));
  useEffect(() => void report(), [isOpen]);

  const end = (
    <>
      <Rule $hidden={showHeaderAsCard} />
      <Glyph name={isOpen ? mdiChevronUp : mdiChevronDown} size={30} color={theme.ticketsGroup.chevron} />
    </>
  );

  return (
    <View style={containerStyle}>
      <Header $card={showHeaderAsCard} $open={isOpen}>
        <View {...asHeading(2)} style={onInfoPressed ? { flexShrink: 1 } : { flex: 1 }}>
          <Touchable
            accessibilityRole="button"
            accessibilityState={{ expanded: isOpen }}
            accessibilityLabel={accessibilityLabel}
            accessibilityHint={isOpen ? accessibilityHintExpanded : accessibilityHint}
            activeOpacity={0.5}
            onPress={toggle}
            style={row}
          >
            {Picture && <Picture style={{ width: 24, height: 24, marginRight: 8 }} />}
            <View style={{ flexShrink: 1 }}>
              {typeof title === 'string' ? <Text bold>{title}</Text> : title}
            </View>
            {counter !== undefined && showCounter && (
              <Counter count={counter} isHighlighted={highlightWhenCounterBiggerThan0 && counter > 0} />
            )}
            {!onInfoPressed && end}
          </Touchable>
        </View>
        {onInfoPressed && (
          <>
            <SafeTouchable
              accessibilityRole="button"
              accessibilityLabel={t('acc_click_more_info_label')}
              accessibilityHint={t('acc_detour_click_more_info_temporary_stops_hint')}
              hitSlop={8}
              onPress={onInfoPressed}
              style={{ marginLeft: 12 }}
            >
              <Glyph
                name={mdiInformationOutline}
                size={24}
                color={theme.ticketComponent.default.collapsibleIcon}
              />
            </SafeTouchable>
            <Touchable
              accessibilityElementsHidden
              focusable={false}
              activeOpacity={0.5}
              onPress={toggle}
              style={[row, { flexGrow: 1 }]}
            >
              {end}
            </Touchable>
          </>
        )}
      </Header>
      {isOpen && children}
    </View>
  );
};
