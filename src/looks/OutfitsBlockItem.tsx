import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Look } from '@/api/records';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { OutfitsLoaderCircle } from '@/ui/skeletons';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { cardShadow } from './cards';
import { DislikeLookButton, LikeButton } from './LikeButton';
import { useNewestLook } from './lookChanges';
import { RequestStatuses } from './lookRecords';
import { LookPreview } from './parts/LookPreview';
import { ShareButton } from './parts/ShareButton';
import { useDislikeLook, useIsFavorite } from './useFavoritesContext';

interface Props {
  lookItem: Look;
  /** Shown above and below the picture. */
  Header?: ReactNode;
  Basement?: ReactNode;
  /** Precedes the names of the events that the card and the outfit's page send. */
  eventPrefix?: string;
  /** A press opens the outfit. */
  interactable?: boolean;
  hideShareButton?: boolean;
  /** Only the picture, without the buttons for like and dislike. */
  previewMode?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The width of a card in a row, with the gap after it. */
export const outfitBlockItemWidth = 249;
const gap = 12;

/** An outfit in a horizontal row. */
export function OutfitsBlockItem({
  lookItem,
  Header,
  Basement,
  eventPrefix = '',
  interactable = true,
  ...props
}: Props) {
  const styles = useStyles(cardStyles);
  const navigation = useTypedNavigation();
  const { look, isChanging } = useNewestLook(useFinished(lookItem));
  const isLiked = useIsFavorite('looks', look.look_id);
  const dislikeLook = useDislikeLook();
  const route = () => getCurrentRoute(navigation)?.name;

  function open() {
    KivAnalytics.sendEvent(eventPrefix + AnalyticsEventsEnum.outfitsClickOutfitItem, { fromScreen: route() });
    navigation.push(ScreenNames.lookView, { look, title: strings.outfitsBlockItem, eventPrefix });
  }

  return (
    <View style={[styles.card, props.style]}>
      {Header}
      <View>
        <JitterTouchableOpacity
          aria-label={strings.outfitsBlockItem}
          onPress={interactable ? open : undefined}
          style={styles.picture}
        >
          {isChanging ? <OutfitsLoaderCircle /> : <LookPreview look={look} />}
        </JitterTouchableOpacity>
        {!props.previewMode && (
          <>
            <DislikeLookButton onPress={() => void dislikeLook(look.look_id, route())} style={styles.dislike} />
            <LikeButton itemId={look.look_id} isOutfit isLiked={isLiked} style={styles.heart} />
          </>
        )}
        {interactable && !props.hideShareButton && (
          <ShareButton lookPreview={look.preview} light style={styles.share} />
        )}
      </View>
      {Basement}
    </View>
  );
}

/** Keeps showing the finished outfit while the same outfit is being made again. */
function useFinished(given: Look) {
  const [shown, setShown] = useState(given);
  const isOther = given.look_id !== shown.look_id;
  if (given !== shown && (isOther || given.generate_context?.state !== RequestStatuses.PROCESSING)) setShown(given);
  return shown;
}

/** The white box around a card in a row. */
export const cardBox = (theme: Theme) => ({
  ...cardShadow(theme),
  width: outfitBlockItemWidth - gap,
  marginRight: gap,
  marginVertical: theme.spacing.extraSmall,
  padding: theme.spacing.small,
  borderRadius: theme.borderRadius.medium,
  backgroundColor: theme.colors.white,
});

const cardStyles = (theme: Theme) =>
  StyleSheet.create({
    card: cardBox(theme),
    picture: { aspectRatio: 1, justifyContent: 'center', borderRadius: theme.borderRadius.small, overflow: 'hidden' },
    dislike: { position: 'absolute', top: theme.spacing.extraSmall, left: theme.spacing.extraSmall },
    heart: { position: 'absolute', top: theme.spacing.extraSmall, right: theme.spacing.extraSmall },
    share: { position: 'absolute', bottom: theme.spacing.extraSmall, right: theme.spacing.extraSmall },
  });
