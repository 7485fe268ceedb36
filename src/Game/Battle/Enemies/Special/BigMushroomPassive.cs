/*
 * Swaps the monster's hurt clip for the burst once enough hits are counted. Hits arrive through
 * onGetHurt, and the start of the burst clip sets the count back. Touches of the spores go
 * separately to Poison, which afflicts a hero who can be hurt.
 */
namespace Game;

/// <summary>Counts its hits. After four the next one lets it burst with spores.</summary>
public class BigMushroomPassive : Component
{
    const float UntilCounted = 0.1f, Lasts = 5;
    const int Patience = 3;

    public string a_GetHurt = "", a_Passive = "";
    public EnemyController controller = null!;
    /// <summary>The spores, which open at a mark of the burst.</summary>
    public DamageController colliderSkill = null!;
    public Shape spores = null!;

    public int count { get; private set; }

    protected override void OnCreated()
    {
        controller.a_burst = a_Passive;
        controller.skeletonAnimation!.Began.Add(this, Begin);
        // Counted 0.1 seconds late, so the fourth hit doesn't swap the clip at the moment it
        // lands.
        controller.onGetHurt.Add(this, () => After(UntilCounted, Count));
        spores.Touched.Add(this, Poison);
    }

    protected override void OnShown() => Calm();

    protected override void OnHidden() => CancelAll();

    void Calm() => (count, controller.a_getHurt) = (0, a_GetHurt);

    void Count()
    {
        // Counts 1 to 3 change nothing; 4 > 3 makes the burst the clip for the next hurt.
        if (++count > Patience) controller.a_getHurt = a_Passive;
    }

    void Begin(TrackEntry entry)
    {
        if (entry.Clip == a_Passive) Calm();
    }

    void Poison(Shape own, Shape other)
    {
        if (other.Tag != "Player" || other.Object.Get<PlayerController>() is not { CanHurt: true } hero) return;
        var hit = colliderSkill.GetDamage();
        hit.isSkill = true;
        Affliction.Of<SkillBigMushroom>(hero).StartGiveDamage(hit, Lasts);
    }
}
