import { View } from 'react-native';
import { asCard } from '@/shared/asCard';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { ArrowRight, Close } from '@/shared/icons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { isLocationConsentRejected } from '@/store/consents';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { preferencesActions, preferencesSelectors } from '@/store/preferences';
import { t } from '@/utils/translate';

const useStyles = createStyleSheetHook('missingpermissionsbar', ({ card }) => ({
  bar: {
    flexDirection: 'row',
    minHeight: 48,
    borderRadius: 8,
    backgroundColor: card.background,
    boxShadow: '0px 2px 12px rgba(0, 0, 0, 0.12)',
  },
  message: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingLeft: 16, borderRadius: 8 },
  title: { flex: 1 },
  end: { width: 48, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
}));

/** Says which permission is missing to find the traveller. After it was shown once it can be closed for good. */
export const MissingPermissionsBar = ({ onPress }: { onPress: () => void }) => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const isVisible = useAppSelector(preferencesSelectors.isPermissionsBarVisible);
  const wasTouched = useAppSelector(preferencesSelectors.hasTouchedPermissionBar);
  const hasPermission = useAppSelector(preferencesSelectors.hasLocationPermission);
  const areServicesOn = useAppSelector(preferencesSelectors.getIsLocationEnabled);
  const isRejected = useAppSelector(isLocationConsentRejected);
  if (!isVisible || (hasPermission && areServicesOn && !isRejected)) return null;

  const reason = areServicesOn ? 'missing_permissions' : 'enable_location_services';
  const press = () => {
    if (!wasTouched) dispatch(preferencesActions.setHasTouchedPermissionBar(true));
    onPress();
  };
  return (
    <View {...asCard} style={styles.bar}>
      <SafeTouchable accessibilityRole="button" onPress={press} style={styles.message}>
        <Text medium style={styles.title}>
          {t(isRejected ? 'missing_location_consent_title' : reason)}
        </Text>
        {!wasTouched && (
          <View style={styles.end}>
            <ArrowRight large />
          </View>
        )}
      </SafeTouchable>
      {wasTouched && (
        <SafeTouchable
          accessibilityRole="button"
          accessibilityLabel={t('acc_close_label')}
          onPress={() => dispatch(preferencesActions.setPermissionsBarVisible(false))}
          style={styles.end}
        >
          <Close large />
        </SafeTouchable>
      )}
    </View>
  );
};
