export interface MessageBodyProps {
  id: string;
  language: string;
  /** The message's own button to close it was pressed. */
  onClose: () => void;
}
