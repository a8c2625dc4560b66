/*
 * Draws a baking tray and two gloved arms, and gives out the tray's twelve places to what is laid
 * on it. The pictures are static and shared, while each instance has its own nodes and its own
 * shuffled queue of free places. The constructor makes the tray's node with the hands as its
 * child, so the hands follow the tray. Add takes places from the queue and never gives one back,
 * so all calls on one tray share the twelve.
 */
namespace Tovana.Contents.Coding.C0261;

/// <summary>A large baking tray with room for twelve things, and the hands in gloves that carry it.</summary>
internal sealed class Tray
{
    private const int Columns = 6, Rows = 2, Order = 15;
    private const float X = 0, Y = -305, ColumnsApart = 186, RowsApart = 158, ThingHeight = 150, Width = 1250, Height = 400, ArmLength = 2400;

    private static readonly Picture s_tray = Picture.Draw("large baking tray", Width, Height, static p =>
    {
        const float Half = (Width / 2) - 4;
        var (rim, metal) = (Color.Rgb(0x6F7A8C), Color.Rgb(0xA9B4C4));
        p.Fill(Shape.Rounded(36, new(34 - Half, 190), new(Half - 34, 190), new(Half, -196), new(-Half, -196)), rim);
        p.Fill(Shape.Rounded(30, new(48 - Half, 178), new(Half - 48, 178), new(Half - 18, -172), new(18 - Half, -172)), metal);
        p.Fill(Shape.Rounded(22, new(66 - Half, 162), new(Half - 66, 162), new(Half - 40, -158), new(40 - Half, -158)), metal.Lighter(0.25f));
        p.Fill(Shape.Rounded(14, new(84 - Half, 148), new(Half - 84, 148), new(Half - 62, -144), new(62 - Half, -144)), Color.Rgb(0xF6E7CC));
    });

    /// <summary>The right hand in a thick glove, with a white sleeve.</summary>
    private static readonly Picture s_arm = Picture.Draw("oven glove", 190, ArmLength, static p =>
    {
        const float Top = ArmLength / 2;
        p.Solid(Craft.Box(22, -130, 96, ArmLength - 260, 30), Color.White, 0);
        p.Fill(Craft.Box(56, -130, 22, ArmLength - 260, 10), Color.Rgb(0xE3E6EF));
        var glove = Color.Rgb(0xE8605A);
        p.Fill(Shape.Draw(static o => o.Move(-34, Top - 250).Line(-34, Top - 80).Curve(-34, Top - 6, 78, Top - 6, 78, Top - 80).Line(78, Top - 250).Close()), glove);
        p.Fill(Shape.Draw(static o => o.Move(-24, Top - 190).Curve(-90, Top - 160, -92, Top - 84, -62, Top - 82).Curve(-40, Top - 82, -36, Top - 120, -20, Top - 130).Close()), glove.Darker(0.08f));
        p.Fill(Craft.Box(22, Top - 250, 128, 44, 16), Color.White);
        foreach (var (x, y) in new[] { (0f, 70f), (44, 104), (4, 144), (46, 182) })
            p.Fill(Shape.Circle(new(x, Top - y), 9), Color.White.WithAlpha(0.7f));
    });

    /// <summary>
    /// The grid is centred on the tray: place 0 is at (-465, 79) and place 11 at (465, -79).
    /// Shuffled, so that even a few things lie in random places.
    /// </summary>
    private readonly Queue<Vector2> _free = new(Game.Current.Random.Shuffle(Enumerable.Range(0, Columns * Rows)
        .Select(static i => new Vector2(((i % Columns) - ((Columns - 1) / 2f)) * ColumnsApart, (((Rows - 1) / 2f) - (i / Columns)) * RowsApart))));

    public Tray(Node stage)
    {
        Node = new Node("tray", stage) { LocalPosition = new(X, Y, 0) };
        Node.Picture(s_tray, default, Height, Order);
        Hands = new Node("hands", Node);
        foreach (var side in new[] { -1, 1 })
        {
            // The picture shows a right hand, and a scale of -1 mirrors it for the left. Its upper
            // edge lies 70 above the tray's middle, 600 to either side.
            var arm = Hands.Picture(s_arm, new(side * Width * 0.48f, 70 - (ArmLength / 2)), ArmLength, Order + 10);
            arm.Node.LocalScale = new(side, 1, 1);
        }
    }

    public Node Node { get; }

    public Node Hands { get; }

    /// <summary>
    /// The list is filled before this returns, so each thing is made just once. Dequeue throws when
    /// no place is left.
    /// </summary>
    public IReadOnlyList<VisualTargetObject> Add(Picture look, int count) => [.. Enumerable.Range(0, count).Select(_ =>
    {
        var thing = Node.Picture(look, _free.Dequeue(), ThingHeight, Order + 2).Node;
        thing.Area(new(ColumnsApart - 16, RowsApart - 6));
        return thing.Add<VisualTargetObject>();
    })];
}
