/**
 * Rules of others that the user doubts: "my mum says you can't wear navy with black. True?" asks "can you wear navy with
 * black?"
 */

const people = '(?:my|his|her|our) \\w+(?: \\w+)?|she|he|they|people|everyone|everybody|someone|somebody|some|i';
const saying =
  'says?|said|claims?|tells? me|told me|keeps? (?:saying|telling me)|thinks?|reckons?|insists?|heard|read|learned|was told';
const report = new RegExp(
  `^(?:(?:oh|ok|okay|and|so|but|well|hey|also|btw|hm+),? )*(?:${people})(?: \\w+ly| always| just| once| also)? (?:${saying})(?: somewhere| online)?(?: that)? (?=\\S+ \\S)`,
  'i',
);

const doubt =
  /^(?:(?:and|but|so),? )?(?:true|right|correct|agree|really|yes or no|true or (?:not|false)|is (?:that|this|it|he|she) (?:(?:really|actually|even|still) )?(?:true|right|so|correct|a thing|a rule|wrong|real)|are they right|do you agree|what do you think|do you think so|or not)\W*$/i;
/** "True?" */
export const isDoubt = (clause: string) => doubt.test(clause);

const ban =
  /^(?:(?:oh|ok|okay|and|so|but|then),? )*(?:you|one|i|we|men|women|people)(?: really)? (?:cant|cannot|can not|shouldnt|should not|should never|must never|must not|mustnt|can never|may not|never) /i;

/** What somebody says of clothes, as the question that the user has about it. */
export const questionOf = (claim: string) =>
  claim
    .replace(report, '')
    .replace(ban, 'can you ')
    .replace(/[\s.,!?]*$/, '?');
