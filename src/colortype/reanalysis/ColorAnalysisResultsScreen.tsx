import type { ScreenProps } from '@/navigation/registry';
import type { ColorAnalysisResultsParams } from '../screens';
import { CourseColors } from './CourseColors';
import { NewColors } from './NewColors';

/** Shows the user's face in the middle of a palette and asks whether the two go together. */
export default function ColorAnalysisResultsScreen({ route }: ScreenProps<ColorAnalysisResultsParams>) {
  return route.params.styleCourse ? <CourseColors /> : <NewColors {...route.params} />;
}
