import { useState } from 'react';

export interface CheckedProps {
  /** Overrides the box's own flag, also when false. Update it with what `onChecked` reports. */
  externalIsChecked?: boolean;
  /** The initial value of the box's own flag. */
  defaultValue?: boolean;
}

/** A check box's own flag, which every press flips, and the value that it shows. */
export function useCheckedFlag(props: CheckedProps, onChecked: ((isChecked: boolean) => void) | undefined) {
  const [ownFlag, setOwnFlag] = useState(props.defaultValue ?? false);
  const flip = () => {
    setOwnFlag(!ownFlag);
    onChecked?.(!ownFlag);
  };
  return { ownFlag, isChecked: props.externalIsChecked ?? ownFlag, flip };
}
