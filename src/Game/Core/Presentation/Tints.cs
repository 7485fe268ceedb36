namespace Game;

/// <summary>Colours that say something.</summary>
public static class Tints
{
    /// <summary>For texts about what the player lacks.</summary>
    public static Colour Lacking => Colour.Of(0xff8a72);

    /// <summary>For pictures of what is still to be reached.</summary>
    public static Colour NotReached => Colour.Of(0x6878b8);

    /// <summary>Bright enough for names on the blue of windows.</summary>
    public static Colour OfName(RarityType rarity) => Colour.Mix(UtilityGame.GetColorRarity(rarity), Colour.White, 0.4f);
    public static Colour OfName(TypePremiumUser member) =>
        UtilityGame.ColourOf(member) is { } hex ? Colour.Mix(UtilityGame.HexToColor(hex), Colour.White, 0.45f) : Colour.White;
}
