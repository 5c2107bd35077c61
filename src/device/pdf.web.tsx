import { useEffect, useState } from 'react';
import { getFileUri } from './files';

interface Props {
  path: string;
}

/** The browser's own viewer, without its toolbar. */
export const Pdf = ({ path }: Props) => {
  const [address, setAddress] = useState<string>();
  useEffect(() => {
    let made: string | undefined;
    let isWanted = true;
    void getFileUri(path).then(uri => {
      made = uri;
      if (isWanted) setAddress(uri);
      else URL.revokeObjectURL(uri);
    });
    return () => {
      isWanted = false;
      if (made) URL.revokeObjectURL(made);
    };
  }, [path]);
  const fill = { position: 'absolute', inset: 0, width: '100%', height: '100%', border: 0 } as const;
  // oxlint-disable-next-line react/iframe-missing-sandbox -- the viewer does not work in one
  return address ? <iframe title="PDF" src={`${address}#toolbar=0&view=FitH`} style={fill} /> : null;
};
