namespace Game;

/// <summary>What the game server is told at the end of an arena battle, under these short names.</summary>
public sealed class EndBattleData
{
    /// <summary>The player's arena id, and his hero's name.</summary>
    public string id = "", na = "";
    public int lv;
    /// <summary>The elo of all times, and that of this week.</summary>
    public int lel, wel;
    /// <summary>Battles fought, won and left, and the share that was won.</summary>
    public int bc, bw, bs;
    public float wr;
    /// <summary>The packed snapshot of the hero.</summary>
    public string dt = "";

    /// <summary>The data of the selected hero, as he is now.</summary>
    public static EndBattleData Of(DataPlayer hero)
    {
        var snapshot = Hub.GetDataPlayerInGamePlay();
        snapshot.h = Math.Clamp(snapshot.h, 0, UtilityGame.MAX_HERO_ID);
        return new()
        {
            id = hero.GetPVPId(),
            na = hero.namePVP,
            lv = hero.Level,
            lel = hero.EloLifeTime,
            wel = hero.EloWeek,
            bc = hero.BattleCount,
            bw = hero.battleWin,
            bs = hero.battleQuit,
            wr = hero.WinRating,
            dt = StringCompressor.CompressString(Records.Write(snapshot)),
        };
    }
}

/// <summary>What the game server is told at the end of a ladder battle: the player, and the hero whom he has beaten.</summary>
public sealed class WinLoseUpdate
{
    public string id = "", did = "";

    /// <summary>The season in which the battle began; 0 stands for the present one.</summary>
    public int ss;
}
