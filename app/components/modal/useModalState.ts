import { useEffect, useState } from 'react';

/** Asked to show while it is visible, a modal closes and opens again with fresh content. */
export function useModalState(initial = false): [boolean, (visible: boolean) => void] {
  const [visible, setVisible] = useState(initial);
  const [isReopening, setIsReopening] = useState(false);

  useEffect(() => {
    if (!isReopening) return;
    setIsReopening(false);
    setVisible(true);
  }, [isReopening]);

  function setModal(next: boolean) {
    const reopens = next && visible;
    setIsReopening(reopens);
    setVisible(next && !reopens);
  }

  return [visible, setModal];
}
