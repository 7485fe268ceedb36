namespace Game;

/// <summary>A part of a monster that can be hit by itself.</summary>
public class ColliderChildEnemy : Component
{
    public EnemyController controler = null!;
    /// <summary>The overlay of a hit at this place.</summary>
    public Motion? animGetHurt;
    /// <summary>Numbers appear here, too.</summary>
    public bool setPosTextHpHere;

    public readonly Notice getHurt = new();

    protected override void OnTouch(Shape own, Shape other)
    {
        if (other.Tag is not (PlayerController.TagPlayerAttack or PlayerController.TagPetAttack)) return;
        if (setPosTextHpHere) controler.posShowLostHp = Object;
        if (controler.CanHurt) animGetHurt.Flash();
        controler.AttackTrigger(other);
        getHurt.Send();
    }
}
