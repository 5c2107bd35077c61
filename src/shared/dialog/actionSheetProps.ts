export interface ActionSheetProps {
  show: boolean;
  options?: string[];
  /** Called with the text of the option. The caller then sets `show` to false, as in `onCancel`. */
  onSelect?: (option: string) => void;
  onCancel?: () => void;
  /** The index of an option that deletes something. */
  destructiveIndex?: number;
}
