import styled from 'styled-components/native';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { ArrowRight } from '@/shared/icons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';

const lists = [
  ['favorite_stops_widget_name', Screens.FAVORITE_STOPS],
  ['favorite_lines_widget_name', Screens.FAVORITE_LINES],
  ['favorite_locations_widget_name', Screens.FAVORITE_LOCATIONS],
  ['favorite_routes_widget_name', Screens.FAVORITE_ROUTES],
] as const;

const Row = styled(SafeTouchable)<{ $isLast: boolean }>`
  flex-direction: row;
  align-items: center;
  min-height: 52px;
  margin: 0 16px;
  padding: 8px 16px;
  background-color: ${({ theme }) => theme.card.background};
  border-bottom-width: ${({ $isLast }) => ($isLast ? 0 : 1)}px;
  border-bottom-color: ${({ theme }) => theme.separator};
  ${({ $isLast }) => $isLast && 'border-bottom-left-radius: 8px; border-bottom-right-radius: 8px;'}
  outline-offset: -4px;
`;

export const FavoriteRows = () => {
  const navigate = useNavigate();
  return lists.map(([name, screen], index) => (
    <Row
      key={screen}
      accessibilityRole="button"
      onPress={() => navigate(screen)}
      $isLast={index === lists.length - 1}
    >
      <Text style={{ flex: 1 }}>{t(name)}</Text>
      <ArrowRight large />
    </Row>
  ));
};
