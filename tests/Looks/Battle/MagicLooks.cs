/// <summary>The hammer, the mage and the king with the ring blade: their clips, their chains, and each skill from the press to its end.</summary>
static class MagicLooks
{
    /// <summary>
    /// A string with several clips shows them as one chain, so the three parts of the jump attack
    /// must stay in this order.
    /// </summary>
    [Look("clips-zudivodov")]
    static Image ZudivodovClips() => FigureLooks.Strips(["hero5 ring_1 ring_2", "hero5 attack_f", "hero5 ring_3 ring_throw", "hero5 jump_attack_start jump_attack_middle jump_attack_landing", "hero5 appear", "hero5 dash", "hero5 die", "hero5 skill_meteor", "hero5 skill_sky", "hero5 skill_blood", "hero5 skill_presence", "hero5 skill_price"]);

    [Look("clips-hammer")]
    static Image HammerClips() => FigureLooks.Strips(["hero1 hammer_1", "hero1 hammer_2", "hero1 hammer_3", "hero1 jump_attack_start jump_attack_middle jump_attack_landing", "hero1 appear", "hero1 dash", "hero1 die"]);

    /// <summary>
    /// The first number is the hero, as in hero1 of the clips, and the second is the skill, 0 where
    /// only the plain attack is shown. The last two are the time between pictures and their count:
    /// 0.05 by 12 covers 0.6 s.
    /// </summary>
    [Look("fight-hammer")]
    static Image Hammer() => ShooterLooks.Fight(1, 0, "+Attack 30", 0.05, 12);

    /// <summary>
    /// The jump comes first and the attack after a wait of 14, so that the blow falls from the air.
    /// </summary>
    [Look("fight-hammer-air")]
    static Image HammerFirst() => ShooterLooks.Fight(1, 0, "Jump 14 Attack", 0.07, 9);

    [Look("clips-mage")]
    static Image MageClips() => FigureLooks.Strips(["hero4 cast_1 cast_2", "hero4 cast_3", "hero4 jump_attack_start jump_attack_middle jump_attack_landing", "hero4 appear", "hero4 dash", "hero4 die", "hero4 skill_fire", "hero4 skill_earth", "hero4 skill_wind_start skill_wind skill_wind_end", "hero4 skill_hole", "hero4 skill_chaos"]);

    /// <summary>
    /// One column, so the three heroes' entrances stand one below the other.
    /// </summary>
    [Look("fight-entrances-magic")]
    static Image Entrances() => Sheet.Of([ShooterLooks.Enters(1), ShooterLooks.Enters(4), ShooterLooks.Enters(5)], 1);

    [Look("fight-mage")]
    static Image Stars() => ShooterLooks.Fight(4, 0, "+Attack", 0.08, 18);

    [Look("fight-mage-air")]
    static Image FromTheStaff() => ShooterLooks.Fight(4, 0, "Jump 12 Attack", 0.08, 12);

    /// <summary>
    /// The skill number changes from look to look, but the button is Skill1 in each of them.
    /// </summary>
    [Look("fight-skill-fire-spirit")]
    static Image FireSpirit() => ShooterLooks.Fight(4, 1, "Skill1 8", 0.1, 15);

    [Look("fight-skill-earth-spirit")]
    static Image EarthSpirit() => ShooterLooks.Fight(4, 4, "Skill1 10", 0.07, 12);

    /// <summary>
    /// A slower pace for a long skill: 15 pictures 0.2 s apart cover 3 s.
    /// </summary>
    [Look("fight-skill-wind-spirit")]
    static Image WindSpirit() => ShooterLooks.Fight(4, 5, "Skill1", 0.2, 15);

    /// <summary>
    /// The longest of the skill looks here, 0.3 by 15, or 4.5 s.
    /// </summary>
    [Look("fight-skill-black-hole")]
    static Image BlackHole() => ShooterLooks.Fight(4, 10, "Skill1 12", 0.3, 15);

    [Look("fight-skill-chaos")]
    static Image Chaos() => ShooterLooks.Fight(4, 11, "Skill1 8", 0.06, 15);

    [Look("fight-zudivodov")]
    static Image Cuts() => ShooterLooks.Fight(5, 0, "+Attack 70", 0.06, 15);

    [Look("fight-zudivodov-air")]
    static Image Wheel() => ShooterLooks.Fight(5, 0, "Jump 14 Attack", 0.06, 12);

    /// <summary>
    /// The wait of 16 after the press leaves the nine pictures, only 0.45 s in all, for the later
    /// part of the skill.
    /// </summary>
    [Look("fight-skill-meteor-falls")]
    static Image MeteorFalls() => ShooterLooks.Fight(5, 1, "Skill1 16", 0.05, 9);

    [Look("fight-skill-piercing-sky")]
    static Image PiercingSky() => ShooterLooks.Fight(5, 4, "Skill1 18", 0.05, 9);

    [Look("fight-skill-blood-sacrifice")]
    static Image BloodSacrifice() => ShooterLooks.Fight(5, 5, "Skill1 5", 0.06, 9);

    [Look("fight-skill-regal-presence")]
    static Image RegalPresence() => ShooterLooks.Fight(5, 10, "Skill1 10", 0.07, 9);

    /// <summary>
    /// No wait follows the press, so the pictures begin with the skill's start.
    /// </summary>
    [Look("fight-skill-price-of-power")]
    static Image PriceOfPower() => ShooterLooks.Fight(5, 11, "Skill1", 0.08, 9);

    /// <summary>In a full battle, and the monsters' tells can still be seen.</summary>
    [Look("crowd-mage")]
    static Image MageInCrowd() => ShooterLooks.Crowd(4, 1, 5, 10);

    /// <summary>
    /// The skills are 1, 5 and 10, the same numbers as in this hero's single looks above.
    /// </summary>
    [Look("crowd-zudivodov")]
    static Image ZudivodovInCrowd() => ShooterLooks.Crowd(5, 1, 5, 10);
}
