namespace Tovana.Contents.Coding.C0662;

/// <summary>A heap of beams. There is always one more on it.</summary>
public sealed class C0662WoodStackController : Component
{
    public Picture woodTemplate = null!;

    /// <summary>Where the next beams lie, seen from its middle.</summary>
    public Vector2 top;

    /// <summary>Where the hook takes them.</summary>
    public Vector2 Pick => Node.Position.AsVector2() + top + new Vector2(0, SitePictures.LoadHeight);

    public Node SpawnWoodInstance() => SitePictures.AddLoad(Node, woodTemplate, top);
}
