import type { ScreenProps } from '@/navigation/registry';
import type { ColorAnalysisResultsParams } from '../screens';
import { CourseColors } from './CourseColors';
import { NewColors } from './NewColors';

/** Shows a palette around the user's face, and asks whether the colors suit the user. */
export default function ColorAnalysisResultsScreen({ route }: ScreenProps<ColorAnalysisResultsParams>) {
  return route.params.styleCourse ? <CourseColors /> : <NewColors {...route.params} />;
}
