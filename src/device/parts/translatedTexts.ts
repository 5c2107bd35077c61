/**
 * A browser that translates the page puts `<font>` elements in the place of texts. React knows nothing of it: it goes on
 * to change and remove the texts that it made, and fails when they aren't there. This leads it to what stands there now.
 */
const standIns = new WeakMap<Node, ChildNode>();

const isStandIn = (node: Node | null): node is HTMLElement => node?.nodeName === 'FONT';

/** The child of the parent that is the node, contains it or stands in its place. */
const findIn = (parent: Node, node: Node | null) => {
  let found = node;
  while (found && found.parentNode !== parent) found = found.parentNode ?? standIns.get(found) ?? null;
  return found;
};

const { removeChild, insertBefore } = Node.prototype;

const leadReact = () => {
  Node.prototype.removeChild = function <Child extends Node>(this: Node, child: Child) {
    const present = findIn(this, child);
    if (present) removeChild.call(this, present);
    return child;
  };
  Node.prototype.insertBefore = function <Child extends Node>(this: Node, child: Child, next: Node | null) {
    insertBefore.call(this, child, findIn(this, next));
    return child;
  };
};

const observer = new MutationObserver(records => {
  for (const { type, target, addedNodes, removedNodes, previousSibling, nextSibling } of records) {
    // The text has changed while something stood in its place: it comes back, and the browser translates it anew.
    if (type === 'characterData' && !target.isConnected) standIns.get(target)?.replaceWith(target);
    const standIn = removedNodes.length && [...addedNodes, previousSibling, nextSibling].find(isStandIn);
    if (!standIn) continue;
    if (Node.prototype.removeChild === removeChild) leadReact();
    for (const text of removedNodes) {
      if (text.nodeType !== Node.TEXT_NODE) continue;
      standIns.set(text, standIn);
      observer.observe(text, { characterData: true });
    }
  }
});
observer.observe(document.body, { childList: true, subtree: true });
