"""Makes the app's icon font: the few signs of Ionicons that it shows, and their codes by name.

Needs fonttools (Debian: python3-fonttools): /usr/bin/python3 art/icons.py
"""

import json
from pathlib import Path

from fontTools import subset
from fontTools.ttLib import TTFont

NAMES = """
add add-circle-outline alert-circle-outline arrow-back arrow-forward attach-outline bicycle-outline briefcase-outline
business-outline calendar-outline call-outline camera-outline car-outline card-outline cart-outline checkmark
checkmark-circle chevron-back chevron-down chevron-forward chevron-up close close-outline copy-outline create-outline
document-text-outline flame gift heart-outline help-circle-outline home-outline information-circle-outline key-outline
leaf locate location location-outline lock-closed-outline log-out-outline mail-outline map-outline navigate-outline
person-circle person-outline pizza-outline qr-code-outline receipt refresh remove restaurant search settings-outline
share-social-outline star star-outline storefront-outline ticket-outline time-outline trash-outline warning-outline
""".split()

ROOT = Path(__file__).parent.parent
SOURCE = ROOT / "node_modules/@expo/vector-icons/build/vendor/react-native-vector-icons"
TARGET = ROOT / "src/app/assets"

codes = json.loads((SOURCE / "glyphmaps/Ionicons.json").read_text())
font = TTFont(SOURCE / "Fonts/Ionicons.ttf")
options = subset.Options(notdef_outline=True, glyph_names=False, hinting=False)
subsetter = subset.Subsetter(options)
subsetter.populate(unicodes=[codes[name] for name in NAMES])
subsetter.subset(font)
for record in font["name"].names:
    if record.nameID in (1, 4, 6, 16):
        record.string = "CrustoIcons"
font.save(TARGET / "fonts/CrustoIcons.ttf")

lines = [f"  '{name}': 0x{codes[name]:x}," if "-" in name else f"  {name}: 0x{codes[name]:x}," for name in NAMES]
(TARGET / "icons.ts").write_text(
    "// Written by art/icons.py.\n/** Where each sign stands in the icon font. */\nexport const icons = {\n"
    + "\n".join(lines)
    + "\n} as const;\n"
)
