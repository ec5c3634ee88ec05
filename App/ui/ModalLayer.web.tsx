import { type ComponentRef, useEffect, useId, useRef } from 'react';
import { Modal, type ModalProps } from 'react-native';
import { focusText, mainText } from './focusText.web';

/**
 * A dialog is announced by its name, which here is its heading or else its first text. The keyboard starts there too,
 * and goes on from there when the button that it was on is gone with what was shown before.
 */
function guideReader(dialog: HTMLElement, nameId: string): () => void {
  const follow = () => {
    const name = mainText(dialog);
    if (!name) return;
    name.id ||= nameId;
    dialog.setAttribute('aria-labelledby', name.id);
    const { activeElement } = document;
    if (activeElement === document.body || activeElement === dialog) focusText(name);
  };
  if (!dialog.contains(document.activeElement)) focusText(dialog);
  follow();
  const changes = new MutationObserver(follow);
  changes.observe(dialog, { childList: true, subtree: true });
  return () => changes.disconnect();
}

/** Lies over the whole app, keeps the keyboard's focus inside and hears the Escape key. */
export function ModalLayer(props: ModalProps) {
  const layer = useRef<ComponentRef<typeof Modal>>(null);
  const nameId = useId();
  const { visible = true } = props;

  useEffect(() => {
    const dialog = layer.current as unknown as HTMLElement | null;
    return visible && dialog ? guideReader(dialog, nameId) : undefined;
  }, [visible, nameId]);

  return <Modal ref={layer} transparent {...props} />;
}
