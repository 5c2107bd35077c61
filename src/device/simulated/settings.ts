export const showSettings = () => {};
