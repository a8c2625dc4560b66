namespace Tovana.Modules.BugCatchers;

/// <summary>A group of bugs that the child carries as one.</summary>
public sealed class BugSlot : LoosePiece
{
    private const float HuddleReach = 55, TagSize = 88, TagSeconds = 0.3f;

    private static readonly Vector2 s_apart = new(100, 98);

    /// <summary>The fewer there are, the larger: one, two, three, and all others.</summary>
    private static readonly float[] s_sizes = [1.8f, 1.4f, 1.2f, 1];

    private static readonly Picture s_tag = Picture.Draw("tag of bugs", 100, 100, static p =>
    {
        p.Fill(Shape.Circle(48), Color.Rgb(0x4F9A3D));
        p.Fill(Shape.Circle(39), Color.White);
    });

    public BugKind kind = null!;
    public Bug[] bugs = [];

    /// <summary>Says how many they are.</summary>
    public Node countRoot = null!;

    public static BugSlot Add(Node parent, BugKind kind, int count, Vector2 at, int order)
    {
        var group = new Node($"{count} {kind.Name}", parent) { LocalPosition = new(at, 0) };
        group.Area(new(310, 250));
        var size = s_sizes[System.Math.Min(count, s_sizes.Length) - 1];
        var places = Arrange.Rows(count, count > 2 ? 2 : 1, s_apart * size);
        var tag = new Node("tag", group) { LocalPosition = new(0, -150, 0) };
        tag.Picture(s_tag, default, TagSize, order + 1);
        tag.Words($"{count}", new(0, 1), 60, Colors.Ink, order + 2);
        return group.Add<BugSlot>(own =>
        {
            (own.kind, own.countRoot) = (kind, tag);
            own.bugs = [.. places.Select(place => Bug.Add(group, kind, place, size, order))];
            own.CameHome += own.Spread;
        });
    }

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        base.OnBeginDragContents(pointer);
        countRoot.ScaleTo(0, TagSeconds);
        foreach (var bug in bugs)
            bug.GoTo(new(Game.Random.Range(-HuddleReach, HuddleReach), Game.Random.Range(-HuddleReach, HuddleReach)));
    }

    private void Spread()
    {
        countRoot.ScaleTo(1, TagSeconds);
        foreach (var bug in bugs)
            bug.Stroll();
    }
}
