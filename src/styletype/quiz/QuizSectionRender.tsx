import { ScrollView, StyleSheet, View } from 'react-native';
import { Select } from '@/ui/controls/Select';
import { Header } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import type { Answers } from './answers';
import { QuestionRenderRow } from './QuestionRenderRow';
import type { QuizSection } from './quizData';

type Props = { section: QuizSection; selected: Answers; selectAnswer: (id: number) => void };

/** One question of the quiz. Its answers are texts or pictures. */
export function QuizSectionRender({ section: { title, questions }, selected, selectAnswer }: Props) {
  const styles = useStyles(pageStyles);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Header role="heading" style={styles.title}>
        {title}
      </Header>
      <View role="radiogroup" style={styles.answers}>
        {questions.map((question) => {
          const { id } = question;
          const isChosen = selected.includes(id);
          const press = () => selectAnswer(id);
          return question.pic ? (
            <QuestionRenderRow key={id} question={question} checked={isChosen} onPress={press} />
          ) : (
            <View key={id} style={styles.text}>
              <Select text={question.question} isActive={isChosen} onSelect={press} />
            </View>
          );
        })}
      </View>
    </ScrollView>
  );
}

const pageStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    page: { padding: spacing.medium },
    title: { fontWeight: '600', ...textSize(24, 33), textAlign: 'center', marginVertical: spacing.medium },
    answers: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: spacing.small },
    text: { width: '100%' },
  });
