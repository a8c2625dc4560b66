namespace Tovana.Contents.Math.MM403;

/// <summary>Somebody in the orchard.</summary>
public sealed class MM403Deploy : PlavoPlacementObject
{
    /// <summary>So far up one would be seen no more.</summary>
    private const float Vanishing = 740;

    private SkeletonRenderer _figure = null!;
    private float _size;

    public int objectType;

    /// <summary>Whether it may stay in the air.</summary>
    public bool flies;

    protected override bool StaysOnGround => !flies;

    public override int GetObjectType() => objectType;

    public override bool CheckPlacement() => flies || base.CheckPlacement();

    protected override void OnCreate()
    {
        base.OnCreate();
        _figure = Node.Get<SkeletonRenderer>()!;
        _size = _figure.Size;
    }

    /// <summary>Whoever is farther away is smaller.</summary>
    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        if (!flies)
            _figure.Size = _size * (Vanishing - Node.Position.Y) / 1000;
    }
}
