namespace Game;

/// <summary>Skills are taken back one at a time, the last one first.</summary>
public sealed partial class SkillPlayer
{
    /// <summary>So much of the gold that went into it comes back, also for levels that were paid in soul.</summary>
    const double Refund = 0.8;

    static GameManager Hub => GameManager.Instance;

    public int ResetPrice => Price.resetPrice;

    public bool CanReset => Level.Lv > 0 && Hub.currentDataPlayer?.skillData.FindAll(skill => skill.isEquip).MaxBy(skill => skill.indexSkill)?.indexSkill == SkillIndex;

    /// <summary>Price, gold and records change together. The answer is the gold that came back; nothing when the player can't pay.</summary>
    public int? Reset()
    {
        var price = ResetPrice;
        if (!CanReset || !ResourcesUtil.Instance.CheckResource(TypeResources.Resources, Soul, price)) return null;
        var gold = (int)(Hub.GetGoldRefundForSkill(SkillIndex) * Refund);
        using var hold = SaveGuard.Hold();
        ForgetRecord();
        ResourcesUtil.Instance.AddResource(TypeResources.Resources, Gold, gold, ItemSources.ResetSkill, "", isSave: true, isBuy: false);
        ResourcesUtil.Instance.SubResource(TypeResources.Resources, Soul, price, ItemSources.ResetSkill, "", save: true);
        return gold;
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
        Hub.SaveDataPlayer();
        Forget();
    }
}
