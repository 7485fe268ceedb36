namespace Game;

/// <summary>The shop: a tab for each kind of thing. What a tab shows is made when it is first chosen.</summary>
public sealed class ControlUIShop : AnimatorPanel
{
    /// <summary>All tabs that were built, in their order.</summary>
    public List<TabShopData> tabs = [];
    public SceneObject content = null!;

    /// <summary>The open tab, or the one on which the shop opens next.</summary>
    public TypeTabShop typeShopSelect = TypeTabShop.Soul;

    protected override void OnCreated()
    {
        this.When(EventID.BuyMoneySuccess, LeadKeysAway);
        this.When(EventID.BuyItemShopAccessoriesSuccess, () =>
        {
            PopupManager.Instance.OpenNotification(UtilityGame.BuyPackageComplete);
            LeadKeysAway();
        });
    }

    /// <summary>After a purchase the keys go to the tab, so that nobody buys twice by pressing on.</summary>
    void LeadKeysAway() => Focus.GoTo(tabs.Find(tab => tab.chosen.Value)!.Get<Button>()!);

    protected override void OnOpen() => SelectTab(typeShopSelect);

    public void OpenPanelShopGem() => OpenPanelShop(TypeTabShop.Soul);
    public void OpenPanelShopSkip() => OpenPanelShop(TypeTabShop.Skip);
    public void OpenPanelShopStamina() => OpenPanelShop(TypeTabShop.Stamina);
    public void OpenPanelShopPackage() => OpenPanelShop(TypeTabShop.Package);
    /// <summary>Over the present window, which stays.</summary>
    public void OpenPanelShopPackage(Action closed)
    {
        typeShopSelect = TypeTabShop.Package;
        onClose = closed;
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.Shop);
    }

    public void OpenPanelShopAccessories() => OpenPanelShop(TypeTabShop.Accessories);
    public void OpenPanelShopSavings() => OpenPanelShop(TypeTabShop.Invesment);

    /// <summary>The present window makes room, and comes back after it.</summary>
    void OpenPanelShop(TypeTabShop tab)
    {
        typeShopSelect = tab;
        if (IsOpened) SelectTab(tab);
        else Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.Shop);
    }

    public void SelectTab(TypeTabShop value)
    {
        typeShopSelect = value;
        foreach (var tab in tabs)
        {
            var isChosen = tab.typeTab == value;
            tab.chosen.Value = isChosen;
            if (isChosen) tab.objTab ??= SceneObject.Make(Assets.Get<SceneObject>($"UI/Shop/{tab.typeTab}")!, content);
            tab.objTab?.On = isChosen;
        }
    }
}

/// <summary>A tab of the shop.</summary>
public sealed class TabShopData : Component
{
    public ControlUIShop shop = null!;
    public TypeTabShop typeTab;
    public Toggle chosen = null!;

    public SceneObject? objTab { get; set; }

    public void Select() => shop.SelectTab(typeTab);
}
