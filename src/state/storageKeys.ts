/** Keys of the device's key-value store that several features share. Signing out clears the whole store. */
export const AsyncStorageKeys = {
  /** When the app last told the backend that it is in use: local date and time. */
  appStartCall: 'appStartCall',
  /** When the user last left the app: local date and time. */
  leftAt: 'appWentToBackGround',
  /** When the newest personal look was made: JSON number, Unix seconds. */
  looksGeneratedDate: 'looksGeneratedDate',
  /** The address of the user's portrait. */
  lastTaskPhoto: 'lastTaskPhoto',
  /** "true" after the first selfie analysis. */
  passedPhotoAnalysisBefore: 'passedPhotoAnalysisBefore',
  /** The steps of the style course that were done when last compared: JSON record. */
  styleCourse: 'styleCourse',
  /** Set once the card of the finished course is closed. */
  styleCourseHidden: 'styleCourseHidden',
  /** "true" for users who began on the web. */
  webOnboarding: 'webOnboarding',
  /** The bad-selfie mark last reported to analytics: JSON flag. */
  badSelfieTracked: 'badSelfieTracked',
  /** How many matching results the user has seen: JSON number. */
  askToRateMatchCount: 'askToRate.matchCount',
  /** JSON true once the user has liked their color type in the chat. */
  askToRateLikedCT: 'askToRate.likedCT',
  /** JSON true once the user has liked their style type in the chat. */
  askToRateLikedAT: 'askToRate.likedAT',
  /** "true" once the style formula's quiz has a result. */
  quizFinished: 'QuizFinished',
  /** "true" once the setup of the closet challenge was closed. */
  challengeModalSkipped: 'ChallengeModalSkipped',
  /** "true" once the outfit check-in has been introduced. */
  outfitPhotoIntroPassed: 'OutfitPhotoIntroPassed',
  /** "true" once the user was told where the matches have gone. */
  matchesMovedModalShown: 'matchesMovedModalShown',
  /** JSON true once the banner of the mailbox import is closed. */
  emailParseInstructionHidden: 'emailParseInstructionHidden',
  /** JSON true once the user has seen how to photograph a garment. */
  cameraInstructionsPassed: 'cameraInstructionsPassed',
  /** JSON true once a garment was added: what the rating prompt counts. */
  askToRateShotAdded: 'AskRate.ShotAdded',
  /** JSON true once the user was asked to rate the app. */
  askToRateShown: 'AskRate.alreadyShowed',
  /** What the user has changed and the backend hasn't taken yet: JSON record. */
  unsentChanges: 'unsentChanges',
} as const;
