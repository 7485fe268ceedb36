namespace Game;

/// <summary>Called by an item of the hero's, which says how strong it is and how long it stays.</summary>
public sealed class SummonerController : PetController
{
    protected override void GetInfoSkill()
    {
        if (playerController?.statPlayer.summoner is not { } item) return;
        Level.SetLevel(item.Level);
        timeLife = item.Duration;
        timeChangeRate = 0;
        percentRate = 1;
    }
}
