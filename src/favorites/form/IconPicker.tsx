import { useWindowDimensions } from 'react-native';
import styled from 'styled-components/native';
import type { SuggestionType } from '@/backend/graphqlOperations';
import { getLabelForType } from '@/route/getLabelForType';
import { PlaceIcon } from '@/route/PlaceIcon';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { column } from '@/shared/styleUtil';
import { t } from '@/utils/translate';

const GAP = 8;
const IN_A_ROW = 4;
const types: SuggestionType[] = ['HOME', 'WERK', 'ADRES', 'HALTE', 'SCHOOL', 'STATION', 'RAVELOSTORE'];

const Grid = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  gap: ${GAP}px;
`;

const Tile = styled(SafeTouchable)<{ $isSelected: boolean; $side: number }>`
  width: ${({ $side }) => $side}px;
  height: ${({ $side }) => $side}px;
  align-items: center;
  justify-content: center;
  border-radius: 8px;
  border: 2px solid
    ${({ theme: { card }, $isSelected }) => ($isSelected ? card.selectedBorder : card.background)};
  background-color: ${({ theme }) => theme.card.background};
`;

interface Props {
  selected?: SuggestionType;
  isEnabled: boolean;
  onSelect: (type: SuggestionType) => void;
}

/** Chooses the icon of a favorite place. */
export const IconPicker = ({ selected, isEnabled, onSelect }: Props) => {
  const { width } = useWindowDimensions();
  // The form has a padding of 16 points.
  const side = (Math.min(width - 32, column.maxWidth) - (IN_A_ROW - 1) * GAP) / IN_A_ROW;
  return (
    <Grid>
      {types.map(type => {
        const iconName = getLabelForType(type);
        return (
          <Tile
            key={type}
            accessibilityRole="button"
            accessibilityLabel={iconName}
            accessibilityHint={t('acc_favorite_location_form_icon_hint', { iconName })}
            accessibilityState={{ selected: type === selected }}
            disabled={!isEnabled}
            onPress={() => onSelect(type)}
            $isSelected={type === selected}
            $side={Math.floor(side)}
          >
            <PlaceIcon type={type} size={32} />
          </Tile>
        );
      })}
    </Grid>
  );
};
