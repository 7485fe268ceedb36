namespace Game;

/// <summary>The gifts for coming: the week of the next one, and who comes along at the end.</summary>
public sealed class ControlTabStarterGift : ContentUIEvent
{
    const int Week = 7;

    public List<ItemDailyReward> listItems = [];
    public Label txtWeek = null!, descriptionItem = null!;
    public ItemviewEndGameBase special = null!;
    public Button btnClaim = null!, btnClose = null!;

    static GameManager Hub => GameManager.Instance;
    static DataCreatePlayer Device => Hub.dataCreatePlayer!;
    static List<ItemDaily> Rows => ObjectDataManager.Instance.listItemDaily;

    public override void Init()
    {
        foreach (var item in listItems) item.claim = Claim;
        LoadDataDailyReward();
    }

    protected override void OnShown() => LoadDataDailyReward();

    public void LoadDataDailyReward()
    {
        if (Rows.Count == 0) return;
        var taken = Hub.IsCollectedDailyReward();
        var next = Math.Min(Device.dayCollectR - (taken && Device.dayCollectR > 0 ? 1 : 0), Rows.Count - 1);
        var first = next - next % Week;
        for (var i = 0; i < listItems.Count; i++)
        {
            var day = first + i;
            listItems[i].Object.On = day < Rows.Count;
            if (day >= Rows.Count) continue;
            listItems[i].UpdateItem(day, Rows[day]);
            listItems[i].SetCollected(day < Device.dayCollectR);
            if (day == next && !taken) listItems[i].CreateEffect();
        }
        txtWeek.Text = UtilityGame.GiftWeek(first / Week + 1, (Rows.Count + Week - 1) / Week);
        btnClaim.Object.On = !taken;
        btnClose.Object.On = taken;
        FindSpecialLast();
        Focus.GoTo(taken ? btnClose : btnClaim);
    }

    /// <summary>The last special gift is the one to come for.</summary>
    void FindSpecialLast()
    {
        var row = Rows.FindLast(row => row.isSpecial) ?? Rows[0];
        special.SetItem(Gift.For(row.reward), false, 0);
        var name = special.txtName.Text;
        descriptionItem.Text = special.ItemData!.type == TypeResources.PetSupport
            ? UtilityGame.GiftComes(row.day, name)
            : UtilityGame.GiftBrings(row.day, name);
    }

    /// <summary>Once a day: a second press finds it taken.</summary>
    public void Claim()
    {
        if (Hub.IsCollectedDailyReward() || Device.dayCollectR >= Rows.Count) return;
        var gift = Gift.Of(Rows[Device.dayCollectR].reward);
        if (!Gift.Take(gift, ItemSources.DailyReward, $"{Device.dayCollectR}", Hub.ClampDailyReward)) return;
        LoadDataDailyReward();
        this.PostEvent(EventID.UpdateNotiEvent);
        Gift.Tell(gift, "daily_gift_title");
    }
}
