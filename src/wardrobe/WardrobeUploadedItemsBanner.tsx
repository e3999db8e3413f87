import { useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { strings } from '@/i18n/strings';
import { CircleProgress } from '@/ui/controls/CircleProgress';
import { ProgressBar } from '@/ui/controls/ProgressBar';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { useWardrobeStat } from './stat';

type Props = {
  /** Called when the user wants to add garments. */
  buttonHandler: () => void;
  /** There are enough garments, but no outfit can be made of them. */
  cantGenerateLooks?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Shows how close the closet is to its first outfits, with a button that leads there. */
export function WardrobeUploadedItemsBanner({ buttonHandler, cantGenerateLooks, style }: Props) {
  const styles = useStyles(bannerStyles);
  const { itemStatCount, maxItemStatCount: target, ...stat } = useWardrobeStat();
  const percent = target ? (100 * itemStatCount) / target : 100;
  const [progress] = useState(() => new Animated.Value(percent));
  useEffect(
    () => Animated.timing(progress, { toValue: percent, duration: 150, useNativeDriver: false }).start(),
    [progress, percent],
  );
  return (
    <View style={[styles.banner, style]}>
      <View style={styles.row}>
        <CircleProgress
          aria-label={strings.wardrobeUploadedItemsBanner_itemsUploaded}
          size={42}
          progress={progress}
          backgroundColor="rgba(248, 84, 93, 0.2)"
          progressColor={styles.red.color}
        >
          <Icon name="hanger" size={20} color={styles.red.color} />
        </CircleProgress>
        {!cantGenerateLooks && (
          <Text style={styles.count}>
            {Math.min(itemStatCount, target)} / {target} {strings.wardrobeUploadedItemsBanner_itemsUploaded}
          </Text>
        )}
      </View>
      <Text role="heading" style={styles.title}>
        {cantGenerateLooks
          ? strings.wardrobeUploadedItemsBanner_cantGenerateTitle
          : [strings.wardrobeUploadedItemsBanner_addAtLeast, target, strings.wardrobeUploadedItemsBanner_items].join(
              ' ',
            )}
      </Text>
      {cantGenerateLooks && (
        <Text style={styles.text}>{strings.wardrobeUploadedItemsBanner_cantGenerateDescription}</Text>
      )}
      <LargeButton
        text={strings.wardrobeUploadedItemsBanner_add}
        withArrow
        onPress={buttonHandler}
        style={styles.button}
      />
      {!cantGenerateLooks && (
        <View style={styles.row}>
          <Group title={strings.wardrobeUploadedItemsBanner_tops} count={stat.topItems} target={stat.topTargetCounts} />
          <Group
            title={strings.wardrobeUploadedItemsBanner_bottoms}
            count={stat.bottomItems}
            target={stat.bottomTargetItems}
          />
        </View>
      )}
    </View>
  );
}

function Group({ title, count, target }: { title: string; count: number; target: number }) {
  const styles = useStyles(bannerStyles);
  const reached = Math.min(count, target);
  return (
    <View style={styles.group}>
      <Text style={styles.groupText}>{title}</Text>
      <ProgressBar percentage={(100 * reached) / target} />
      <Text style={styles.groupText}>
        {reached} / {target}
      </Text>
    </View>
  );
}

const bannerStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    banner: {
      rowGap: spacing.small,
      padding: spacing.medium,
      borderRadius: borderRadius.large,
      backgroundColor: colors.gray12,
    },
    row: { flexDirection: 'row', alignItems: 'center', columnGap: spacing.medium },
    red: { color: colors.carnation },
    count: { ...text.paragraph1.normal, fontWeight: '600' },
    title: text.header3.bold,
    text: text.header4.normal,
    button: { minHeight: 44, borderRadius: 22 },
    group: { flex: 1 },
    groupText: { ...text.paragraph1.normal, fontWeight: '500' },
  });
