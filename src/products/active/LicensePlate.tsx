import styled from 'styled-components/native';
import { CircularCheck } from '@/shared/moreIcons';
import { Text } from '@/shared/Text';
import { withColon } from '@/utils/grammar';
import { t } from '@/utils/translate';

export const LicensePlateContainer = styled.View`
  flex-direction: row;
  align-items: center;
  margin-top: 8px;
  padding: 14px 8px;
  border: 1px solid ${({ theme }) => theme.ticketComponent.default.licensePlateBorder};
  border-radius: 8px;
  background-color: ${({ theme }) => theme.ticketComponent.default.licensePlateBackground};
`;

export const LicensePlateLabelContainer = styled.View`
  flex: 1;
  flex-flow: row wrap;
`;

export const LicensePlateLabel = styled(Text)`
  margin-right: 4px;
  color: ${({ theme }) => theme.ticketComponent.default.licensePlateText};
`;

export const LicensePlateNumber = styled(Text)`
  color: ${({ theme }) => theme.ticketComponent.default.licensePlateText};
`;

/** The number plate of the car that may leave the car park with this ticket. */
export const LicensePlate = ({ plate }: { plate: string }) => (
  <LicensePlateContainer>
    <LicensePlateLabelContainer>
      <LicensePlateLabel>{withColon(t('park_and_ride_license_plate'))}</LicensePlateLabel>
      <LicensePlateNumber bold>{plate.toUpperCase()}</LicensePlateNumber>
    </LicensePlateLabelContainer>
    <CircularCheck large />
  </LicensePlateContainer>
);
