import styled from 'styled-components/native';
import { getConfig, getCrowdednessExplanationLink } from '@/config/remoteConfig';
import { Alert } from '@/shared/Alert';
import { openInAppBrowser } from '@/shared/openInAppBrowser';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { i18n, t, type TextKey } from '@/utils/translate';
import { isPresent } from '@/utils/typeGuards';
import { getOccupancyFromScore, type OccupancyLevel } from '../crowdednessUtil';
import { CrowdIcon, SMALL_CROWD } from './CrowdIcon';

interface Props {
  visible: boolean;
  score?: number | null;
  onClose: () => void;
}

const texts: Record<OccupancyLevel, TextKey> = {
  'many-available': 'occupancy_many_available',
  'some-available': 'occupancy_some_available',
  'only-standing': 'occupancy_only_standing',
  full: 'occupancy_full',
};

/** One score for each level, from the lowest to the highest. */
const legend = [0, 0.25, 0.5, 0.75];

const Content = styled.View`
  gap: 16px;
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 12px;
`;

/** The width of the widest icon, so that the texts are aligned. */
const IconColumn = styled.View`
  min-width: 24px;
  align-items: center;
`;

const Level = ({ score, scale }: { score: number; scale?: number }) => (
  <Row>
    <IconColumn>
      <CrowdIcon score={score} scale={scale} />
    </IconColumn>
    <Text bold={scale !== undefined} style={{ flex: 1 }}>
      {t(texts[getOccupancyFromScore(score)])}
    </Text>
  </Row>
);

/** Explains the crowdedness levels, with the pressed one first. */
export const Explanation = ({ visible, score, onClose }: Props) => {
  const address = getCrowdednessExplanationLink(getConfig())[i18n.locale];
  return (
    <Alert
      visible={visible}
      title={t('crowdedness_feature_name')}
      cancelButtonText={t('close')}
      cancelButtonOnPress={onClose}
    >
      <Content>
        {isPresent(score) && <Level score={score} scale={2 * SMALL_CROWD} />}
        <Text small>{t('occupancy_tooltip_description')}</Text>
        {address && (
          <SafeTouchable accessibilityRole="link" onPress={() => void openInAppBrowser(address)}>
            <Text medium underline color="font.highlightColor" allowFontScaling={false}>
              {t('occupancy_tooltip_link')}
            </Text>
          </SafeTouchable>
        )}
        {legend.map(each => (
          <Level key={each} score={each} />
        ))}
      </Content>
    </Alert>
  );
};
