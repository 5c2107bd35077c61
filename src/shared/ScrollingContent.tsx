import { useState, type ReactNode } from 'react';
import { ScrollView } from 'react-native';

interface Props {
  id?: string;
  children?: ReactNode;
}

/** As high as its content, up to the window's height; then it scrolls, also by keyboard. */
export const ScrollingContent = ({ id, children }: Props) => {
  const [room, setRoom] = useState(0);
  const [needed, setNeeded] = useState(0);
  const isTooHigh = needed > room + 1;
  return (
    <ScrollView
      id={id}
      alwaysBounceVertical={false}
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={(_, height) => setNeeded(height)}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
      style={{ flexGrow: 0, flexShrink: 1 }}
      tabIndex={isTooHigh ? 0 : undefined}
    >
      {children}
    </ScrollView>
  );
};
