import { styleTypePictures, unknownStyleTypePicture } from 'assets/images/styleTypePictures';
import { ScrollView, StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { TallSheet } from '@/ui/controls/TallSheet';
import { Image } from '@/ui/Image';
import { Body } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { useLocalizedArchetypeDesc } from '../texts/useLocalizedArchetypeDesc';

type Props = { archetypeId: number | null; onClose: () => void };

/** A sheet with the description of a style type. */
export function StyleTypeDescriptionModalContent({ archetypeId, onClose }: Props) {
  const styles = useStyles(sheetStyles);
  const describe = useLocalizedArchetypeDesc();
  return (
    <TallSheet title={strings.navbar} onClose={onClose}>
      <ScrollView contentContainerStyle={styles.content}>
        <Image
          source={styleTypePictures[archetypeId ?? 0] ?? unknownStyleTypePicture}
          contentFit="contain"
          style={styles.picture}
        />
        <Body style={styles.text}>{describe(archetypeId)?.long}</Body>
      </ScrollView>
    </TallSheet>
  );
}

const sheetStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    content: { paddingBottom: 70 },
    picture: { width: '100%', aspectRatio: 1 },
    text: { fontWeight: '400', ...textSize(16, 22), margin: spacing.medium },
  });
