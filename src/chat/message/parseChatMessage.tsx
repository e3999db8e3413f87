import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { Text, type TextProps } from '@/ui/Text';

/** The backend's texts contain emoji codes and, at the beginning of a line, icons: "[icon_match] Does it suit me?" */
const emojis: Partial<Record<string, string>> = { ':hi:': '👋' };

const icons: Partial<Record<string, IconName>> = {
  '[icon_match]': 'match',
  '[icon_style]': 'styleFormula',
  '[icon_similar]': 'handbag',
  '[icon_match_dialogue]': 'match',
  '[icon_catalog_match]': 'catalog',
  '[icon_outfits]': 'outfit',
  '[icon_wardrobe_match]': 'wardrobe',
  '[icon_search]': 'search',
  '[icon_change_ct]': 'retake',
  '[icon_change_at]': 'retake',
};

const emojiCode = /:[a-z\d]+:/gi;
const bracketed = /\[.+\]/;
const iconAtStart = /^\[[a-z][a-z_]+\]/;

/** A text of the chat with its icons and emojis. `props` apply to each piece of text. */
export function parseChatMessage(text: string, props: TextProps = {}) {
  if (!bracketed.test(text)) return <Text {...props}>{text.replace(emojiCode, (code) => emojis[code] ?? code)}</Text>;
  return (
    <View style={styles.lines}>
      {text.split('\n').map((line, n) => (
        <View key={n} style={styles.line}>
          {piecesOf(line).map((piece, place) => {
            const icon = icons[piece];
            if (icon) return <Icon key={place} name={icon} size={18} />;
            return (
              <Text key={place} {...props} style={[props.style, styles.text]}>
                {piece}
              </Text>
            );
          })}
        </View>
      ))}
    </View>
  );
}

/** Splits a line into the icons at its beginning and the text. */
function piecesOf(line: string): string[] {
  const [icon] = iconAtStart.exec(line) ?? [];
  if (icon) return [icon, ...piecesOf(line.slice(icon.length))];
  return line ? [line.trimStart()] : [];
}

/** The text without icons and emojis, as it is sent when the user chooses the option. */
export const removeIconsFromChatMessage = (text: string) =>
  text.replace(emojiCode, '').replace(new RegExp(bracketed, 'g'), '');

const styles = StyleSheet.create({
  lines: { flexShrink: 1 },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  text: { flexShrink: 1 },
});
