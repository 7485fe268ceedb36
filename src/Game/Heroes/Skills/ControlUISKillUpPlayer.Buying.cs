namespace Game;

/// <summary>Skills are raised for gold or soul, and taken back for soul.</summary>
public sealed partial class ControlUISKillUpPlayer
{
    public void UpdateSkillWithGold() => CheckUpgradeSkill(TypeResourcesValue.Gold);
    public void UpdateSkillWithGem() => CheckUpgradeSkill(TypeResourcesValue.Soul);

    /// <summary>A player who can't pay is offered what he lacks, before he is asked about ways that exclude each other.</summary>
    void CheckUpgradeSkill(TypeResourcesValue currency)
    {
        var skill = Selected;
        if (skill.CheckResourceUpdate(TypeResources.Resources, (int)currency))
            controlTreeSkill.AskAtFork(skill.SkillIndex, Raise);
        else Raise();

        void Raise()
        {
            if (!skill.Raise(currency)) return;
            MainMenuController.Instance.ShowStronger();
            // Else they would come to the button beside the prices, which takes it back.
            if (!btnGoldButton.On && !btnGemButton.On) Focus.GoTo(controlTreeSkill.listSkill[skill.SkillIndex].btnSkill);
            if (currency != TypeResourcesValue.Gold || skill is { IsAllowed: true, CanPayInGold: true }) return;
            if (Controls.Device is Device.Keys or Device.Pad) GoOnToNext();
        }
    }

    public void ClickResetSkill() => Selected.AskToReset();

    /// <summary>To the first skill that can be raised now; Enter pays in gold, so that one comes first.</summary>
    void GoOn()
    {
        var raisable = controlTreeSkill.listSkill.FindAll(node => node.Skill.IsAllowed && node.Skill.CanUpdate());
        var next = raisable.Find(node => Ledger.Has(TypeResourcesValue.Gold, node.Skill.GoldUpgrade))
            ?? raisable.FirstOrDefault();
        if (next == null) return;
        SetInfoSelectedSkill(next.skillIndex);
        Focus.GoTo(next.btnSkill);
    }

    /// <summary>Enter goes on with the next skill that gold pays, but takes no turning. Quick presses don't pay it at once.</summary>
    void GoOnToNext()
    {
        if (controlTreeSkill.listSkill.Find(static node => node.Skill is { IsAllowed: true, CanPayInGold: true, IsChoice: false }) is not { } next) return;
        SetInfoSelectedSkill(next.skillIndex);
        Focus.GoOnTo(btnGoldButton);
        Focus.GoTo(next.btnSkill);
    }
}
