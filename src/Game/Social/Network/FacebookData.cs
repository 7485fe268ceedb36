namespace Game;

/// <summary>What it brings to tell others of the game.</summary>
[Table("Data/FacebookData")]
public sealed class DataFacebook : ITable
{
    public FacebookData facebookData = new();

    void ITable.Load(TableTexts texts)
    {
        var rows = CSVReader.Read(texts.Main);
        facebookData = new()
        {
            likeReward = Reward(rows[0], "like_reward"),
            shareRewards = [.. rows.Where(static row => row.Text("share_reward") != "").Select(static row => Reward(row, "share_reward"))],
            inviteReward = Reward(rows[0], "invite_reward"),
            joinGroupReward = Reward(rows[0], "join_group_reward"),
            maxRewardInOneInvite = rows[0].Int("invite_max_resource"),
            shareMaxTurnPerDay = rows[0].Int("share_max_turn_per_day"),
            inviteMaxTurnPerDay = rows[0].Int("invite_max_turn_per_day"),
        };
    }

    static FacebookReward Reward(TableRow row, string column) => new(row.Read(column, static cell => new Item(cell)));
}

public sealed class FacebookData
{
    public FacebookReward likeReward = new(), joinGroupReward = new();

    /// <summary>For the first time of a day, the second one and so on. All later ones bring the last.</summary>
    public List<FacebookReward> shareRewards = [];

    /// <summary>For each friend.</summary>
    public FacebookReward inviteReward = new();

    /// <summary>The most that one invitation brings, however many friends it goes to.</summary>
    public int maxRewardInOneInvite;

    public int shareMaxTurnPerDay = 100, inviteMaxTurnPerDay = 100;
}

public sealed class FacebookReward
{
    public Item reward = new();

    public FacebookReward() { }
    public FacebookReward(Item reward) => this.reward = reward;
}

/// <summary>The game's groups in different countries.</summary>
[Table("Data/AllFbGroupIdData")]
public sealed class DataAllFbGroupId : ITable
{
    public List<FacebookGroupId> allFacebookGroupId = [];

    void ITable.Load(TableTexts texts) =>
        allFacebookGroupId = [.. CSVReader.Read(texts.Main).Select(static row => row.Record<FacebookGroupId>())];
}

public sealed class FacebookGroupId
{
    /// <summary>Two letters.</summary>
    public string countryCode = "";

    /// <summary>Its page.</summary>
    public string fbGroupLink = "";
}
