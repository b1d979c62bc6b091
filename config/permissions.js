/** The texts with which iPhones ask for permissions, by the language of the build. */
const texts = {
  es: {
    location: 'Para encontrar tu dirección y las tiendas cercanas.',
    camera: 'Para leer el código QR de tus cupones.',
    photos: 'Para adjuntar imágenes cuando nos escribes.',
    tracking: 'Para mostrarte promociones que te interesen y saber si nuestras campañas funcionan.',
  },
  pt: {
    location: 'Para encontrar a tua morada e as lojas próximas.',
    camera: 'Para ler o código QR dos teus cupões.',
    photos: 'Para juntar imagens quando nos escreves.',
    tracking: 'Para te mostrar promoções que te interessem e saber se as nossas campanhas funcionam.',
  },
};

/** The plugins for everything that needs a permission. The app never records sound. */
const permissionPlugins = language => {
  const { location, camera, photos, tracking } = texts[language];
  return [
    [
      'expo-location',
      {
        locationWhenInUsePermission: location,
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        motionUsagePermission: false,
      },
    ],
    ['expo-camera', { cameraPermission: camera, microphonePermission: false, recordAudioAndroid: false }],
    [
      'expo-image-picker',
      { photosPermission: photos, cameraPermission: camera, microphonePermission: false },
    ],
    ['expo-tracking-transparency', { userTrackingPermission: tracking }],
  ];
};

module.exports = { permissionPlugins };
