namespace Game;

/// <summary>What a window shows of a currency. Nothing uses it yet.</summary>
public class ResourceData : BaseItem
{
    public ResourceData(int id)
    {
        this.id = id;
        localizeName = ResourcesUtil.GetNameFromType(TypeResources.Resources, id);
        spriteName = UtilityGame.GetSpriteNameResources(id, 0);
    }
}
