import { StyleSheet, View } from 'react-native';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import type { Shot } from '@/api/records';
import { strings } from '@/i18n/strings';
import { replaceLookItem } from '@/looks/lookChanges';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { updateWardrobeLooksImmediately } from '@/state/events';
import { ListOption } from '@/ui/controls/ListOption';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { LooksCategoriesParams, MyWardrobeParams } from '../screens';
import { ListPage } from './ListPage';

/** Asks where to look for another garment for an outfit: in the whole closet, or among garments of the same kind. */
export default function WardrobeLooksCategoriesScreen({ route }: ScreenProps<LooksCategoriesParams>) {
  const wanted = route.params.ml_category_group_type_id;
  const styles = useStyles(pageStyles);
  const navigation = useTypedNavigation();
  const { MLCategoryGroupTypes } = useHandbooksContext();
  const title = MLCategoryGroupTypes.find((type) => type.ml_category_group_type_id === wanted)?.title ?? '';

  async function onItemSelect({ image_id }: Shot) {
    if (await replaceLookItem({ userClothingItemId: image_id })) updateWardrobeLooksImmediately();
  }
  const open = (narrowed: Partial<MyWardrobeParams> = {}) =>
    navigation.push(ScreenNames.wardrobeMyItems, {
      hideAddButton: true,
      onItemSelect,
      fromScreen: getCurrentRoute(navigation)?.name,
      ...narrowed,
    });
  return (
    <ListPage title={title}>
      <View style={styles.rows}>
        <ListOption onPress={() => open()}>
          <Text style={styles.text}>{strings.allClothing}</Text>
        </ListOption>
        {title ? (
          <ListOption onPress={() => open({ ml_category_group_type_id: String(wanted) })}>
            <Text style={styles.text}>{title}</Text>
          </ListOption>
        ) : null}
      </View>
    </ListPage>
  );
}

const pageStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({ rows: { paddingHorizontal: spacing.medium }, text: text.header4.normal });
