/*
 * Shows companions as a row of cards with a dot for each, on three tabs. OnCreated makes one card
 * and one dot per table entry, and these are reused: Show fills as many as the tab's list needs
 * and hides the rest. UpdateData rebuilds the lists for the shop and the cage, so it has to run
 * before Show whenever ownership has changed. The pager reports the centred card to
 * ItemCenterCallback, which marks the card and its dot.
 */
namespace Game;

public enum PetSupportTab { Shop, Cage, Collection }

/// <summary>The small companions in cards: those for sale, those the player has, and all there are.</summary>
public sealed partial class ControlPetSupport : AnimatorPanel
{
    const string Chosen = "pip", Other = "pip_dark";

    /// <summary>A card and a dot for each companion, in the order of the table.</summary>
    public Grid container = null!, gridpoint = null!;
    public SceneObject itemPetSupport = null!, temppoint = null!;
    /// <summary>Says why there are no cards.</summary>
    public Label NoneText = null!;

    /// <summary>Leads a player who has none to those for sale.</summary>
    public SceneObject noneYet = null!;
    public Toggle btnShop = null!, btnCage = null!, btnCollection = null!;
    public Pager centerOnChild = null!;
    public Button btnNext = null!, btnPrev = null!;

    public PetSupportTab curTab { get; private set; }

    /// <summary>
    /// Copies taken by UpdateData; they don't follow a purchase by themselves.
    /// </summary>
    List<PetSupportData> forSale = [], own = [];
    /// <summary>
    /// Card i and dot i belong together, and both show entry i of Pets.
    /// </summary>
    readonly List<ItemPetSupport> cards = [];

    static List<PetSupportData> All => ObjectDataManager.Instance.GetListPetSuportData;

    public List<PetSupportData> Pets => curTab switch
    {
        PetSupportTab.Shop => forSale,
        PetSupportTab.Cage => own,
        _ => All,
    };

    protected override void OnCreated()
    {
        foreach (var _ in All)
        {
            var card = SceneObject.Make(itemPetSupport, container.Object).Get<ItemPetSupport>()!;
            card.controlPetSupport = this;
            cards.Add(card);
            SceneObject.Make(temppoint, gridpoint.Object);
        }
        centerOnChild.Centred.Add(this, ItemCenterCallback);
        this.When(EventID.BuyPetSupportSuccess, BuyPetSupportSuccess);
        // Refills the cards of the current tab, and as the tab is the same the view stays where it
        // is.
        this.When(EventID.ChangeAccessoryEquipped, () => TabClick(curTab));
    }

    protected override void OnOpen()
    {
        UpdateData();
        Show(curTab, isNew: true);
    }

    /// <summary>The player's own companions begin with the newest.</summary>
    public void UpdateData()
    {
        forSale = All.FindAll(pet => !pet.IsOwned);
        // Ids that the table lacks are dropped by OfType, and the order is turned round: owned 2,
        // 99, 5 without a 99 in the table gives 5, 2.
        own = [.. Hub.dataCreatePlayer!.ownedPetSupport.Select(id => All.Find(pet => pet.id == id)).OfType<PetSupportData>().Reverse()];
    }

    public void TabStoreClick() => TabClick(PetSupportTab.Shop);
    public void TabCageClick() => TabClick(PetSupportTab.Cage);
    public void TabCollectionClick() => TabClick(PetSupportTab.Collection);

    /// <summary>
    /// Pressing the open tab again refreshes it without moving back to the start.
    /// </summary>
    public void TabClick(PetSupportTab tab) => Show(tab, isNew: tab != curTab);

    void Show(PetSupportTab tab, bool isNew)
    {
        curTab = tab;
        btnShop.Value = tab == PetSupportTab.Shop;
        btnCage.Value = tab == PetSupportTab.Cage;
        btnCollection.Value = tab == PetSupportTab.Collection;
        for (var i = 0; i < cards.Count; i++)
        {
            cards[i].Object.On = gridpoint.Object.Children[i].On = i < Pets.Count;
            if (i < Pets.Count) cards[i].SetValue(Pets[i]);
        }
        container.LayOut();
        gridpoint.LayOut();
        btnNext.Object.On = btnPrev.Object.On = Pets.Count > 1;
        NoneText.Object.On = Pets.Count == 0;
        noneYet.On = Pets.Count == 0 && tab == PetSupportTab.Cage;
        NoneText.Text = Localize.Text(
            tab == PetSupportTab.Shop ? "you_have_bought_all_petsupports_we_have" : "you_dont_have_any_petsupport_yet");
        // Without companions there is no card to centre on.
        if (Pets.Count == 0) return;
        // The cage opens at the active companion; if none is active, FindIndex gives -1 and Max
        // makes it the first card. On a mere refresh the view moves only if the centred card is
        // gone or hidden, and then to the last one.
        if (isNew) Centre(tab == PetSupportTab.Cage ? Math.Max(0, own.FindIndex(pet => pet.IsActive)) : 0);
        else if (centerOnChild.Centre is not { On: true }) Centre(Pets.Count - 1);
    }

    void Centre(int card) => centerOnChild.CentreOn(cards[card].Object);

    void ItemCenterCallback(SceneObject card)
    {
        var points = gridpoint.Object.Children;
        for (var i = 0; i < points.Count; i++)
        {
            // Relies on cards and dots having been made in the same order, so that the card's
            // index also finds its dot.
            points[i].Get<Picture>()!.Sprite = i == card.Index ? Chosen : Other;
            cards[i].chosen.On = i == card.Index;
        }
    }

    public void NextClick() => Turn(1);
    public void PrevClick() => Turn(-1);

    void Turn(int step)
    {
        // Adding the count keeps the sum from going below 0, so the row wraps round: with 4 cards,
        // going back from 0 gives (0 - 1 + 4) % 4 = 3. The check before it also avoids dividing by
        // 0.
        if (Pets.Count > 0) Centre(((centerOnChild.Centre?.Index ?? 0) + step + Pets.Count) % Pets.Count);
    }

    void BuyPetSupportSuccess()
    {
        // Must come before TabClick, or the shop would still list the companion just bought.
        UpdateData();
        if (Menu.controlPetSupportDetail is { IsOpened: true } detail) detail.Close();
        TabClick(PetSupportTab.Shop);
        // The keys leave the shop, where Enter would buy the next one.
        Focus.GoTo(btnCage.Object.Above<Button>(hidden: true)!);
    }
}
