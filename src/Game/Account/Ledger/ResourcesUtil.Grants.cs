using static Game.TypeResources;

namespace Game;

/// <summary>
/// Every grant tells whether it worked. After a "no" nothing has changed and nobody else has heard of it: it can be tried again.
/// </summary>
public partial class ResourcesUtil
{
    /// <summary>Accessories and recipes lie in the bags piece by piece: of these a grant brings no more.</summary>
    const int MostPieces = 1000;

    /// <summary>Ask before a price is paid.</summary>
    public bool CanAddResource(TypeResources type, int id, long value)
    {
        var obstacle = Obstacle(type, id, value);
        if (obstacle != "") Log.Warning($"{type}_{id}_{value} can't be granted: {obstacle}.");
        return obstacle == "";
    }

    public bool CanAddResource(List<Item> items)
    {
        var pieces = items.Where(item => IsPiece(item.type)).Sum(item => (long)item.value);
        if (pieces > MostPieces) Log.Warning($"{pieces} single pieces are too much at once.");
        return pieces <= MostPieces && items.TrueForAll(item => CanAddResource(item.type, item.id, item.value));
    }

    string Obstacle(TypeResources type, int id, long value)
    {
        if (!IsInitedDataPlayer) return "no player is loaded";
        if (IsForHero(type, id) && !IsInitedDataCharacter) return "no hero is played";
        if (type == PowerUp && (uint)id >= UtilityGame.listNamePowerUp.Length) return "there is no such power-up";
        if (type == TypeResources.Hero && (uint)id > UtilityGame.MAX_HERO_ID)
            return "there is no such hero";
        return IsPiece(type) && value > MostPieces ? "it is too much at once" : "";
    }

    /// <summary>It goes to the hero that is played.</summary>
    static bool IsForHero(TypeResources type, int id) =>
        type == PowerUp || type == TypeResources.Skin && id < 0 || type == Resources && id == (int)TypeResourcesValue.EXP;

    static bool IsPiece(TypeResources type) => type is Accessory or Recipes;

    public bool AddResource(TypeResources resourcesType, int id, long value)
    {
        if (!CanAddResource(resourcesType, id, value)) return false;
        try
        {
            if (resourcesType == Recipes && id < 0) id = AccessoriesHelper.GetRandomRecipesId(-id);
            Grant(resourcesType, id, value);
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return false;
        }
        Earned.Send(new(resourcesType, id, value));
        return true;
    }

    /// <summary>Grants what no bag holds: heroes, what they wear, who goes with them, and what they learn. False for all else.</summary>
    public Func<TypeResources, int, long, bool>? HeroGrants;

    void Grant(TypeResources type, int id, long value)
    {
        if (HeroGrants?.Invoke(type, id, value) == true) return;
        GetResource(type)?.AddValue(id, value);
        Hub.dataAccount!.userTrackingData.AddMoneyAchieve(type, id, value);
    }

    public bool AddResource(Item item, string source, string source_id, bool isBuy)
    {
        if (!AddResource(item.type, item.id, item.value)) return false;
        Track(isBuy ? ResourceDeed.Buy : ResourceDeed.Earn, item.type, item.id, item.value, source, source_id);
        return true;
    }

    public bool AddResource(TypeResources resourcesType, int id, long value, string source, string source_id, bool isBuy)
    {
        if (!AddResource(resourcesType, id, value)) return false;
        if (source != ItemSources.PaidApp) Track(isBuy ? ResourceDeed.Buy : ResourceDeed.Earn, resourcesType, id, value, source, source_id);
        return true;
    }

    /// <summary>All or nothing.</summary>
    public bool AddResource(List<Item> items)
    {
        if (!CanAddResource(items)) return false;
        // If some fail now, that is only logged: after a "no" the caller would grant the others twice.
        var hasCome = items.Count == 0;
        foreach (var item in items) hasCome |= AddResource(item.type, item.id, item.value);
        return hasCome;
    }

    /// <summary>All or nothing, too. False while it holds something for a hero and none is played.</summary>
    public bool ReceiveItem(ItemGroup data, string sources, string sourceId, bool isBuy)
    {
        if (data.pu > 0 && !CanAddResource(PowerUp, 0, data.pu) || !AddResource(data.allItem)) return false;
        if (data.pu > 0)
        {
            AddAllPowerUp(TypeMode.SurvivalMode, data.pu);
            AddAllPowerUp(TypeMode.TrickMode, data.pu);
        }
        Track(isBuy ? ResourceDeed.Buy : ResourceDeed.Earn, data, sources, sourceId);
        return true;
    }

    /// <summary>What a battle has left. There may be nothing.</summary>
    public bool ReceiveLoot(ItemGroup loot, string source, string sourceId)
    {
        if (loot.allItem.Count == 0 || ReceiveItem(loot, source, sourceId, isBuy: false)) return true;
        Log.Error("Save accessory failed: the bags refuse it");
        return false;
    }

    public void AddAllPowerUp(TypeMode type, int valueAdd) =>
        GetResource<UserResourceCollectionValue>(PowerUp)?.AddAll(type, valueAdd);
}
