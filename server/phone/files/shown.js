const add = (parent, tag, text) => {
  const element = document.createElement(tag);
  element.textContent = text;
  parent.append(element);
  return element;
};

/** On the lock screen and beside the phone; both can be clicked. */
export const showNotifications = phone => {
  for (const list of document.querySelectorAll('.notifications')) {
    list.replaceChildren();
    for (const { id, title, message } of phone.state.notifications) {
      const button = add(add(list, 'li', ''), 'button', '');
      if (title) add(button, 'b', title);
      add(button, 'span', message);
      button.addEventListener('click', () => phone.tapNotification(id));
    }
  }
};

const time = new Intl.DateTimeFormat('en-GB', { timeStyle: 'medium' });

export const showDeeds = phone => {
  const list = document.querySelector('#lately');
  list.replaceChildren();
  const actions = phone.lately().slice(-12).toReversed();
  for (const { at, kind, text } of actions) add(list, 'li', `${time.format(at)} ${kind} ${text}`);
  if (actions.length === 0)
    add(list, 'li', 'Nothing yet: notifications, sounds, copied texts and the like appear here.');
};
