import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';

export type Focusable = RefObject<HostInstance | null>;
