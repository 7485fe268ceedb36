using static Game.TypeResourcesValue;

namespace Game;

/// <summary>What was gathered becomes the player's own, once a battle.</summary>
public partial class ManagerModeBase
{
    /// <summary>What the stage itself pays.</summary>
    public int bonusGold, bonusSoul, bonusEXP;

    bool isPaid;

    /// <summary>All of it in one frame, so that it is on the disk together with the stage's result.</summary>
    public void SaveBonusPlayer()
    {
        if (isPaid || GameManager.Instance.isTryingHero) return;
        isPaid = true;
        CheckResourceChangeByPet();
        AddExpToPlayer(bonusEXP, false);
        ResourcesUtil.Instance.Tracked.Send(new(ResourceDeed.Earn, TypeResources.Resources, (int)EXP, expTracking, Source, SourceId));
        expTracking = 0;
        SaveDataPlayerInGamePlay();
        SaveAccessoryToLocal();
        Pay(Gold, goldEndGame, bonusGold);
        Pay(Soul, gemEndGame, bonusSoul);
        Pay(TypeResourcesValue.EventCoin, GetValueResourcesCommon(TypeResourcesValue.EventCoin), 0);
        GameManager.Instance.SaveDataToLocal();
    }

    void Pay(TypeResourcesValue currency, long gathered, long bonus) => ResourcesUtil.Instance.AddResource(
        TypeResources.Resources, (int)currency, ValueChecking.CheckedAdd(gathered, bonus), ItemSources.EndGame + Source, SourceId, isSave: false, isBuy: false);

    static string Source => ItemSources.GetItemSourceByMode(ModeManager.Instance.CurrentModePlay);

    protected virtual bool SaveAccessoryToLocal() =>
        ResourcesUtil.Instance.ReceiveLoot(ObjectDataManager.Instance.MyPremium.Loot(resourceAccessory), ItemSources.EndPVE, SourceId);

    /// <summary>What the ledger notes beside a payment.</summary>
    protected string SourceId => $"{FullIdStage}";
}
