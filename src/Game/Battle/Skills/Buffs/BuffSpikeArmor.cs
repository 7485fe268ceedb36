namespace Game;

/// <summary>The lightning armour: it hardens the hero, and its skill strikes back.</summary>
public class BuffSpikeArmor : ShownBuff
{
    protected override float Bonus => 100;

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
