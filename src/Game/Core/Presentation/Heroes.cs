namespace Game;

public static partial class UtilityGame
{
    public static string GetSpriteNameCharacter(int heroId) =>
        heroId is >= 0 and <= MAX_HERO_ID ? GetSpriteHeroName(heroId) : "icon_loading";

    public static string GetSpriteHeroName(int heroId) => ((IconHeroName)heroId).ToString();

    /// <summary>The text keys of a costume and of the package it is sold in.</summary>
    public static string GetSkinName(int heroId, int skinId) => $"skin_{heroId}_{skinId}";
    public static string GetPackageName(int heroId, int skinId) => $"package_{heroId}_{skinId}";
}
