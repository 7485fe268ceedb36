namespace Game;

/// <summary>One package of the shop, with costumes that go with it. Players find packages in the shop: only the command `ShowPackage` opens it.</summary>
public sealed class ControlUIPackageInfo : AnimatorPanel
{
    public Picture icon = null!;
    public Label txtName = null!, txtLabel = null!;

    /// <summary>What is in it, and the costumes.</summary>
    public UIShowItemsData items = null!, listSprites = null!;

    /// <summary>Its price, until it was bought.</summary>
    public PriceTag txtPrice = null!;
    public Button buttonOk = null!;

    PackageData? data;
    bool isShowInfo;

    protected override void OnCreated() => this.When<PackageData>(EventID.BuyPackageSuccess, bought =>
    {
        if (bought == data) UpdateState(false);
    });

    protected override void OnOpen() => LoadInfo(data?.id ?? 0);

    public void LoadInfo(int id)
    {
        if (ObjectDataManager.Instance.packageData.listPackageData.ElementAtOrDefault(id) is not { } package) return;
        data = package;
        icon.Sprite = package.icon;
        icon.SetNativeSizeSprite(110, 110);
        txtName.Text = package.Name;
        items.GenerateItems(package.rewardData);
        UpdateState(true);
    }

    /// <param name="isShowInfo">It can be bought; otherwise it just was.</param>
    public void UpdateState(bool isShowInfo)
    {
        this.isShowInfo = isShowInfo;
        txtLabel.Text = isShowInfo ? Localize.Text("notification_recieve") : UtilityGame.NotificationRecieved;
        txtPrice.Object.On = isShowInfo;
        buttonOk.Object.On = !isShowInfo;
        if (isShowInfo) txtPrice.Show(data!.Product);
        else Focus.GoTo(buttonOk);
    }

    /// <summary>Shows those costumes of the text that are for the selected hero.</summary>
    public void SetSkin(string skins) => listSprites.GenerateItems(new()
    {
        allItem =
        [
            .. UtilityGame.GetSkinIds(skins)
                .Where(static skin => Hub.HeroOfSkin(skin.heroId) == Hub.selectedHeroId && ObjectDataManager.Instance.GetSkinData(Hub.selectedHeroId, skin.skinId) != null)
                .Select(static skin => new Item(TypeResources.Skin, Hub.selectedHeroId, skin.skinId)),
        ],
    });

    public void ClickBuyPackage()
    {
        if (isShowInfo && Bag.CanUse(data!.rewardData.allItem)) data.Buy();
    }

    [Command("shows a package of the shop in a window of its own, with costumes as GiveSkins reads them")]
    static void ShowPackage(int id, string skins = "") => Menu.controlPackageInfo?.OpenOver(window =>
    {
        window.LoadInfo(id);
        window.SetSkin(skins);
    });
}
