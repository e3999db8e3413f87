import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { SlidePicture, slideStyles } from './ImageTextSlide';

interface Props {
  isByMyself: boolean;
  setIsByMyself: (isByMyself: boolean) => void;
}

/** Who takes the photos: the user, or a friend. */
export function ChooseYourMode({ isByMyself, setIsByMyself }: Props) {
  const slide = useStyles(slideStyles);
  const styles = useStyles(optionStyles);
  const options = [
    [strings.chooseYourMode_choice1, true],
    [strings.chooseYourMode_choice2, false],
  ] as const;
  return (
    <View style={slide.slide}>
      <Text role="heading" style={slide.title}>
        {strings.chooseYourMode_title}
      </Text>
      <SlidePicture picture={isByMyself ? 'by_myself_photo' : 'with_a_friend_photo'} width={280} height={338} />
      <View role="radiogroup" style={styles.options}>
        {options.map(([text, value]) => {
          const isSelected = value === isByMyself;
          return (
            <Touchable
              key={text}
              role="radio"
              aria-checked={isSelected}
              onPress={() => setIsByMyself(value)}
              style={[styles.option, isSelected && styles.selected]}
            >
              <Text style={styles.text}>{text}</Text>
              <View style={[styles.dot, isSelected && styles.selectedDot]} />
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

const optionStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    options: { alignSelf: 'stretch', gap: 10, marginTop: spacing.medium },
    option: {
      height: 56,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: spacing.medium,
      borderWidth: 2,
      borderColor: colors.alto3,
      borderRadius: borderRadius.medium,
    },
    selected: { borderColor: colors.carnation, backgroundColor: `${colors.carnation}14` },
    text: { ...text.header4.normal, fontWeight: '700' },
    dot: { width: 20, height: 20, borderWidth: 1, borderColor: colors.gray19, borderRadius: borderRadius.round },
    selectedDot: { borderWidth: 6, borderColor: colors.carnation, backgroundColor: colors.white },
  });
