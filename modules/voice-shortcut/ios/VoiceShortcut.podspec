Pod::Spec.new do |s|
  s.name           = 'VoiceShortcut'
  s.version        = '1.0.0'
  s.summary        = 'Offers something that the app does to the voice assistant'
  s.author         = 'Crustova'
  s.homepage       = 'https://crustova.com'
  s.license        = 'UNLICENSED'
  s.platforms      = { :ios => '16.4' }
  s.swift_version  = '5.9'
  s.source         = { git: '' }
  s.static_framework = true
  s.dependency 'ExpoModulesCore'
  s.source_files   = '**/*.swift'
end
