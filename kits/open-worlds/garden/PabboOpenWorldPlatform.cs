namespace Tovana.Modules.OpenWorld;

/// <summary>A bed in a garden. It takes what has its number, and planted is planted.</summary>
public sealed class PabboOpenWorldPlatform : DropPlace
{
    /// <summary>Its number.</summary>
    public int platformConnrectIndex;

    /// <summary>The key of what is said when something else is dropped here: what belongs here.</summary>
    public string ownerKey = "";

    /// <summary>How far over its foot a thing is held.</summary>
    public const float Reach = 90;

    public PabboOpenWorldPlatform() => Takes = piece => piece is PabboOpenWorldPlatformItem item && item.platformCorrectIndex == platformConnrectIndex;

    /// <summary>Where the finger brings the next thing.</summary>
    public Vector3 NextSpot => Node.ToWorld(new Vector3(Spot!(Pieces.Count) + new Vector2(0, Reach), 0));
}
