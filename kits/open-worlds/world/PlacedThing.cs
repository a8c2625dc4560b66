namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>A thing as it is kept until the child's next visit. A lecture that has more to keep of it derives its own record.</summary>
public class PlacedThing
{
    public int objectType;
    public float positionX, positionY;

    /// <summary>What hangs in it, if it is a tree, with their places seen from its foot.</summary>
    public List<PlacedThing>? hanging;
}
