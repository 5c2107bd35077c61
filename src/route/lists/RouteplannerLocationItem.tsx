import type { StyleProp, ViewStyle } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { asCard } from '@/shared/asCard';
import { Close, ArrowRight } from '@/shared/icons';
import { memoised } from '@/shared/memoised';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { getState } from '@/store/storeRef';
import { mayLocate } from '@/store/locationReady';
import { placeA11yProps, removeWords } from './placeA11yProps';
import { PlaceIcon } from '../PlaceIcon';
import { fullNameOf, PlaceName } from '../PlaceName';
import type { RouteplannerInputType, RouteplannerLocationItemData } from '../types';
import { useFavoriteRecents } from './useFavoriteRecents';

interface Props {
  data: RouteplannerLocationItemData;
  /** The search text, which is highlighted. */
  searchParam?: string;
  onPress?: (data: RouteplannerLocationItemData) => void;
  /** Adds a button that removes the place; else the row ends in an arrow. */
  onRemovePressed?: (data: RouteplannerLocationItemData) => void;
  /** The field that the place is for. */
  inputType?: RouteplannerInputType;
  /** Called when the current location is pressed but not allowed. */
  showLocationPermissionModal?: () => void;
  style?: StyleProp<ViewStyle>;
  marginHorizontal?: number;
}

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.card.background};
`;

const Place = styled(SafeTouchable)`
  flex: 1;
  flex-direction: row;
  align-items: center;
  gap: 8px;
  min-height: 56px;
  padding: 16px;
`;

const Remove = styled(SafeTouchable)`
  padding-right: 16px;
`;

export const RouteplannerLocationItem = memoised(
  ({
    data,
    searchParam,
    onPress,
    onRemovePressed,
    inputType,
    showLocationPermissionModal,
    style,
    marginHorizontal = 24,
  }: Props) => {
    const theme = useTheme();
    const marks = useFavoriteRecents(data);

    const press = () => {
      if (!data.isCurrentLocation || mayLocate(getState())) onPress?.(data);
      else showLocationPermissionModal?.();
    };

    return (
      <Row {...asCard} style={[{ marginHorizontal }, style]}>
        <Place
          accessibilityRole="button"
          {...placeA11yProps(data, inputType)}
          disabled={!onPress}
          onPress={press}
        >
          <PlaceIcon {...marks} type={data.type} isCurrentLocation={data.isCurrentLocation} />
          <PlaceName name={fullNameOf(data)} highlight={searchParam} />
          {!onRemovePressed && <ArrowRight large />}
        </Place>
        {onRemovePressed && (
          <Remove
            accessibilityRole="button"
            {...removeWords(data)}
            hitSlop={16}
            onPress={() => onRemovePressed(data)}
          >
            <Close large tintColor={theme.routeplanner.locationSuggestion.closeIcon} />
          </Remove>
        )}
      </Row>
    );
  },
);
