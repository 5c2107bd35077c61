import { useState } from 'react';
import { ENABLE_CODEPUSH, isDeveloperBuild } from '@/config/buildConfig';
import { AppVersionFooter } from '@/shared/AppVersionFooter';
import { Text } from '@/shared/Text';
import { PressArea } from '@/shared/Touchable';
import { DevelopmentInfo } from './build/DevelopmentInfo';
import { NerdDialog } from './build/NerdDialog';
import { useTestDeployment } from './build/useTestDeployment';

const TAPS = 7;

/** The app's version. After several taps it asks for a code word, which installs the latest test version. */
export const Build = () => {
  const [taps, setTaps] = useState(0);
  const [isClosed, setClosed] = useState(false);
  const { progress, start } = useTestDeployment();

  const answer = (isRight: boolean) => {
    setClosed(true);
    if (isRight) start();
  };

  return (
    <>
      {progress && (
        <Text mini color="font.subtileColor" style={{ marginTop: 16, textAlign: 'center' }}>
          {progress}
        </Text>
      )}
      {/* Not announced as a button, since only testers should know it. */}
      <PressArea
        accessible={false}
        focusable={false}
        tabIndex={-1}
        onPress={() => setTaps(count => count + 1)}
      >
        <AppVersionFooter />
      </PressArea>
      {isDeveloperBuild && <DevelopmentInfo />}
      {ENABLE_CODEPUSH && <NerdDialog visible={taps >= TAPS && !isClosed} onAnswer={answer} />}
    </>
  );
};
