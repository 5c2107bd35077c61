import type { RefObject } from 'react';
import type { View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { Close } from '@/shared/icons';
import { Row } from '@/shared/layout';
import { Text } from '@/shared/Text';
import { Tooltip } from '@/shared/Tooltip';
import { t } from '@/utils/translate';
import type { accessibilityOptionsOf } from './options';

interface Props {
  isOpen: boolean;
  anchor: RefObject<View | null>;
  options: ReturnType<typeof accessibilityOptionsOf>;
  onClose: () => void;
}

const Content = styled.View`
  padding: 16px;
  gap: 8px;
`;

const Option = styled(Row)`
  gap: 8px;
`;

export const OptionsTooltip = ({ isOpen, anchor, options, onClose }: Props) => {
  const tintColor = useTheme().font.defaultColor;
  return (
    <Tooltip isOpen={isOpen} anchor={anchor} onClose={onClose} width={275} height={100 + 30 * options.length}>
      <Content>
        <Row content="space-between">
          <Text bold accessibilityRole="header">
            {t('accessibility_title')}
          </Text>
          <Close onPress={onClose} accessibilityRole="button" accessibilityLabel={t('acc_close_label')} />
        </Row>
        <Text small>{t('accessibility_text')}</Text>
        {options.map(({ code, text, Icon }) => (
          <Option key={code}>
            <Icon tintColor={tintColor} style={{ width: 20, height: 20 }} />
            <Text small>{t(text)}</Text>
          </Option>
        ))}
      </Content>
    </Tooltip>
  );
};
