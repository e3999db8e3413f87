import { fill } from '@/i18n/strings';

const texts: [contains: string, text: string][] = [
  [
    'The pose is wrong, check your',
    'Please adjust your pose; ensure your %0 is correctly positioned for accurate measurement',
  ],
  [
    '\u0421an not detect the human body', // the service's message begins with a Cyrillic letter
    "We couldn't find a person in your photo. Please take a photo with clear visibility of the human body",
  ],
  [
    'The detected object is not human',
    "The object in the photo doesn't appear to be a person. Please upload a photo of a person for tailoring purposes",
  ],
  [
    'Side photo in the front',
    'Looks like a side photo was uploaded in the front photo slot. Please upload the correct front photo',
  ],
  [
    'Front photo in the side',
    'Looks like a front photo was uploaded in the side photo slot. Please upload the correct side photo',
  ],
  [
    'The body is not full',
    'We need a photo that shows your entire body. Please ensure your whole body is in the frame',
  ],
];

/** Our text for a message of the service. If several fit, the last one counts. Empty for unknown messages. */
export function mapTaskErrorToText(message: string): string {
  const text = texts.findLast(([contains]) => message.includes(contains))?.[1] ?? '';
  return fill(text, message.split(' ').at(-1) ?? '');
}
