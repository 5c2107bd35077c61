export interface MessageBodyProps {
  id: string;
  language: string;
  /** Called by the message's own close button. */
  onClose: () => void;
}
