import { styleTypePictures, unknownStyleTypePicture } from 'assets/images/styleTypePictures';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { CloseButton } from '@/ui/controls/CloseButton';
import { ModalHeadLine } from '@/ui/controls/ModalHeadLine';
import { Image } from '@/ui/Image';
import { NavBar } from '@/ui/NavBar';
import { Body } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { useLocalizedArchetypeDesc } from '../texts/useLocalizedArchetypeDesc';

type Props = { archetypeId: number | null; onClose: () => void };

/** A sheet that tells what a style type is like. */
export function StyleTypeDescriptionModalContent({ archetypeId, onClose }: Props) {
  const styles = useStyles(sheetStyles);
  const { height } = useWindowDimensions();
  const describe = useLocalizedArchetypeDesc();
  return (
    <View style={[styles.sheet, { height: height - 80 }]}>
      <ModalHeadLine />
      <NavBar title={strings.navbar} hideBackButton>
        <CloseButton onPress={onClose} />
      </NavBar>
      <ScrollView contentContainerStyle={styles.content}>
        <Image
          source={styleTypePictures[archetypeId ?? 0] ?? unknownStyleTypePicture}
          contentFit="contain"
          style={styles.picture}
        />
        <Body style={styles.text}>{describe(archetypeId)?.long}</Body>
      </ScrollView>
    </View>
  );
}

const sheetStyles = ({ colors, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    sheet: {
      paddingTop: spacing.medium,
      borderTopLeftRadius: borderRadius.medium,
      borderTopRightRadius: borderRadius.medium,
      backgroundColor: colors.white,
    },
    content: { paddingBottom: 70 },
    picture: { width: '100%', aspectRatio: 1 },
    text: { fontWeight: '400', lineHeight: 22, margin: spacing.medium },
  });
