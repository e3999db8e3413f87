/** Where a clause begins within a typed text. Many people type no commas: "im short what should i avoid". */

const joint = 'and|but|so|or|then';
const asking = 'what|which|how|where|when|why|who';
const verb = 'should|shall|can|could|would|will|do|does|did|is|are|am';
export const subject = 'i|you|u|we|it|they|that|this|these|those|he|she|my|the|your';

const space = (before: string, after: string) => new RegExp(`${before}\\s+(?=${after})`, 'i');

/** "… cool | thats it", "thanks | ill take it" */
const short = 'cool|great|perfect|nice|awesome|lovely|thanks|thank you|thx|hi|hello|hey';
const afterShort = 'thats?|thanks?|thx|i|ill|im|its|bye|gotta|see you|you|show|what|how|can|do|is';

/** Words that a subject goes on with: "the shoes that | i have" is one clause. */
const open =
  'and|but|so|or|because|cause|cos|that|if|when|what|like|thinks?|thought|says?|said|know|hope|feels?|oh|ok|well|do|did|' +
  'anything|something|everything|things|clothes|stuff|all|than';
const newSubject = 'im|its|theyre|everyone|everybody|nobody|i have|ive|i dont|i cant|i hate|i need|i want';

export const beginnings = [
  /(?<=[.!?;:]+)\s+|(?<=[,\n])(?!\d)\s*|\s+[-–—]\s+/,
  // "… what should i avoid"
  space('', `(?:(?:${joint})\\s+)?(?:${asking})(?:\\s+(?!to\\b)\\w+)?\\s+(?:${verb})\\s`),
  // "… do you have flat ones", but not "what do you have"
  space(
    `(?<!\\b(?:${asking}|${joint})(?:\\s+\\w+)?)(?<!\\b(?:${subject}|there|\\d+))`,
    `(?:(?:${joint})\\s+)?(?:${verb})\\s+(?:${subject})\\s`,
  ),
  // "… and is wool warm", but not "… and is too big"
  space(
    '',
    '(?:and|but|so)\\s+(?:is|are|does|should|can)\\s+(?!(?:too|very|so|not|really|an?|now|always|still|just|quite|pretty|only|also|in|on|at|for|from|be)\\b|\\w+(?:ing|ed)\\b)\\w+\\s+\\w',
  ),
  space(`(?<=^(?:${short})(?: there| man)?)`, `(?:${afterShort})\\b`),
  space('', '(?:because|cause|cos|coz|since|but|and|so)\\s+(?:i|im|my|its|we|he|she|they|everyone|everybody|the)\\s'),
  // "at work I wear white | so in my free time I want some color"
  space('', '(?:but|and|so)\\s+(?:in|at|on|for)\\s+(?:\\w+\\s+){1,3}(?:i|id|im)\\s'),
  // "sneakers are fine | everyone wears them"
  space(`(?<=\\s\\S+\\s+\\S+)(?<!\\b(?:${open}))`, `(?:${newSubject})\\s`),
];
