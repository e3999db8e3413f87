/**
 * What phones lack or do in another way than browsers and tests, each with the way out. JavaScript runs in Hermes there,
 * whose version stands in node_modules/react-native/sdks/.hermesv1version; testing/phoneJavaScript.ts takes the same from tests.
 */
const lacking = (what, instead) => `Phones have no ${what}: ${instead}`;
const browserOnly = 'Phones have none: put what needs it into a file x.web.ts beside x.ts, as in src/device.';

const missingGlobals = [
  ...['document', 'history', 'localStorage', 'location', 'matchMedia', 'sessionStorage'].map((name) => ({
    name,
    message: browserOnly,
  })),
  { name: 'crypto', message: lacking('crypto', 'src/device/uuid makes names.') },
  { name: 'FinalizationRegistry', message: lacking('FinalizationRegistry', 'let go by hand.') },
];

const missingOnPhones = [
  ['toSorted', 'write [...list].sort().'],
  ['groupBy', 'fill an object or a Map in a loop.'],
  ['fromAsync', 'write Promise.all().'],
  ['withResolvers', 'write new Promise((resolve) => …).'],
  ['union|intersection|difference|symmetricDifference|isSubsetOf|isSupersetOf|isDisjointFrom', 'filter by has().'],
]
  .map(([names, instead]) => ({
    selector: `CallExpression > MemberExpression.callee[property.name=/^(${names})$/]`,
    message: lacking(names.replaceAll('|', ', '), instead),
  }))
  .concat(
    {
      selector: "MemberExpression[object.name='Intl'][property.name!=/^(Collator|DateTimeFormat|NumberFormat)$/]",
      message: 'Of Intl phones have only Collator, DateTimeFormat and NumberFormat: write the rule yourself.',
    },
    {
      selector:
        'CallExpression[callee.property.name=/^(map|filter|flatMap|take|drop|reduce|toArray|forEach|some|every|find)$/] > MemberExpression.callee > CallExpression.object[arguments.length=0][callee.property.name=/^(keys|values|entries)$/]',
      message: lacking('helpers of iterators', 'spread it into a list first.'),
    },
  );

const has = (attribute) => `:has(> JSXAttribute[name.name='${attribute}'])`;
const otherOnPhones = [
  [
    `[name.name=/^(Switch|ActivityIndicator|FlatList|SectionList|ScrollView)$/]${has('aria-label')}`,
    'Phones drop the aria-label here: use accessibilityLabel.',
  ],
  [`[name.name='Text']${has('aria-live')}`, 'Phones drop aria-live on texts: put it on a View around them.'],
  [
    "[name.name=/^(Text|Body|View)$/]:has(> JSXAttribute[name.name='role'][value.value='alert'])",
    'Use src/ui/alerts: of the role alone iPhones say nothing.',
  ],
  [
    `[name.name=/View$/]:has(> JSXAttribute[name.name='role'][value.value=/^(img|progressbar)$/]):not(${has('accessible')})`,
    'Phones pass over a view that only shows something, unless it is accessible.',
  ],
  [
    `[name.name='ScrollView']${has('horizontal')}:not(${has('scrollsToTop')})`,
    'A tap on the status bar scrolls an iPhone up only while one list listens to it: scrollsToTop={false}.',
  ],
  [
    `${has('secureTextEntry')}:has(> JSXAttribute[name.name='keyboardType'][value.value!='default'])`,
    'Android shows the password where a keyboard is asked for: leave keyboardType at "default".',
  ],
].map(([element, message]) => ({ selector: `JSXOpeningElement${element}`, message }));

module.exports = { missingGlobals, missingOnPhones, otherOnPhones };
