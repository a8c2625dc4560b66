namespace Tovana.Contents.Exp.E1063;

/// <summary>
/// A box for one kind of rubbish, whose front shows what belongs there. Four pieces stand in it in a row; then that moves on, and makes room for a last one.
/// </summary>
public sealed class SortingBox : Component
{
    public const int Room = 5;

    private const int Seen = 4;
    private const float Apart = 104, Deep = 100, SlideAfter = 1, SlideSeconds = 0.5f, Width = 450, Height = 170, PopSeconds = 0.95f, LeaveSeconds = 0.8f;
    private const int BackOrder = 20, FrontOrder = 70;

    private static readonly Vector2 s_at = new(250, -90), s_away = new(1500, 0);

    public eTrashType Kind { get; private set; }
    public DropPlace Place { get; private set; } = null!;

    /// <summary>The task; what is said after the first and the third piece, and when it is full.</summary>
    public string Question { get; private set; } = "";
    public (string First, string Third) Remarks { get; private set; }
    public string Full { get; private set; } = "";

    internal static SortingBox Add(Node stage, eTrashType kind, Color color, string question, (string First, string Third) remarks, string full)
    {
        var node = new Node($"box for {kind}", stage) { LocalPosition = new(s_at, 0), IsSwitchedOn = false };
        node.Picture(Picture.Draw($"back of a box {color}", Width, 120, p => p.Fill(Craft.Box(0, 0, Width - 20, 116, 18), color.Darker(0.4f))), new(0, 86), order: BackOrder);
        node.Picture(Front(kind, color), default, order: FrontOrder);
        node.Area(new(Width, 330), new(0, 60));
        return node.Add<SortingBox>(box =>
        {
            (box.Kind, box.Question, box.Remarks, box.Full) = (kind, question, remarks, full);
            box.Place = node.Add<DropPlace>(static place => (place.Room, place.Spot) = (Room, SpotOf));
            Node[] empty = [.. Enumerable.Range(0, Room).Select(i => node.Picture(s_empty, SpotOf(i) with { Y = 112 }, order: BackOrder + 1).Node)];
            box.Place.Changed += () =>
            {
                foreach (var (i, spot) in empty.Index())
                    spot.IsSwitchedOn = i >= box.Place.Pieces.Count;
                if (box.Place.Pieces.Count == Seen)
                    box.MakeRoom().Forget();
            };
        });
    }

    public void Come()
    {
        Node.IsSwitchedOn = true;
        Node.PopUp(PopSeconds);
    }

    /// <summary>Is taken away with all that is in it.</summary>
    public async Task Leave(CancellationToken token)
    {
        foreach (var piece in Place.Pieces)
            piece.Node.SetParent(Node);
        await Node.MoveBy(s_away, LeaveSeconds).Ease(Ease.InQuad).Finished(token);
        Node.IsSwitchedOn = false;
    }

    /// <summary>The first piece sinks into the box, and the others move up. Whoever is fast needn't wait for that.</summary>
    private async Task MakeRoom()
    {
        var soon = Game.Clock.Time + SlideAfter;
        await Wait.Until(() => Game.Clock.Time >= soon || Place.Pieces.Count > Seen, Lifetime.Token);
        foreach (var (i, piece) in Place.Pieces.Take(Seen).Index())
            piece.Node.MoveBy(i == 0 ? new(0, -Deep) : new(-Apart, 0), SlideSeconds);
    }

    private static Vector2 SpotOf(int i) => new((Math.Min(i, Seen - 1) - ((Seen - 1) / 2f)) * Apart, 92);

    /// <summary>Shows where something is still missing.</summary>
    private static readonly Picture s_empty = Picture.Draw("empty place in a box", 40, 40, static p => p.Fill(Shape.Circle(default, 17), Color.White.WithAlpha(0.55f)));

    private static Picture Front(eTrashType kind, Color color) => Picture.Draw($"front of a box for {kind}", Width, Height, p =>
    {
        p.Solid(Craft.Box(0, 0, Width - 6, Height - 6, 20), color, 14);
        p.Fill(Craft.Box(0, 0, 300, 126, 24), Color.White);
        foreach (var (i, look) in RidingThings.Looks(kind).Take(3).Index())
            p.Draw(look, Rect.Around(new((i - 1) * 88, 0), look.Size * 106 / look.Size.Y));
    });
}
