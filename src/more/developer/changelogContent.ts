/** For developers and testers; newest version first. */
export const changelogContent = `# Changelog

## 28.14 <span style="font-size: 0.6em">January 2027</span>

#### New

- The settings, the profile and the questions have screens of their own in the More tab.
- A change of language restarts the app, so that every screen speaks it.

#### For testers

- The settings of a developer build end with the switches of every feature.
- "Environments" chooses the remote configuration and the backend.
`;
