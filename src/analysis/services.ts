import type { ColortypeTask } from '@/api/tasksAPI';
import { colortypeTitle } from '@/colortype/colorTypeTexts';
import type { TextKey } from '@/i18n/strings';
import { archetypeTitle } from '@/styletype/styleTypeTexts';

/** The app's services, by short codes with which their screens refer to each other. */
export const Services = {
  Colortype: 'CT',
  IndividualStyle: 'IS',
  GameWithColors: 'GWC',
  HowToWear: 'HTW',
  FigureCorrection: 'FC',
  DezovUr: 'SM',
  PersonalStyle: 'PS',
} as const;

export type AnalysisService = {
  serviceId: number;
  /** The type of the backend's task. */
  taskName: string;
  descriptionScreen: string;
  visualAlign: 'right';
  /** The text for the result of an analysis. */
  textResult: (task: ColortypeTask) => string;
} & Record<
  | 'title'
  | 'description'
  | 'profileTitle'
  | 'emptyResult'
  | 'filterTitle'
  | 'filterExplanationTitle'
  | 'filterExplanationHeader'
  | 'filterExplanationDescription'
  | 'actionButton'
  | 'actionButtonReady'
  | 'serviceStartButton',
  TextKey
> & { resultsTitle?: TextKey };

/** The color analysis and the style analysis. Their texts are keys of `strings`. */
export const analysisServices: AnalysisService[] = [
  {
    serviceId: 0,
    taskName: 'CLASSIFY_COLOR_TYPE',
    descriptionScreen: Services.Colortype,
    visualAlign: 'right',
    title: 'colorTypingTitle',
    description: 'colorTypingDescription',
    profileTitle: 'colorTypingProfileTitle',
    emptyResult: 'colorTypingDescription',
    filterTitle: 'colortypeFilterTitle',
    filterExplanationTitle: 'colortypeFilterExplanationTitle',
    filterExplanationHeader: 'colortypeFilterExplanationHeader',
    filterExplanationDescription: 'colortypeFilterExplanationDescription',
    actionButton: 'learn',
    actionButtonReady: 'learnReady',
    serviceStartButton: 'colorAnalysisStart',
    textResult: (task) => colortypeTitle(task.color_type_id),
  },
  {
    serviceId: 1,
    taskName: 'CLASSIFY_ARCHETYPE',
    descriptionScreen: Services.PersonalStyle,
    visualAlign: 'right',
    title: 'bodyTypingTitle',
    description: 'bodyTypingDescription',
    profileTitle: 'bodyTypingProfileTitle',
    emptyResult: 'bodyTypingDescription',
    filterTitle: 'archetypeFilterTitle',
    filterExplanationTitle: 'personalStyleFilterExplanationTitle',
    filterExplanationHeader: 'personalStyleFilterExplanationHeader',
    filterExplanationDescription: 'personalStyleFilterExplanationDescription',
    actionButton: 'learn',
    actionButtonReady: 'learnReady',
    serviceStartButton: 'archetypeAnalysisStart',
    resultsTitle: 'archetypeResultsTitle',
    textResult: (task) => archetypeTitle(task.archetype_id),
  },
];
