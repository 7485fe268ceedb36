/*
 * Builds the ObjectDataManager template, whose level-up bonus is 5 gems and 2 stamina.
 */
namespace Content;

static class DesignData
{
    [Template("Managers/ObjectDataManager")]
    static SceneObject ObjectDataManager() => new SceneObject("ObjectDataManager").With(new ObjectDataManager
    {
        bonusLevelUp = new(gem: 5, stamina: 2),
    });
}
