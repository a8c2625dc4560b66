namespace Tovana.Contents.Exp.E1061;

/// <summary>A scratch on an animal. What helps stays on it.</summary>
public sealed class E1061_AnimalSlot : Component
{
    private const float Height = 34, CoverHeight = 48, Reach = 60, PopSeconds = 0.4f;

    private Node _cover = null!;

    public DropPlace SlotRT { get; private set; } = null!;

    /// <summary>Whether it still has to be treated, and the child has something for it.</summary>
    public bool IsSore { get; set; }

    /// <param name="body">The part of the animal that is sore.</param>
    /// <param name="cover">What lies on the scratch when it is treated.</param>
    internal static E1061_AnimalSlot Add(Node body, Vector2 at, Picture cover, int order)
    {
        var node = new Node("scratch", body) { LocalPosition = new(at, 0) };
        node.Picture(s_scratch, default, Height, order);
        node.Area(new(Reach));
        return node.Add<E1061_AnimalSlot>(slot =>
        {
            slot._cover = node.Picture(cover, default, CoverHeight, order + 1).Node;
            slot._cover.IsSwitchedOn = false;
            slot.SlotRT = node.Add<DropPlace>(place => place.Takes = _ => slot.IsSore);
        });
    }

    public void Cover()
    {
        _cover.IsSwitchedOn = true;
        _cover.PopUp(PopSeconds);
    }

    private static readonly Picture s_scratch = Picture.Draw("scratch", 100, 90, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(default, new(96, 84))), Color.Rgb(0xFFB3B3, 0.75f));
        foreach (var (x, length) in new[] { (-24f, 26f), (0, 34), (24, 24) })
            p.Stroke(Shape.Draw(o => o.Move(x + 8, length).Curve(x - 6, 0, x - 4, -length)), Color.Rgb(0xE0555F), 9);
    });
}
