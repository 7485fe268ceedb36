namespace Game;

/// <summary>A dragon of fire, which lives as long as one pass of its clip.</summary>
public class SkillFireDragon : Component
{
    public FireDragonDamageController damageControl = null!;
    public SkillObjectController skillController = null!;
    public string a_fire = "";

    Figure skeletonAnimation => field ??= Get<Figure>()!;

    long sentAt;

    protected override void OnCreated() => skeletonAnimation.Completed.Add(this, End);

    protected override void OnShown()
    {
        sentAt = Clock.Frame;
        skeletonAnimation.ClearAll();
        skeletonAnimation.Play(0, a_fire, loop: true);
    }

    protected override void OnFrame(float dt)
    {
        var way = (skillController.characterController as PlayerController)?.inputHandler.LeadOf(sentAt) ?? 0;
        if (way != 0) Object.Turn = way < 0 ? UtilityGame.flipCharacter : default;
    }

    void End(TrackEntry entry)
    {
        if (entry.Track == 0) SmartPool.Despawn(Object);
    }

    /// <summary>Takes over the damage of the cast.</summary>
    public void Init()
    {
        damageControl.characterController = skillController.characterController;
        damageControl.DamageMagic = damageControl.characterController?.attackMagic ?? 0;
    }
}

public class FireDragonDamageController : DamageControllerBase
{
    public float DamageMagic { get; set; }

    /// <summary>It counts as nobody's, so no item of the hero acts on it.</summary>
    public override DamageAttack GetDamage()
    {
        if (characterController == null) return default;
        typePlayer = TypeCharacter.Actor;
        return new()
        {
            canHurt = true, isSkill = true, damage = DamageMagic * PlayerTakeDamage.Felt(characterController), reduceDamage = 1,
        };
    }
}
