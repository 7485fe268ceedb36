namespace Game;

/// <summary>One page of the window: one thing to buy, or several side by side.</summary>
public sealed record OfferPage(int Id, IReadOnlyList<MoneyOffer> Offers)
{
    public string Title { get; init; } = "";

    /// <summary>Nothing for an offer that stays until it is bought.</summary>
    public DateTime? End { get; init; }

    /// <summary>The player can pay for some of it before it ends.</summary>
    public bool IsInReach { get; init; }
}

/// <summary>A window for offers, a page for each, with the time that is left.</summary>
public abstract class OfferWindow : AnimatorPanel
{
    public Label title = null!, timeLabel = null!;

    /// <summary>The pages side by side. They follow the arrows, and a finger.</summary>
    public LimitedOfferTab[] tabs = [];
    public Grid grid = null!;
    public Pager centerOnChild = null!;

    public Button nextButton = null!, backButton = null!;
    public Picture[] dotSprites = [];

    /// <summary>The seller. When a hero or costume is for sale, `model` shows it in his place.</summary>
    public SceneObject[] keeper = [];
    public SkinPlayer model = null!;

    const string Focused = "package_tap_1", Normal = "package_tap_2";

    List<OfferPage> pages = [];
    int current;

    protected static DataAccount Account => Hub.dataAccount!;

    OfferPage? Page => pages.ElementAtOrDefault(current);

    /// <summary>The pages that are on offer now.</summary>
    protected abstract IEnumerable<OfferPage> FindPages();

    /// <summary>The page on which the window opens.</summary>
    protected virtual int Begin(List<OfferPage> pages) => 0;

    /// <summary>The player sees that these offers are there: their time begins.</summary>
    protected virtual void Seen() { }

    /// <summary>The player has opened this page.</summary>
    protected virtual void Viewed(OfferPage page) { }

    /// <summary>The cards of the present page.</summary>
    public OfferCard large => tabs[current].large;
    public OfferCard[] several => tabs[current].several;

    /// <summary>The arrows lead from the last page to the first.</summary>
    protected virtual bool IsRound => true;

    protected override void OnCreated()
    {
        centerOnChild.Centred.Add(this, OnCenterOnChild);
        Every(1, 1, ShowTime);
    }

    protected override void OnOpen()
    {
        Seen();
        Fill();
        Show(Begin(pages), atOnce: true);
    }

    /// <summary>The window closes when no page is left.</summary>
    protected void OnBought()
    {
        if (!IsOpened) return;
        var isLeft = Fill();
        Show(Math.Min(current, pages.Count - 1));
        if (!isLeft && Navigator.currentWindow == windowType) Close();
    }

    /// <summary>False when nothing is on offer any more. The old pages stay, to show what was bought.</summary>
    bool Fill()
    {
        List<OfferPage> found = [.. FindPages()];
        if (found.Count > 0) pages = found;
        GrowingList.Fill(ref tabs, pages, static (tab, page) => tab.UpdateShowBundle(page));
        grid.LayOut();
        return found.Count > 0;
    }

    public void Next() => Show((current + 1) % pages.Count);
    public void Back() => Show((current + pages.Count - 1) % pages.Count);

    void OnCenterOnChild(SceneObject page)
    {
        if (page.Index != current) Show(page.Index);
    }

    void Show(int index, bool atOnce = false)
    {
        current = index;
        nextButton.Object.On = pages.Count > 1 && (IsRound || current < pages.Count - 1);
        backButton.Object.On = pages.Count > 1 && (IsRound || current > 0);
        GrowingList.Fill(ref dotSprites, pages.Count > 1 ? pages : [], (dot, page) => dot.Sprite = page == Page ? Focused : Normal);
        if (Page is not { } page) return;
        centerOnChild.CentreOn(tabs[current].Object, atOnce);
        ShowModel(page.Offers[0].rewardData.allItem.Find(static item => item.type is TypeResources.Hero or TypeResources.Skin));
        title.Text = page.Title;
        ShowTime();
        Viewed(page);
        foreach (var product in page.Offers.Select(static offer => offer.Product).OfType<Product>())
            BaseTracking.Instance.firebase.ViewItem(product.Id, product.Name(), product.Source);
    }

    void ShowModel(Item? item)
    {
        foreach (var part in keeper) part.On = item == null;
        model.Object.On = item != null;
        if (item != null) model.Show(item);
    }

    void ShowTime()
    {
        var left = Page?.End - Today.Now;
        timeLabel.Text = left is { } time ? TimeText.EndsIn(time) : "";
    }
}
