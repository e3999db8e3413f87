import { FlatList, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { FadingFooter, fadingFooterHeight } from '@/ui/FadingFooter';
import { LargeButton } from '@/ui/LargeButton';
import { useModal } from '@/ui/ModalProvider';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { SelectStyleTypeParams } from '../screens';
import { useLocalizedArchetypeDesc } from '../texts/useLocalizedArchetypeDesc';
import { useStyleTypes } from '../useStyleTypes';
import { SelectStyleTypeCard } from './SelectStyleTypeCard';
import { useSelectStyleType } from './useSelectStyleType';

/** Lets the user choose their style type by hand, from pictures of outfits. */
export default function SelectStyleType({ route }: ScreenProps<SelectStyleTypeParams | undefined>) {
  const params = route.params ?? {};
  const styles = useStyles(pageStyles);
  const { goBack } = useTypedNavigation();
  const { setModalVisible } = useModal();
  const { gender } = useAccountContext();
  const { archeTypes } = useStyleTypes();
  const describe = useLocalizedArchetypeDesc();
  const { chosen, choose, isSaving, save } = useSelectStyleType(params);

  function leave() {
    goBack();
    if (params.openModalOnGoBack) setModalVisible(true);
  }

  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavBar title={strings.selectStyleType} onBackButtonPress={leave} />
      <FlatList
        data={archeTypes.filter((type) => type.gender === gender)}
        keyExtractor={({ archetype_id }) => String(archetype_id)}
        renderItem={({ item: { archetype_id } }) => (
          <SelectStyleTypeCard
            archeTypeId={archetype_id}
            text={describe(archetype_id)?.summary}
            active={archetype_id === chosen}
            onChoose={() => choose(archetype_id)}
          />
        )}
        extraData={[chosen, describe]}
        initialNumToRender={3}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
      <FadingFooter>
        <LargeButton text={strings.save} disabled={!chosen} isLoading={isSaving} onPress={save} />
      </FadingFooter>
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    list: { gap: spacing.medium, padding: spacing.medium, paddingBottom: fadingFooterHeight },
  });
