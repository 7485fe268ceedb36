/// <summary>Each skill of the blade heroes, from the press to its end.</summary>
static class SkillLooks
{
    [Look("fight-skill-sword-quake")]
    static Image SwordQuake() => Cast(0, 1, 0.08);

    [Look("fight-skill-slash-hit")]
    static Image SlashHit() => Cast(0, 4, 0.08);

    /// <summary>
    /// The steering holds the horizontal axis at 1 while the blade rolls, so the skill is seen
    /// under way and not on the spot.
    /// </summary>
    [Look("fight-skill-rolling-blade")]
    static Image RollingBlade() => Cast(0, 5, 0.13, steer: 1);

    [Look("fight-skill-dragon-breath")]
    static Image DragonBreath() => Cast(0, 10, 0.1);

    [Look("fight-skill-fire-dragon")]
    static Image FireDragon() => Cast(0, 11, 0.13);

    [Look("fight-skill-hammer-storm")]
    static Image HammerStorm() => Cast(1, 1, 0.16, steer: 1);

    [Look("fight-skill-lightning-armour")]
    static Image LightningArmour() => Cast(1, 4, 0.1);

    [Look("fight-skill-lightning-weapon")]
    static Image LightningWeapon() => Cast(1, 5, 0.07);

    [Look("fight-skill-rhythm-of-the-gods")]
    static Image RhythmOfTheGods() => Cast(1, 10, 0.12);

    [Look("fight-skill-lightning-rampage")]
    static Image Rampage() => Cast(1, 11, 0.2);

    /// <summary>Stronger, harder, faster.</summary>
    [Look("fight-buffs")]
    static Image Buffs()
    {
        List<Image> taken = [];
        for (var i = 0; i < 3; i++)
        {
            // A new game for each of the three, so that no buff is still at work in the next
            // picture.
            using var game = Headless.Start(1, PracticeGround.Sources);
            game.Load(PracticeGround.Name);
            game.Run(1.5);
            var buffs = ManagerModeBase.Instance.mController!.buffController;
            (i switch { 0 => buffs.buffAttack!, 1 => buffs.buffDefend!, _ => (Buff)buffs.buffSpeed! }).Execute(5, 0.2f);
            // Only the third, the speed buff, gets the axis at 1, since speed can be seen only in
            // a hero who runs.
            Controls.SetAxis("Horizontal", i < 2 ? 0 : 1);
            game.Run(0.4);
            // Only what is drawn leaves images behind.
            game.Application.Told().Capture(64, 36);
            // Time has to pass after the small capture, so that the images left behind lie apart
            // from the hero in the picture that is kept.
            game.Run(0.3);
            taken.Add(game.Application.Told().Capture(640, 360));
        }
        return Sheet.Of(taken, 3);
    }

    /// <param name="node">Its place in the hero's skill tree.</param>
    static Image Cast(int hero, int node, double every, float steer = 0)
    {
        var game = Headless.Start(1, PracticeGround.Sources);
        DataSceneManager.Instance.heroId = hero;
        // The list holds id and level in turn: place 4 becomes skill 400 at level 5. It is written
        // before the load, so that the hero enters the scene with the skill in his first slot,
        // which "Skill1" presses.
        PracticeGround.Battle.dataHero.sl = [node * 100, 5];
        game.Load(PracticeGround.Name);
        game.Run(1.2);
        var fighter = ManagerModeBase.Instance.mController!;
        fighter.SetPosition(fighter.Object.ScenePlace with { X = -1.6f });
        game.Run(0.6);
        // The press comes before the axis is set, so the skill starts from standing. The axis then
        // keeps its value through all twelve pictures.
        Controls.Tap("Skill1");
        Controls.SetAxis("Horizontal", steer);
        return game.Strip(12, every, 3, 640, 360);
    }
}
