namespace Game;

/// <summary>Says whom the player meets: the league that came with the game, or players from elsewhere.</summary>
public sealed class LeagueNote : Component
{
    /// <summary>The keys of both texts; "" says nothing.</summary>
    public string local = "", elsewhere = "";

    protected override void OnShown()
    {
        var key = Config.Instance is { IsLocal: false } ? elsewhere : local;
        Get<Label>()!.Text = key == "" ? "" : Localize.Text(key);
    }
}
