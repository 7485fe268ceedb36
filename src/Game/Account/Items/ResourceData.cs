namespace Game;

/// <summary>What a window shows of a currency.</summary>
public class ResourceData : BaseItem
{
    public ResourceData(int id)
    {
        this.id = id;
        localizeName = ResourcesUtil.GetNameFromType(TypeResources.Resources, id);
        spriteName = UtilityGame.GetSpriteNameResources(id, 0);
    }
}
