/** What a request costs: in the same time, this many letters of code could be loaded. */
const requestCost = 8000;

/**
 * Sorts the app's modules into files.
 *
 * Of each module it reads `size`, `asks` (the modules that it needs when it loads) and `late` (those that it imports
 * later). `runs` are the modules that start the app.
 *
 * Returns the modules that come with the page: `first`, those that run at once, and `second`, those that boot.web.ts
 * imports late. `late` are the others, in files. `filesOf` returns the numbers of the files that a late import needs.
 * The first `later` files are only needed by screens after the first one.
 *
 * Modules that are needed by the same late imports share a file. Small files are joined if the requests saved are worth
 * more than the code loaded in vain. Late imports of the start itself, such as the onboarding, never load code in
 * vain.
 */
export function sortModules(modules, runs) {
  const importedBy = (ids) => new Set([...ids].flatMap((id) => modules.get(id).late));
  const first = needs(modules, runs);
  const boot = runs.flatMap((id) => modules.get(id).asks); // index.ts only asks for boot.web.ts
  const second = needs(modules, importedBy(boot), first);
  const start = new Set([...first, ...second]);
  const soon = importedBy(start);
  const users = new Map();
  for (const entry of importedBy(modules.keys()))
    for (const id of needs(modules, [entry], start)) users.set(id, [...(users.get(id) ?? []), entry]);

  const groups = new Map();
  for (const [id, entries] of users) {
    const key = entries.join();
    const group = groups.get(key) ?? {
      ids: [],
      size: 0,
      users: new Set(entries),
      soon: `${entries.filter((entry) => soon.has(entry))}`,
    };
    group.ids.push(id);
    group.size += modules.get(id).size;
    groups.set(key, group);
  }
  const files = joinSmall([...groups.values()]);
  const isForLater = (file) => [...file.users].some((entry) => !soon.has(entry));
  const later = files.filter(isForLater);
  const late = [...later, ...files.filter((file) => !isForLater(file))];
  const filesOf = (entry) => late.flatMap((file, n) => (file.users.has(entry) ? [n] : []));
  return { first: [...first], second: [...second], late: late.map(({ ids }) => ids), filesOf, later: later.length };
}

/** All modules that these need when they load, including themselves, except those in `there`. */
function needs(modules, ids, there = new Set(), found = new Set()) {
  for (const id of ids)
    if (!there.has(id) && !found.has(id)) needs(modules, modules.get(id).asks, there, found.add(id));
  return found;
}

function joinSmall(files) {
  const bySize = files.sort((a, b) => a.size - b.size);
  return bySize.filter((small, n) => {
    const gains = bySize.slice(n + 1).map((other) => [gainOf(small, other), other]);
    const [gain, best] = gains.reduce((a, b) => (b[0] > a[0] ? b : a), [0]);
    if (!gain) return true;
    best.ids.push(...small.ids);
    best.size += small.size;
    best.users = new Set([...best.users, ...small.users]);
    return false;
  });
}

/** What it saves to join two files, in letters of code: fewer requests, less the code that is then loaded in vain. */
function gainOf(a, b) {
  if (a.soon !== b.soon) return 0;
  const both = [...a.users].filter((user) => b.users.has(user)).length;
  return both * requestCost - (a.users.size - both) * b.size - (b.users.size - both) * a.size;
}
