/** The texts with which iPhones ask for permissions, by the language of the build. */
const texts = {
  es: {
    location: 'Para encontrar tu dirección y las tiendas cercanas.',
    camera: 'Para leer el código QR de tus cupones.',
    photos: 'Para adjuntar imágenes cuando nos escribes.',
    motion: 'No usamos tus datos de movimiento.',
    tracking: 'Para mostrarte promociones que te interesen y saber si nuestras campañas funcionan.',
  },
  pt: {
    location: 'Para encontrar a tua morada e as lojas próximas.',
    camera: 'Para ler o código QR dos teus cupões.',
    photos: 'Para juntar imagens quando nos escreves.',
    motion: 'Não usamos os teus dados de movimento.',
    tracking: 'Para te mostrar promoções que te interessem e saber se as nossas campanhas funcionam.',
  },
};

/** The plugins for everything that needs a permission. The app never records sound. */
const permissionPlugins = language => {
  const { location, camera, photos, motion, tracking } = texts[language];
  return [
    [
      'expo-location',
      {
        locationWhenInUsePermission: location,
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        // The app never asks, but Apple's store refuses the library without a text.
        motionUsagePermission: motion,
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
