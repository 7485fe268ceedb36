using static Game.UtilityGame;

namespace Game;

/// <summary>Makes up opponents for the arena, similar to the player's own hero.</summary>
public partial class GameManager
{
    /// <summary>So many of each are made up: never the last hero.</summary>
    const int BotHeroes = MAX_HERO_ID, BotSkins = 8, BotPets = 15;

    const int MostDraws = 100;

    /// <summary>Up to this level opponents are nearly as strong as the hero: he couldn't make up for better gear yet.</summary>
    const int Learning = 100, Near = 3;

    public FindMatchingData GetBotFindMatching(string name)
    {
        var (own, bot) = (currentDataPlayer ?? new(), GetDataPlayerInGamePlay());
        var learns = HeroLv.Lv + 1 < Learning;
        var level = Math.Clamp(
            HeroLv.Lv + (learns ? Dice.Between(-Near, Near + 1) : Dice.Between(-5, 50)),
            ModeManager.Instance.RequireLevelToUnlockPVP,
            MAX_HERO_LEVEL);
        bot.h = RandNumber.Random(0, BotHeroes);
        bot.l = level;
        bot.w = Gear(bot.w);
        bot.a = Gear(bot.a);
        bot.r = Gear(bot.r);
        bot.v = Gear(bot.v);
        for (var i = 1; i < bot.sl.Count; i += 2) bot.sl[i] = Math.Clamp(bot.sl[i] + RandNumber.Random(-2, 2), 1, MAX_SKILL_LEVEL);
        (bot.sn, bot.ps) = (RandNumber.Random(0, BotSkins), RandNumber.Random(0, BotPets));
        bot.al = RandomAccessories(bot.l, bot.h);
        bot.lr = bot.lr < 1 ? 0 : RandNumber.Random(0, bot.lr);
        return new()
        {
            bc = Math.Max(0, own.BattleCount + Dice.Between(-10, 10)),
            el = own.EloLifeTime + 5 * Dice.Between(-10, 10),
            lv = level,
            na = name,
            wr = RandNumber.Random(0.3f, 1f),
            dt = StringCompressor.CompressString(Records.Write(bot)),
        };

        int Gear(int level) =>
            Math.Clamp(level + (learns ? RandNumber.Random(-Near, Near + 1) : RandNumber.Random(0, 30)), 1, MAX_EQUIPMENT_LEVEL);
    }

    /// <summary>Ids and levels in turn. Empty when the table has nothing for the hero.</summary>
    public List<int> RandomAccessories(int levelChar, int heroId) =>
        ObjectDataManager.Instance.managerPvpData?.listDataRandomAccessories.ElementAtOrDefault(heroId)?.listDataRandomAccessories
            .Find(row => row.level.x <= levelChar && levelChar < row.level.y) is { } found ? GetListAccessories(found) : [];

    /// <summary>Two different jewels. When the row has only one, the second place stays empty.</summary>
    public List<int> GetListAccessories(DataRandomAccessory dataRandom)
    {
        var first = GetIndex(dataRandom.listAccessories);
        List<int> worn = [first, GetIndex(dataRandom.listTierSlot1)];
        for (var tries = 0; tries < MostDraws; tries++)
        {
            var second = GetIndex(dataRandom.listAccessories);
            if (second != first) return [.. worn, second, GetIndex(dataRandom.listTierSlot2)];
        }
        return worn;
    }

    /// <summary>Draws a value. `list` has values with their thresholds, rising to 1.</summary>
    public int GetIndex(List<Vector2> list)
    {
        var draw = RandNumber.Random01();
        foreach (var row in list)
            if (row.Y > draw) return (int)row.X;
        return (int)list[0].X;
    }
}
