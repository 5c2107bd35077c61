import { ScrollView, StyleSheet, View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { BackArrow } from '@/shared/BackArrow';
import { HeaderPicture } from '@/shared/HeaderPicture';
import { FilterOptions } from '@/shared/moreIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { contentOffset } from '@/shared/sizes';
import { columnWith } from '@/shared/styleUtil';
import { Subtitle } from '@/shared/Text';
import { t } from '@/utils/translate';
import { getActiveFilterElements, isFilterActive, type TicketHistoryFilter } from './productsHistoryHelpers';
import { FilterElement } from '../filter/FilterElement';

interface Props {
  filter: TicketHistoryFilter;
  onFilterUpdate: (filter: TicketHistoryFilter) => void;
  /** Undefined while there are no tickets to filter. */
  onFilterPress?: () => void;
  onBack: () => void;
  /** Hides the header from screen readers while a dialog is open. */
  isSilent: boolean;
}

const Frame = styled.View`
  width: 100%;
  padding: ${contentOffset}px 0 16px;
  overflow: hidden;
  background-color: ${({ theme }) => theme.coloredHeader.background};
`;

const Bar = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 8px;
  padding: 0 24px 0 16px;
`;

const FilterButton = styled(SafeTouchable)`
  width: 44px;
  height: 44px;
  border-radius: 8px;
  align-items: center;
  justify-content: center;
  background-color: ${({ theme }) => theme.coloredHeader.button.background};
`;

const Dot = styled.View`
  position: absolute;
  top: -2px;
  right: -2px;
  width: 8px;
  height: 8px;
  border-radius: 4px;
  background-color: #ef3934;
`;

export const HistoryHeader = ({ filter, onFilterUpdate, onFilterPress, onBack, isSilent }: Props) => {
  const theme = useTheme();
  const elements = getActiveFilterElements(filter);
  return (
    <Frame>
      <View style={StyleSheet.absoluteFill} pointerEvents="none">
        <HeaderPicture />
      </View>
      <Bar style={columnWith(24)}>
        <BackArrow onPress={onBack} />
        <View style={{ flex: 1 }}>
          <AccessibilityFocuser disabled={isSilent}>
            <Subtitle bold accessibilityRole="header" aria-level={1} allowFontScaling={false}>
              {t('products_history_title')}
            </Subtitle>
          </AccessibilityFocuser>
        </View>
        <FilterButton
          accessible
          accessibilityRole="button"
          accessibilityLabel={t('acc_products_tickets_more_options_label')}
          accessibilityHint={t('acc_ticket_history_filter_hint')}
          disabled={!onFilterPress}
          onPress={onFilterPress}
        >
          <FilterOptions
            large
            tintColor={theme.font.defaultColor}
            style={{ opacity: onFilterPress ? 1 : 0.5 }}
          />
          {isFilterActive(filter) && <Dot />}
        </FilterButton>
      </Bar>
      {elements.length > 0 && (
        <ScrollView
          horizontal
          style={columnWith(24)}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={{ gap: 8, paddingHorizontal: 24, paddingTop: 12 }}
        >
          {elements.map(element => (
            <FilterElement
              key={element.type === 'product' ? element.productInfo.id : element.type}
              element={element}
              filter={filter}
              onFilterUpdate={onFilterUpdate}
            />
          ))}
        </ScrollView>
      )}
    </Frame>
  );
};
