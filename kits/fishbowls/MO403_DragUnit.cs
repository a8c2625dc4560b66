namespace Tovana.Modules.Fishbowls;

/// <summary>A bag with fish that the child tips into the bowl.</summary>
public sealed class MO403_DragUnit : LoosePiece
{
    private const float FishWidth = 108, FishApart = 66, TagSize = 78, TagSeconds = 0.2f;

    /// <summary>What a bag leaves on the table.</summary>
    private static readonly Picture s_puddle = Picture.Draw("place of a fish bag", 220, 44, static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(216, 40))), Colors.Ink.WithAlpha(0.18f)));

    private static readonly Picture s_tag = Picture.Draw("fish tag", 100, 100, static p =>
    {
        p.Fill(Shape.Circle(48), Color.Rgb(0xF26B5E));
        p.Fill(Shape.Circle(39), Color.White);
    });

    public int countIndex, orderIndex;

    /// <summary>Where it stands, as long as its fish aren't in the bowl.</summary>
    public Node puddle = null!;

    protected override float SecondsHome => 0.2f;

    /// <param name="kind">The name of the fish among the animals.</param>
    public static MO403_DragUnit Add(Node parent, string kind, int count, int index, Vector2 at, int order)
    {
        var puddle = parent.Picture(s_puddle, at - new Vector2(0, 148), order: order - 1).Node;
        var bag = new Node($"bag {index + 1}", parent) { LocalPosition = new(at, 0) };
        bag.Picture(FishGlass.Bag(Depth.Back), default, FishGlass.BagHeight, order);
        var data = Animals.Get(kind);
        for (var i = 0; i < count; i++)
            bag.Figure(data, new(i % 2 * 24 - 12, -78 + ((i - ((count - 1) / 2f)) * FishApart)), FishWidth / data.Bounds.Width, order + 1);
        bag.Picture(FishGlass.Bag(Depth.Front), default, FishGlass.BagHeight, order + 2);
        var tag = new Node("tag", bag) { LocalPosition = new(0, 92, 0) };
        tag.Picture(s_tag, default, TagSize, order + 3);
        tag.Words($"{count}", new(0, 1), 56, Colors.Ink, order + 4);
        bag.Area(new(220, 300));
        return bag.Add<MO403_DragUnit>(own =>
        {
            (own.countIndex, own.orderIndex, own.puddle) = (count, index, puddle);
            // In the hand one sees the fish, and no number.
            own.OnBeginDragEvent += (_, _) => tag.ScaleTo(0, TagSeconds);
            own.CameHome += () => tag.ScaleTo(1, TagSeconds);
        });
    }
}
