/**
 * Finds modules that import each other in a circle: when they load, one of them sees another still empty. Undefined if
 * there are none. `asks`: the modules that a module needs when it loads.
 */
export function circleIn(modules) {
  const done = new Set();
  const path = [];
  function follow(id) {
    if (path.includes(id)) return path.slice(path.indexOf(id));
    if (done.has(id)) return undefined;
    path.push(id);
    const circle = modules.get(id).asks.reduce((found, next) => found ?? follow(next), undefined);
    done.add(path.pop());
    return circle;
  }
  return [...modules.keys()].reduce((found, id) => found ?? follow(id), undefined);
}
