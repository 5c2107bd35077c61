export type Haptic =
  | 'notificationSuccess'
  | 'impactLight'
  | 'impactMedium'
  | 'impactHeavy'
  | 'effectClick'
  | 'effectDoubleClick';
