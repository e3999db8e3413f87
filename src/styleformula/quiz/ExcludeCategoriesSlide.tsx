import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { QuestionAnswers } from '@/onboarding/QuestionAnswers';
import { SearchInput } from '@/ui/inputs/SearchInput';
import { spacing } from '@/ui/theme';

/** A long list of options, with a search field. */
export function ExcludeCategoriesSlide({ slide, ...control }: ComponentProps<typeof QuestionAnswers>) {
  const [text, setText] = useState('');
  const wanted = text.trim().toLowerCase();
  const options = slide.options.filter(({ title }) => title.toLowerCase().includes(wanted));
  return (
    <View style={styles.slide}>
      <SearchInput value={text} onChangeText={setText} style={styles.search} />
      <QuestionAnswers slide={{ ...slide, options }} {...control} />
    </View>
  );
}

const styles = StyleSheet.create({
  slide: { flex: 1 },
  search: { marginHorizontal: spacing.medium },
});
