export {} // Only a browser has a console to steer the phone from.
