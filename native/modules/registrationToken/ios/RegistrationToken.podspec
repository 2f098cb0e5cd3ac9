Pod::Spec.new do |s|
  s.name = 'RegistrationToken'
  s.version = '1.0.0'
  s.summary = 'Registers an iPhone with the push service that the backend sends through'
  s.homepage = 'https://example.com'
  s.license = { :type => 'Proprietary' }
  s.author = 'ZEL'
  s.source = { :path => '.' }
  s.platforms = { :ios => '16.4' }
  s.swift_version = '5.9'
  s.static_framework = true
  s.source_files = '*.swift'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }

  s.dependency 'ExpoModulesCore'
  # The last major version that comes as pods; later ones would make frameworks of the whole app.
  s.dependency 'FirebaseCore', '~> 12.0'
  s.dependency 'FirebaseMessaging', '~> 12.0'
  # Named only because Expo turns on modules for what stands here, without which Firebase's Swift parts don't install.
  s.dependency 'GoogleUtilities/Environment'
end
