import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { capitalize } from '@/general/capitalize';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { Unrecorded } from '@/telemetry/Unrecorded';
import { Image } from '@/ui/Image';
import { LargeButton } from '@/ui/LargeButton';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { WardrobeParams } from '../screens';
import { ClothingElement } from './ClothingElement';
import type { Choices } from './choices';
import { useKeepOutfit } from './useKeepOutfit';

/**
 * The garments found on the day's photo. The user keeps each one, replaces it by a similar one of a shop, or leaves it
 * out.
 */
export default function OutfitFoundItemsScreen({ route }: ScreenProps<WardrobeParams['outfitFoundItems']>) {
  const { shots, originalUrl } = route.params;
  const styles = useStyles(pageStyles);
  const { top, bottom } = useSafeAreaInsets();
  const [choices, setChoices] = useState<Choices>({});
  const { keep, isSaving } = useKeepOutfit(shots);
  const choose = (id: number, choice: Choices[number]) => setChoices((now) => ({ ...now, [id]: choice }));
  const count =
    shots.length > 1
      ? strings.detectedPhoto_countMulti.replace('%0', String(shots.length))
      : strings.detectedPhoto_countSingular;

  return (
    <View style={styles.page}>
      <View style={[styles.header, { paddingTop: top }]}>
        <NavBar title={strings.addItemsWithCards_toAdd} />
      </View>
      <ScrollView contentContainerStyle={{ paddingBottom: bottom + 2 * styles.button.margin + 56 }}>
        <View style={styles.found}>
          <Unrecorded>
            <Image source={{ uri: originalUrl }} alt="" style={styles.photo} />
          </Unrecorded>
          <View style={styles.words}>
            <Text style={styles.count}>{strings.detectedPhoto_weFound + count}</Text>
            <Text style={styles.hint}>{strings.detectedPhoto_selectItems}</Text>
          </View>
        </View>
        {shots.map(({ image_id: id, slices_info, additional_info }, i) => (
          <View key={id}>
            <Text role="heading" style={styles.title}>
              {capitalize(`${strings.item} ${i + 1}`)}
            </Text>
            <ScrollView
              horizontal
              scrollsToTop={false}
              role="radiogroup"
              showsHorizontalScrollIndicator={false}
              contentContainerStyle={styles.row}
            >
              <ClothingElement
                slices={slices_info}
                label={strings.original}
                selected={choices[id] === 'original'}
                onPress={() => choose(id, 'original')}
              />
              {additional_info.similar_clothing_items?.map((item) => (
                <ClothingElement
                  key={item.clothing_item_id}
                  slices={item.images[0]?.slices_info}
                  label={strings.same}
                  selected={choices[id] === item}
                  onPress={() => choose(id, item)}
                />
              ))}
            </ScrollView>
          </View>
        ))}
      </ScrollView>
      <LargeButton
        text={strings.continue}
        disabled={Object.keys(choices).length === 0}
        disabledButtonColor={styles.disabled.backgroundColor}
        disabledTextColor={styles.disabled.color}
        onPress={() => keep(choices)}
        style={[styles.button, { bottom }]}
      />
      {isSaving && (
        <View style={styles.cover}>
          <LoadingOverlay title=" " />
        </View>
      )}
    </View>
  );
}

const pageStyles = ({ colors, text, spacing, borderRadius, elevation }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.grayish },
    header: {
      ...elevation[2],
      borderBottomLeftRadius: borderRadius.medium,
      borderBottomRightRadius: borderRadius.medium,
      backgroundColor: colors.white,
    },
    found: { flexDirection: 'row', alignItems: 'center', columnGap: spacing.medium, padding: spacing.medium },
    photo: { width: 100, height: 100, borderRadius: borderRadius.small },
    words: { flex: 1, rowGap: spacing.ultraSmall },
    count: text.header3.bold,
    hint: text.paragraph1.normal,
    title: { ...text.header4.bold, marginHorizontal: spacing.medium, marginVertical: spacing.small },
    row: { columnGap: spacing.small, paddingHorizontal: spacing.medium },
    button: { position: 'absolute', left: 0, right: 0, height: 56, margin: spacing.medium, borderWidth: 0 },
    disabled: { color: colors.white, backgroundColor: colors.blackTransparent },
    cover: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  });
