/*
 * Looks up a hero's design data by his id. Level rows and skill trees are reached through GetHero,
 * and a skill is found in two steps: its place in the tree gives a node, and the node's typeName
 * gives the skill. Skill nodes, icons and costume pictures answer a bad index with a log line and
 * a substitute, while the costume lists are indexed directly and need a valid hero id.
 */
namespace Game;

public partial class ObjectDataManager
{
    public BonusLevelUp bonusLevelUp = new(0, 0);

    public Hero GetHero(int heroId) => heroCollection.GetHero(heroId);

    public DataLevel GetHeroDataLevel(int heroId, int level) => GetHero(heroId).GetDataLevel(level);

    public SkillsConnection GetSkillsConnection(int heroId) => GetHero(heroId).SkillTree;

    /// <summary>A node that the tree lacks is said in the log and gives an empty one.</summary>
    public SkillData GetSkillData(int heroId, int skillIndex)
    {
        var nodes = GetSkillsConnection(heroId).listSkills;
        // The cast turns a negative index into a huge number, -1 into 4294967295, so one
        // comparison guards both ends.
        if ((uint)skillIndex < nodes.Count) return nodes[skillIndex];
        Log.Error($"Can't find skill connection: {heroId} {skillIndex}");
        return new();
    }

    public T? GetSkill<T>(int heroId, int skillIndex) where T : Skill =>
        skillCollection.GetSkill<T>(GetSkillData(heroId, skillIndex).typeName);

    public Tier GetTier(int skillIndex, int level) => skillPrice.GetTier(skillIndex, level);

    public List<PetSupportData> GetListPetSuportData => petSupportData?.listPetSupportData ?? [];

    public PetSupportData? GetPetSuportData(int petSupportId) => GetListPetSuportData.Find(pet => pet.id == petSupportId);

    public Region? GetIconPlayer(int heroId)
    {
        if ((uint)heroId < listIconPlayerInGame.Count) return listIconPlayerInGame[heroId].avatar;
        Log.Error("Hero is not exist");
        return listIconPlayerInGame.FirstOrDefault()?.avatar;
    }

    /// <summary>The pictures of a hero's costumes. An unknown id is said in the log and gives those of the first hero.</summary>
    public Atlas? GetSkinById(int heroId)
    {
        // Picture names count from 1 and ids from 0: hero 0 loads Skin/Skin1.
        if ((uint)heroId < UtilityGame.MAX_HERO) return Assets.Get<Atlas>($"Skin/Skin{heroId + 1}");
        Log.Error($"Hero Id is not valid: {heroId}");
        return GetSkinById(0);
    }

    public List<ListSkinData> listSkinsData => skinsData.listSkinsData;
    public List<SkinData> GetListSkinData(int playerId) => listSkinsData[playerId].listSkinsData;
    public SkinData? GetSkinData(int playerId, int skinId) => listSkinsData[playerId].GetSkinById(skinId);
}
