/// <summary>Moments of a fight, played with the player's controls.</summary>
static class FightLooks
{
    /// <summary>
    /// The hero is chosen between start and load, so that the id is set when the scene loads. The
    /// caller gets a fight already under way and must end it.
    /// </summary>
    static Headless Practice(int hero = 0, double until = 1.5)
    {
        var game = Headless.Start(1, PracticeGround.Sources);
        DataSceneManager.Instance.heroId = hero;
        game.Load(PracticeGround.Name);
        game.Run(until);
        return game;
    }

    /// <summary>The auras of the reborn.</summary>
    [Look("fight-reborn")]
    static Image Reborn() => Sheet.Of([.. Enumerable.Range(0, 6).Select(rebirths =>
    {
        using var game = Practice();
        var hero = ManagerModeBase.Instance.mController!;
        // Each pass gives a fresh game its own count, 0 to 5, then refreshes the hero and waits
        // half a second before the picture.
        hero.LoadDataHero(new() { h = hero.id, lr = rebirths }, false);
        hero.UpdateInfo();
        game.Run(0.5);
        return game.Application.Told().Capture(1280, 720);
    })], 3);

    [Look("fight-run")]
    static Headless Running()
    {
        var game = Practice();
        // The axis stays at 1 after the return, so the hero is still running when the picture is
        // taken.
        Controls.SetAxis("Horizontal", 1);
        game.Run(0.4);
        return game;
    }

    [Look("fight-combo")]
    static Image Combo()
    {
        var game = Practice();
        Controls.SetAxis("Horizontal", 1);
        game.Run(0.65);
        // The run is let go before the attack is held, and the attack stays held through the whole
        // strip.
        Controls.SetAxis("Horizontal", 0);
        Controls.Hold("Attack");
        return game.Strip(8, 0.1, 2, 960, 540);
    }

    /// <summary>Hit, dazed, dead and back again.</summary>
    [Look("fight-hurt")]
    static Image Hurt()
    {
        var game = Practice();
        var hero = ManagerModeBase.Instance.mController!;
        List<Image> taken = [];
        Strike(150);
        Take(0.07);
        Take(0.1);
        // The picture comes 0.6 s after the stun and another 0.5 s passes, so the deadly strike
        // lands 1.1 s after it.
        hero.Stun(1);
        Take(0.6);
        game.Run(0.5);
        Strike(1e6f);
        // These three fall 0.2, 1.0 and 2.65 s after the deadly strike, since each wait adds to
        // the last.
        Take(0.2);
        Take(0.8);
        Take(1.65);
        using (game) return Sheet.Of(taken, 2);

        // The blow goes straight to the hero instead of waiting for a monster to attack. It names
        // the first enemy as its source, so the list must not be empty.
        void Strike(float damage) => hero.TakeDamageCharacter(new()
        {
            damage = damage, reduceDamage = 1, isPushBack = true, distancePushBack = 1, characterController = ManagerModeBase.Instance.listEnemies[0],
        });

        void Take(double after)
        {
            game.Run(after);
            taken.Add(game.Application.Told().Capture(960, 540));
        }
    }

    [Look("fight-air")]
    static Image Air()
    {
        var game = Practice();
        Controls.SetAxis("Horizontal", 1);
        game.Run(0.45);
        // The axis is still held, so this is a jump from a run, and the attack follows 0.3 s
        // later.
        Controls.Tap("Jump");
        game.Run(0.3);
        Controls.Tap("Attack");
        return game.Strip(12, 0.067, 4, 640, 360);
    }

    [Look("fight-dash")]
    static Image Dash()
    {
        var game = Practice();
        // No direction is held, so the dash starts from a stand; twelve pictures 0.05 s apart
        // cover about 0.6 s.
        Controls.Tap("Dash");
        return game.Strip(12, 0.05, 4, 640, 360);
    }

    /// <summary>Confused, poisoned, and shot at from near and far.</summary>
    [Look("fight-cursed")]
    static Image Cursed()
    {
        var game = Practice();
        var hero = ManagerModeBase.Instance.mController!;
        hero.buffController.buffStuning!.Execute(9, 0);
        hero.buffController.buffPoison!.Execute(9, 0);
        // No time runs inside this loop, so all three shots leave at the same moment.
        foreach (var (distance, straight) in ((float, bool)[])[(4, false), (6, false), (5, true)])
        {
            var rules = new EnemyController { typeAttack = TypeAttack.Shoot, bullet = Fighters.Missile("thorn", 60, straight) };
            var bush = SceneObject.Make(Fighters.Monster(rules, "dummy"), null, copy => copy.Place = new(hero.positionX + distance, hero.positionY, 0))
                .Get<EnemyController>()!;
            // The shooter is made by hand, so its stats are set before it fires: 40 damage and a
            // critical rate of 0.
            bush.stat = new StatEnemyController(bush) { physicalDamage = new(40, 0), critical = new(1, 0), criticalRate = new(0) };
            bush.ShootAttackEleva(hero.PosTargetAttack);
        }
        return game.Strip(6, 0.12, 2, 960, 540);
    }

    /// <summary>The battle ends in the middle of a skill.</summary>
    [Look("fight-over")]
    static Image Over()
    {
        var game = Practice();
        Controls.Tap("Skill3");
        game.Run(0.5);
        // The end is called directly, half a second after the skill is pressed.
        ManagerModeBase.Instance.mController!.FinishGamePlay();
        return game.Strip(6, 0.2, 2, 960, 540);
    }
}
