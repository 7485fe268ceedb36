public class DesignDataTests
{
    static Headless Game()
    {
        var game = Headless.Start(1, [.. GameContent.Sources, new Inline(("Scenes/test", () => new SceneObject("test")))]);
        game.Load("test");
        return game;
    }

    [Fact]
    public void Heroes_gear_and_skills_answer_by_level()
    {
        using var game = Game();
        var data = ObjectDataManager.Instance;
        Assert.Equal((70, 900, 400), (data.GetHeroDataLevel(0, 0).Attack, data.GetHeroDataLevel(0, 0).HpMax, data.GetHeroDataLevel(0, 0).NextExp));
        Assert.Same(data.GetHero(1).ListDataLevel[0], data.GetHeroDataLevel(1, 500));
        Assert.Same(data.GetHero(0), data.GetHero(6));
        Assert.Same(data.equipmentCollection.ListEquipmentDataLevel[^1], data.equipmentCollection.GetDataLevel(900));
        Assert.Equal(SkillTypeName.GodOfLightning, data.GetSkill<SkillActive>(1, 19)!.TypeName);
        Assert.Null(data.GetSkill<SkillActive>(1, 0));
        Assert.Equal(SkillTypeName.None, data.GetSkillData(0, 20).typeName);
        Assert.Equal((100, 0), (data.GetTier(0, 0).goldUpgrade, data.GetTier(0, 11).goldUpgrade));
    }
}
