import styled from 'styled-components/native';

/** The margin outside the card and its padding. */
export const ROUTE_SUMMARY_MARGIN = 24;
export const ROUTE_SUMMARY_PADDING = 16;

interface CardProps {
  $margin?: number;
  $padding?: number;
  $isRounded?: boolean;
}

export const InnerContainer = styled.View<CardProps>`
  margin: 0 ${({ $margin = 0 }) => $margin}px;
  padding: ${({ $padding = 0 }) => $padding}px;
  border-radius: ${({ $isRounded }) => ($isRounded ? 8 : 0)}px;
  background-color: ${({ theme }) => theme.routeplanner.routeResult.background};
`;

/** With large fonts the duration wraps to the next line. */
export const TimeTransfersRow = styled.View`
  flex-flow: row wrap;
  align-items: center;
`;

export const StartEndContainer = styled.View`
  flex-grow: 1;
  flex-direction: row;
  align-items: center;
`;

/** The icons have a bottom margin, which separates the lines if the row wraps. */
export const TripStepsRow = styled.View`
  flex-direction: row;
  margin: 12px 0 -8px;
`;

export const DiversionsRow = styled.View`
  margin-top: 12px;
`;

export const DayContainer = styled.View`
  align-items: center;
  margin-right: 8px;
  padding: 4px;
  border-radius: 4px;
  background-color: ${({ theme }) => theme.routeplanner.routeResult.day.background};
`;
