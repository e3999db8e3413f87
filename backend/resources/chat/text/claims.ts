/**
 * Rules of others that the user doubts: "my mum says you can't wear navy with black. True?" asks "can I wear navy with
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
  /^(?:(?:and|but|so),? )?(?:true|right|correct|agree|really|yes or no|true or (?:not|false)|is (?:that|this|it|he|she) (?:(?:really|actually|even|still) )?(?:true|right|so|correct|a thing|a rule|wrong|real|a joke|serious)|are they right|(?:does|do|will|would) (?:that|it|this|they) (?:even |really )?(?:matter|make a difference|change (?:anything|something|that|it))|do you agree|do you think so|or not|(?:is|does|do|are|can|should|would|will) (?:it|they|you|i|we))\W*$/i;
/** "True?" */
export const isDoubt = (clause: string) => doubt.test(clause);

const worry =
  /^(?:(?:and|but|so|or),? )?(?:is|would|will) (?:that|it|this)(?: be| look)?(?: so| too| really| that)? (?:ok|okay|fine|bad|weird|strange|odd|normal|allowed|stupid|silly|rude|tacky|a problem|an issue|a bad idea|too (?:much|young|old|casual|formal|fancy|boring|short|tight|bright))(?: (?:at|for|to) [^,.!?]*)?(?: \(?\d+\)?)?\W*$|^(?:does|do|will|would) (?:anyone|anybody|people|somebody|they) (?:even |really )?(?:notice|care|mind|see)(?: that| it)?\W*$/i;
/** "Is it ok to wear fur?" asks the whole of it. */
const ownQuestion = /\bit (?:\w+ ){1,3}to (?!an?\b|the\b|my\b|work\b|school\b)/i;
/** "I live in hoodies, is that so bad?" */
export const isWorry = (clause: string) => worry.test(clause) && !ownQuestion.test(clause);
export const worryOf = (clause: string) =>
  /^(?:i|im|ive|my|we|the|they|its?) /i.test(clause)
    ? `is it ok if ${clause}?`
    : `can i wear ${clause.replace(/(?: maybe)?\W*$/, '')}?`; // "a hoodie maybe? Or is that silly?"

const bans = /^(?:no|not|without|only|nothing) /i;
/** "They said no patterns" means no patterns. */
export const withoutReport = (clause: string) => {
  const told = clause.replace(report, '');
  return bans.test(told) ? told : clause;
};

const rule =
  /^(?:you|one|people|(?:\w+ )?(?:women|men|girls|guys|ladies)) (?:can|cant|should|shouldnt|must|mustnt|never|always|have to|are not|arent) /i;
/** "I heard tall women shouldn't wear heels" wonders, even without a question mark. */
export const isRuleOfOthers = (clause: string) => report.test(clause) && rule.test(clause.replace(report, ''));

const ban =
  /^(?:(?:oh|ok|okay|and|so|but|then),? )*(?:you|one|i|we|men|women|people|girls|guys)(?: really)? (?:cant|cannot|can not|shouldnt|should not|should never|must never|must not|mustnt|can never|may not|never) /i;

const verdict =
  /\b(is|are) (?:an? |such an? |totally )?(?:no[ -]?go|no[ -]?no|crime|sin|faux pas|mistake|wrong|forbidden|tacky)\b/i;

/** Turns a claim about clothes into the question that the user has about it. */
export const questionOf = (claim: string) =>
  claim
    .replace(report, '')
    .replace(ban, 'can i ')
    .replace(verdict, '$1 ok')
    .replace(/[\s.,!?]*$/, '?');
