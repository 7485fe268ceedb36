namespace Game;

/// <summary>A coin of a live event. It counts only for the player's own hero.</summary>
public class EventCoinInGame : CoinInGame
{
    protected override Vector2 Force => new(RandNumber.Random(-100, 100), RandNumber.Random(400, 500));

    protected override void Counts(int change) { }

    protected override void Credit(PlayerController? hero)
    {
        if (hero != null && hero == Hero) ManagerModeBase.Instance.AddValueResourcesCommon(TypeResourcesValue.EventCoin, valueCoin);
    }
}
