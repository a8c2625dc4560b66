namespace Tovana.Modules.Common.Krunet;

/// <summary>Where the answer with the same number belongs.</summary>
public class BaseDropItem : DropPlace
{
    /// <summary>Which answer belongs here.</summary>
    public int index;

    public BaseDropItem() => Takes = piece => piece is IAnswer answer && answer.index == index;
}
