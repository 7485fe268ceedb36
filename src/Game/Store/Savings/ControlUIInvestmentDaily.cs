namespace Game;

/// <summary>The plan that was just bought, with its first gems to take.</summary>
public sealed class ControlUIInvestmentDaily : AnimatorPanel
{
    public UiItemInvestmentClaim plan = null!;

    protected override void OnOpen()
    {
        if (Hub.KnownInvestments.LastOrDefault() is { } newest) plan.Init(newest);
    }
}

/// <summary>All savings plans of the player, and what each pays today.</summary>
public sealed class ControlUIInvestmentDailyMultiPackage : AnimatorPanel
{
    public UiItemInvestmentClaim sampleItem = null!;
    public Grid itemGrid = null!;

    readonly List<UiItemInvestmentClaim> listItem = [];

    protected override void OnOpen()
    {
        InvestmentPlayerPrefData[] plans = [.. Hub.KnownInvestments];
        while (listItem.Count < plans.Length) listItem.Add(SceneObject.Make(sampleItem, itemGrid.Object));
        for (var i = 0; i < listItem.Count; i++)
        {
            listItem[i].Object.On = i < plans.Length;
            if (i < plans.Length) listItem[i].Init(plans[i]);
        }
    }
}

/// <summary>What a plan pays today.</summary>
public sealed class UiItemInvestmentClaim : Component
{
    public Picture icon = null!;
    public Label title = null!, contentTitle = null!, instantValue = null!, otherValue = null!;
    public Button claimButton = null!;

    /// <summary>Shown instead of the button: it has paid today, or has paid all.</summary>
    public SceneObject tomorrow = null!, tick = null!;

    /// <summary>Runs when the gems were paid.</summary>
    public Action? claimed;

    InvestmentPlayerPrefData plan = null!;

    public void Init(InvestmentPlayerPrefData plan)
    {
        this.plan = plan;
        View();
    }

    void View()
    {
        var (tier, package) = (plan.Data!, plan.Package!);
        icon.Sprite = tier.Icon;
        title.Text = tier.Name;
        // What the last day has paid stays to be seen.
        var day = Math.Min(plan.ClaimDay, package.totalDay);
        var left = package.GetOtherValue(day);
        contentTitle.Text = day == 0 ? package.Title : Localize.Text("savings_day", day, package.totalDay);
        instantValue.Text = UtilityGame.ConvertKMT(package.GetDayValue(day));
        otherValue.Text = left > 0 ? Localize.Text("savings_left", left) : Localize.Text("savings_last");
        claimButton.Object.On = plan.IsCanClaim;
        tick.On = plan.IsComplete;
        tomorrow.On = !plan.IsComplete && !plan.IsCanClaim;
    }

    /// <summary>Needs the server's time, as it counts the days.</summary>
    public void OnClickClaimButton()
    {
        if (!UtilityGame.haveTimeServer)
        {
            PopupManager.Instance.OpenNotification(UtilityGame.DisconnectServer);
            return;
        }
        var gems = Hub.ClaimInvestment(plan);
        if (gems == 0) return;
        View();
        this.PostEvent(EventID.UpdateNotiEvent);
        claimed?.Invoke();
        PopupManager.Instance.OpenNotification(UtilityGame.Format(UtilityGame.NotificationGot, Currencies.Amount(TypeResourcesValue.Soul, gems)));
    }
}
