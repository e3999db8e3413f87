import { isValidElement } from 'react';
import type { ModalDescription } from '../ModalProvider';

/** Whether two descriptions have the same kind and equal content properties, whichever components they show. */
export const showsSameContent = (one: ModalDescription, other: ModalDescription) =>
  one.modalType === other.modalType && isEqual(one.element?.props, other.element?.props);

type Members = Record<string, unknown>;

/** Records and lists are equal when their members are; everything else, functions too, when it is the same. */
function isEqual(one: unknown, other: unknown, compared = new Map<unknown, unknown>()): boolean {
  if (Object.is(one, other) || (compared.has(one) && compared.get(one) === other)) return true;
  if (isValidElement(one) && isValidElement(other)) {
    // the other fields of a React element lead to the whole screen around it
    return one.type === other.type && one.key === other.key && isEqual(one.props, other.props, compared);
  }
  if (!isPlain(one) || !isPlain(other) || Array.isArray(one) !== Array.isArray(other)) return false;
  compared.set(one, other);
  const keys = Object.keys(one);
  return (
    keys.length === Object.keys(other).length &&
    keys.every((key) => Object.hasOwn(other, key) && isEqual(one[key], other[key], compared))
  );
}

function isPlain(value: unknown): value is Members {
  return Array.isArray(value) || Object.prototype.toString.call(value) === '[object Object]';
}
