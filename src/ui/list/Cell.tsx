import { useState } from 'react';
import { View, type ViewProps } from 'react-native';

type Props = ViewProps & { item: string | number; isHandedOn?: boolean };

/**
 * The place of an item in a list. Its card is reused for the next item in this place, unless the user has touched it:
 * the end of a press, or the keyboard's focus, would act on an item that the user doesn't see.
 */
export function Cell({ item, isHandedOn = false, ...props }: Props) {
  const [card, setCard] = useState({ item, isTouched: false, number: 0 });
  if (card.item !== item) {
    const isKept = isHandedOn && !card.isTouched;
    setCard({ item, isTouched: false, number: isKept ? card.number : card.number + 1 });
  }
  const touch = () => setCard((now) => (now.isTouched ? now : { ...now, isTouched: true }));
  return <View key={card.number} onTouchStart={touch} onFocus={touch} {...props} />;
}
