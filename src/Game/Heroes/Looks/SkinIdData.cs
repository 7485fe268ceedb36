/*
 * Turns a short text into pairs of hero and costume, and lets a tester give them to the player.
 * The -1 stays in the pairs until Hub.HeroOfSkin resolves it.
 */
namespace Game;

/// <summary>A costume, and whose it is: -1 is whoever is played.</summary>
public sealed record SkinIdData(int heroId = -1, int skinId = 0);

public static partial class UtilityGame
{
    /// <summary>"2:1:3~5" are the costumes 1 and 3 of hero 2, and 5 of whoever is played.</summary>
    public static List<SkinIdData> GetSkinIds(string text) =>
        [.. text.Split('~', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).SelectMany(SkinsIn)];

    static List<SkinIdData> SkinsIn(string entry)
    {
        var (fields, skins) = (new TextFields(entry), new List<SkinIdData>());
        // A first number is the hero only if more follow: "2:1:3" gives (2, 1) and (2, 3), while
        // "5" gives (-1, 5).
        var hero = fields.Count > 1 ? fields.Number() : -1;
        while (fields.More) skins.Add(new(hero, fields.Number()));
        return skins;
    }

    [TesterCommand("gives costumes: \"2:1:3~5\" are 1 and 3 of hero 2, and 5 of whoever is played")]
    static string GiveSkins(string text)
    {
        List<string> given = [];
        // Costumes that don't exist or are owned already are skipped without a word, and only new
        // ones are named in the answer.
        foreach (var (hero, skin) in GetSkinIds(text).Select(static skin => (Hub.HeroOfSkin(skin.heroId), skin.skinId)))
            if (ObjectDataManager.Instance.GetSkinData(hero, skin) is { IsOwned: false } costume)
            {
                Hub.SetSkinOwned(hero, skin);
                given.Add(costume.SkinName);
            }
        return given.Count > 0 ? string.Join(", ", given) : "There is none that is new.";
    }
}
