/*
 * Fills one card per table row when it opens, and a click on a card opens the selection window in
 * its place with that row. The time left comes from the saved squad state, which other code begins
 * and ends. ShowTime runs at opening and on a timer, and a purchase or HasCompany turning true
 * closes the window.
 */
namespace Game;

/// <summary>Sells several heroes at once to a player who has only one.</summary>
public sealed class ControlUILegendarySquad : AnimatorPanel
{
    public Label txtTime = null!;

    /// <summary>In the order of the table.</summary>
    public LegendarySquadPack[] listPack = [];

    static UserDataLegendarySquad Squad => Hub.dataAccount!.userDataLegendarySquad;

    protected override void OnCreated()
    {
        Every(1, 1, ShowTime);
        this.When(EventID.BuyLegendarySquadSuccess, Leave);
    }

    protected override void OnOpen()
    {
        var rows = ObjectDataManager.Instance.dataLegendarySquadPackage.listData;
        // Zip stops at the shorter side: with three cards and two rows, the third card gets no
        // Init.
        foreach (var (view, row) in listPack.Zip(rows)) view.Init(row);
        ShowTime();
        Squad.isAutoShow = false;
    }

    void ShowTime()
    {
        txtTime.Text = TimeText.EndsIn(Squad.timeEvent.EndTime - Today.Now);
        if (Hub.HasCompany) Leave();
    }

    void Leave()
    {
        // Does nothing while another window is in front. With HasCompany true, the next tick of
        // ShowTime tries again.
        if (IsOpened && Navigator.currentWindow == windowType) Close();
    }

    public void Rule() => Menu.OpenInfoPopup(
        Localize.Text("legendary_squad_title"), Localize.Text("legendary_squad_help"), spacY: 19);
}

/// <summary>A card: how many heroes, and their price.</summary>
public sealed class LegendarySquadPack : Component
{
    public Label txtDiscount = null!, txtNumber = null!, txtOriginPrice = null!, txtPrice = null!;

    LegendarySquadPackData packData = null!;

    public void Init(LegendarySquadPackData packData)
    {
        this.packData = packData;
        txtDiscount.Text = packData.SavingText;
        txtNumber.Text = packData.Name;
        txtOriginPrice.Text = packData.OriginPriceString;
        txtPrice.Text = packData.PriceString;
    }

    public void OnClickSelect()
    {
        Menu.legendarySquadSelect?.OpenInstead(window => window.Init(packData));
    }
}
