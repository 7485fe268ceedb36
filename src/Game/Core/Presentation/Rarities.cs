/*
 * Gives each rarity its colour and translated name, and reads hex colours for this and for Tints.
 * The overloads for int only cast, so numbers outside the enum end in the default cases.
 */
using System.Globalization;
using static Game.RarityType;

namespace Game;

public static partial class UtilityGame
{
    /// <summary>
    /// Has a name but no colour of its own, so it is shown in white.
    /// </summary>
    const int AnyRarity = -1;

    /// <summary>
    /// BASIC falls to the default, white.
    /// </summary>
    public static string GetStringColorRarity(RarityType rarity) => rarity switch
    {
        COMMON => "00FF37FF",
        ELITE => "3176FFFF",
        UNIQUE => "FCFF42FF",
        LENGENDARY => "A642FFFF",
        RELIC => "FF3535FF",
        ANCIENT => "FF6400FF",
        _ => "FFFFFFFF",
    };

    public static string GetLocalizeRarity(RarityType rarity) => rarity switch
    {
        BASIC => Text("basic"),
        COMMON => Text("common"),
        ELITE => Text("elite"),
        UNIQUE => Text("unique_item"),
        LENGENDARY => Text("legendary"),
        RELIC => Text("relic"),
        ANCIENT => Text("ancient"),
        (RarityType)AnyRarity => Text("any"),
        _ => "",
    };

    public static Colour GetColorRarity(RarityType rarity) => HexToColor(GetStringColorRarity(rarity));

    public static string GetStringColorRarity(int rarity) => GetStringColorRarity((RarityType)rarity);
    public static string GetLocalizeRarity(int rarity) => GetLocalizeRarity((RarityType)rarity);
    public static Colour GetColorRarity(int rarity) => GetColorRarity((RarityType)rarity);

    /// <summary>RRGGBB or RRGGBBAA, also with # or 0x in front.</summary>
    public static Colour HexToColor(string hex)
    {
        hex = hex.Replace("0x", "").Replace("#", "");
        // Without eight digits the colour is opaque. FF6400FF gives red 1, green 100 / 255, about
        // 0.39, blue 0 and alpha 1.
        return new(Share(0), Share(2), Share(4), hex.Length == 8 ? Share(6) : 1);

        // Reads two digits from that position; throws when they are missing or not hexadecimal.
        float Share(int at) => byte.Parse(hex.AsSpan(at, 2), NumberStyles.AllowHexSpecifier) / 255f;
    }
}
