import styled from 'styled-components/native';
import { appVersion } from '@/config/appVersion';
import { BRANCH, BUILD } from '@/config/buildConfig';
import { buildNumber } from '@/device/facts';
import { t } from '@/utils/translate';
import { Text } from './Text';

const Footer = styled.View`
  align-items: center;
  margin-bottom: 12px;
`;

const VersionLine = styled(Text)`
  margin: 16px 16px 0;
  text-align: center;
`;

const OperatorLine = styled(Text)`
  margin-bottom: 6px;
  text-align: center;
`;

const build =
  BUILD === 'prod' ? `(build ${buildNumber})` : `build ${buildNumber} ${BRANCH ? `\n ${BRANCH}` : 'dev'}`;

export const AppVersionFooter = () => (
  <Footer>
    <VersionLine mini color="font.subtileColor">
      {`${t('app_version')} ${appVersion} ${build}`}
    </VersionLine>
    <OperatorLine mini color="font.subtileColor">
      {t('settings_footer_text')}
    </OperatorLine>
  </Footer>
);
