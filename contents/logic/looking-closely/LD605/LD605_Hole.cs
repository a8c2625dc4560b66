namespace Tovana.Contents.Logic.LD605;

/// <summary>A hole in the ground with a mole in it, which holds a balloon.</summary>
internal static class LD605_Hole
{
    private const float Depth = 560, Feet = -70, MaskWidth = 880, MaskHeight = 760, BlowSeconds = 0.2f;
    private const int Back = 0, Inside = 1;

    private static readonly Rect s_opening = new(-130, -34, 260, 68);

    private static readonly Picture s_mask = Picture.Draw("what is seen above a hole", MaskWidth, MaskHeight * 2, static p =>
    {
        p.Fill(Shape.Box(new(-MaskWidth / 2, 0, MaskWidth, MaskHeight)), Color.White);
        p.Fill(Shape.Ellipse(s_opening), Color.White);
    });

    /// <param name="parent">The stage.</param>
    /// <param name="at">The middle of the opening.</param>
    /// <param name="size">1 is a mole as large as all friends.</param>
    /// <param name="soil">What was dug out.</param>
    /// <param name="balloon">The shape of the balloon that the mole holds.</param>
    /// <param name="order">Above the ground.</param>
    public static PopUp Add(Node parent, Vector2 at, float size, Color soil, Picture balloon, int order)
    {
        var hole = new Node("hole", parent) { LocalPosition = new(at, 0), LocalScale = new(size) };
        hole.Add<SortingGroup>(group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, order));
        var heap = Heap(soil);
        hole.Picture(heap, Vector2.Zero, order: Back);
        new Node("what is seen", hole).Add<SpriteMask>(static mask => mask.Sprite = new Sprite(s_mask));
        var mole = hole.Figure(Guests.Get("mole"), new(0, Feet), order: Inside);
        mole.Masking = Masking.Inside;
        var held = LD605_Balloon.InHand(balloon);
        mole.Hold(held, held.Size.Y);
        mole.Node.Area(new(415, 340), new(77, 240));
        var popUp = PopUp.Add(mole, Depth);
        Blow(mole, 0, 0);
        popUp.Rises += () => Blow(mole, 1, BlowSeconds);
        popUp.Ducks += () => Blow(mole, 0, BlowSeconds);
        return popUp;
    }

    /// <summary>The ground trembles below a mole that dances.</summary>
    public static void Tremble(Node mole) => mole.Parent!.Children[0].Pulse(new Vector2(1.04f, 1.12f), 0.45f, 3);

    /// <summary>The balloon grows as the mole comes, and is gone before it ducks.</summary>
    private static void Blow(SkeletonRenderer mole, float size, float seconds)
    {
        var hand = mole.Skeleton.FindSlot("held")!;
        Tween.Value(() => hand.Attachment!.Place.ScaleX, size => hand.Attachment = hand.Attachment! with { Place = new(0, 0, 0, size, size) }, size, seconds).On(mole).Ease(Ease.InOutQuad);
    }

    private static Picture Heap(Color soil) => Picture.Draw($"hole in the ground {soil}", 400, 150, p =>
    {
        p.Solid(Shape.Ellipse(new(-190, -62, 380, 122)), soil, 12);
        foreach (var (x, y, size) in new[] { (-150f, -26f, 20f), (-96, -48, 17), (140, -34, 22), (70, -52, 15), (160, 14, 16), (-168, 14, 15) })
            p.Fill(Shape.Circle(new(x, y), size), soil.Lighter(0.14f));
        p.Fill(Shape.Ellipse(s_opening), soil.Darker(0.62f));
    });
}
