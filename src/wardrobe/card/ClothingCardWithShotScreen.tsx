import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { thisUser } from '@/api/credentials';
import type { Shot } from '@/api/records';
import { useBrands } from '@/catalog/useBrands';
import { useOpenInAppBrowser } from '@/device/useOpenInAppBrowser';
import { isWebPage } from '@/general/isWebPage';
import { strings } from '@/i18n/strings';
import { LikeButton } from '@/looks/LikeButton';
import { useIsFavorite } from '@/looks/useFavoritesContext';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { MatchCard } from '@/stylist/MatchCard';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { labels } from '@/ui/labels';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { AddToWardrobeButton } from '../AddToWardrobeButton';
import { ClothingCardCarousel } from '../ClothingCardCarousel';
import { ClothingCardDescription, ShotDescription } from '../ClothingCardDescription';
import { dropShot } from '../parts/keepShot';
import { picturesOf } from '../parts/picturesOf';
import type { WardrobeClothingCardParams } from '../screens';
import { useShot } from '../shots';
import { useGarmentName } from '../useGarmentName';

/** The group of make-up. No garments are suggested for it. */
const makeupGroup = 20;

/** One of the user's garments. One that was only checked is deleted when the page closes, unless the user keeps it. */
export default function ClothingCardWithShotScreen({ route }: ScreenProps<WardrobeClothingCardParams>) {
  const {
    item: given,
    fromScreen,
    preventDeletingOnLeave,
    hideDescription,
    hideMatchPercents,
    hideVisitInStore,
  } = route.params;
  const id = given.image_id;
  const shot: Shot = useShot(id) ?? ('item' in given ? given : { image_id: id, item: given, compatibility: {} });
  const { item, clothing_item } = shot;
  const { additional_info } = item;
  const styles = useStyles(pageStyles);
  const nameOf = useGarmentName();
  const openInBrowser = useOpenInAppBrowser();
  const { push } = useTypedNavigation();
  const matched = {
    image_id: id,
    clothing_item_id: clothing_item?.clothing_item_id,
    imageUrl: item.slices_info[0]?.url,
  };
  const pictures = picturesOf(shot);
  const shopPage = [clothing_item?.partner_side_url, additional_info.source_url, additional_info.url].find(isWebPage);

  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.cardWithShotView, { fromScreen }), [fromScreen]);
  const [user] = useState(thisUser); // the page may close because another user has signed in
  const leave = useEffectEvent(() => {
    if (!preventDeletingOnLeave) void dropShot(shot, user);
  });
  useEffect(() => () => leave(), []);

  return (
    <SafeAreaView edges={['top', 'bottom']} style={styles.page}>
      <NavBar>{clothing_item ? <Like id={clothing_item.clothing_item_id} /> : <EditButton shot={shot} />}</NavBar>
      <ScrollView key={id} showsVerticalScrollIndicator={false}>
        {pictures.length > 0 && <ClothingCardCarousel slices={pictures} />}
        <View style={styles.content}>
          <View style={styles.row}>
            <Text style={styles.kind}>{nameOf(item)}</Text>
            {item.look_gen_available && <OutfitsButton shot={shot} />}
          </View>
          {!hideDescription &&
            (clothing_item ? <ClothingCardDescription clothingItem={clothing_item} /> : <OwnWords shot={shot} />)}
          <MatchCard
            imageId={id}
            hidePercentsBanner={hideMatchPercents}
            hideWardrobeBlock={item.ml_category_group_id === makeupGroup}
            onPressOnWardrobeBlock={() => push(ScreenNames.matchFromWardrobeHorizontal, matched)}
          />
          {shopPage && !hideVisitInStore && (
            <LargeButton text={strings.visitStore} textWeight="600" onPress={() => void openInBrowser(shopPage)} />
          )}
        </View>
      </ScrollView>
      {!item.is_liked && <AddToWardrobeButton shot={shot} style={styles.add} />}
    </SafeAreaView>
  );
}

function OwnWords({ shot }: { shot: Shot }) {
  const { brands } = useBrands();
  const { item_title, item_brand_name, item_brand_id, item_description } = shot.item.additional_info;
  const brand = item_brand_name ?? brands.find(({ brand_id }) => brand_id === item_brand_id)?.title;
  return <ShotDescription title={item_title} brand={brand} description={item_description} />;
}

const Like = ({ id }: { id: number }) => <LikeButton itemId={id} isLiked={useIsFavorite('clothes', id)} />;

function EditButton({ shot }: { shot: Shot }) {
  const styles = useStyles(pageStyles);
  const { navigate } = useTypedNavigation();
  return (
    <JitterTouchableOpacity
      aria-label={labels.edit}
      onPress={() => navigate(ScreenNames.editShot, { item: shot })}
      style={styles.edit}
    >
      <Icon name="edit" size={22} />
    </JitterTouchableOpacity>
  );
}

/** Leads to the outfits made with the garment. */
function OutfitsButton({ shot }: { shot: Shot }) {
  const styles = useStyles(pageStyles);
  const { push } = useTypedNavigation();
  const { image_id, item, clothing_item } = shot;
  const shown = clothing_item?.look_gen_available ? { ...clothing_item, image_id } : item;
  return (
    <JitterTouchableOpacity
      onPress={() => push(ScreenNames.recommendationsView, { item: shown, itemFromPersonalWardrobe: true })}
      style={styles.outfits}
    >
      <Icon name="generateOutfits" size={18} />
      <Text style={styles.outfitsText}>{strings.viewOutfits}</Text>
    </JitterTouchableOpacity>
  );
}

const pageStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    content: { padding: spacing.medium, rowGap: spacing.medium },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 40 },
    kind: { ...text.header4.normal, color: colors.darkGray, flexShrink: 1 },
    add: { margin: spacing.medium },
    edit: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
    outfits: {
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: spacing.semiSmall,
      paddingHorizontal: spacing.medium,
      paddingVertical: spacing.extraSmall,
      borderRadius: borderRadius.large,
      backgroundColor: colors.grayish,
    },
    outfitsText: { ...text.paragraph1.normal, fontWeight: '500' },
  });
