import { useContext } from 'react';
import { Platform, View, type LayoutChangeEvent } from 'react-native';
import type { Stop } from '@/backend/graphqlOperations';
import { useIsMarkedFavorite } from '@/profile/favoriteIds';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { asCard } from '@/shared/asCard';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { TrashRed } from '@/shared/homeIcons';
import { ArrowRight } from '@/shared/icons';
import { memoised } from '@/shared/memoised';
import { DragSurface, MoveControls } from '@/shared/MoveControls';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { isMagnified } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { isFeatureEnabled } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { isPresent } from '@/utils/typeGuards';
import { LineBoxRow } from './LineBoxRow';
import { AccessibilityIcons } from './AccessibilityIcons';
import { Badge } from './Badge';
import { useValidBadges } from './badges';
import { CardDepartures } from './stopCard/CardDepartures';
import { DistanceLine } from './stopCard/DistanceLine';
import { getNumberAndDescription, getStopDescription } from './getStopDescription';
import { StopIcon } from './StopIcon';
import { getStopPassagesAccessibleLabel, useStopAccessibilityLabel } from './stopLabels';
import { useStopPassages } from './StopPassages';

/**
 * A browser can't detect a screen reader, so the card always has the single button with a complete label, which looks
 * the same.
 */
const speaksAll = Platform.OS === 'web';

interface Props {
  stop: Stop;
  onPress: (stop: Stop) => void;
  /** The card is in a list of nearby stops. */
  isNearby?: boolean;
  /** The card can be moved and removed, but not opened. */
  isEditing?: boolean;
  onRemoveStop?: () => void;
  onIncrement?: () => void;
  onDecrement?: () => void;
  /** Shows the distance from the traveller. */
  showDistance?: boolean;
  /** Shows the distance from this stop instead. */
  stopDistanceReference?: Stop | null;
  bottomMargin?: number;
  /** The compact form of the home screen: without badges, unless the stop is gone. */
  showAsWidget?: boolean;
  showInCarousel?: boolean;
  showFavorite?: boolean;
  showState?: boolean;
  showPassages?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
}

const useStyles = createStyleSheetHook('stopcard', ({ card }) => ({
  all: { flexDirection: 'row', width: '100%' },
  card: { flex: 1, borderRadius: 8, backgroundColor: card.background },
  content: { padding: 12 },
  // The icon at the end is beside the touchable, since buttons can't be nested.
  header: {
    flexDirection: 'row',
    flexWrap: isMagnified ? 'wrap' : 'nowrap',
    gap: 8,
    minHeight: 28,
    marginRight: 28,
  },
  // Long words break instead of pushing the icons out of the card.
  name: { flex: 1, minWidth: isMagnified ? 72 : 0, marginTop: 4 },
  options: { marginTop: 4 },
  end: { position: 'absolute', top: 12, right: 12, height: 28, justifyContent: 'center' },
  description: { marginTop: 4 },
  footer: { gap: 8, marginTop: 12 },
  separator: { height: 1, backgroundColor: card.divider },
  departures: { paddingHorizontal: 12, paddingBottom: 12 },
}));

/** A stop in a list. */
export const StopCard = memoised((props: Props) => props.stop && <Card {...props} />);

const Card = ({
  stop,
  onPress,
  isNearby = false,
  isEditing = false,
  onRemoveStop,
  onIncrement,
  onDecrement,
  showDistance = false,
  stopDistanceReference,
  bottomMargin = 12,
  showAsWidget = false,
  showInCarousel = false,
  showFavorite = true,
  showState = true,
  showPassages = false,
  onLayout,
}: Props) => {
  const styles = useStyles();
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  const language = useAppSelector(preferencesSelectors.getCurrentLanguage);
  const isLive = useAppSelector(isFeatureEnabled('home_widget_passages')) && showPassages;
  const isFavorite = useIsMarkedFavorite('stops', stop.id);
  const passages = useStopPassages({ stopId: stop.id, disabled: !isLive });
  const badges = useValidBadges(stop.badges, isNearby ? 'NEARBY_STOP' : 'FAVORITES');
  const getLabel = useStopAccessibilityLabel();

  const name = stop.name ?? '';
  const announceLines = !showAsWidget && !isLive;
  const announceDistance = (showDistance || !!stopDistanceReference) && isPresent(stop.distance);
  const isPlain = showAsWidget && !stop.isRemoved;
  const announceBadge = !isPlain && !isEditing && badges.length > 0;
  const description = showAsWidget
    ? getStopDescription(stop, language)
    : getNumberAndDescription(stop.id, stop, language);

  const label = getLabel({ stop, announceBadge, announceLines, announceDistance, stopDistanceReference });

  const open = () => {
    const event = { stopId: stop.id };
    if (isFavorite) void logEvent(showAsWidget ? 'PRESS_HOMESCREEN_FAVSTOPS_STOP' : 'PRESS_STOP_VRDN', event);
    if (isNearby) void logEvent('PRESS_NEARBY_STOP_VRDN', event);
    onPress(stop);
  };
  const touchable = {
    accessibilityRole: 'button',
    accessibilityHint: isEditing ? undefined : t('acc_stop_card_hint'),
    disabled: isEditing,
    onPress: open,
  } as const;

  return (
    <View onLayout={onLayout} style={[styles.all, { marginBottom: bottomMargin }]}>
      {isEditing && (
        <MoveControls
          up={{
            accessibilityLabel: t('acc_move_favorite_stop_up_label', { stop: name }),
            accessibilityHint: t('acc_move_favorite_stop_up_hint'),
          }}
          down={{
            accessibilityLabel: t('acc_move_favorite_stop_down_label', { stop: name }),
            accessibilityHint: t('acc_move_favorite_stop_down_hint'),
          }}
          onIncrement={onIncrement}
          onDecrement={onDecrement}
          pause={0}
        />
      )}
      <View {...asCard} style={styles.card}>
        <SafeTouchable
          {...touchable}
          accessibilityLabel={
            speaksAll && passages ? `${label} ${getStopPassagesAccessibleLabel(stop, passages)}` : label
          }
          style={styles.content}
        >
          <View style={styles.header}>
            <StopIcon XL stop={stop} showFavorite={showFavorite} showState={showState} />
            <Text bold style={styles.name}>
              {stop.name}
            </Text>
            {!showAsWidget && (
              <AccessibilityIcons
                showTooltipOnTap={false}
                accessibilityOptions={stop.accessibility}
                style={styles.options}
              />
            )}
          </View>
          {!!description && (
            <Text
              light
              numberOfLines={showAsWidget ? 1 : 2}
              fixedLines={showAsWidget}
              style={styles.description}
            >
              {description}
            </Text>
          )}
          {isLive && !screenReaderEnabled && (
            <CardDepartures passages={passages} inCarousel={showInCarousel} />
          )}
          {(announceLines || announceDistance || announceBadge) && (
            <View style={styles.footer}>
              {announceLines && <LineBoxRow lines={stop.lines} />}
              {announceDistance && (
                <DistanceLine distance={stop.distance ?? 0} from={stopDistanceReference} />
              )}
              {announceBadge && <View style={styles.separator} />}
              {announceBadge &&
                badges.map(badge => <Badge key={badge.label?.nl} accessible={false} badge={badge} />)}
            </View>
          )}
        </SafeTouchable>
        {isLive && screenReaderEnabled && (
          <SafeTouchable
            {...touchable}
            accessibilityLabel={getStopPassagesAccessibleLabel(stop, passages)}
            style={styles.departures}
          >
            <CardDepartures passages={passages} inCarousel={showInCarousel} />
          </SafeTouchable>
        )}
        {isEditing && <DragSurface />}
        <View pointerEvents={isEditing ? 'auto' : 'none'} style={styles.end}>
          {isEditing ? (
            <TrashRed
              large
              accessibilityRole="button"
              accessibilityLabel={t('acc_remove_stop', { stopName: name })}
              onPress={onRemoveStop}
            />
          ) : (
            <ArrowRight large />
          )}
        </View>
      </View>
    </View>
  );
};
