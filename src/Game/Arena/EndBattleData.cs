namespace Game;

/// <summary>What the game server hears at the end of an arena battle, under these short names.</summary>
public sealed class EndBattleData
{
    /// <summary>Who played, and his hero's level.</summary>
    public string id = "", na = "";
    public int lv;
    /// <summary>Elo of all times and of this week.</summary>
    public int lel, wel;
    /// <summary>Battles fought, won and left, and the share that was won.</summary>
    public int bc, bw, bs;
    public float wr;
    /// <summary>The hero's snapshot, packed.</summary>
    public string dt = "";

    /// <summary>As the selected hero stands now.</summary>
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

/// <summary>What it hears at the end of a ladder battle: the player, and whom he has beaten.</summary>
public sealed class WinLoseUpdate
{
    public string id = "", did = "";

    /// <summary>The season in which they have fought; 0 counts for the present one.</summary>
    public int ss;
}
