import { useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { accessibilityProps } from '@/shared/accessibilityProps';
import { Button } from '@/shared/Button';
import { ScrollingContent } from '@/shared/ScrollingContent';
import { Text } from '@/shared/Text';
import { getPropertyForLanguage, t } from '@/utils/translate';
import { badgeColor, getColor } from '../cards/colors';
import { DateBadge } from '../cards/DateBadge';
import type { ChangeEvent, Subject } from '../changes/kinds';
import { callToAction, type CallToAction } from './callToAction';
import { ChangeContent } from './ChangeContent';

interface Props extends Subject {
  event: ChangeEvent;
  /** The dialog's title for screen readers. Only set for the current card; the others are hidden from them. */
  titleId?: string;
  onPress: (action: CallToAction) => void;
  style?: StyleProp<ViewStyle>;
}

const Card = styled.View`
  gap: 8px;
  padding: 16px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.carouselModal.background};
`;

const MAX_WINDOW_SHARE = 0.6;

const textOf = (event: ChangeEvent, action: CallToAction) => {
  if (action === 'more') return t('announcements_carousel_more_info');
  if (action === 'stops') return t('show_alternative_stops');
  if (action === 'lines' && event.__typename === 'RemoveLineEvent') {
    return getPropertyForLanguage(event.alternativeLinesButton) ?? '';
  }
  return t('ok');
};

export const PopupCard = ({ event, stop, line, titleId, onPress, style }: Props) => {
  const theme = useTheme();
  const { width, height } = useWindowDimensions();
  const isHidden = !titleId;
  const action = callToAction(event);
  return (
    <Card
      {...accessibilityProps({ accessibilityElementsHidden: isHidden })}
      style={[
        { width: Math.min(width - 40, 560), maxHeight: height * MAX_WINDOW_SHARE, alignSelf: 'center' },
        style,
      ]}
    >
      <Text XL bold id={titleId} accessibilityRole="header">
        {getPropertyForLanguage(event.cardTitle)}
      </Text>
      <DateBadge
        text={getPropertyForLanguage(event.dateBadge)}
        background={badgeColor(theme, getColor(event))}
        style={{ flexShrink: 0 }}
      />
      <View style={{ flexShrink: 1, flexGrow: 1, marginBottom: 8 }}>
        <ScrollingContent>
          {/* The icon on a line's badge extends beyond it. */}
          <View style={{ paddingBottom: 8 }}>
            <ChangeContent event={event} stop={stop} line={line} />
          </View>
        </ScrollingContent>
      </View>
      <Button
        type={action === 'ok' ? 'secondary' : 'primary'}
        text={textOf(event, action)}
        tabIndex={isHidden ? -1 : 0}
        onPress={() => onPress(action)}
      />
    </Card>
  );
};
