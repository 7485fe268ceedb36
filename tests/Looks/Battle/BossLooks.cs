/// <summary>The great bosses, phase by phase, each as a strip.</summary>
static class BossLooks
{
    const int Width = 800, Height = 450, Top = 110, Bottom = 400, Columns = 4;

    /// <summary>It comes, breathes at who is far, bites who is near, and loses head after head.</summary>
    [Look("boss-4")]
    static Image TheQuarrel()
    {
        var strips = new Strips(31);
        strips.Take(8, 0.3);
        strips.Run(2);
        strips.Take(16, 0.16);
        strips.Run(2);
        strips.Hero(7.4f);
        strips.Take(16, 0.16);
        for (var heads = 4; heads >= 0; heads--)
        {
            strips.Boss.stat.ReduceHealth(1e9f, default, false);
            strips.Take(8, 0.5);
        }
        return strips.Sheet;
    }

    /// <summary>He lands, does all he can, and lies down.</summary>
    [Look("boss-5")]
    static Image WinterStag() => Roving(38, 5);

    /// <summary>She comes down, does all she can, and bows.</summary>
    [Look("boss-6")]
    static Image Sunspinner() => Roving(46, 6);

    static Image Roving(int id, int attacks)
    {
        var strips = new Strips(id);
        strips.Take(8, 0.25);
        var ai = strips.Boss.Get<RovingBossAI>()!;
        for (var attack = 0; attack < attacks; attack++)
        {
            strips.Hero(-2);
            ai.attackRange = ai.attackBite = [new() { index = attack }];
            ai.RandomAttack();
            strips.Until(() => ai.isAttack);
            strips.Take(16, 0.14);
        }
        strips.Boss.CanHurt = true;
        strips.Boss.stat.ReduceHealth(1e9f, default, false);
        strips.Take(8, 0.3);
        return strips.Sheet;
    }

    /// <summary>Those who fight in another way from half of their health on: before it and after.</summary>
    [Look("second-acts")]
    static Image SecondActs() => Sheet.Of([.. ((int[])[14, 15, 22, 23, 30, 38]).Select(id =>
    {
        var strips = new Strips(id);
        strips.Until(() => strips.Boss.CanHurt);
        strips.Hero(-2);
        strips.Take(4, 0.4);
        strips.Boss.stat.health.Hp = strips.Boss.stat.health.GetFinal() * 0.4f;
        strips.Until(() => strips.Boss.typeMode == TypeModeChar.Mode2);
        strips.Take(12, 0.35);
        return strips.Sheet;
    })], 1);

    /// <summary>Who only passes through, in the middle of the campaign.</summary>
    [Look("boss-passing")]
    static Image Passing() => Sheet.Of([.. ((int[])[31, 38, 46]).Select(id =>
    {
        var strips = new Strips(id, 13, isSpecial: true);
        strips.Boss.targetTransform = new SceneObject("Far side").At(-14, 0);
        strips.Boss.targetTransform.MoveTo(null);
        strips.Hero(id == 31 ? 7 : -2);
        strips.Take(8, id == 38 ? 0.35 : 0.9);
        return strips.Sheet;
    })], 1);

    /// <summary>All six at the end of their land.</summary>
    [Look("boss-stages")]
    static Image LastStages() => InTheirLands([.. Enumerable.Range(0, 6).Select(land => (land, 14))]);

    /// <summary>All but Mother Murk on their way through an earlier stage.</summary>
    [Look("boss-passes")]
    static Image EarlierStages() => InTheirLands((0, 7), (1, 7), (3, 3), (4, 9), (5, 9));

    static Image InTheirLands(params (int Land, int Stage)[] places) => Sheet.Of([.. places.AsParallel().AsOrdered().Select(place =>
    {
        var game = CampaignStage.Enter(place.Land, place.Stage);
        CampaignStage.Hero.stat.health.BaseValue = CampaignStage.Hero.stat.physicalDamage.BaseValue = 1e6f;
        CampaignStage.Hero.stat.SetFullHp();
        CampaignStage.Hero.autoController.SetAutoPlayer(true);
        var boss = ObjectDataManager.Instance.enemycollectionData.listBossCollection[place.Land];
        game.RunUntil(() => ManagerModeBase.Instance.listEnemies.Exists(monster => monster.id == boss), 200);
        CampaignStage.Hero.autoController.SetAutoPlayer(false);
        return game.Strip(5, 0.9, 5, Width, Height);
    })], 1);

    /// <summary>A boss on the practice ground, and pictures of what it does.</summary>
    sealed class Strips
    {
        readonly Headless game;
        readonly List<Image> seen = [];

        public Strips(int id, float x = 3, bool isSpecial = false)
        {
            game = MonsterFightLooks.Meet(id, x, out var boss, isSpecial);
            Boss = boss;
        }

        public EnemyController Boss { get; }

        public Image Sheet
        {
            get
            {
                using (game) return global::Sheet.Of(seen, Columns);
            }
        }

        public void Until(Func<bool> so) => game.RunUntil(so, 20);

        public void Run(double seconds) => game.Run(seconds);

        public void Hero(float x)
        {
            var hero = ManagerModeBase.Instance.mController!;
            hero.SetPosition(hero.Object.ScenePlace with { X = x });
            game.Run(0.6);
        }

        public void Take(int pictures, double every)
        {
            for (var i = 0; i < pictures; i++)
            {
                seen.Add(new(game.Application.Told().Capture(Width, Height).Pixels.Subset(new(0, Top, Width, Bottom))));
                game.Run(every);
            }
        }
    }
}
