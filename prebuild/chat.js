// The chat can send pictures and voice messages. An iPhone ends an app that uses the camera or the microphone without
// giving a reason.
const { stop } = require('./stop');

const keys = ['FRESHCHAT_APP_ID', 'FRESHCHAT_APP_KEY', 'FRESHCHAT_DOMAIN'];

const reasons = {
  en: {
    NSCameraUsageDescription: 'Lets you send a picture in the chat.',
    NSMicrophoneUsageDescription: 'Lets you send a voice message in the chat.',
  },
  nb: {
    NSCameraUsageDescription: 'Lar deg sende et bilde i chatten.',
    NSMicrophoneUsageDescription: 'Lar deg sende en talemelding i chatten.',
  },
};

module.exports = (project) => {
  const missing = keys.filter((key) => !project.extra[key]);
  if (missing.length === keys.length) return project;
  if (missing.length) stop(`The customer chat needs ${missing.join(' and ')} too.`);
  Object.assign(project.ios.infoPlist, reasons.en);
  Object.assign(project.locales.nb.ios, reasons.nb);
  return project;
};
