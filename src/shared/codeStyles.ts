import styled from 'styled-components/native';

/** Common styles of screens that show a code. */
export const TopContainer = styled.View<{ padding?: number }>`
  width: 100%;
  align-items: center;
  padding: ${({ padding = 24 }) => padding}px;
`;

export const BottomContainer = styled.View`
  width: 100%;
  background-color: ${({ theme }) => theme.card.background};
`;

export const InfoContainer = styled.View`
  width: 100%;
  padding: 16px 24px 0;
`;

export const InfoRow = styled.View`
  width: 100%;
  flex-direction: row;
  align-items: center;
`;

export const Seperator = styled.View`
  width: 100%;
  height: 2px;
  margin: 12px 0;
  background-color: ${({ theme }) => theme.ticketDetails.topBackground};
`;

export const IconContainer = styled.View`
  width: 40px;
  height: 40px;
  border-radius: 8px;
  align-items: center;
  justify-content: center;
  background-color: ${({ theme }) => theme.ticketDetails.topBackground};
`;

export const DescriptionContainer = styled.View`
  padding-bottom: 24px;
`;

export const TitleRow = styled.View`
  flex-flow: row wrap;
  align-items: center;
  padding: 8px 16px;
`;

export const TimeLineContainer = styled.View`
  flex: 1;
  flex-direction: row;
`;

export const TimePastLine = styled.View<{ color?: string }>`
  height: 5px;
  background-color: ${({ theme, color }) => color ?? theme.ticketComponent.default.timeLeft.past};
`;

export const TimeLeftLine = styled.View`
  height: 5px;
  background-color: ${({ theme }) => theme.ticketComponent.default.timeLeft.left};
`;
