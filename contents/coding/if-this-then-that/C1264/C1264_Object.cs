namespace Tovana.Contents.Coding.C1264;

/// <summary>A parcel. It comes on the belt.</summary>
public sealed class C1264_Object : Component
{
    public C1264ObjectType type;

    /// <summary>What it looks like.</summary>
    public SpriteRenderer sprite = null!;

    /// <summary>Where it waits at first, on the belt.</summary>
    public Vector3 Home { get; private set; }

    protected override void OnCreate() => Home = Node.LocalPosition;
}
