namespace LocalServer;

/// <summary>The heroes of this machine on the ladder.</summary>
sealed class LadderBook
{
    public List<LadderPlayer> players = [];

    public LadderPlayer? Find(string id) => players.Find(player => player.hero.id == id);

    /// <summary>The last entry is always the hero who was here last.</summary>
    public void Come(LadderPlayer player)
    {
        players.Remove(player);
        players.Add(player);
    }
}

/// <summary>One hero. Each counts as a player of his own.</summary>
sealed class LadderPlayer
{
    /// <summary>The hero as he was last sent, and his battle point at the start of the season.</summary>
    public DataPlayerInGamePlay hero = new();
    public int firstPower;

    public int season, rank;
    /// <summary>Wins towards the next rank. Those left over from earlier seasons count.</summary>
    public int wins;
    public int fights, defeats;
    /// <summary>The last season before the present one in which he fought.</summary>
    public int lastFought;
    /// <summary>The opponents that he has beaten this season.</summary>
    public List<string> beaten = [];

    /// <summary>The prize of his last season with a win, and the season in which he was told of it; 0 before that.</summary>
    public PlayerRewardLadder reward = new();
    public int toldIn;

    /// <summary>False in books of 1.1.0, when a hero had another rank at each computer. The highest one stays.</summary>
    public bool isCarried;
}
