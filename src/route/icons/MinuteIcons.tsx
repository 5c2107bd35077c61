import { StyleSheet, View } from 'react-native';
import { Text } from '@/shared/Text';
import { Bicycle, MoreSteps, useTravelTint, Walk } from './travelIcons';

export const WALKING_WIDTH = 36;
export const BICYCLE_WIDTH = 44;
export const MORE_WIDTH = 24;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 22, marginBottom: 8 },
  picture: { width: 20, height: 20 },
  more: { width: MORE_WIDTH, height: 22, marginBottom: 8 },
});

const Minutes = ({ minutes }: { minutes?: number | null }) => <Text small light>{`${minutes ?? 0}’`}</Text>;

interface Props {
  minutes?: number | null;
}

export const WalkStepIcon = ({ minutes }: Props) => (
  <View style={[styles.row, { minWidth: WALKING_WIDTH }]}>
    <Walk tintColor={useTravelTint()} style={styles.picture} />
    <Minutes minutes={minutes} />
  </View>
);

export const BikeStepIcon = ({
  minutes,
  showTravelTypeIcon: isPictureShown,
}: Props & { showTravelTypeIcon?: boolean }) => {
  const tintColor = useTravelTint();
  return (
    <View style={[styles.row, { minWidth: BICYCLE_WIDTH, gap: 4 }]}>
      {isPictureShown && <Bicycle tintColor={tintColor} style={styles.picture} />}
      <Minutes minutes={minutes} />
    </View>
  );
};

/** Shown when there is no room for all steps. */
export const More = () => <MoreSteps tintColor={useTravelTint()} style={styles.more} />;
