// The words by which Android's screen reader names things. React Native has them in many languages, but not in
// Norwegian. The English ones are here as well, as a release is refused if the app has a text in Norwegian alone.
const { AndroidConfig, withStringsXml } = require('expo/config-plugins');

const words = {
  link_description: ['Link', 'Lenke'],
  image_description: ['Image', 'Bilde'],
  alert_description: ['Alert', 'Varsel'],
  progressbar_description: ['Progress Bar', 'Fremdriftsindikator'],
  radiogroup_description: ['Radio Group', 'Valggruppe'],
  scrollbar_description: ['Scroll Bar', 'Rullefelt'],
  rn_tab_description: ['Tab', 'Fane'],
  tablist_description: ['Tab List', 'Faneliste'],
  state_busy_description: ['busy', 'opptatt'],
  state_unselected_description: ['unselected', 'ikke valgt'],
};

module.exports = (project) => {
  for (const [name, [, norwegian]] of Object.entries(words)) project.locales.nb.android[name] = norwegian;
  const english = Object.entries(words).map(([name, [word]]) => ({ $: { name }, _: word }));
  return withStringsXml(project, (file) => {
    file.modResults = AndroidConfig.Strings.setStringItem(english, file.modResults);
    return file;
  });
};
