/** What most screens import together. Nothing in `shared/` imports from here: that would be a circle. */
export { AccessibilityFocuser } from './AccessibilityFocuser';
export { Alert } from './Alert';
export { AppVersionFooter } from './AppVersionFooter';
export { BulletList } from './BulletList';
export { Button } from './Button';
export { Card } from './Card';
export { DateInput } from './DateInput';
export { DatePicker } from './DatePicker';
export { DateTimePicker } from './DateTimePicker';
export { Dialog } from './Dialog';
export { Dropdown } from './Dropdown';
export { InputLabel } from './InputLabel';
export { KeyboardDismissAccessory } from './KeyboardDismissAccessory';
export { LoadingIndicator } from './LoadingIndicator';
export { Markdown } from './Markdown';
export { SafeTouchable } from './SafeTouchable';
