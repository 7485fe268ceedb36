/// <summary>The gods whom the heroes call.</summary>
static class GodLooks
{
    /// <summary>
    /// Blows multiplies this by 100 for the hero's skill list, giving 1900.
    /// </summary>
    const int Ultimate = 19;

    /// <summary>All six, and how two of them dress beside certain costumes.</summary>
    [Look("gods")]
    static Headless Standing()
    {
        (string Art, string Skin)[] all =
        [
            ("god_of_destruction", ""), ("god_of_lightning", ""), ("machine_of_war", ""), ("god_of_wind", ""),
            ("void_creature", ""), ("void_creature", "skin_god"), ("god_of_war", ""), ("god_of_war", "skin_hitech"), ("void_eye", ""), ("void_eye", "skin_god"),
        ];
        // Five figures stand in a row, 250 apart from -500 to 500, and the second row is 350
        // lower: entry 7 lands at 0, -310.
        return Show.Interface(() =>
        [
            KitLooks.Block(0, 0, 1280, 720, 0x7f7aa3),
            .. all.Select((god, i) => new SceneObject(god.Art).At(i % 5 * 250 - 500, 40 - i / 5 * 350).With(new Figure { Art = "Figures/" + god.Art, Skin = god.Skin })),
        ]);
    }

    /// <summary>
    /// Each string is one strip: the figure's name first, then its clips in the order they play.
    /// </summary>
    [Look("clips-gods")]
    static Image Clips() => FigureLooks.Strips([
        "god_of_destruction appear idle", "god_of_destruction fist_right fist_left", "god_of_lightning clap", "god_of_lightning bolts", "machine_of_war run glove", "machine_of_war rockets",
    ]);

    [Look("clips-gods-2")]
    static Image MoreClips() => FigureLooks.Strips([
        "god_of_wind run spin", "god_of_wind gust", "void_creature bite", "void_creature stare", "god_of_war shield", "god_of_war lunge die",
    ]);

    /// <summary>How each one comes, its blow close by, and the one far away.</summary>
    [Look("fight-god-of-destruction")]
    static Image Destruction() => Blows(0);

    [Look("fight-god-of-lightning")]
    static Image Lightning() => Blows(1);

    [Look("fight-machine-of-war")]
    static Image Machine() => Blows(2);

    [Look("fight-god-of-wind")]
    static Image Wind() => Blows(3);

    [Look("fight-void-creature")]
    static Image Void() => Blows(4);

    [Look("fight-god-of-war")]
    static Image War() => Blows(5);

    /// <summary>
    /// The argument is the hero's id, and the god is the pet that this hero calls. Three rows of
    /// five come out: the arrival, then attack 0, then attack 1.
    /// </summary>
    static Image Blows(int god)
    {
        const int each = 5;
        using var game = Headless.Start(1, PracticeGround.Sources);
        DataSceneManager.Instance.heroId = god;
        // Filled before the load, so that the battle starts with these skills. Each number is
        // followed by a 1, and the ultimate must be among them for the call below.
        PracticeGround.Battle.dataHero.sl = [100, 1, 400, 1, 500, 1, Ultimate * 100, 1];
        game.Load(PracticeGround.Name);
        game.Run(1.5);
        ManagerModeBase.Instance.mController!.skillController.UseUltiSkill();
        // No frame runs after the call, so the pet must already be listed here, or the index
        // throws.
        var pet = (PetController)ManagerModeBase.Instance.listPets[0];
        List<Image> taken = [];
        Take(0.13);
        // What comes is up to the look now.
        pet.autoController.aiBase.mController = null;
        foreach (var attack in (int[])[0, 1])
        {
            // With the five pictures before it, this puts about 0.8 s between the start of the
            // first blow and the second.
            game.Run(0.4);
            // Only X changes: attack 0 is shown from -1.6 and attack 1 from -2.8, which is 1.2
            // units further left.
            pet.SetPosition(pet.Object.ScenePlace with { X = attack == 0 ? -1.6f : -2.8f });
            pet.AttackTarget(attack, 0, false);
            Take(0.085);
        }
        return Sheet.Of(taken, each);

        void Take(double every)
        {
            for (var i = 0; i < each; i++)
            {
                // Time runs before the capture, so the first picture shows the move already begun.
                game.Run(every);
                taken.Add(game.Application.Told().Capture(640, 360));
            }
        }
    }
}
