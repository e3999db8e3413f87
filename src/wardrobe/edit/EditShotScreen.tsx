import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { Shot } from '@/api/records';
import { isAndroid } from '@/device/platform';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { AboveKeyboard } from '@/ui/AboveKeyboard';
import { closingKeyboard } from '@/ui/closingKeyboard';
import { ListOption } from '@/ui/controls/ListOption';
import { Icon } from '@/ui/icons/Icon';
import { AutocompleteInput } from '@/ui/inputs/AutocompleteInput';
import { Input } from '@/ui/inputs/Input';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { ClothingCardCarousel } from '../ClothingCardCarousel';
import { deleteShot } from '../parts/keepShot';
import { picturesOf } from '../parts/picturesOf';
import { useShot } from '../shots';
import { useGarmentName } from '../useGarmentName';
import { saveCategory, saveWords } from './saveShot';
import { useVisibleBrands } from './useVisibleBrands';

/** Edits the details of a garment. Changes that can't be saved stay on the page. */
export default function EditShotScreen({ route }: ScreenProps<{ item: Shot }>) {
  const { item: given } = route.params;
  const shot = useShot(given.image_id) ?? given;
  const { item } = shot;
  const styles = useStyles(pageStyles);
  const { navigate, goBack, popToTop } = useTypedNavigation();
  const nameOf = useGarmentName();
  const { brands, titleOf } = useVisibleBrands();
  const known = given.item.additional_info;
  const [typed, setTyped] = useState(known);
  const [isBusy, setIsBusy] = useState(false);
  const { item_title: title, item_description: description } = typed;
  const brand = typed.item_brand_name ?? titleOf(known.item_brand_id); // the brands may load later than the page
  const type = (key: keyof typeof typed) => (text: string) => setTyped((now) => ({ ...now, [key]: text }));

  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.wardrobeMyItemsItemEdit), []);
  const pictures = picturesOf(shot);

  async function run(change: Promise<boolean>, leave: () => void) {
    setIsBusy(true);
    const isDone = await change;
    setIsBusy(false);
    if (isDone) leave();
  }
  const save = () => run(saveWords(shot, typed, known), goBack);
  const chooseCategory = () =>
    navigate(ScreenNames.wardrobeChooseCategory, {
      ml_category_group_id: item.ml_category_group_id,
      onChange(group) {
        void saveCategory(shot, group);
        goBack();
      },
    });
  const tell = (event: ChangeEvent, text?: string | null) => () => {
    if (text) KivAnalytics.sendEvent(AnalyticsEventsEnum[event]);
  };

  return (
    <SafeAreaView edges={['top', 'bottom']} style={styles.page}>
      <NavBar title={strings.editShotScreen_header} />
      {/* To scroll to the field, Android needs a lower page; on iPhones the ScrollView makes room for the keyboard
          itself */}
      <AboveKeyboard enabled={isAndroid}>
        <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled" {...closingKeyboard}>
          {pictures.length > 0 && <ClothingCardCarousel slices={pictures} />}
          <View style={styles.form}>
            <ListOption disabled={isBusy} onPress={chooseCategory}>
              <View>
                <Text style={styles.label}>{strings.editShotScreen_category}</Text>
                <Text style={styles.category}>{nameOf(item)}</Text>
              </View>
            </ListOption>
            <Input
              value={title ?? ''}
              editable={!isBusy}
              placeholder={strings.editShotScreen_addTitle}
              aria-label={strings.editShotScreen_addTitle}
              onChangeText={type('item_title')}
              onBlur={tell('itemChangeTitle', title)}
              style={styles.field}
            />
            <AutocompleteInput
              dataset={brands}
              value={brand}
              editable={!isBusy}
              placeholder={strings.editShotScreen_addBrand}
              aria-label={strings.editShotScreen_addBrand}
              onChangeText={type('item_brand_name')}
              onSelect={(chosen) => type('item_brand_name')(chosen.title)}
              onBlur={tell('itemChangeBrand', brand)}
              style={styles.field}
            />
            <Input
              multiline
              value={description ?? ''}
              editable={!isBusy}
              placeholder={strings.editShotScreen_addDescription}
              aria-label={strings.editShotScreen_addDescription}
              onChangeText={type('item_description')}
              onBlur={tell('itemChangeDescription', description)}
              style={[styles.field, styles.long]}
            />
            {item.is_liked && (
              <JitterTouchableOpacity
                disabled={isBusy}
                onPress={() => run(deleteShot(shot.image_id), popToTop)}
                style={styles.delete}
              >
                <Icon name="bin" size={20} color={styles.deleteText.color} />
                <Text style={styles.deleteText}>{strings.editShotScreen_delete}</Text>
              </JitterTouchableOpacity>
            )}
            <LargeButton text={strings.save} disabled={isBusy} isLoading={isBusy} onPress={save} />
          </View>
        </ScrollView>
      </AboveKeyboard>
    </SafeAreaView>
  );
}

type ChangeEvent = 'itemChangeTitle' | 'itemChangeBrand' | 'itemChangeDescription';

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    form: { padding: spacing.medium, paddingBottom: spacing.semiLarge, rowGap: spacing.small },
    label: { ...text.paragraph1.normal, color: colors.darkGray },
    category: text.header4.normal,
    field: { color: colors.black2 },
    long: { height: 128, paddingTop: spacing.small, textAlignVertical: 'top' },
    delete: {
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: spacing.extraSmall,
      paddingVertical: spacing.small,
    },
    deleteText: { ...text.header4.normal, color: colors.Red },
  });
