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

    public override bool CheckPlacement()
    {
        if (flies)
            return true;
        if (!base.CheckPlacement())
            return false;
        // The smaller one of two stands in front.
        var others = Game.Scenes.FindAll<MM403Deploy>().Where(other => other != this && !other.flies).ToArray();
        if (Array.Find(others, other => other.Hides(this)) is { } larger)
            Node.Position = Node.Position with { Y = larger.Node.Position.Y - 1 };
        else if (Array.Find(others, Hides) is { } smaller)
            Node.Position = Node.Position with { Y = smaller.Node.Position.Y + 1 };
        return true;
    }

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

    private bool Hides(MM403Deploy other)
    {
        var (own, behind) = (_figure.Bounds, other._figure.Bounds);
        return Node.Position.Y < other.Node.Position.Y && own.Top > behind.Top && own.Contains(behind.Center);
    }
}
