import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { findSlice } from '@/api/findSlice';
import { strings } from '@/i18n/strings';
import { navigateByName } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { useExperiments } from '@/state/experiments';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { TransparentButton } from '@/ui/buttons';
import { CircleProgress } from '@/ui/controls/CircleProgress';
import { Image } from '@/ui/Image';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { moderateScale } from '@/ui/scale';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { sendFlowEvent } from '../addItemFlow';
import type { CongratulationsParams } from '../screens';
import { refreshStat, useWardrobeStat } from '../stat';
import { useWardrobeAddItemWithVideoInstruction } from '../useWardrobeAddItemWithVideoInstruction';
import { countTowards, totalTarget } from './progress';

/** Shows what was added to the closet and how close the closet is to its first outfits, and offers the next steps. */
export default function AddItemCongratulations({ route }: ScreenProps<CongratulationsParams>) {
  const { statData, sourcePath, selectedItems = [], showAddedItemsCount, ButtonsBlock, onAdd, onLater } = route.params;
  const { addingItemToCloset } = useExperiments();
  const isNew = addingItemToCloset.value;
  const styles = useStyles(pageStyles);
  const { top, bottom } = useSafeAreaInsets();
  const addItem = useWardrobeAddItemWithVideoInstruction();
  const { statData: newest } = useWardrobeStat();
  const stat = statData ?? newest;
  const [progress] = useState(() => new Animated.Value(0));
  const target = totalTarget(stat);
  const counted = stat && countTowards(stat);

  const open = useEffectEvent(() => {
    sendFlowEvent(AnalyticsEventsEnum.wardrobeFinalScreenView, { from: sourcePath });
    void refreshStat();
  });
  useEffect(() => open(), []);
  useEffect(() => {
    if (counted === undefined) return;
    const toValue = (100 * counted) / target;
    Animated.timing(progress, { toValue, duration: 800, useNativeDriver: false }).start();
  }, [counted, target, progress]);

  function leave(action: 'add' | 'skip', go?: () => void) {
    sendFlowEvent(AnalyticsEventsEnum.wardrobeFinalScreenDone, { action, from: sourcePath });
    go?.();
  }
  function addMore() {
    if (!isNew) return onAdd?.();
    navigateByName(ScreenNames.wardrobeMain);
    addItem({ sourcePath: '' });
  }

  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: Math.max(bottom, styles.page.padding) }]}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {isNew && counted && counted !== target ? (
          <Text style={styles.pill}>
            {Math.min(counted, target)} / {target} {strings.wardrobeUploadedItemsBanner_itemsUploaded}
          </Text>
        ) : null}
        {!isNew && (
          <CircleProgress
            aria-label={strings.wardrobeUploadedItemsBanner_itemsUploaded}
            size={138}
            strokeWidth={8}
            progress={progress}
            backgroundColor="rgba(248, 84, 93, 0.2)"
            progressColor={styles.ring.color}
          >
            <Icon name="wardrobe" size={56} strokeWidth={1.2} color={styles.ring.color} />
          </CircleProgress>
        )}
        <Text role="heading" style={styles.title}>
          {isNew ? strings.congratulations : strings.awesome}
        </Text>
        <Text style={styles.text}>{wordsFor(selectedItems.length, isNew || Boolean(showAddedItemsCount), isNew)}</Text>
        {isNew && (
          <ScrollView
            horizontal
            scrollsToTop={false}
            showsHorizontalScrollIndicator={false}
            style={styles.strip}
            contentContainerStyle={styles.cards}
          >
            {selectedItems.map(({ image_id, slices_info }) => (
              <View key={image_id} style={styles.card}>
                <Image
                  source={{ uri: findSlice(slices_info, moderateScale(156))?.url }}
                  alt=""
                  contentFit="contain"
                  style={styles.picture}
                />
              </View>
            ))}
          </ScrollView>
        )}
      </ScrollView>
      {ButtonsBlock ?? (
        <View style={styles.buttons}>
          <LargeButton text={strings.addAnother} onPress={() => leave('add', addMore)} />
          <TransparentButton text={strings.later} textStyles={styles.later} onPress={() => leave('skip', onLater)} />
        </View>
      )}
    </View>
  );
}

function wordsFor(count: number, isCounted: boolean, isNew: boolean) {
  if (count === 0) return '';
  if (count === 1) return isNew ? strings.we_have_added + strings.this_item_to_closet : strings.added;
  return isCounted
    ? [strings.we_have_added, count, strings.multiple_items_to_closet].map((part) => String(part).trim()).join(' ')
    : strings.addedMultiple;
}

const pageStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, padding: spacing.medium, paddingHorizontal: 0, backgroundColor: colors.white },
    content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', rowGap: spacing.medium },
    ring: { color: colors.carnation },
    pill: {
      ...text.paragraph1.normal,
      fontWeight: '600',
      paddingHorizontal: spacing.small,
      paddingVertical: spacing.semiSmall,
      borderRadius: borderRadius.large,
      overflow: 'hidden',
      color: colors.white,
      backgroundColor: colors.black2,
    },
    title: { ...text.header1.normal, fontWeight: '800', textAlign: 'center', marginHorizontal: spacing.medium },
    text: { ...text.header4.normal, textAlign: 'center', marginHorizontal: spacing.medium },
    strip: { flexGrow: 0, maxWidth: '100%' },
    cards: { columnGap: spacing.small, paddingHorizontal: spacing.medium },
    card: {
      width: moderateScale(156),
      height: moderateScale(200),
      padding: spacing.extraSmall,
      borderRadius: borderRadius.medium,
      backgroundColor: colors.athensGray,
    },
    picture: { flex: 1 },
    buttons: { marginHorizontal: spacing.medium, rowGap: spacing.small },
    later: { ...text.header4.normal, fontWeight: '500', color: colors.black2 },
  });
