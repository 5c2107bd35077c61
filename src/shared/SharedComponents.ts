/** What most screens import together. Nothing in `shared/` imports from here: that would be a circle. */
export { AccessibilityFocuser } from './AccessibilityFocuser';
export { AppVersionFooter } from './AppVersionFooter';
export { BulletList } from './BulletList';
export { Button } from './Button';
export { Card } from './Card';
export { LoadingIndicator } from './LoadingIndicator';
export { Markdown } from './Markdown';
export { SafeTouchable } from './SafeTouchable';
