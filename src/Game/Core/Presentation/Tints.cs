namespace Game;

/// <summary>Colours that say something.</summary>
public static class Tints
{
    /// <summary>The share of white in names on the blue of windows: with less, those of blue things can't be read there.</summary>
    const float Bright = 0.6f;

    /// <summary>For texts about what the player lacks or loses.</summary>
    public static Colour Lacking => Colour.Of(0xff8a72);

    /// <summary>For texts about what others have, or a path that closes.</summary>
    public static Colour NotForYou => Colour.Of(0x8fa3d6);

    /// <summary>For pictures of what is still to be reached.</summary>
    public static Colour NotReached => Colour.Of(0x6878b8);

    /// <summary>Bright enough for names on the blue of windows.</summary>
    public static Colour OfName(RarityType rarity) => Colour.Mix(UtilityGame.GetColorRarity(rarity), Colour.White, Bright);
    public static Colour OfName(TypePremiumUser member) =>
        UtilityGame.ColourOf(member) is { } hex ? Colour.Mix(UtilityGame.HexToColor(hex), Colour.White, Bright) : Colour.White;

    /// <summary>The name of a tier in that colour, for sentences.</summary>
    public static string NameOf(TypePremiumUser member) => XMathf.ToLabelColorFormat(UtilityGame.GetLocalizeMember(member), OfName(member));
}
