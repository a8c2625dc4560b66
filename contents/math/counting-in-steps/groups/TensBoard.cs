namespace Tovana.Contents.Math.Groups;

/// <summary>A large sheet on which many things come into lines of ten and a rest, and are read: "Ten, twenty, eight!"</summary>
public sealed class TensBoard : Component
{
    private const int Ten = 10, Order = 3000;
    private const float Step = 78, ThingSize = 71, LinesX = -62, LinesY = -60, FadeSeconds = 0.4f;

    private static readonly Color s_tens = Colors.Orange, s_ones = Colors.Blue;

    private readonly List<Node> _frames = [];
    private Node _sheet = null!;

    /// <param name="x">Where its middle is, so that it hides nobody who waits beside it.</param>
    public static TensBoard Add(Node stage, float x)
    {
        var board = new Node("tens and ones", stage) { LocalPosition = new(x, 0, 0) };
        var picture = Things.Board(960, 620);
        var sheet = board.Picture(picture, new(0, -20), order: Order).Node;
        sheet.IsSwitchedOn = false;
        return board.Add<TensBoard>(own => own._sheet = sheet);
    }

    /// <summary>Lets things fly here, and reads their lines. Then the tens become one, beside their number.</summary>
    public async Task Read(IReadOnlyList<Node> things, CancellationToken token)
    {
        _sheet.ExFadeActive(true, FadeSeconds);
        foreach (var renderer in things.SelectMany(static thing => thing.FindAll<SpriteRenderer>()))
        {
            renderer.SortingOrder = Order + 10;
            renderer.Node.ScaleTo(ThingSize / renderer.LocalBounds.Height, FadeSeconds);
        }
        SoundLoader.PlaySfxFromKey(Groups_SoundKey.mn411_tappingtoys_5);
        var lines = new Node("lines", Node) { LocalPosition = new(LinesX, LinesY, 0) }.Add<TensAndOnes>();
        await lines.LineUp(things, Step);
        foreach (var (i, ten) in lines.Tens.Index())
            await Show(ten, s_tens, (i + 1) * Ten, token);
        if (lines.Ones.Count > 0)
            await Show(lines.Ones, s_ones, lines.Ones.Count, token);
        await Wait.Seconds(0.5f, token);
        Merge(lines, things.Count);
    }

    /// <summary>Takes the sheet away. The things stay where they are.</summary>
    public void Close() => Node.ExFadeActive(false, FadeSeconds);

    private async Task Show(IReadOnlyList<Node> line, Color color, int number, CancellationToken token)
    {
        _frames.Add(Frame(line, color));
        foreach (var thing in line)
            thing.PunchPlace(new(0, 14), 0.4f, 1);
        await Wait.Seconds(MathF.Max(0.7f, SpokenNumber.Say(number)), token);
    }

    private void Merge(TensAndOnes lines, int count)
    {
        foreach (var frame in _frames)
            frame.Destroy();
        var tens = lines.Tens.SelectMany(static ten => ten).ToArray();
        Name(tens, s_tens);
        if (lines.Ones.Count > 0)
            Name(lines.Ones, s_ones);
        Node.Numeral(count, new(0, 222), 104, Colors.Purple, Order + 20).Node.Pulse(1.2f, 0.6f);
    }

    private void Name(IReadOnlyList<Node> things, Color color)
    {
        var frame = Frame(things, color);
        Node.Numeral(things.Count, new(LinesX + (Step * 5) + 82, frame.LocalPosition.Y), 76, color, Order + 20).Node.Pulse(1.2f, 0.6f);
    }

    /// <summary>Lies around things that belong together.</summary>
    private Node Frame(IReadOnlyList<Node> things, Color color)
    {
        var (first, last) = (things[0].Position, things[^1].Position);
        var right = things.Max(static thing => thing.Position.X);
        var middle = Node.ToLocal(new Vector3((first.X + right) / 2, (first.Y + last.Y) / 2, 0));
        var size = new Vector2(right - first.X, first.Y - last.Y) + new Vector2(Step - 4);
        var picture = Picture.Draw($"frame {size} {color}", size.X, size.Y, p =>
        {
            p.Fill(Shape.Box(Rect.Around(default, size), 24), color);
            p.Fill(Shape.Box(Rect.Around(default, size - new Vector2(12)), 18), Color.Lerp(color, Color.White, 0.8f));
        });
        return Node.Picture(picture, new(middle.X, middle.Y), size.Y, Order + 5).Node;
    }
}
