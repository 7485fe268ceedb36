namespace Content;

public static partial class Fighters
{
    /// <summary>The weight of missiles. Those thrown in an arc fall on their target only at twice the usual one; a straight throw sinks a little.</summary>
    const float ArcWeight = 2, StraightWeight = 0.5f;

    /// <summary>What a shooter throws: `typeAttack = TypeAttack.Shoot, bullet = Fighters.Missile("thorn", 60)`.</summary>
    /// <param name="sprite">A drawing in "Effects/missiles" that flies to the right.</param>
    /// <param name="width">In pixels of art.</param>
    /// <param name="speed">The speed of a straight throw. That of an arc follows from the distance.</param>
    /// <param name="thick">For what isn't round, in pixels of art, too.</param>
    public static SceneObject Missile(string sprite, float width, bool straight = false, float speed = 10, float? thick = null)
    {
        var look = Effects.Look(sprite, width);
        return new SceneObject(sprite, look) { Tag = PlayerController.TagEnemyAttack }.With(
            new Body { Led = true, Gravity = straight ? StraightWeight : ArcWeight },
            new CircleShape { Trigger = true, Radius = (thick ?? width * 0.8f) / 200 },
            new DamageController { typePlayer = TypeCharacter.Enemy },
            new ArrowController { isPrabon = !straight, isRotatePrabon = true, speed = speed });
    }

    /// <summary>What it throws starts this high, in so high an arc that whoever runs in gets under it.</summary>
    public static SceneObject ThrowsFrom(this SceneObject monster, float height)
    {
        var muzzle = monster.Get<EnemyController>()!.posToShoot!;
        muzzle.Place = muzzle.Place with { Y = height };
        return monster;
    }

    /// <summary>What it throws leaves this part of its drawing: the clip says from how high.</summary>
    public static SceneObject ThrowsFrom(this SceneObject monster, string bone)
    {
        var rules = monster.Get<EnemyController>()!;
        rules.skeletonAnimation!.Pin(rules.posToShoot!, bone);
        return monster;
    }
}
