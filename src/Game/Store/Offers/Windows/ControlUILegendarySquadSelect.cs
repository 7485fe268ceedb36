/*
 * Opened from a squad card, whose row comes in through Init and sets the price and the number of
 * heroes to pick. A click on a hero goes to SetSelect, which changes the saved list itself, and
 * UpdateText then redraws the count and all heroes from that list. Buying starts only with a full
 * squad, and the success event closes the window.
 */
namespace Game;

/// <summary>The player picks the heroes of his squad.</summary>
public sealed class ControlUILegendarySquadSelect : AnimatorPanel
{
    public Label txtSelect = null!;
    public PriceTag price = null!;
    public LegenadarySquadSelectHero[] legenadarySquadSelectHeros = [];

    LegendarySquadPackData packData = null!;

    /// <summary>
    /// The list in the save, not a copy: each pick or removal changes it at once.
    /// </summary>
    static List<int> Picked => Hub.dataAccount!.userDataLegendarySquad.idHeroSelected;

    protected override void OnCreated() => this.When(EventID.BuyLegendarySquadSuccess, () =>
    {
        if (IsOpened) Close();
    });

    protected override void OnOpen() => Picked.Clear();

    public void Init(LegendarySquadPackData packData)
    {
        this.packData = packData;
        price.Show(packData.Product);
        UpdateText();
    }

    public void SetSelect(int id)
    {
        // Remove is true for a hero who was picked, so a second click takes him out. With numHero
        // 3 and three picked, a fourth is refused, but a click on one of the three leaves two.
        if (!Picked.Remove(id))
        {
            if (Picked.Count >= packData.numHero)
            {
                Tell("legendary_squad_selected_notice_full");
                return;
            }
            Picked.Add(id);
        }
        UpdateText();
    }

    /// <summary>The picked heroes stand in the save before he pays, as the purchase may arrive at the next start.</summary>
    public void OnClickBuy()
    {
        if (Picked.Count < packData.numHero)
        {
            Tell("legendary_squad_selected_notice_not_enough");
            return;
        }
        packData.Buy();
    }

    static void Tell(string key) => PopupManager.Instance.OpenNotification(Localize.Text(key));

    void UpdateText()
    {
        var colour = Picked.Count < packData.numHero ? "[FFA25E]" : "[9DF27A]";
        txtSelect.Text = UtilityGame.Format(
            Localize.Text("legendary_squad_number_hero_require"), $"{colour}{Picked.Count}[-]", packData.numHero);
        foreach (var hero in legenadarySquadSelectHeros) hero.Show(Picked.Contains(hero.id));
    }
}

/// <summary>A hero who can be picked.</summary>
public sealed class LegenadarySquadSelectHero : Component
{
    public int id;
    public ControlUILegendarySquadSelect window = null!;
    public Picture picture = null!;
    public SceneObject selectObject = null!, owned = null!;

    public void Show(bool isPicked)
    {
        selectObject.On = isPicked;
        owned.On = IsOwned;
        picture.Colour = IsOwned ? Colour.White.Fade(0.45f) : Colour.White;
    }

    bool IsOwned => Hub.dataCreatePlayer!.IsUnlockedHero(id);

    public void ClickSelectHero()
    {
        // Owned heroes stay visible but ignore clicks, so they never reach the list from here.
        if (!IsOwned) window.SetSelect(id);
    }
}
