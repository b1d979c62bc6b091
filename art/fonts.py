#!/usr/bin/env python3
"""Makes the app's faces from the Asap family: only the letters that our languages need, under our names.

Needs fontTools, and the unpacked npm packages @expo-google-fonts/asap and asap-condensed:
python3 art/fonts.py ASAP_FOLDER ASAP_CONDENSED_FOLDER
"""
import sys
from pathlib import Path

from fontTools import subset
from fontTools.ttLib import TTFont

asap, condensed = map(Path, sys.argv[1:])
target = Path(__file__).parent.parent / "src/app/assets/fonts"

# Latin with all accents, punctuation, and the signs of money.
LETTERS = [*range(0x20, 0x7F), *range(0xA0, 0x180), *range(0x2010, 0x2027), 0x2030, 0x2039, 0x203A, 0x20A1, 0x20AC, 0x2122]

FACES = {
    "CrustoSans-Regular": (asap / "400Regular/Asap_400Regular.ttf", "Crusto Sans", "Regular"),
    "CrustoSans-MediumCondensed": (
        condensed / "500Medium/AsapCondensed_500Medium.ttf",
        "CrustoSans-MediumCondensed",
        "Regular",
    ),
    "CrustoSans-Bold": (asap / "700Bold/Asap_700Bold.ttf", "CrustoSans-Bold", "Regular"),
}

# In thousandths of the letters' height: the condensed face's own space runs words together at the size of a button.
SPACES = {"CrustoSans-MediumCondensed": 220}

FAMILY, STYLE, UNIQUE, FULL, POSTSCRIPT = 1, 2, 3, 4, 6

target.mkdir(parents=True, exist_ok=True)
for name, (source, family, style) in FACES.items():
    font = TTFont(source, recalcTimestamp=False)
    options = subset.Options(layout_features=["kern", "mark", "mkmk", "ccmp", "locl", "liga"], name_IDs=["*"])
    subsetter = subset.Subsetter(options)
    subsetter.populate(unicodes=LETTERS)
    subsetter.subset(font)
    names = {FAMILY: family, STYLE: style, UNIQUE: name, FULL: family, POSTSCRIPT: name}
    for record in list(font["name"].names):
        if record.nameID in names:
            record.string = names[record.nameID]
        elif record.nameID in (16, 17, 21, 22, 25):
            font["name"].removeNames(nameID=record.nameID)
    if name in SPACES:
        for space in ("space", "uni00A0"):
            font["hmtx"][space] = (SPACES[name], 0)
    font.save(target / f"{name}.ttf")
    missing = [chr(code) for code in (0x20AC, 0x20A1, 0xF1, 0xE3, 0xE7, 0xBF, 0xA1) if code not in font.getBestCmap()]
    print(name, (target / f"{name}.ttf").stat().st_size, "missing:", missing)
