namespace Game;

/// <summary>The hero stands up again, for gems or for nothing.</summary>
public partial class ManagerModeBase
{
    const string Life = "life", Time = "time";

    /// <summary>Buttons of the revive dialog.</summary>
    public virtual void RevivePlayer() { }
    public virtual void ReviveVideo() { }
    public virtual void NoRevive() { }

    protected void RevivePlayerGameOver(int gemUsed) => PayRevive(gemUsed, Life, () => mController?.ReviveGameOver());

    protected void RevivePlayerTimeOver(int gemUsed) => PayRevive(gemUsed, Time, () => mController?.ReviveTimeOver());

    void PayRevive(int gems, string reason, Action revive)
    {
        var source = SourceId;
        PaidFight.Note(() => Purchase.Try(new(TypeResourcesValue.Soul, gems), ItemSources.RevivePVE + reason, source, revive));
        EarnPriceLater();
    }

    /// <summary>Seconds after which nobody gets his price back. The hero's entrance is among them.</summary>
    protected virtual float UntilEarned => 10;

    void EarnPriceLater()
    {
        Cancel(EarnPrice);
        After(UntilEarned, EarnPrice);
    }

    /// <summary>The player has had what he paid for.</summary>
    protected void EarnPrice()
    {
        Cancel(EarnPrice);
        PaidFight.Forget();
    }
}
