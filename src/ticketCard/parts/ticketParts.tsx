import { useContext, type ComponentType, type ReactNode } from 'react';
import { View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { asHeading, asOneElement } from '@/shared/accessibilityProps';
import { Collapsible } from '@/shared/Collapsible';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { fillsRow } from '@/shared/styleUtil';
import { Text, type TextProps } from '@/shared/Text';
import { TicketSeperatorLine } from '../TicketSeperatorLine';
import { CardContext } from './CardContext';

const Header = styled.View`
  width: 100%;
  flex-flow: row wrap;
  align-items: center;
  justify-content: space-between;
  padding: 0 16px 8px;
`;

const HeaderTitle = ({ color, accessibilityLabel, ...props }: TextProps) => {
  const card = useContext(CardContext);
  const title = (
    <Text
      {...props}
      accessibilityRole={card ? undefined : 'header'}
      aria-level={card ? undefined : 3}
      {...(accessibilityLabel && asOneElement(accessibilityLabel))}
      XL
      bold
      color={color ?? 'ticketComponent.default.text'}
      style={[fillsRow, { paddingTop: 4, marginRight: 8 }]}
    />
  );
  if (!card) return title;
  return (
    <View {...asHeading(3)} style={fillsRow}>
      <SafeTouchable
        activeOpacity={1}
        accessibilityRole="button"
        accessibilityLabel={card.name}
        accessibilityState={{ expanded: card.isExpanded }}
        onPress={card.onPress}
        style={{ flexDirection: 'row' }}
      >
        {title}
      </SafeTouchable>
    </View>
  );
};

const HeaderRight = styled.View`
  max-width: 100%;
  align-items: flex-end;
  justify-content: center;
`;

const Body = styled.View``;

const Item = styled.View<{ $highlight: boolean }>`
  flex-direction: row;
  align-items: center;
  border-radius: 8px;
  ${({ theme, $highlight }) =>
    $highlight
      ? `margin: 0 16px; padding: 8px; background-color: ${theme.ticketComponent.default.closeToExpiryBackground};`
      : 'padding: 0 16px 6px;'}
`;

interface BodyItemProps extends Omit<ViewProps, 'style'> {
  highlight?: boolean;
  /** Replaces the row's content for screen readers. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const BodyItem = ({ highlight = false, accessibilityLabel, ...props }: BodyItemProps) => (
  <Item {...asOneElement(accessibilityLabel)} {...props} $highlight={highlight} />
);

const BodyItemText = ({ color, style, ...props }: TextProps) => (
  <Text
    {...props}
    color={color ?? 'ticketComponent.default.text'}
    style={[{ flex: 1, lineHeight: 22 }, style]}
  />
);

const Folded = styled.View`
  width: 100%;
  padding: 0 16px;
`;

const BodyCollapsible = ({ collapsed, children }: { collapsed: boolean; children?: ReactNode }) => (
  <Collapsible isOpen={!collapsed}>
    <Folded>{children}</Folded>
  </Collapsible>
);

const BodyFooterButtons = styled.View`
  padding: 0 16px 16px;
`;

const named = <Part extends ComponentType<never>>(displayName: string, part: Part) =>
  Object.assign(part, { displayName });

export const ticketParts = {
  Header: named('TicketHeader', Header),
  HeaderTitle: named('TicketHeaderTitle', HeaderTitle),
  HeaderRight: named('TicketHeaderRight', HeaderRight),
  Seperator: named('TicketSeperatorLine', TicketSeperatorLine),
  Body: named('TicketBody', Body),
  BodyItem: named('TicketBodyItem', BodyItem),
  BodyItemText: named('TicketBodyItemText', BodyItemText),
  BodyCollapsible: named('TicketBodyCollapsible', BodyCollapsible),
  BodyFooterButtons: named('TicketBodyFooterButtons', BodyFooterButtons),
};
