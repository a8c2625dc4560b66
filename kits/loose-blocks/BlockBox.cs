namespace Tovana.Modules.LooseBlocks;

/// <summary>A box with room for some blocks, in rows of five. It comes up from below, and goes away with what lies in it.</summary>
public sealed class BlockBox : Component
{
    private const int InRow = 5;
    private const float RiseSeconds = 1, LeaveSeconds = 2, Below = -900, Edge = 34, Reach = 50;

    private Vector3 _place;

    /// <summary>Takes the loose blocks, until it is full.</summary>
    public DropPlace Place { get; private set; } = null!;

    /// <summary>From edge to edge.</summary>
    public Vector2 Size { get; private set; }

    /// <summary>How far it goes when it leaves: to the right, or, less than 0, to the left.</summary>
    public float Away { get; set; } = 1500;

    /// <param name="size">That of a block.</param>
    public static BlockBox Add(Node parent, int room, Vector2 at, float size, Color color, int order = 6)
    {
        var rows = (room + InRow - 1) / InRow;
        var inside = new Vector2(Math.Min(room, InRow), rows) * size;
        var node = new Node("box", parent) { LocalPosition = new(at.X, Below, 0) };
        node.Picture(Body(inside, color), Vector2.Zero, inside.Y + (4 * Edge), order);
        var spots = Spots(room, rows, size);
        foreach (var spot in spots)
            node.Picture(Things.Slot(100, 100, 24), spot, size * 0.94f, order + 1);
        node.Area(inside + new Vector2(2 * (Edge + Reach)));
        var box = node.Add<BlockBox>();
        (box._place, box.Size) = (new(at, 0), inside + new Vector2(2 * Edge));
        box.Place = node.Add<DropPlace>(place => (place.Room, place.Spot) = (room, i => spots[i]));
        return box;
    }

    public Task Rise(float seconds = RiseSeconds) => Node.MoveLocalTo(_place, seconds).Ease(Ease.OutBack).Finished(Lifetime.Token);

    /// <summary>Keeps a block that the child has put into it.</summary>
    public void Keep(Node block) => block.SetParent(Node);

    /// <summary>Goes away with a friend, who comes back without it. Ends when it is out of sight.</summary>
    public async Task Leave(SkeletonRenderer friend)
    {
        Node.MoveBy(new(Away, 0), LeaveSeconds).Ease(Ease.Linear);
        await friend.GoBy(Away, Gait.Walk, Lifetime.Token, LeaveSeconds);
        friend.GoBy(-Away, Gait.Walk, Lifetime.Token, LeaveSeconds).Forget();
    }

    private static Vector2[] Spots(int room, int rows, float size) =>
        [.. Enumerable.Range(0, room).Select(i => new Vector2((i % InRow) - ((Math.Min(room, InRow) - 1) / 2f), ((rows - 1) / 2f) - (i / InRow)) * size)];

    private static Picture Body(Vector2 inside, Color color) => Picture.Draw($"box for blocks {inside} {color}", inside.X + (4 * Edge), inside.Y + (4 * Edge), p =>
    {
        var body = Craft.Box(0, 0, inside.X + (2 * Edge), inside.Y + (2 * Edge), 30);
        p.Lift(body, 12);
        p.Solid(body, color, 16);
        p.Fill(Craft.Box(0, 0, inside.X + 16, inside.Y + 16, 18), color.Darker(0.24f));
        p.Fill(Craft.Box(0, -6, inside.X + 16, inside.Y + 4, 16), Color.Lerp(color, Color.White, 0.72f));
    });
}
