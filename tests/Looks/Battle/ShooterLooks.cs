/// <summary>The gunner and the archer: their clips, their chains, and each skill from the press to its end.</summary>
static class ShooterLooks
{
    [Look("clips-gunner")]
    static Image GunnerClips() => FigureLooks.Strips(["hero2 idle run", "hero2 shoot_1 shoot_2", "hero2 shoot_3", "hero2 jump shoot_air jump_land", "hero2 appear", "hero2 die", "hero2 skill_bullet_rain", "hero2 skill_combo_start skill_combo skill_combo_end", "hero2 skill_mega_bomb", "hero2 change_to_torch walk_torch"]);

    [Look("clips-archer")]
    static Image ArcherClips() => FigureLooks.Strips(["hero3 idle run", "hero3 attack_a attack_c", "hero3 attack_e", "hero3 attack_d", "hero3 jump_attack_start jump_middle_attack jump_attack_landing", "hero3 appear", "hero3 dash die", "hero3 skill_arrow_rain", "hero3 skill_charge_shot", "hero3 slide skill_slice_combo_end", "hero3 skill_typhoon"]);

    [Look("fight-gunner")]
    static Image Shots() => Fight(2, 0, "+Attack", 0.07, 18);

    /// <summary>
    /// The jump gets 12 frames before the attack is held, so that the shots begin in the air. The
    /// control stays held while the pictures are taken.
    /// </summary>
    [Look("fight-gunner-air")]
    static Image FromTheAir() => Fight(2, 0, "Jump 12 +Attack", 0.09, 12);

    [Look("fight-skill-big-bang")]
    static Image BigBang() => Fight(2, 1, "Skill1", 0.11, 15);

    [Look("fight-skill-combo-shoot")]
    static Image ComboShoot() => Fight(2, 4, "Skill1", 0.11, 12);

    /// <summary>
    /// No number stands between the two words, so the attack is already held when the skill starts.
    /// </summary>
    [Look("fight-skill-ultra-technology")]
    static Image UltraTechnology() => Fight(2, 5, "Skill1 +Attack", 0.09, 12);

    [Look("fight-skill-mega-bomb")]
    static Image MegaBomb() => Fight(2, 10, "Skill1", 0.22, 15);

    /// <summary>
    /// Only the leading plus is cut off as the sign for holding. The control is therefore
    /// "Horizontal+", held from 30 frames after the press.
    /// </summary>
    [Look("fight-skill-flamethrower")]
    static Image Flamethrower() => Fight(2, 11, "Skill1 30 +Horizontal+", 0.2, 12);

    [Look("fight-archer")]
    static Image Arrows() => Fight(3, 0, "+Attack", 0.09, 24);

    [Look("fight-archer-air")]
    static Image Somersault() => Fight(3, 0, "Jump 12 Attack", 0.08, 15);

    [Look("fight-skill-arrow-rain")]
    static Image ArrowRain() => Fight(3, 1, "Skill1", 0.11, 15);

    [Look("fight-skill-charge-shot")]
    static Image ChargeShot() => Fight(3, 4, "Skill1", 0.08, 15);

    [Look("fight-skill-multi-shot")]
    static Image MultiShot() => Fight(3, 5, "Skill1", 0.06, 15);

    [Look("fight-skill-slide-combo")]
    static Image SlideCombo() => Fight(3, 10, "Skill1", 0.07, 15);

    [Look("fight-skill-typhoon-blow")]
    static Image TyphoonBlow() => Fight(3, 11, "Skill1", 0.09, 15);

    [Look("fight-entrances")]
    static Image Entrances() => Sheet.Of([Enters(2), Enters(3)], 1);

    internal static Image Enters(int hero)
    {
        var game = Headless.Start(1, PracticeGround.Sources);
        DataSceneManager.Instance.heroId = hero;
        game.Load(PracticeGround.Name);
        // Short on purpose: the strip then covers the next 0.8 seconds, while the hero is still
        // arriving.
        game.Run(0.2);
        return game.Strip(10, 0.08, 5, 480, 270);
    }

    /// <summary>In a full battle, and the monsters' tells can still be seen.</summary>
    [Look("crowd-gunner")]
    static Image GunnerInCrowd() => Crowd(2, 1, 4, 10);

    [Look("crowd-archer")]
    static Image ArcherInCrowd() => Crowd(3, 1, 5, 11);

    internal static Image Crowd(int id, params int[] skills)
    {
        // Turns the skill places into the flat list of id and level: 1, 4, 10 becomes 100, 3, 400,
        // 3, 1000, 3.
        var game = CampaignStage.Enter(0, 12, 9, [.. skills.SelectMany(node => new[] { node * 100, 3 })], id);
        var hero = CampaignStage.Hero;
        hero.autoController.CheckAutoPlayer();
        hero.autoController.SetAutoPlayer(true);
        game.Run(2.6);
        return game.Strip(15, 0.45, 3, 960, 540);
    }

    /// <param name="node">Its place in the hero's skill tree; 0 is none.</param>
    /// <param name="script">A number passes frames, "+Attack" holds a control, "Attack" taps it.</param>
    internal static Image Fight(int hero, int node, string script, double every, int pictures)
    {
        var game = Headless.Start(1, PracticeGround.Sources);
        // Has to be set between the start and the load, because the scene is built for the hero
        // chosen here.
        DataSceneManager.Instance.heroId = hero;
        // Place 10 becomes skill 1000 at level 5. With place 0 the hero's own list stays
        // untouched.
        if (node > 0) PracticeGround.Battle.dataHero.sl = [node * 100, 5];
        game.Load(PracticeGround.Name);
        // By now the stretch that Enters photographs, up to one second after the load, is over.
        game.Run(1.2);
        var fighter = ManagerModeBase.Instance.mController!;
        // Changes only X, so height and depth stay as the scene set them. The further wait lets
        // him settle at the new place.
        fighter.SetPosition(fighter.Object.ScenePlace with { X = -2.4f });
        game.Run(0.6);
        // The words run in order, and a number is tried first. There must be exactly one space
        // between words and at least one word, because an empty word has no first character to
        // look at. "Jump 12 +Attack" taps, passes 12 frames, then holds.
        foreach (var word in script.Split(' '))
            if (int.TryParse(word, out var frames)) game.Frames(frames);
            else if (word[0] == '+') Controls.Hold(word[1..]);
            else Controls.Tap(word);
        // Starts straight after the last word, so a script that ends in a press is seen from that
        // press on.
        return game.Strip(pictures, every, 3, 640, 360);
    }
}
