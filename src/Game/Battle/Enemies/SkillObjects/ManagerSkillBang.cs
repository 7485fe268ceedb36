namespace Game;

/// <summary>Lets bombs rain: in rows over the target, or aimed from the one who called it.</summary>
public class ManagerSkillBang : Component
{
    const float SteepestAim = 50;

    public SkillObjectController skillObject = null!;
    /// <summary>Each wave has a row of both.</summary>
    public SceneObject itemSkill1 = null!, itemSkill2 = null!;
    /// <summary>Over the target, straight down.</summary>
    public bool fullTarget;
    /// <summary>From how high the bombs fall, and by how much that differs.</summary>
    public float heightRain = 5, sizePos = 1;
    /// <summary>The width of a row, and its bombs.</summary>
    public float rangeRain;
    public int sizeBangRoi = 1;
    /// <summary>How they move, along their own axes.</summary>
    public Vector2 gocRoi;
    public int maxTurn = 1;
    /// <summary>Seconds between the waves.</summary>
    public float timeRoi;
    /// <summary>How many bombs of each kind are made in advance.</summary>
    public int maxSize = 5;

    protected override void OnCreated()
    {
        SmartPool.Preload(itemSkill1, maxSize);
        SmartPool.Preload(itemSkill2, maxSize);
    }

    /// <summary>Bound to the event of the skill.</summary>
    public void ShowSkill() => Run(Rain());

    IEnumerator<Wait> Rain()
    {
        var caster = skillObject.characterController as EnemyController;
        var target = caster?.targetTransform;
        var over = target.IsAlive() ? target.ScenePlace : Object.ScenePlace;
        for (var wave = 0; wave < maxTurn && caster.IsAlive() && !caster.isDead; wave++)
        {
            var from = fullTarget ? over : caster.Object.ScenePlace;
            var angle = fullTarget || !target.IsAlive() ? 0 : Aim(target.ScenePlace - from);
            for (var i = 0; i < 2 * sizeBangRoi; i++)
            {
                var x = rangeRain * (i % sizeBangRoi) / sizeBangRoi - (fullTarget ? rangeRain / 2 : 0);
                Drop(i < sizeBangRoi ? itemSkill1 : itemSkill2, caster, new(from.X + x, from.Y, 0), angle);
                yield return Wait.Frame;
            }
            yield return Wait.Seconds(timeRoi);
        }
        SmartPool.Despawn(Object);
    }

    static float Aim(Vector3 way) => Math.Clamp(MathF.Atan2(way.Y, way.X) * 180 / MathF.PI + 90, -SteepestAim, SteepestAim);

    void Drop(SceneObject template, EnemyController caster, Vector3 place, float angle)
    {
        place.Y += RandNumber.Random(heightRain - sizePos, heightRain + sizePos);
        var bomb = SmartPool.Spawn(template, place, new(0, 0, angle)).Get<ItemRainDrop>()!;
        bomb.characterController = caster;
        bomb.InitSkill(true, sizeBangRoi);
        bomb.SetPhysic(gocRoi.X, gocRoi.Y);
    }
}
