import type { Ref } from 'react';
import type { View } from 'react-native';

/** Phones leave the focus on a disabled button. */
export const useKeptFocus = (_isDisabled?: boolean, given?: Ref<View>) => given;
