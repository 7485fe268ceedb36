using static Game.TypeResourcesValue;

namespace Game;

/// <summary>What the player has gathered in this battle.</summary>
public partial class ManagerModeBase
{
    public readonly Dictionary<TypeResourcesValue, long> resourcesCommon = [];

    /// <summary>By kind, then by item.</summary>
    public readonly Dictionary<TypeResources, Dictionary<int, int>> resourceAccessory = [];

    float getEXP;

    /// <summary>Not yet told to analytics.</summary>
    int expTracking;

    /// <summary>The pet's share of the souls was added.</summary>
    bool isAddPetGem;

    public long goldEndGame => GetValueResourcesCommon(Gold);
    public long gemEndGame => GetValueResourcesCommon(Soul);
    public long expEndGame => (long)getEXP;

    public long GetValueResourcesCommon(TypeResourcesValue type) => resourcesCommon.GetValueOrDefault(type);

    public void AddValueResourcesCommon(TypeResourcesValue type, long value)
    {
        resourcesCommon[type] = ValueChecking.CheckedAdd(GetValueResourcesCommon(type), value);
        if (type == TypeResourcesValue.EventCoin) SetEventCoin((int)Math.Min(resourcesCommon[type], int.MaxValue));
    }

    public void AddAccessory(TypeResources typeResource, int itemId, int quantity)
    {
        if (!resourceAccessory.TryGetValue(typeResource, out var items)) resourceAccessory[typeResource] = items = [];
        items[itemId] = ValueChecking.CheckedAdd(items.GetValueOrDefault(itemId), quantity);
    }

    /// <summary>What kills bring also counts for the result screen.</summary>
    public void AddExpToPlayer(float valueExp, bool growExp)
    {
        if (mController == null) return;
        var amount = valueExp + mController.statPlayer.addExpRecieve.GetFinalExp(valueExp);
        expTracking = ValueChecking.CheckedAdd(expTracking, (int)amount);
        mController.Level.ModifyExp((long)amount);
        SetEXPPlayer(mController.GetPercentEXP(), false);
        if (growExp) CountExp(amount);
    }

    /// <summary>What this run has brought.</summary>
    protected void CountExp(float amount) => getEXP = ValueChecking.CheckedAdd(getEXP, amount);

    /// <summary>Once a battle: a pet may multiply the souls.</summary>
    protected void CheckResourceChangeByPet()
    {
        if (isAddPetGem || GameManager.Instance.currentDataPlayer is not { activePetSupportId: > 0 } hero) return;
        isAddPetGem = true;
        var factor = ObjectDataManager.Instance.GetPetSuportData(hero.activePetSupportId)?.bonusSoulEndGame ?? 1;
        // Exactly: as a float, 1.3 would lose a soul in fifty.
        AddValueResourcesCommon(Soul, (long)(((decimal)factor - 1) * gemEndGame));
    }
}
