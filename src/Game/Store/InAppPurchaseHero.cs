namespace Game;

/// What heroes cost. The first one has no row: it is free.
[Asset]
public sealed class InAppPurchaseHero : ITable
{
    public List<PurchaseHeroData> purchaseHeroDatas = [];

    public PurchaseHeroData? GetPurchaseHeroData(int heroId) => purchaseHeroDatas.Find(row => row.heroId == heroId);

    public void LoadInAppPurchaseHero(TextAsset csvDataPurchaseHero) =>
        purchaseHeroDatas = [.. CSVReader.Read(csvDataPurchaseHero).Select(row => row.Record<PurchaseHeroData>())];

    void ITable.Load(TableTexts texts) => LoadInAppPurchaseHero(texts.Main);
}

public sealed class PurchaseHeroData
{
    [Column("id")] public int heroId;
    /// In US dollars; 0 is not sold for money.
    [Column("priceUsd")] public float dola;
    /// Skips that a battle with this hero costs.
    [Column("priceTry")] public int tryPrice;
    /// In soul; 0 is not sold for soul.
    [Column("priceSoul")] public int gem;
    /// The dollar price that is crossed out, or 0.
    public float beforeSalePrice;
    [Column("androidIdStore")] public string keyAndroid = "";
    [Column("iosIdStore")] public string keyIos = "";
    [Column("androidIDStoreforbsp")] public string keyAndroidSalePrice = "";
    [Column("iosIDStoreforbsp")] public string keyIosSalePrice = "";
    [Column("unlockStage")] Vector2Int Unlock = default;

    /// Map and stage that come first, from 0; both 0 for none.
    public int idMapUnlock => Unlock.x;
    public int idStageUnlock => Unlock.y;

    public bool isUnlock => Unlock is { x: 0, y: 0 };

    /// The stage that comes first is won.
    public bool isUnlocked => isUnlock || GameManager.Instance.dataCreatePlayer!.GetStarStage(TypeLevelMap.Normal, idMapUnlock, idStageUnlock) > 0;

    public string TextUnlock => UtilityGame.PassStageFirst(idMapUnlock + 1, idStageUnlock + 1);

    /// "" when gems don't buy it.
    public string PriceGem => gem < 1 ? "" : UtilityGame.SoulSymbol + UtilityGame.ConvertKMT(gem);
}
