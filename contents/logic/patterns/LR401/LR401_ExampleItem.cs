namespace Tovana.Contents.Logic.LR401;

/// <summary>A little cloud with a living shape on it, or with a free place. Its node is where feet are.</summary>
public sealed class LR401_ExampleItem : Component
{
    private const float CloudHeight = 96, CloudTop = 22, BobHeight = 9, BobSeconds = 1.3f;

    private static readonly Color s_white = Color.White, s_shade = Color.Rgb(0xCFE2F4);

    /// <summary>What floats: the cloud, and all that is on it.</summary>
    public Node Cloud { get; private set; } = null!;

    /// <summary>Who stands there, if anybody.</summary>
    public SkeletonRenderer? Character { get; private set; }

    /// <summary>Marks a free place.</summary>
    public Node? Mark { get; private set; }

    /// <param name="friend">Who stands there; nobody where the place is free.</param>
    public static LR401_ExampleItem Add(Node parent, ShapeFriend? friend, Vector2 feet, float size, int order)
    {
        var item = new Node(friend?.Name ?? "free cloud", parent) { LocalPosition = new(feet, 0) }.Add<LR401_ExampleItem>();
        item.Cloud = new Node("cloud", item.Node);
        item.Cloud.Picture(s_cloud, new(0, CloudTop - (CloudHeight / 2)), CloudHeight, order);
        if (friend is null)
        {
            item.Mark = item.Cloud.Picture(Things.Gap(130, 150), new(0, 88), 150, order + 1).Node;
            item.Mark.IsSwitchedOn = false;
            return item;
        }
        var data = friend.Make();
        item.Character = item.Cloud.Figure(data, default, size, order + 1);
        item.Character.Node.Name = $"{friend.Name} on a cloud";
        // Whoever touches the cloud means who stands on it.
        var (width, top, bottom) = (MathF.Max(data.Bounds.Width * size, 200), data.Bounds.Height * size, CloudTop - CloudHeight);
        item.Node.Area(new(width, top - bottom), new(0, (top + bottom) / 2));
        return item;
    }

    /// <summary>It floats up and down a little, each in its own time.</summary>
    protected override void OnStart() => Cloud.MoveLocalYTo(BobHeight, BobSeconds + (MathF.Abs(Node.LocalPosition.X) / 1500)).Ease(Ease.InOutSine).BackAndForth();

    private static readonly Picture s_cloud = Picture.Draw("little cloud", 210, CloudHeight, static p =>
    {
        var cloud = Shape.Circle(new(-58, -6), 34).Add(Shape.Circle(new(0, 4), 42)).Add(Shape.Circle(new(56, -4), 36)).Add(Craft.Box(0, -20, 186, 48, 24));
        p.Fill(cloud, s_shade);
        p.Within(cloud, p => p.Fill(cloud.Move(0, 12), s_white));
    });
}
