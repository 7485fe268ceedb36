namespace Game;

/// <summary>Says whom the player meets: the league that comes with the game, or players of a real server.</summary>
public sealed class LeagueNote : Component
{
    /// <summary>The text keys for both; "" shows nothing.</summary>
    public string local = "", elsewhere = "";

    protected override void OnShown()
    {
        var key = Config.Instance is { IsLocal: false } ? elsewhere : local;
        Get<Label>()!.Text = key == "" ? "" : Localize.Text(key);
    }
}
