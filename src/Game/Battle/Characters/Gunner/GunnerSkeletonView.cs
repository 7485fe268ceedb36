namespace Game;

/// <summary>The clips of his other guns. Jumps, pain and death are the same with all of them.</summary>
public class GunnerSkeletonView : PlayerSkeletonView
{
    public string a_idle_laser = "", a_run_laser = "";
    public string a_idle_fire = "", a_walk_fire = "";
    /// <summary>From gun to gun.</summary>
    public string a_change_gun_normal_to_laser = "", a_change_gun_laser_to_normal = "", a_change_gun_normal_to_fire = "",
        a_change_gun_fire_to_normal = "";
    /// <summary>Lie over all others, and show the gun that he holds.</summary>
    public string a_hold_laser = "", a_hold_fire = "";
    public List<AnimAttacks> animAttackLasers = [];
    public AnimJumpAttack animJumpAttackLaser = new();
}
