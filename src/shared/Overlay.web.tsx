import {
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
  type CSSProperties,
  type KeyboardEvent,
  type SyntheticEvent,
} from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, View } from 'react-native';
import { addBackButtonListener } from '@/device/backButton';
import { addKeyboardListener } from '@/device/keyboard';
import { useIsFocused } from '@/navigation/useIsFocused';
import type { OverlayProps } from './dialog/overlayProps';
import { animate } from './animate';
import { focusHeading } from './focusHeading';
import { useOpenOverlay } from './closeOverlays';
import { PressArea } from './Touchable';
import { useIsWide } from './useIsWide';

const fill: CSSProperties = { position: 'absolute', inset: 0 };

const look: CSSProperties = {
  position: 'fixed',
  inset: 0,
  width: '100%',
  height: '100%',
  maxWidth: 'none',
  maxHeight: 'none',
  margin: 0,
  padding: 0,
  border: 0,
  overflow: 'hidden',
  background: 'none',
  outline: 'none',
};

const contentLook: CSSProperties = {
  ...fill,
  display: 'flex',
  flexDirection: 'column',
  pointerEvents: 'none',
};

const entering = { duration: 260, easing: 'cubic-bezier(0.2, 0.8, 0.2, 1)' };
const leaving = { duration: 160, easing: 'ease-in', fill: 'forwards' } as const;
/** Short, since the text below shines through a dialog that fades. */
const fading = { duration: 90 };

/** Keeps the focus inside the dialog; by default it would move on to the browser's own controls. */
const keepFocus = (event: KeyboardEvent<HTMLElement>) => {
  const controls = [
    ...event.currentTarget.querySelectorAll<HTMLElement>('a[href],button,input,textarea,[tabindex]'),
  ];
  const reachable = controls.filter(control => control.tabIndex >= 0 && !control.matches(':disabled'));
  const [from, to] = event.shiftKey ? [reachable[0], reachable.at(-1)] : [reachable.at(-1), reachable[0]];
  if (!to || document.activeElement !== from) return;
  event.preventDefault();
  to.focus();
};

/** The elements that had the focus before each dialog opened, the latest first. */
const ways = new WeakMap<Element, HTMLElement[]>();

const wayHere = () => {
  const from = document.activeElement;
  if (!(from instanceof HTMLElement)) return [];
  const dialog = from.closest('dialog');
  return [from, ...((dialog && ways.get(dialog)) ?? [])];
};

const Layer = ({
  isOpen,
  dimming,
  fades,
  labelledBy,
  onClose,
  onGone,
  children,
}: OverlayProps & { onGone: () => void }) => {
  const dialog = useRef<HTMLDialogElement>(null);
  const shade = useRef<HTMLDivElement>(null);
  const content = useRef<HTMLDivElement>(null);
  const [keyboard, setKeyboard] = useState(0);
  // In a wide window the dialog is centred and fades in.
  const isFading = useIsWide() || fades;
  const close = useEffectEvent(() => onClose?.());
  const gone = useEffectEvent(onGone);

  useLayoutEffect(() => {
    const element = dialog.current;
    if (!element) return;
    const way = wayHere();
    ways.set(element, way);
    // `showModal` also makes the browser restore the focus when the dialog closes.
    element.showModal();
    element.focus();
    return () => {
      element.close();
      // The browser can't restore the focus if its element has gone meanwhile.
      const focused = document.activeElement;
      if (focused !== document.body && !element.contains(focused)) return;
      const last = way.find(from => from !== document.body && from.checkVisibility());
      if (last) last.focus();
      else focusHeading(document);
    };
  }, []);

  useEffect(() => addKeyboardListener(setKeyboard), []);

  useEffect(() => {
    if (!isOpen) return;
    return addBackButtonListener(() => {
      close();
      return true;
    });
  }, [isOpen]);

  // Fades in, but disappears at once.
  useLayoutEffect(() => {
    if (!isOpen) return;
    const dims = animate(shade.current, [{ opacity: 0 }, { opacity: dimming }], entering);
    return () => dims?.cancel();
  }, [isOpen, dimming]);

  useLayoutEffect(() => {
    const [away, inPlace] = isFading
      ? [{ opacity: 0 }, { opacity: 1 }]
      : [{ transform: 'translateY(100%)' }, { transform: 'none' }];
    const moves = isOpen
      ? animate(content.current, [away, inPlace], { ...entering, ...(isFading && fading) })
      : animate(content.current, [inPlace, away], { ...leaving, ...(isFading && fading) });
    const end = isOpen ? undefined : setTimeout(() => gone(), leaving.duration);
    return () => {
      clearTimeout(end);
      moves?.cancel();
    };
  }, [isOpen, isFading]);

  const handlers = {
    onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
      if (event.key === 'Tab') keepFocus(event);
      if (event.key !== 'Escape') return;
      // The app decides whether to close; the browser would always do so.
      event.preventDefault();
      event.stopPropagation();
      onClose?.();
    },
    onCancel: (event: SyntheticEvent) => {
      event.preventDefault();
      onClose?.();
    },
    // Browsers close a dialog on the second Escape in a row, in spite of `preventDefault`.
    onClose: () => {
      if (isOpen) dialog.current?.showModal();
    },
    // React also sends events to the component that rendered the dialog, such as a pressable row.
    onClick: (event: SyntheticEvent) => event.stopPropagation(),
  };

  return (
    <dialog ref={dialog} tabIndex={-1} aria-labelledby={labelledBy} style={look} {...handlers}>
      <div ref={shade} style={{ ...fill, background: '#000', opacity: isOpen ? dimming : 0 }} />
      <PressArea tabIndex={-1} style={[StyleSheet.absoluteFill, { cursor: 'auto' }]} onPress={onClose} />
      <div ref={content} style={{ ...contentLook, bottom: keyboard }}>
        <View pointerEvents="box-none" style={{ flex: 1 }}>
          {children}
        </View>
      </div>
    </dialog>
  );
};

/** Uses the browser's modal `<dialog>`, which makes everything below it inert. */
export const Overlay = (props: OverlayProps) => {
  const { mustBeAnswered, onClose, onHidden } = props;
  // Closed while another screen covers the one it belongs to.
  const isOpen = useIsFocused() && props.isOpen;
  useOpenOverlay(isOpen, mustBeAnswered, onClose);
  const [isMounted, setMounted] = useState(isOpen);
  if (isOpen && !isMounted) setMounted(true);
  const leave = () => {
    setMounted(false);
    onHidden?.();
  };
  return isMounted && createPortal(<Layer {...props} isOpen={isOpen} onGone={leave} />, document.body);
};
