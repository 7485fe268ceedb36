namespace Game;

/// <summary>The hit box of a fighter's own attacks.</summary>
public class DamageController : DamageControllerBase
{
    /// <summary>A factor on a hero's hits, where it is used; monsters' smaller boxes divide by it.</summary>
    public float reduceDamge = 1;
    public bool usedReduce;

    /// <summary>One of several boxes of a monster's attack, which says itself whether it is a skill.</summary>
    public bool isChilds, isSkill;

    /// <summary>Strikes only one victim.</summary>
    public bool deActiveOneDamage;

    public readonly Notice onGiveDamage = new();

    public override DamageAttack GetDamage()
    {
        if (deActiveOneDamage) Object.On = false;
        onGiveDamage.Send();
        if (characterController == null) return default;
        var hit = characterController.GetDamage(0);
        hit.characterController = characterController;
        if (typePlayer == TypeCharacter.Actor)
        {
            if (usedReduce) hit.damage *= reduceDamge;
            return hit;
        }
        hit.canHurt = true;
        if (typePlayer == TypeCharacter.Pet) hit.isSkill = false;
        else if (isChilds)
        {
            if (reduceDamge > 0) hit.damage /= reduceDamge;
            hit.isSkill = isSkill;
        }
        return hit;
    }
}
