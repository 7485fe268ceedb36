namespace Game;

/// <summary>The lightning armour: it hardens the hero, and its skill strikes back.</summary>
public class BuffSpikeArmor : ShownBuff
{
    /// <summary>Taken off each plain blow, which costs 1 at least.</summary>
    public const float Softens = 100;

    protected override float Bonus => Softens;

    PlayerController player => (PlayerController)control;

    public override void Add(float bonus)
    {
        player.skillController.isSK_SkillActiveSpikeArmor = true;
        ShowEffect();
        player.bonusDef += bonus;
    }

    public override void Remove()
    {
        player.bonusDef -= Bonus;
        player.skillController.isSK_SkillActiveSpikeArmor = false;
        ClearEffect();
    }
}
