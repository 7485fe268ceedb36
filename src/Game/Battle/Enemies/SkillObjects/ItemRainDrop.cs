namespace Game;

/// <summary>One bomb of a rain. It bursts on the ground, or on the hero.</summary>
public class ItemRainDrop : Component
{
    const float LongestFall = 30, Lowest = -1;

    public DamageController damgeControler = null!;
    /// <summary>The bomb, and what shows when it bursts.</summary>
    public SceneObject look = null!, effect = null!;
    /// <summary>Plays "Effect" when it bursts, and calls its end.</summary>
    public Motion anim = null!;

    public BaseCharacterController? characterController;
    /// <summary>Units a second, along its own axes.</summary>
    public Vector2 GoRoi;
    public bool isTake { get; private set; }

    protected override void OnShown()
    {
        isTake = effect.On = false;
        look.On = damgeControler.Object.On = true;
        After(LongestFall, Leave);
    }

    /// <summary>The bombs of a row share the strength of one blow.</summary>
    public void InitSkill(bool isUseDamgeChild, int totalChild)
    {
        damgeControler.characterController = characterController;
        if (isUseDamgeChild) (damgeControler.isChilds, damgeControler.reduceDamge, damgeControler.isSkill) = (true, totalChild, true);
    }

    public void SetPhysic(float x, float y) => GoRoi = new(x, y);

    protected override void OnFrame(float dt)
    {
        if (isTake) return;
        var (sin, cos) = MathF.SinCos(Object.Turn.Z * MathF.PI / 180);
        Object.ScenePlace += new Vector3(GoRoi.X * cos - GoRoi.Y * sin, GoRoi.X * sin + GoRoi.Y * cos, 0) * dt;
        if (Object.ScenePlace.Y < Lowest) Burst();
    }

    protected override void OnTouch(Shape own, Shape other)
    {
        if (!isTake && other.Tag is "ground" or "Player") Burst();
    }

    void Burst()
    {
        if (isTake) return;
        isTake = true;
        look.On = false;
        effect.On = true;
        anim.Play("Effect");
    }

    /// <summary>At the end of its motion.</summary>
    public void Leave()
    {
        Cancel(Leave);
        SmartPool.Despawn(Object);
    }
}
