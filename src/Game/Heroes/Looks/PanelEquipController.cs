/*
 * Shows one costume out of a list, with its hero's details and either its price or a line on how
 * one gets it. Show stores the list, the place and the mode before it opens the window, since
 * OnOpen draws from them. A finished purchase closes it.
 */
using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>Shows a costume on its hero, and leads from one to the next.</summary>
public sealed partial class PanelEquipController : AnimatorPanel
{
    public InfoCreateCharacter info = null!;
    public StatsCreateCharacter stats = null!;
    public SkinPlayer hero = null!;
    public Label txtName = null!;
    public Button btnBack = null!, btnNext = null!;
    public PriceTag price = null!;

    /// <summary>How one comes by it, where it isn't sold.</summary>
    public Label txtHow = null!;

    public List<SkinData> skinDatas = [];
    public int index;
    public bool isPurchase;

    SkinData Costume => skinDatas[index];

    protected override void OnCreated() => this.When(EventID.BuySkinSuccess, Close);

    public void Show(List<SkinData> skinDatas, int index, bool isPurchase)
    {
        this.skinDatas = skinDatas;
        this.index = index;
        this.isPurchase = isPurchase;
        Navigator.OpenPopupAndCloseParent(SkinEquip);
    }

    protected override void OnOpen() => UpdateInfo();

    public void Next() => Turn(1);
    public void Back() => Turn(-1);

    void Turn(int step)
    {
        // Stops at both ends: with three costumes, Next at index 2 stays at 2. An empty list would
        // throw here, as the upper bound would be -1.
        index = Math.Clamp(index + step, 0, skinDatas.Count - 1);
        UpdateInfo();
    }

    void UpdateInfo()
    {
        btnBack.Object.On = index > 0;
        btnNext.Object.On = index + 1 < skinDatas.Count;
        hero.Show(Costume);
        info.Reload(Costume.playerId);
        stats.Reload(Costume.playerId);
        txtName.Text = Costume.SkinName;
        price.Show(Costume.Product, (int)Costume.soul);
        price.Object.On = isPurchase && Costume.IsForSale;
        // Reads the visibility set just above, so that order matters. Owned is asked first; a
        // costume for sale gets the "sold" text only when the window wasn't opened for buying.
        txtHow.Text = price.Object.On
            ? ""
            : Localize.Text(Costume.IsOwned ? "costume_yours" : Costume.IsForSale ? "costume_sold" : "costume_won");
    }

    public void BuyIap() => Costume.Product?.Buy();
    public void BuyGem() => ControlCostume.BuyGem(Costume);
}
