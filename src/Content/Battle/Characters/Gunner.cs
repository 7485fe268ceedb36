/*
 * Assembles the gunner as the template "Player/Player2". Player2 fills in the rules, passes them
 * with the clips from View and the sounds from Sounds to Fighters.Hero, and then hangs the gun,
 * effects and event components on the result. The hero has to exist first, because the gun is
 * pinned to its figure and Shows uses the effect player stored in the rules. Clip and mark names
 * are plain strings shared between rules, view and components, so they must be renamed together.
 */
namespace Content;

/// <summary>The gunner, whose own shots push him back.</summary>
static class Gunner
{
    /// <summary>
    /// Gods writes the same mint as the light of the machine of war, which takes its hero's colour,
    /// so a change here needs one there.
    /// </summary>
    const int Id = 2, Mint = 0x2fe6b8;

    /// <summary>The angle of the barrel in the drawings, in degrees.</summary>
    const float Barrel = 26.6f;

    [Template("Player/Player2")]
    static SceneObject Player2()
    {
        var rules = new GunnerController
        {
            id = Id,
            typeAttack = TypeAttack.Shoot,
            rangeAttack = 7,
            innerRangeAttack = 2,
            getHurtColor = Colour.Of(0xff5a4a, 0.6f),
            animLockFlip = ["shoot_3"],
            ghostSpeedColor = Colour.Of(0x8fe8a0),
            ghostDashColor = Colour.Of(Mint),
            normalBullet = Assets.Get<SceneObject>("Shot/Bullet")!,
            jetRocket = Assets.Get<SceneObject>("Shot/Flare")!,
            slowBullet = Assets.Get<SceneObject>("Shot/Slowing")!,
            effectBullet = Assets.Get<SceneObject>("Effect/GunLights")!,
        };
        var hero = Fighters.Hero(rules, View(), Sounds());
        rules.targetPosition = new SceneObject("Aim").At(3, 0);
        // Aim is a child of Muzzle, so its 3 units run along the turned barrel: at 26.6 degrees it
        // lies about 2.68 ahead and 1.34 up from the gun. Both shooting positions are this one
        // object, so moving it affects both.
        rules.posToShoot = rules.posToShotNormal = new SceneObject("Muzzle", rules.targetPosition) { Turn = new(0, 0, Barrel) };
        var gun = new SceneObject("Gun", rules.posToShoot);
        hero.Add(gun);
        // Only the gun is pinned; muzzle and aim are its descendants and move with it.
        hero.Get<Figure>()!.Pin(gun, "weapon", turns: true, tip: true);

        foreach (var clip in (string[])["jump", "jump_land"]) rules.Shows(clip, "", "Landing");
        rules.Shows("run", "", "Dust");
        rules.Shows("dash", "", "Steam");
        rules.Shows("appear", "smoke", "Bang");
        // The clip "shoot_3" closes the attack chain in View and is also named in animLockFlip,
        // the gate check and the camera component. Renaming it in one place leaves the others
        // waiting for a clip that never plays.
        return hero.With(
            new PlayAudioOnEventSkeleton
            {
                audioEventData = [new("e_FootStep", Fighters.SharedSound("Run")), new("e_hat", Heard("Shell"))],
            },
            new CheckOutGateCharacterEndAnim { nameAnim = ["shoot_3"], e_SavePos = "e_SavePos" },
            new CameraFolowAnimPlayer { playerController = rules, animStart = ["shoot_3"], animEnd = ["shoot_3"] });
    }

    /// <summary>
    /// Several states share a clip: both air shots use "shoot_air", the laser run uses the plain
    /// "run", and "change_gun" serves both directions. Editing such a clip changes every state that
    /// names it.
    /// </summary>
    static GunnerSkeletonView View() => new()
    {
        a_start = "appear", a_dash = "dash", a_getHurt = "hurt", a_jump = "jump", a_jump_fall = "jump_fall", a_jump_land = "jump_land",
        animAttacks =
        [
            new() { anim = [new() { name_anim = "shoot_1" }, new() { name_anim = "shoot_2" }, new() { name_anim = "shoot_3" }] },
        ],
        animJumpAttack = new() { a_start = "shoot_air", moveWhenAttack = new(-1.5f, 2.5f) },
        animAttackLasers = [new() { anim = [new() { name_anim = "laser_1" }] }],
        animJumpAttackLaser = new() { a_start = "shoot_air", moveWhenAttack = new(-1.5f, 2.5f) },
        a_idle_laser = "idle_laser",
        a_run_laser = "run",
        a_idle_fire = "idle_torch",
        a_walk_fire = "walk_torch",
        a_change_gun_normal_to_laser = "change_gun",
        a_change_gun_laser_to_normal = "change_gun",
        a_change_gun_normal_to_fire = "change_to_torch",
        a_change_gun_fire_to_normal = "change_from_torch",
        a_hold_laser = "hold_laser",
        a_hold_fire = "hold_torch",
    };

    static GunnerSoundController Sounds() => new GunnerSoundController
    {
        s_begin = Heard("Begin"),
        s_die = Heard("Die"),
        s_damge_crit = [Heard("ShotCritical")],
        s_attack = Heard("Shot"),
        s_change_gun = Heard("ChangeGun"),
        s_skill_bullet_rain = Heard("BulletRain"),
        s_skill_bullet_rain_explode = Heard("BulletRainLands"),
        s_skill_combo_shot = Heard("ComboShot"),
        s_skill_laser = Heard("Laser"),
        s_skill_mega_bomb = Heard("MegaBomb"),
    }.WithSharedSounds();

    /// <summary>
    /// The folder is not named after this class, so a search for the class name misses these
    /// sounds. The "!" checks nothing at run time: a null result would go straight into the sound
    /// fields.
    /// </summary>
    static Sound Heard(string name) => Assets.Get<Sound>("Sounds/Heroes/Rivoru/" + name)!;
}
