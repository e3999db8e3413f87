import { StyleSheet, View } from 'react-native';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import type { Look } from '@/api/records';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { CloseButton } from '@/ui/buttons';
import { Icon } from '@/ui/icons/Icon';
import { OutfitsScreenLoader } from '@/ui/skeletons';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { wideCard } from '../cards';
import { EditHint } from '../edit/EditHint';
import { LookClickableZonesLayout } from '../edit/LookClickableZonesLayout';
import { useEditMode } from '../edit/useEditMode';
import { DislikeLookButton, LikeButton } from '../LikeButton';
import { useNewestLook } from '../lookChanges';
import { useDislikeLook, useIsFavorite } from '../useFavoritesContext';
import { LookPreview } from './LookPreview';
import { TagsAndShareBlock } from './LookTags';
import { ShareButton } from './ShareButton';

interface Props {
  lookItem: Look;
  /** Only the picture. A press opens the outfit, but it can't be changed there. */
  isLight?: boolean;
  /** A press opens the outfit. */
  interactable?: boolean;
}

/** An outfit in a list, over the full width: what it is for, its items, and a button to replace them. */
export function LookCard({ lookItem, isLight = false, interactable = true }: Props) {
  const styles = useStyles(cardStyles);
  const navigation = useTypedNavigation();
  const { look, isChanging, attempts } = useNewestLook(lookItem);
  const { isEditing, startEditing, stopEditing } = useEditMode(attempts);
  const isLiked = useIsFavorite('looks', look.look_id);
  const dislikeLook = useDislikeLook();
  const description = useDescription(look);

  function open() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.outfitsClickOutfit);
    const isFixed = { hideEdit: isLight, disablePress: isLight };
    navigation.push(ScreenNames.lookView, { look, title: strings.outfitsBlockItem, ...isFixed });
  }
  function edit() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.outfitsClickEdit);
    startEditing();
  }
  const press = interactable ? open : undefined;
  return (
    <View style={styles.card}>
      <View style={styles.picture}>
        {isChanging ? (
          <OutfitsScreenLoader hideSkeletons style={styles.loader} containerStyle={styles.loaderCard} />
        ) : (
          <>
            <JitterTouchableOpacity aria-label={strings.outfitsBlockItem} onPress={press} style={styles.whole}>
              <LookPreview look={look} />
            </JitterTouchableOpacity>
            {!isEditing && (
              <>
                <DislikeLookButton
                  onPress={() => void dislikeLook(look.look_id, getCurrentRoute(navigation)?.name)}
                  style={styles.dislike}
                />
                <LikeButton itemId={look.look_id} isOutfit isLiked={isLiked} style={styles.heart} />
                {interactable && <ShareButton lookPreview={look.preview} light style={styles.share} />}
              </>
            )}
            <LookClickableZonesLayout lookItem={look} isShown={isEditing} />
          </>
        )}
      </View>
      {isEditing && <EditHint style={styles.hint} />}
      {!isLight && (
        <>
          <TagsAndShareBlock lookItem={look} style={styles.tags}>
            {isEditing ? (
              <CloseButton onPress={stopEditing} color="black" />
            ) : (
              <JitterTouchableOpacity
                aria-label={strings.editOutfit}
                onPress={interactable ? edit : undefined}
                style={styles.button}
              >
                <Icon name="edit" size={20} />
              </JitterTouchableOpacity>
            )}
          </TagsAndShareBlock>
          {description !== '' && (
            <JitterTouchableOpacity aria-label={strings.outfitsBlockItem} onPress={press} style={styles.row}>
              <Text style={styles.description}>{description}</Text>
              <Icon name="forward" size={20} />
            </JitterTouchableOpacity>
          )}
        </>
      )}
    </View>
  );
}

/** The kind and the brand of each item. The user's own garments have neither. */
function useDescription(look: Look) {
  const { clothingSubcategories } = useHandbooksContext();
  const lines = look.items.map(({ clothing_item: item }) => {
    const kind = clothingSubcategories.find((one) => one.clothing_subcategory_id === item?.clothing_subcategory_id);
    return [kind?.title, item?.brand?.title].filter(Boolean).join(' ');
  });
  return lines.filter(Boolean).join(',\n');
}

const cardStyles = (theme: Theme) => {
  const { colors, text, spacing } = theme;
  return StyleSheet.create({
    ...wideCard(theme),
    whole: { flex: 1 },
    loader: { paddingHorizontal: 0 },
    loaderCard: { marginTop: 0, marginBottom: 0, padding: 0, shadowOpacity: 0, elevation: 0 },
    dislike: { position: 'absolute', top: spacing.extraSmall, left: spacing.extraSmall },
    share: { position: 'absolute', bottom: spacing.extraSmall, right: spacing.extraSmall },
    hint: { marginTop: spacing.small },
    tags: { minHeight: 44, marginTop: spacing.extraSmall },
    button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.small },
    description: { ...text.small.normal, flex: 1, color: colors.annotationColor },
  });
};
