import { Fragment, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import type { Look } from '@/api/records';
import { checkIsToday } from '@/general/time';
import { shortLocaleName } from '@/i18n/locale';
import { strings } from '@/i18n/strings';
import { PagedList } from '@/ui/PagedList';
import { OutfitsScreenLoader } from '@/ui/skeletons';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { LookCard } from './parts/LookCard';
import { NoLooks } from './parts/NoLooks';
import { useSteadyStart } from './parts/useSteadyStart';
import type { useFetchLooks } from './useFetchLooks';

interface Props {
  list: ReturnType<typeof useFetchLooks>;
  /** Shows only the pictures. */
  isLight?: boolean;
  /** Whether a press opens an outfit. By default it does. */
  interactable?: boolean;
  hideSectionHeader?: boolean;
  header?: ReactNode;
  footer?: ReactNode;
}

/**
 * Outfits one below the other, under the day on which they were made. Outfits that are still being made appear by
 * themselves.
 */
export function LooksFlatList({ list, isLight, interactable, hideSectionHeader, header, footer }: Props) {
  const styles = useStyles(listStyles);
  const { width } = useWindowDimensions(); // a card is about as high as the window is wide, or a little higher
  const { looks, isMaking, onOffset } = useSteadyStart(list.looks.data, list.isProcessing, width);
  const beginsDay = (look: Look, index: number) => index === 0 || dayOf(look) !== dayOf(looks[index - 1]);
  const loader = <OutfitsScreenLoader hideSkeletons style={styles.loader} />;
  return (
    <PagedList
      items={looks}
      keyOf={({ look_id }) => look_id}
      renderItem={(look, index) => (
        <Fragment>
          {!hideSectionHeader && beginsDay(look, index) && <LookSectionHeader look={look} />}
          <LookCard lookItem={look} isLight={isLight} interactable={interactable} />
        </Fragment>
      )}
      state={list.isProcessing && looks.length > 0 ? 'ready' : list.state}
      loadMore={() => void list.fetchAdditionalLooks()}
      threshold={3} // early, as nothing tells at the end that more is on its way
      reload={() => void list.fetchLooks()}
      isReloading={list.isLoading && looks.length > 0}
      header={
        <>
          {header}
          {isMaking && looks.length > 0 && loader}
        </>
      }
      onOffset={onOffset}
      footer={footer}
      loading={loader}
      empty={<NoLooks />}
    />
  );
}

const dayOf = ({ time_created }: Look) => new Date(time_created * 1000).toDateString();

/** "Today's outfits", or the day as "5, March". */
function LookSectionHeader({ look }: { look: Look }) {
  const styles = useStyles(listStyles);
  const date = new Date(look.time_created * 1000);
  const month = date.toLocaleDateString(shortLocaleName, { month: 'long' });
  return (
    <Text role="heading" style={styles.day}>
      {checkIsToday(date.getTime()) ? strings.addItemScreen_todaysOutfits : `${date.getDate()}, ${month}`}
    </Text>
  );
}

const listStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    loader: { height: 'auto', paddingHorizontal: spacing.medium },
    day: { ...text.header3.normal, marginHorizontal: spacing.medium, marginVertical: spacing.small },
  });
