/*
 * Turns a hero's number into the name of his picture, and hero and costume into a text key.
 */
namespace Game;

public static partial class UtilityGame
{
    public static string GetSpriteNameCharacter(int heroId) =>
        heroId is >= 0 and <= MAX_HERO_ID ? GetSpriteHeroName(heroId) : "icon_loading";

    /// <summary>
    /// Checks no range: a number without a name in the enum comes back as its digits.
    /// </summary>
    public static string GetSpriteHeroName(int heroId) => ((IconHeroName)heroId).ToString();

    /// <summary>The text key of a costume.</summary>
    public static string GetSkinName(int heroId, int skinId) => $"skin_{heroId}_{skinId}";
}
