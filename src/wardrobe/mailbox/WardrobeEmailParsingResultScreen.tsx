import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { FadingFooter, fadingFooterHeight } from '@/ui/FadingFooter';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { PagedList } from '@/ui/PagedList';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { spacing, type Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { markTaskAsPassed, sendEmailParseEvent } from '../emailImport';
import type { WardrobeParams } from '../screens';
import { openCloset } from './openCloset';
import { ParsedClothingItem } from './ParsedClothingItem';
import { useKeepPurchases } from './useKeepPurchases';

type Props = ScreenProps<WardrobeParams['wardrobeEmailParsingResult']>;

/** The garments found in the mailbox. The user picks which ones go into the closet. */
export default function WardrobeEmailParsingResultScreen({ route }: Props) {
  const [task] = useState(route.params.task);
  const styles = useStyles(pageStyles);
  const { top, bottom } = useSafeAreaInsets();
  const [selection, setSelection] = useState<number[]>([]);
  const { keep, isSaving } = useKeepPurchases(task);
  useEffect(() => sendEmailParseEvent(AnalyticsEventsEnum.wardrobeEmailSyncCompleteItemsPreview), []);

  const toggle = (id: number) =>
    setSelection((now) => (now.includes(id) ? now.filter((other) => other !== id) : [...now, id]));
  function cancel() {
    void markTaskAsPassed();
    openCloset();
  }
  const count = selection.length;
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <NavBar title={strings.closetSync} style={styles.bar}>
        <Touchable aria-label={strings.cancel} hitSlop={12} onPress={cancel}>
          <Text style={styles.cancel}>{shortened(strings.cancel)}</Text>
        </Touchable>
      </NavBar>
      <PagedList
        items={task.user_clothing_items}
        keyOf={({ image_id }) => image_id}
        renderItem={(shot) => (
          <ParsedClothingItem
            shot={shot}
            selected={selection.includes(shot.image_id)}
            onPress={() => toggle(shot.image_id)}
          />
        )}
        inset={spacing.medium}
        rowGap={spacing.medium}
        header={
          <Text role="heading" style={styles.title}>
            {strings.addItemsWithCards_toAdd}
          </Text>
        }
        contentContainerStyle={{ paddingBottom: fadingFooterHeight + bottom }}
      />
      <FadingFooter>
        <LargeButton
          text={count > 0 ? strings.addSelectedCount.replace('%0', String(count)) : strings.selectItems}
          disabled={count === 0 || isSaving}
          isLoading={isSaving}
          onPress={() => keep(selection)}
        />
      </FadingFooter>
    </View>
  );
}

/** The header has room for four letters only. */
const shortened = (word: string) => (word.length > 4 ? `${word.slice(0, 4)}.` : word);

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    bar: { paddingRight: spacing.medium },
    cancel: { ...text.paragraph1.normal, fontWeight: '500', color: colors.carnation },
    title: { ...text.header3.bold, marginVertical: spacing.medium },
  });
