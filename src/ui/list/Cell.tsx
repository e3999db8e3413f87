import { useState } from 'react';
import { View, type ViewProps } from 'react-native';

type Props = ViewProps & { item: string | number; isHandedOn?: boolean };

/**
 * The place of an item in a list. Its card is handed on to the next item that comes here, but never one that the user has
 * touched: the end of a press, or the keyboard's focus, would act on an item that they don't see.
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
