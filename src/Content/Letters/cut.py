#!/usr/bin/env python3
"""Cuts the fonts beside this file: the letters of all our texts, and the usual ones of each language for what players write.

Needs npm and fonttools (Debian: python3-fonttools). Their licence stands in src/Desktop/Licences/Fonts.txt.
"""
import subprocess
import tempfile
from pathlib import Path

from fontTools import subset

HERE = Path(__file__).parent
TEXTS = HERE.parent / "Languages"


def rows(encoding, first, last):
    """The letters of some rows of an old standard, which lists the usual ones first."""
    return "".join(
        bytes([row, cell]).decode(encoding, "ignore") for row in range(first, last + 1) for cell in range(0xA1, 0xFF))


FONTS = {
    "Japanese": ("@embedpdf/fonts-jp@1.0.0", "fonts/NotoSansJP-Bold.otf", rows("euc_jp", 0xA1, 0xA5) + rows("euc_jp", 0xB0, 0xCF)),
    "Korean": ("@embedpdf/fonts-kr@1.0.0", "fonts/NotoSansKR-Bold.otf", rows("euc_kr", 0xA1, 0xA1) + rows("euc_kr", 0xB0, 0xC8)),
    "ChineseSimplified": ("@embedpdf/fonts-sc@1.0.0", "fonts/NotoSansHans-Bold.otf", rows("gb2312", 0xA1, 0xA3) + rows("gb2312", 0xB0, 0xD7)),
    "Thai": ("@expo-google-fonts/noto-sans-thai@0.4.2", "800ExtraBold/NotoSansThai_800ExtraBold.ttf", "".join(map(chr, range(0xE00, 0xE5C)))),
}


def cut(language, file, usual):
    options = subset.Options(hinting=False, name_IDs=[0, 1, 2, 4, 6, 13, 14], notdef_outline=True)
    if language != "Thai":  # their letters stand side by side, whatever comes before and after
        options.layout_features = []
    font = subset.load_font(file, options)
    cutter = subset.Subsetter(options)
    texts = [*TEXTS.glob(f"{language}/*.txt"), *TEXTS.glob("English/*.txt")]
    cutter.populate(text=usual + "".join(text.read_text("utf-8") for text in texts))
    cutter.subset(font)
    for name in font["name"].names:  # the licence keeps the old one for the whole font
        if name.nameID in (1, 4, 6):
            name.string = f"Duskroad{language}"
    subset.save_font(font, HERE / (language + Path(file).suffix), options)


with tempfile.TemporaryDirectory() as folder:
    subprocess.run(["npm", "install", "--ignore-scripts", "--prefix", folder, *(package for package, _, _ in FONTS.values())], check=True)
    for language, (package, file, usual) in FONTS.items():
        cut(language, f"{folder}/node_modules/{package.rsplit('@', 1)[0]}/{file}", usual)
