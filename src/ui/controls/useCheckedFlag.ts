import { useState } from 'react';

export interface CheckedProps {
  /** Shown whenever given, also when false. Keep it in step with what `onChecked` reports. */
  externalIsChecked?: boolean;
  /** Where the box's own flag starts. */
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
