import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { createStyleSheetHook } from './createStyleSheetHook';
import type { SheetIndex } from './Sheet';
import { SheetFollower } from './SheetFollower';
import { OverMap, useIsMovable } from './sheet/OverMap';
import { leftTilt, rightTilt } from './sheet/tilt';

interface Props {
  animatedIndex: SheetIndex;
  style?: StyleProp<ViewStyle>;
  /** Buttons above the sheet. */
  renderTop?: () => ReactNode;
  renderHeader?: () => ReactNode;
}

const useStyles = createStyleSheetHook('panelhandle', ({ route }) => ({
  // Overlaps the content by one point, since rounding could leave a gap.
  grip: {
    height: 29,
    marginBottom: -1,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: route.panel.header.background,
  },
  top: { height: 12, backgroundColor: route.panel.header.background },
  bar: {
    position: 'absolute',
    top: 12,
    left: '50%',
    width: 10,
    height: 4,
    marginLeft: -5,
    backgroundColor: '#999999',
  },
  left: { borderTopLeftRadius: 2, borderBottomLeftRadius: 2 },
  right: { borderTopRightRadius: 2, borderBottomRightRadius: 2 },
}));

/** Two bars that show in which directions the sheet can be moved. */
export const PanelHandle = ({ animatedIndex, style, renderTop, renderHeader }: Props) => {
  const styles = useStyles();
  const isMovable = useIsMovable();
  return (
    <>
      <OverMap>{renderTop?.()}</OverMap>
      {isMovable ? (
        <View renderToHardwareTextureAndroid style={[styles.grip, style]}>
          <SheetFollower index={animatedIndex} styleAt={leftTilt} style={[styles.bar, styles.left]} />
          <SheetFollower index={animatedIndex} styleAt={rightTilt} style={[styles.bar, styles.right]} />
        </View>
      ) : (
        <View style={[styles.top, style]} />
      )}
      {renderHeader?.()}
    </>
  );
};
