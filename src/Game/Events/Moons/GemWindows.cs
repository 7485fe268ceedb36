namespace Game;

/// <summary>Tells of a market for gems. It opens by itself until the player ticks that it shall not.</summary>
public abstract class GemWindow : AnimatorPanel
{
    public bool isCanClose = true;

    /// <summary>The player doesn't want to see the window again today.</summary>
    public Toggle tickDontShow = null!;

    bool dontShow => tickDontShow.Value;

    public override bool CanClose => isCanClose;

    protected abstract LimitedEventType Market { get; }

    protected abstract void Tick();

    /// <summary>The window closes when its market does.</summary>
    protected override void OnCreated() => Every(1, 1, () =>
    {
        if (IsOpened && Navigator.currentWindow == windowType && !LimitedEvents.Now.IsHere(Market)) Close();
    });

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
    protected override LimitedEventType Market => LimitedEventType.EventSaleGem;
    protected override void Tick() => Hub.TickSaleGemDaily();
}

public sealed class ControlUIEventBonusGem : GemWindow
{
    protected override LimitedEventType Market => LimitedEventType.EventBonusGem;
    protected override void Tick() => Hub.TickBonusGemDaily();
}
