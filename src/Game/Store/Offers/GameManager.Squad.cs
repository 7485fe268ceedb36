namespace Game;

public partial class GameManager
{
    /// <summary>The player has more than one hero.</summary>
    public bool HasCompany => dataCreatePlayer!.characterUnlocks.Count > 1;

    /// <summary>Once its stage is open the squad is offered again and again, with a pause between, until the player has a second hero.</summary>
    public void CheckEventLegendarySquad()
    {
        var (rules, squad, now) = (ObjectDataManager.Instance.dataLegendarySquad, dataAccount!.userDataLegendarySquad, Today.Now);
        if (rules.IsOpen) squad.KeepTime(now);
        else squad.Stop();
        if (HasCompany || squad.isValidEvent || squad.isLoopEvent || squad.idPackBought.Count > 0 || !rules.IsOpen) return;
        squad.Begin(now, now.Date.AddDays(rules.duration), now.Date.AddDays(rules.duration + rules.repeat));
    }
}
