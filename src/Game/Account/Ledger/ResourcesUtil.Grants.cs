using static Game.TypeResources;

namespace Game;

/// All grants tell whether they worked. Of a failed one nobody else hears.
public partial class ResourcesUtil
{
    public bool AddResource(TypeResources resourcesType, int id, long value, bool save)
    {
        try
        {
            if (!IsInitedDataPlayer || !IsInitedDataCharacter && IsForHero(resourcesType, id)) throw new InvalidOperationException("There is nobody to grant to yet.");
            if (resourcesType == Recipes && id < 0) id = AccessoriesHelper.GetRandomRecipesId(-id);
            Grant(resourcesType, id, value);
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return false;
        }
        if (save) Save();
        Earned.Send(new(resourcesType, id, value));
        return true;
    }

    /// It goes to the hero that is played.
    static bool IsForHero(TypeResources type, int id) =>
        type == PowerUp || type == TypeResources.Skin && id < 0 || type == Resources && id == (int)TypeResourcesValue.EXP;

    void Grant(TypeResources type, int id, long value)
    {
        switch (type)
        {
            case Resources when id == (int)TypeResourcesValue.EXP:
                Hub.HeroLv.SetCurrentExp(Hub.HeroLv.ExpCurrent + value);
                break;
            case TypeResources.Skin:
                Hub.SetSkinOwned(id < 0 ? Hub.selectedHeroId : id, (int)value);
                break;
            case TypeResources.Hero:
                ReceiveHero(id, isSpendMoney: false);
                break;
            case PetSupport:
                Hub.SetPetSupportOwned(id);
                break;
            default:
                GetResource(type)?.AddValue(id, value);
                Hub.dataAccount!.userTrackingData.AddMoneyAchieve(type, id, value);
                break;
        }
    }

    public bool AddResource(Item item, string source, string source_id, bool isSave, bool isBuy)
    {
        if (!AddResource(item.type, item.id, item.value, isSave)) return false;
        Track(isBuy ? ResourceDeed.Buy : ResourceDeed.Earn, item.type, item.id, item.value, source, source_id);
        return true;
    }

    public bool AddResource(TypeResources resourcesType, int id, long value, string source, string source_id, bool isSave, bool isBuy)
    {
        if (!AddResource(resourcesType, id, value, isSave)) return false;
        if (source != ItemSources.PaidApp) Track(isBuy ? ResourceDeed.Buy : ResourceDeed.Earn, resourcesType, id, value, source, source_id);
        return true;
    }

    /// All that can be granted is, and saved together.
    public bool AddResource(List<Item> items)
    {
        var all = true;
        foreach (var item in items) all &= AddResource(item.type, item.id, item.value, save: false);
        Save();
        return all;
    }

    /// A bundle with something for a hero waits as a whole until there is one.
    public bool ReceiveItem(ItemGroup data, string sources, string sourceId, bool isBuy)
    {
        if (!IsInitedDataCharacter && (data.pu > 0 || data.allItem.Exists(item => IsForHero(item.type, item.id)))) return false;
        if (!AddResource(data.allItem)) return false;
        if (data.pu > 0)
        {
            AddAllPowerUp(TypeMode.SurvivalMode, data.pu);
            AddAllPowerUp(TypeMode.TrickMode, data.pu);
        }
        Track(isBuy ? ResourceDeed.Buy : ResourceDeed.Earn, data, sources, sourceId);
        return true;
    }

    public void AddAllPowerUp(TypeMode type, int valueAdd) =>
        GetResource<UserResourceCollectionValue>(PowerUp)?.AddAll(type, valueAdd);

    public void ReceiveHero(int idHero, bool isSpendMoney)
    {
        Hub.BuyHeroComplete(idHero);
        if (isSpendMoney && ObjectDataManager.Instance.inAppPurchaseHero.GetPurchaseHeroData(idHero) is { } price)
            GameCounter.Instance.AddSpendMoney(price.dola);
    }
}
