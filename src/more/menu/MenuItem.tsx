import type { ReactElement } from 'react';
import styled from 'styled-components/native';
import { ClickableCard } from '@/shared/Card';
import { ArrowRight } from '@/shared/icons';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';

interface Props {
  image: ReactElement;
  title: string;
  onPress: () => void;
  /** The number in the badge. */
  notifications?: number;
  showAsNew?: boolean;
  accessibilityHint?: string;
}

const Row = styled(ClickableCard)`
  flex-flow: row wrap;
  align-items: center;
  gap: 4px 16px;
  padding: 14px 16px;
`;

/** Aligned right, also when it wraps below a long text. */
const End = styled.View`
  margin-left: auto;
`;

const Bullet = styled.View`
  min-width: 24px;
  min-height: 24px;
  padding: 0 8px;
  border-radius: 12px;
  align-items: center;
  justify-content: center;
  background-color: ${({ theme }) => theme.notificationBullet.background};
`;

const BulletText = ({ children }: { children: string | number }) => (
  <Bullet>
    <Text small bold color="notificationBullet.text">
      {children}
    </Text>
  </Bullet>
);

export const MenuItem = ({
  image,
  title,
  onPress,
  notifications = 0,
  showAsNew = false,
  accessibilityHint,
}: Props) => (
  <Row accessibilityRole="button" accessibilityHint={accessibilityHint} onPress={onPress}>
    {image}
    <Text bold style={{ flex: 1 }}>
      {title}
    </Text>
    <End>
      {showAsNew && <BulletText>{t('new')}</BulletText>}
      {notifications > 0 && <BulletText>{notifications}</BulletText>}
      {!showAsNew && notifications <= 0 && <ArrowRight large />}
    </End>
  </Row>
);
