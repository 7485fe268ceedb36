using static Game.TypeResourcesValue;

namespace Game;

/// <summary>What the player gathers, and how it becomes his own.</summary>
public partial class ManagerModeBase
{
    public readonly Spoils spoils = new();

    /// <summary>Not yet told to analytics.</summary>
    int expTracking;

    /// <summary>How much of <see cref="bonusEXP"/> the player already has.</summary>
    int expPaid;

    /// <summary>The battle itself pays, too, not only what was picked up.</summary>
    protected virtual bool HasPrize => true;

    public Dictionary<TypeResources, Dictionary<int, int>> resourceAccessory => spoils.Things;
    public long goldEndGame => spoils.Sum(Gold);
    public long gemEndGame => spoils.Sum(Soul);
    public long expEndGame => spoils.Exp;
    public int bonusGold { get => spoils.BonusGold; set => spoils.BonusGold = value; }
    public int bonusSoul { get => spoils.BonusSoul; set => spoils.BonusSoul = value; }
    public int bonusEXP { get => spoils.BonusExp; set => spoils.BonusExp = value; }

    public long GetValueResourcesCommon(TypeResourcesValue type) => spoils.Sum(type);
    public void AddAccessory(TypeResources typeResource, int itemId, int quantity) => spoils.Add(typeResource, itemId, quantity);

    public void AddValueResourcesCommon(TypeResourcesValue type, long value)
    {
        spoils.Add(type, value);
        if (type == TypeResourcesValue.EventCoin) SetEventCoin((int)Math.Min(spoils.Sum(type), int.MaxValue));
    }

    /// <summary>What kills bring also counts for the result screen.</summary>
    public void AddExpToPlayer(float valueExp, bool growExp)
    {
        if (mController == null) return;
        var amount = valueExp + mController.statPlayer.addExpRecieve.GetFinalExp(valueExp);
        expTracking = ValueChecking.CheckedAdd(expTracking, (int)amount);
        mController.Level.ModifyExp((long)amount);
        SetEXPPlayer(mController.GetPercentEXP(), false);
        if (growExp) spoils.AddExp(amount);
    }

    protected void CheckResourceChangeByPet()
    {
        if (Hub.currentDataPlayer is not { activePetSupportId: > 0 } hero) return;
        spoils.Share(ObjectDataManager.Instance.GetPetSuportData(hero.activePetSupportId)?.bonusSoulEndGame ?? 1);
    }

    /// <summary>Pays everything in one frame, so that it is saved together with the stage's result. A second call pays what has come since.</summary>
    public void SaveBonusPlayer()
    {
        if (Hub.isTryingHero) return;
        CheckResourceChangeByPet();
        if (HasPrize)
        {
            AddExpToPlayer(bonusEXP - expPaid, false);
            expPaid = bonusEXP;
        }
        Ledger.Tracked.Send(new(ResourceDeed.Earn, TypeResources.Resources, (int)EXP, expTracking, Source, SourceId));
        expTracking = 0;
        SaveDataPlayerInGamePlay();
        if (spoils.Pay(Source, SourceId, HasPrize)) fieldLoot?.OnPaid();
    }

    static string Source => ItemSources.GetItemSourceByMode(ModeManager.Instance.CurrentModePlay);

    /// <summary>What the ledger notes beside a payment.</summary>
    protected string SourceId => $"{FullIdStage}";
}
