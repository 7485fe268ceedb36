namespace Game;

/// <summary>Tells of a market for gems. It opens by itself, and comes again only for who wants that.</summary>
public abstract class GemWindow : AnimatorPanel
{
    public bool isCanClose = true;

    /// <summary>Not today any more. It is on until the player turns it off.</summary>
    public Toggle tickDontShow = null!;

    bool dontShow => tickDontShow.Value;

    public override bool CanClose => isCanClose;

    protected abstract void Tick();

    public void DontShowToday() => tickDontShow.Flip();

    public override void Close()
    {
        if (!CanClose) return;
        KeepWish();
        base.Close();
    }

    public void GoToShopGem()
    {
        KeepWish();
        GemShop.Open();
    }

    void KeepWish()
    {
        if (dontShow && IsOpened) Tick();
    }
}

public sealed class ControlUIEventSaleGem : GemWindow
{
    protected override void Tick() => GameManager.Instance.TickSaleGemDaily();
}

public sealed class ControlUIEventBonusGem : GemWindow
{
    protected override void Tick() => GameManager.Instance.TickBonusGemDaily();
}
