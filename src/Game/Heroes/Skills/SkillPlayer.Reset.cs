using static Game.UtilityGame;

namespace Game;

/// <summary>Skills are taken back one at a time, the last one first.</summary>
public sealed partial class SkillPlayer
{
    /// <summary>So much of the gold that went into it comes back, also for levels that were paid in soul.</summary>
    const double Refund = 0.8;

    public int ResetPrice => Price.resetPrice;

    public bool CanReset =>
        Level.Lv > 0
            && Hub.currentDataPlayer?.skillData.FindAll(skill => skill.isEquip).MaxBy(skill => skill.indexSkill)?.indexSkill == SkillIndex;

    /// <summary>Asks first, and tells how much gold came back.</summary>
    public void AskToReset()
    {
        if (!CanReset) return;
        var price = new Item(TypeResources.Resources, Soul, ResetPrice);
        Purchase.Ask(Format(NotificationRemoveSkill, SoulSymbol, ConvertKMT(ResetPrice)), price, ItemSources.ResetSkill, "", Reset);
    }

    void Reset()
    {
        var gold = (int)(Hub.GetGoldRefundForSkill(SkillIndex) * Refund);
        ForgetRecord();
        Ledger.AddResource(TypeResources.Resources, Gold, gold, ItemSources.ResetSkill, "", isBuy: false);
        PopupManager.Instance.OpenNotification(Format(NotificationRemoveSkillSuccess, ConvertKMT(gold), GoldSymbol));
    }

    /// <summary>The ways that led here are open again.</summary>
    void ForgetRecord()
    {
        var records = Hub.currentDataPlayer!.skillData;
        foreach (var index in Data.preConnectSkillIndex)
        {
            var parent = tree[index];
            parent.IsSelectIndex = false;
            parent.IndexSelectLineSkill = 0;
            if (records.Find(skill => skill.indexSkill == index) is not { } known) continue;
            known.IsSelectIndex = false;
            known.indexSelectLineSkill = 0;
            if (!known.isEquip) records.Remove(known);
        }
        records.RemoveAll(skill => skill.indexSkill == SkillIndex);
        Forget();
    }
}
