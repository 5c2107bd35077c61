import { useState } from 'react';
import styled, { useTheme } from 'styled-components/native';
import { asCard } from '@/shared/asCard';
import { Glyph } from '@/shared/Glyph';
import { mdiChevronDown, mdiChevronUp } from '@/shared/glyphs';
import { SafeTouchable, type SafeTouchableProps } from '@/shared/SafeTouchable';
import { SettingsSwitch } from '@/shared/SettingsSwitch';
import { Text } from '@/shared/Text';
import type { Consent } from '@/store/consents';
import { containerAccessibilityRoleSwitch } from '@/store/deviceInfo';
import { getPropertyForLanguage, t } from '@/utils/translate';
import { decodeReferences } from './decodeReferences';

interface Props {
  consent: Consent;
  isInEditMode: boolean;
  isFirst: boolean;
  onValueChange: (id: string, isGiven: boolean) => void;
  initialExpandedState?: boolean;
}

const Container = styled.View<{ $isFirst: boolean }>`
  margin-top: ${({ $isFirst }) => ($isFirst ? 0 : 12)}px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.card.background};
`;

const Header = styled(SafeTouchable)`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  min-height: 52px;
  padding: 14px 16px 10px;
  border-radius: 12px;
`;

const Name = styled(Text)`
  flex: 1;
`;

const Description = styled(Text)`
  padding: 0 16px 16px;
`;

export const ConsentOption = ({
  consent,
  isInEditMode,
  isFirst,
  onValueChange,
  initialExpandedState = true,
}: Props) => {
  const theme = useTheme();
  const [isExpanded, setIsExpanded] = useState(initialExpandedState);
  const isOn = consent.status === 'GIVEN';
  const toggle = () => onValueChange(consent.id, !isOn);

  const header: SafeTouchableProps = isInEditMode
    ? {
        accessibilityRole: containerAccessibilityRoleSwitch,
        accessibilityState: { checked: isOn },
        accessibilityHint: t(isOn ? 'acc_consent_check_on_hint' : 'acc_consent_check_off_hint'),
        onPress: toggle,
      }
    : {
        accessibilityRole: 'button',
        accessibilityState: { expanded: isExpanded },
        accessibilityHint: t(isExpanded ? 'acc_consent_item_open_hint' : 'acc_consent_item_closed_hint'),
        onPress: () => setIsExpanded(!isExpanded),
      };

  const name = getPropertyForLanguage(consent.name);
  return (
    <Container {...asCard} $isFirst={isFirst}>
      <Header {...header} accessible accessibilityLabel={name} disableTimeInMs={0} activeOpacity={0.7}>
        <Name bold>{name}</Name>
        {isInEditMode ? (
          <SettingsSwitch value={isOn} onValueChange={toggle} accessibilityHint={header.accessibilityHint} />
        ) : (
          <Glyph
            name={isExpanded ? mdiChevronUp : mdiChevronDown}
            size={theme.icon.size.large}
            color={theme.font.subtileColor}
          />
        )}
      </Header>
      {(isInEditMode || isExpanded) && (
        <Description light>{decodeReferences(getPropertyForLanguage(consent.description))}</Description>
      )}
    </Container>
  );
};
