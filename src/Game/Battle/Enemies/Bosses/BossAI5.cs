namespace Game;

/// <summary>Now and then it shines, and is stronger in all it does until that is over.</summary>
public class BossAI5 : RovingBossAI
{
    const float Beat = 1;

    /// <summary>Its way through the sky when it only passes.</summary>
    public string a_isSpeciallFly = "";
    /// <summary>The mark of a clip from which on it shines.</summary>
    public string e_Immortal = "";
    /// <summary>The attack with that mark. It isn't chosen again while the boss shines.</summary>
    public int indexImmortal = -1;
    public ImmortalBoss5Config immortalBoss5Config = null!;
    public SceneObject effectImmortal = null!;

    /// <summary>Seconds left.</summary>
    public float timeImmortal { get; private set; }

    Routine? shining;

    protected override void OnShown()
    {
        base.OnShown();
        shining?.Stop();
        timeImmortal = 0;
        effectImmortal.On = false;
    }

    protected override void HandleEvent(TrackEntry entry, string mark)
    {
        if (mark == e_Immortal) SetStateImmortal();
    }

    /// <summary>Begins to shine, or goes on for longer.</summary>
    public void SetStateImmortal()
    {
        var shines = timeImmortal > 0;
        timeImmortal = immortalBoss5Config.time;
        if (!shines) shining = Run(Immortal());
    }

    IEnumerator<Wait> Immortal()
    {
        effectImmortal.On = true;
        controller.stat.Dead();
        controller.stat.Reset();
        Strengthen(1);
        while (timeImmortal > 0 && !controller.isDead)
        {
            yield return Wait.Seconds(Beat);
            timeImmortal -= Beat;
        }
        timeImmortal = 0;
        Strengthen(-1);
        effectImmortal.On = false;
    }

    /// <param name="power">-1 takes it back.</param>
    void Strengthen(int power)
    {
        var (config, stat) = (immortalBoss5Config, controller.stat);
        stat.physicalDamage.BaseValue *= MathF.Pow(config.atk, power);
        stat.physicalDefense.BaseValue *= MathF.Pow(config.def, power);
        stat.attackSpeed.BaseValue *= MathF.Pow(config.atkSpeed, power);
        stat.moveSpeed.BaseValue *= MathF.Pow(config.moveSpeed, power);
    }

    protected override bool Admits(int attack) => attack != indexImmortal || timeImmortal <= 0;

    protected override void BeginPassing()
    {
        controller.SetPosition(controller.Object.ScenePlace with { Y = controller.flyHeight });
        controller.typeMoveChar = TypeMove.Run;
        figure.Play(0, a_isSpeciallFly, loop: true);
    }

    protected override void PassThrough() => RunThrough(speed);
}

/// <summary>What it is then: factors on its strength, and for how many seconds.</summary>
[Asset]
public sealed class ImmortalBoss5Config : ITable
{
    [Column("atkPercent")] public float atk;
    [Column("defPercent")] public float def;
    [Column("atkspdPercent")] public float atkSpeed;
    [Column("movspdPercent")] public float moveSpeed;
    public float time;

    public void LoadData(TextAsset dataCsv)
    {
        if (CSVReader.Read(dataCsv) is [var row, ..]) row.Fill(this);
    }

    void ITable.Load(TableTexts texts) => LoadData(texts.Main);
}
