import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { Text } from './Text';
import type { Theme } from './theme';
import { useStyles } from './useStyles';

const longest = 70;

/** A long text that shows its beginning until the user asks for the rest. */
export function TruncatedText({ originText }: { originText: string }) {
  const styles = useStyles(textStyles);
  const [isOpen, setIsOpen] = useState(false);
  if (originText.length < longest) return <Text style={styles.text}>{originText}</Text>;
  return (
    <Text style={styles.text}>
      {isOpen ? originText : beginningOf(originText)}{' '}
      <Text role="button" onPress={() => setIsOpen(!isOpen)} style={styles.link}>
        {isOpen ? strings.showLess : strings.showMore}
      </Text>
    </Text>
  );
}

/** Returns as many whole words as fit into `longest` letters. */
export function beginningOf(text: string): string {
  const words = text.split(' ');
  let beginning = words.shift() ?? '';
  for (const word of words) {
    if (`${beginning} ${word}`.length > longest) break;
    beginning += ` ${word}`;
  }
  return beginning.length > longest ? '' : beginning;
}

const textStyles = ({ colors, text }: Theme) =>
  StyleSheet.create({
    text: { ...text.header4.normal, fontWeight: '400', color: 'rgba(17, 17, 17, 0.6)' },
    link: { color: colors.carnation },
  });
