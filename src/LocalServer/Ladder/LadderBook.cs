namespace LocalServer;

/// <summary>Who plays the ladder on this machine.</summary>
sealed class LadderBook
{
    public List<LadderPlayer> players = [];

    public LadderPlayer? Find(string id) => players.Find(player => player.hero.id == id);
}

/// <summary>One hero slot, which is a person of its own.</summary>
sealed class LadderPlayer
{
    /// <summary>As he was last seen, and his battle point when the season began.</summary>
    public DataPlayerInGamePlay hero = new();
    public int firstPower;

    public int season, rank;
    /// <summary>Wins towards the next rank: those left over from earlier seasons count.</summary>
    public int wins;
    public int fights, defeats;
    /// <summary>The last season before this one in which he fought.</summary>
    public int lastFought;
    /// <summary>Whom he has beaten this season.</summary>
    public List<string> beaten = [];

    /// <summary>What his last season with a win has brought, and the season in which he was told; 0 before that.</summary>
    public PlayerRewardLadder reward = new();
    public int toldIn;
}
