/*
 * Fills the chest cards from the design table when the tab is shown and again after a chest was
 * opened. InitData decides which chests appear and whether one may be free today; the card itself
 * then works out the waiting time.
 */
namespace Game;

/// <summary>The chests, a card for each kind.</summary>
public sealed class TabUiChest : Component
{
    public UIItemChest[] chestItems = [];

    /// <summary>Not opened here.</summary>
    public List<int> allIdIgnore = [CrateData.Christmas];

    static DataCreatePlayer Device => Hub.dataCreatePlayer!;

    protected override void OnCreated() => this.When(EventID.OpenChest, InitData);

    protected override void OnShown()
    {
        InitData();
        chestItems[0].LeadKeys();
    }

    /// <summary>
    /// No chest is free without the server, which knows the time, or without videos.
    /// </summary>
    public void InitData()
    {
        // The OpenChest event and the answer about the time can come while the tab is hidden.
        if (!Shown) return;
        if (Device.chestFreeOnday.Count == 0) ManagerFeatureMain.ResetFreeTimeChest();
        if (!UtilityGame.haveTimeServer) SceneMainMenu.Instance.GetTimeFromServer(InitData);
        var isEnableFree = UtilityGame.haveTimeServer && AdsManager.Instance.HaveAds();
        var chests = ObjectDataManager.Instance.accessoriesData.listCratesData.FindAll(chest => !allIdIgnore.Contains(chest.id));
        var now = Today.Now;
        for (var i = 0; i < chestItems.Length; i++)
        {
            // Cards beyond the number of chests are hidden.
            chestItems[i].Object.On = i < chests.Count;
            if (i < chests.Count) chestItems[i].FillData(chests[i], now, isEnableFree && IsFreeToday(chests[i]));
        }
    }

    /// <summary>
    /// A freeTime below 1 means never free, and a negative freePerDay means no daily limit. With
    /// freePerDay 2, counts of 0 and 1 pass and 2 doesn't; an id past the end of the list counts as
    /// 0.
    /// </summary>
    static bool IsFreeToday(CrateData chest) =>
        chest.freeTime >= 1 && (chest.freePerDay < 0 || Device.chestFreeOnday.ElementAtOrDefault(chest.id) < chest.freePerDay);
}
