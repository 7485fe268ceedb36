namespace Game;

/// <summary>The daily gifts: the present week, and the companion at the end.</summary>
public sealed class ControlTabStarterGift : ContentUIEvent
{
    const int Week = 7, MostEarned = 6;

    public List<ItemDailyReward> listItems = [];
    public Label txtWeek = null!, descriptionItem = null!;
    public ItemviewEndGameBase special = null!;
    public Button btnClaim = null!, btnClose = null!;

    /// <summary>What members have got today.</summary>
    public Label txtMembers = null!;

    /// <summary>Tells of the week; in its place stands what came over night, if something did.</summary>
    public SceneObject week = null!, overNight = null!;
    public UIShowItemsData earned = null!;

    /// <summary>The first row of this week.</summary>
    int first;

    static DataCreatePlayer Device => Hub.dataCreatePlayer!;
    static List<ItemDaily> Rows => ObjectDataManager.Instance.listItemDaily;

    public override void Init()
    {
        foreach (var item in listItems) item.claim = Claim;
    }

    protected override void OnShown()
    {
        if (Rows.Count == 0) return;
        first = Next - Next % Week;
        for (var i = 0; i < listItems.Count; i++)
        {
            listItems[i].Object.On = first + i < Rows.Count;
            if (first + i < Rows.Count) listItems[i].UpdateItem(first + i, Rows[first + i]);
        }
        txtWeek.Text = Localize.Text("gift_week", first / Week + 1, (Rows.Count + Week - 1) / Week);
        FindSpecialLast();
        ShowOverNight();
        LoadDataDailyReward();
    }

    /// <summary>It is the player's already: this page tells it, and no other window.</summary>
    void ShowOverNight()
    {
        var members = ObjectDataManager.Instance.MyPremium.items;
        txtMembers.Text = members.Count > 0 ? $"{Localize.Text("member_gift")}  {Currencies.Amounts(members)}" : "";
        var things = Leftovers.Untold;
        overNight.On = things.allItem.Count > 0;
        week.On = !overNight.On;
        earned.GenerateItems(things);
        earned.Object.Scale = Vector3.One * Math.Min(1, (float)MostEarned / Math.Max(things.allItem.Count, 1));
    }

    /// <summary>Today's row, even when it was taken.</summary>
    static int Next => Math.Clamp(Device.dayCollectR - (Hub.IsCollectedDailyReward() ? 1 : 0), 0, Rows.Count - 1);

    /// <summary>Marks the gifts that were taken, and the one that can be.</summary>
    void LoadDataDailyReward()
    {
        var taken = Hub.IsCollectedDailyReward();
        for (var i = 0; i < listItems.Count; i++)
        {
            listItems[i].SetCollected(first + i < Device.dayCollectR);
            if (!taken && first + i == Next) listItems[i].CreateEffect();
        }
        if (Device.dayCollectR >= Rows.Count) descriptionItem.Text = Localize.Text("gift_all_lit");
        btnClaim.Object.On = !taken;
        btnClose.Object.On = taken;
        Focus.GoTo(taken ? btnClose : btnClaim);
    }

    public void Leave() => Navigator.BackGlobalWindow();

    /// <summary>The last special gift is shown large: it is the one to come for.</summary>
    void FindSpecialLast()
    {
        var row = Rows.FindLast(row => row.isSpecial) ?? Rows[0];
        special.SetItem(Gift.For(row.reward), false, 0);
        var name = special.txtName.Text;
        descriptionItem.Text = special.ItemData!.type == TypeResources.PetSupport
            ? Localize.Text("gift_comes", row.day, name)
            : Localize.Text("gift_brings", row.day, name);
    }

    /// <summary>Gives today's gift, and shows it over this page. A second press does nothing.</summary>
    public void Claim()
    {
        if (Hub.IsCollectedDailyReward() || Device.dayCollectR >= Rows.Count) return;
        var gift = Gift.Of(Rows[Device.dayCollectR].Given);
        if (!Gift.Take(gift, ItemSources.DailyReward, $"{Device.dayCollectR}", Hub.ClampDailyReward)) return;
        BaseTracking.Instance.facebook.LogReceivedDailyReward(Device.dayCollectR);
        BaseTracking.Instance.facebook.LogEventReceiveDailyReward(Device.dayCollectR);
        NotificationManager.Instance.ForgetGift();
        LoadDataDailyReward();
        Leftovers.Told();
        ShowOverNight();
        Gift.Tell(gift, "daily_gift_title");
        this.PostEvent(EventID.UpdateNotiEvent);
    }
}
