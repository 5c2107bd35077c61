import { useEffect, useState } from 'react';
import styled from 'styled-components/native';
import { showAlert } from '@/device/alert';
import { copyText } from '@/device/clipboard';
import { Text } from '@/shared/Text';
import { Touchable } from '@/shared/Touchable';
import { deviceClass } from '@/store/deviceInfo';
import { getChannelId, getNamedUserId, getTags } from '@/device/pushService';

const Block = styled.View`
  align-items: center;
  gap: 4px;
  margin: 16px;
`;

const Line = styled(Text).attrs({ mini: true, color: 'font.subtileColor' })`
  text-align: center;
`;

interface Fact {
  title: string;
  /** The name of the copied value. */
  label: string;
  value: string;
}

const Copied = ({ title, label, value }: Fact) => {
  const copy = async () => {
    await copyText(value);
    showAlert(`Copied ${label}!`);
  };
  return (
    <Touchable hitSlop={4} onPress={() => void copy()}>
      <Line>{`${title}: ${value}`}</Line>
    </Touchable>
  );
};

/** Ids that developers need from testers. */
export const DevelopmentInfo = () => {
  const [userId, setUserId] = useState('unknown');
  const [channelId, setChannelId] = useState('unknown');
  const [tags, setTags] = useState<string[]>([]);
  useEffect(() => {
    void getNamedUserId().then(id => id && setUserId(id));
    void getChannelId().then(id => id && setChannelId(id));
    void getTags().then(setTags);
  }, []);
  return (
    <Block>
      <Line bold>CODE PUSH BUILD</Line>
      <Line bold>Development info (tap value to copy)</Line>
      <Copied title="Airship User ID" label="user ID" value={userId} />
      <Copied title="Airship Channel ID" label="channel ID" value={channelId} />
      <Copied title="Segmentation tags" label="tags" value={JSON.stringify(tags)} />
      <Copied title="Device class" label="device class" value={deviceClass} />
    </Block>
  );
};
