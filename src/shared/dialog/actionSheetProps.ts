export interface ActionSheetProps {
  show: boolean;
  options?: string[];
  /** Gets the text of the chosen option. The caller then sets `show` to false, as in `onCancel`. */
  onSelect?: (option: string) => void;
  onCancel?: () => void;
  /** The option that takes something away. */
  destructiveIndex?: number;
}
