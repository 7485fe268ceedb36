namespace Game;

public enum EventTab { None, StarterGift, AccumulateSpend, LevelUpPackage, LevelUpPackageSkip, GiftCode }

/// <summary>The tab of a page in the window of the daily gift. The page is made when it is first opened.</summary>
public sealed class TabUiEvent : PageOnDemand
{
    public ControlUIDailyReward window = null!;
    public EventTab typeTab;

    /// <summary>The text key of the page's title.</summary>
    public string title = "";

    public SceneObject notification = null!;

    /// <summary>Something on its page can be taken.</summary>
    public Func<bool> hasGift = static () => false;

    public bool IsForBuyers => typeTab is EventTab.AccumulateSpend or EventTab.LevelUpPackage or EventTab.LevelUpPackageSkip;

    protected override string Page => $"UI/Event/{typeTab}";

    protected override Notice<string> GetcCurrentTab() => window.currentTabSelect;

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var change in (EventID[])[EventID.UpdateNotiEvent, EventID.SpendMoney])
            this.When(change, Mark);
    }

    protected override void OnShown() => Mark();

    void Mark() => notification.On = hasGift();

    public override void Open()
    {
        base.Open();
        window.title.Text = Localize.Text(title);
    }
}

/// <summary>A page of that window.</summary>
public abstract class ContentUIEvent : Component
{
    protected override void OnCreated() => Init();

    public abstract void Init();
}
