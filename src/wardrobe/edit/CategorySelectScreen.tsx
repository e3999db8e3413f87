import { Fragment, useEffect } from 'react';
import { ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import type { MLCategoryGroupType } from '@/api/handbooks';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { Divider } from '@/ui/controls/Divider';
import { ListOption } from '@/ui/controls/ListOption';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import { useGoBack } from '@/ui/useGoBack';
import { useStyles } from '@/ui/useStyles';
import { sendFlowEvent } from '../addItemFlow';
import { filterPageStyles } from './WardrobeFiltersScreen';

const { wardrobeAddItemCategoryView, wardrobeAddItemCategoryDone } = AnalyticsEventsEnum;

/** Asks for a group of kinds, like tops. The caller closes the page. */
export default function CategorySelectScreen({ route }: ScreenProps<{ onContinue: (id: number) => void }>) {
  const styles = useStyles(filterPageStyles);
  const goBack = useGoBack();
  const { MLCategoryGroupTypes } = useHandbooksContext();
  useEffect(() => sendFlowEvent(wardrobeAddItemCategoryView), []);

  function leave() {
    sendFlowEvent(wardrobeAddItemCategoryDone, { action: 'back' });
    goBack();
  }
  function choose({ ml_category_group_type_id, title }: MLCategoryGroupType) {
    sendFlowEvent(wardrobeAddItemCategoryDone, { category: title, action: 'select' });
    route.params.onContinue(ml_category_group_type_id);
  }
  return (
    <SafeAreaView edges={['top', 'bottom']} style={styles.page}>
      <NavBar title={strings.selectCategory} onBackButtonPress={leave} />
      <ScrollView contentContainerStyle={styles.rows}>
        {MLCategoryGroupTypes.map((type, i) => (
          <Fragment key={type.ml_category_group_type_id}>
            {i === 0 && <Divider />}
            <ListOption onPress={() => choose(type)}>
              <Text>{type.title}</Text>
            </ListOption>
            <Divider />
          </Fragment>
        ))}
      </ScrollView>
    </SafeAreaView>
  );
}
