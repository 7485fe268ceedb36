/// <summary>The gods whom the heroes call, on the practice ground.</summary>
public class GodTests
{
    const int Ultimate = 19;
    /// <summary>
    /// The script counts skills from 1, while GetSkill(3) below counts the same slot from 0.
    /// </summary>
    const string Call = "Skill4 2";

    /// <summary>Only the last one counts here; all others lie on the way to it.</summary>
    static PracticeFight Fight(int hero = 0) => PracticeFight.InControl(-4, hero, 1, 4, 5, Ultimate);

    /// <summary>
    /// SingleOrDefault gives null without a pet and throws if there are two, so each use also
    /// checks that a hero has no second god.
    /// </summary>
    static PetController? Pet => (PetController?)ManagerModeBase.Instance.listPets.SingleOrDefault();

    static TrainingDummy Target()
    {
        var dummy = (TrainingDummy)ManagerModeBase.Instance.listEnemies[0];
        // Enough health to outlast every blow of a test. It is set before UpdateInfo, which has to
        // take it over.
        dummy.health = 1e7f;
        dummy.throwOut = default;
        dummy.UpdateInfo();
        // Goes over a copy, so switching one off may change the list without breaking the loop.
        foreach (var other in ManagerModeBase.Instance.listEnemies.Skip(1).ToArray()) other.Object.On = false;
        ManagerModeBase.Instance.listEnemies.RemoveAll(enemy => enemy != dummy);
        return dummy;
    }

    /// <summary>He fights, hardest before the end, goes, and comes again.</summary>
    [Theory, EachHero]
    public void A_god_fights_beside_his_hero_for_a_while(int god)
    {
        using var fight = Fight(god);
        var dummy = Target();
        var row = fight.Hero.skillController.GetSkill(3)!.DataLevel;
        List<float> lost = [];
        var before = dummy.stat.health.Hp;
        // Notes the damage of each blow as the difference from the health before it.
        dummy.stat.health.OnChange.Add(dummy, _ =>
        {
            lost.Add(before - dummy.stat.health.Hp);
            before = dummy.stat.health.Hp;
        });
        fight.Play(Call);
        var pet = Pet!;
        Assert.Equal(god, pet.id);
        // Ends half a second before the stronger phase begins, so that all blows noted so far are
        // calm ones.
        fight.Game.Run(row.duration - row.rateChange - 0.5f);
        // The median keeps a few unusually hard or weak blows from shifting the comparison.
        var (calm, speed) = (lost.Order().ElementAt(lost.Count / 2), pet.stat.attackSpeed.GetFinal());
        Assert.InRange(lost.Count, 3, 20);
        lost.Clear();
        fight.Game.Run(row.rateChange);
        // The gain may miss its planned share by two fifths: a share of 0.5 would allow 1.3 to 1.7
        // times the calm blow.
        Assert.InRange(lost.Order().ElementAt(lost.Count / 2) / calm, 1 + row.enumPassivePer * 0.6f, 1 + row.enumPassivePer * 1.4f);
        Assert.Equal(speed * (1 + row.enumPassivePer), pet.stat.attackSpeed.GetFinal(), 0.01f);
        fight.Game.Run(2);
        Assert.Null(Pet);
        Assert.False(pet.Object.On);

        // By now duration + 1.5 seconds have gone, so this leads to 1.5 before the end of the
        // cooldown. The call there must fail, and the one 2 seconds later must work.
        fight.Game.Run(row.timeCoolDown - row.duration - 3);
        fight.Play(Call);
        Assert.Null(Pet);
        fight.Game.Run(2);
        fight.Play(Call);
        Assert.Same(pet, Pet);
        lost.Clear();
        fight.Game.Run(3);
        Assert.NotEmpty(lost);
    }

    /// <summary>He waits beside the fallen, leaves when his time is over, and hears the next call.</summary>
    [Fact]
    public void A_god_outlives_his_hero_and_comes_again()
    {
        using var fight = Fight();
        var dummy = Target();
        fight.Play(Call);
        var (pet, row) = (Pet!, fight.Hero.skillController.GetSkill(3)!.DataLevel);
        fight.Game.Run(2);
        fight.Hero.stat.health.Minus(1e9f);
        // Leaves time for a blow already under way to land, before health and place are taken for
        // comparison.
        fight.Game.Run(0.7);
        var (health, place) = (dummy.stat.health.Hp, pet.positionX);
        fight.Game.Run(1.5);
        Assert.True(fight.Hero.isDead);
        Assert.Equal((health, place), (dummy.stat.health.Hp, pet.positionX));
        fight.Game.Run(row.duration);
        Assert.False(fight.Hero.isDead);
        Assert.Null(Pet);
        fight.Game.Run(row.timeCoolDown);
        fight.Play(Call);
        Assert.Same(pet, Pet);
        // The hero's fight ends while the god is out, yet he still has to leave when his time is
        // over.
        fight.Hero.FinishGamePlay();
        fight.Game.Run(row.duration + 2);
        Assert.False(pet.Object.On);
    }

    /// <summary>Near blows go from 0 to 1.8, far ones from 2 to 6.</summary>
    [Theory]
    [InlineData(0, 1.7f, 0, true)]
    [InlineData(0, 2.4f, 0.5f, false)]
    [InlineData(0, 5, 1.2f, false)]
    [InlineData(1, 1.9f, -1.2f, false)]
    [InlineData(1, 2.1f, 0, true)]
    [InlineData(1, 7, 1.2f, false)]
    public void A_god_keeps_the_distance_of_his_blow(int attack, float distance, float way, bool strikes)
    {
        using var fight = Fight();
        var dummy = Target();
        fight.Play(Call);
        // Waits for the end of his entrance and of any blow, so that the single AI step below
        // starts from rest.
        fight.Game.RunUntil(() => Pet!.isFinishShowTime && !Pet.isAttack, 5);
        var (pet, mind) = (Pet!, Pet!.autoController.aiBase);
        mind.eController = dummy;
        while (mind.indexAttack != attack) mind.RandomAttack();
        // He stands to the left of the dummy, so a positive way leads to it and a negative one
        // away. With the far blow at 1.9 he is too near and steps back at 1.2.
        pet.SetPosition(pet.Object.ScenePlace with { X = dummy.positionX - distance });
        mind.UpdateAI(1 / 60f);
        Assert.Equal((way, strikes), (pet.MoveDir.X, pet.isAttack));
    }

    [Fact]
    public void A_god_without_an_enemy_stays_near_his_hero()
    {
        using var fight = Fight();
        ManagerModeBase.Instance.listEnemies.Clear();
        fight.Play(Call);
        fight.Game.Run(1);
        Pet!.SetPosition(Pet.Object.ScenePlace with { X = fight.X + 7.9f });
        fight.Game.Run(0.5);
        // At 7.9 he stays where he is. At 8.1 he is too far off and comes back until 2 are left
        // between them.
        Assert.Equal(fight.X + 7.9f, Pet.positionX, 0.01f);
        Pet.SetPosition(Pet.Object.ScenePlace with { X = fight.X + 8.1f });
        fight.Game.Run(3);
        Assert.Equal(fight.X + 2, Pet.positionX, 0.1f);
    }

    [Fact]
    public void Three_skills_are_no_way_to_a_god()
    {
        // Without the ultimate among his skills, the same call finds nothing to start.
        using var fight = PracticeFight.InControl(-4, 0, 1, 4, 5);
        fight.Play(Call);
        Assert.Null(Pet);
    }
}
