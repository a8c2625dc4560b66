namespace Tovana.Modules.Fishbowls;

/// <summary>A bag with fish that the child tips into the bowl.</summary>
public sealed class MO403_DragUnit : LoosePiece
{
    private const float FishWidth = 108, FishApart = 66, TagSize = 78;

    private static readonly Picture s_tag = Picture.Draw("fish tag", 100, 100, static p =>
    {
        p.Fill(Shape.Circle(48), Color.Rgb(0xF26B5E));
        p.Fill(Shape.Circle(39), Color.White);
    });

    public int countIndex, orderIndex;

    /// <param name="kind">The name of the fish among the animals.</param>
    public static MO403_DragUnit Add(Node parent, string kind, int count, int index, Vector2 at, int order)
    {
        var bag = new Node($"bag {index + 1}", parent) { LocalPosition = new(at, 0) };
        bag.Picture(FishGlass.Bag(Depth.Back), default, FishGlass.BagHeight, order);
        var data = Animals.Get(kind);
        for (var i = 0; i < count; i++)
            bag.Figure(data, new(i % 2 * 24 - 12, -78 + ((i - ((count - 1) / 2f)) * FishApart)), FishWidth / data.Bounds.Width, order + 1);
        bag.Picture(FishGlass.Bag(Depth.Front), default, FishGlass.BagHeight, order + 2);
        bag.Picture(s_tag, new(0, 92), TagSize, order + 3);
        bag.Words($"{count}", new(0, 93), 56, Colors.Ink, order + 4);
        bag.Area(new(220, 300));
        return bag.Add<MO403_DragUnit>(own => (own.countIndex, own.orderIndex) = (count, index));
    }
}
