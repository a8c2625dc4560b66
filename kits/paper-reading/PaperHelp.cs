namespace Tovana.Modules.PaperReading;

/// <summary>
/// Shows how a number on a sheet can be read: written large, held before the camera, and then the red button. It lies over the camera's picture while that is
/// told, or until the child closes it.
/// </summary>
public sealed class PaperHelp : Component
{
    private const float StepsApart = 180, StepSize = 165, CloseSize = 100, StepSeconds = 1.2f, Swollen = 1.2f;

    private readonly List<Node> _steps = [];
    private bool _isClosed;

    public Node CloseButton { get; private set; } = null!;

    public bool IsOpen => Node.IsSwitchedOn;

    /// <param name="parent">What the camera's picture hangs on.</param>
    /// <param name="at">The middle of that picture.</param>
    /// <param name="size">As large as it and its edge.</param>
    /// <param name="order">Above all that can be touched there.</param>
    public static PaperHelp Add(Node parent, Vector2 at, Vector2 size, int order)
    {
        var node = parent.Picture(Things.Card("", Colors.Yellow, size.X, size.Y), at, order: order).Node;
        node.IsSwitchedOn = false;
        return node.Add<PaperHelp>(own =>
        {
            own._steps.Add(node.Picture(s_written, new(-StepsApart, -20), StepSize, order + 1).Node);
            own._steps.Add(node.Picture(s_shown, new(0, -20), StepSize, order + 1).Node);
            own._steps.Add(node.Shutter(new(StepsApart, -20), StepSize * 0.8f, order + 1));
            own.CloseButton = node.Picture(Things.Button(Symbol.Close, Colors.Purple, CloseSize), (size / 2) - new Vector2(CloseSize / 2), order: order + 2).Node;
        });
    }

    /// <summary>Shows one step after the other while they are told.</summary>
    /// <param name="advice">The key of the line that tells them.</param>
    public async Task Show(string advice, CancellationToken token)
    {
        (_isClosed, Node.IsSwitchedOn) = (false, true);
        Node.PopUp();
        SoundLoader.PlayFromKey(advice);
        for (var step = 0; !_isClosed && (step < _steps.Count || SoundLoader.IsSaying(advice)); step++)
        {
            var until = Game.Clock.Time + StepSeconds;
            _steps[step % _steps.Count].Pulse(Swollen, StepSeconds);
            await Wait.Until(() => _isClosed || Game.Clock.Time >= until, token);
        }
        Node.IsSwitchedOn = false;
        if (SoundLoader.IsSaying(advice))
            SoundLoader.StopNarration();
    }

    /// <summary>Whoever closes it knows enough: it falls silent, too.</summary>
    public void Close() => _isClosed = true;

    private static Picture Sheet { get; } = Picture.Draw("sheet with a large number", 150, 190, static p =>
    {
        var sheet = Craft.Box(0, 0, 130, 170, 6);
        p.Lift(sheet);
        p.Fill(sheet, Color.White);
        // No question has this answer.
        p.Stroke(Shape.Ellipse(Rect.Around(default, new(66, 108))), Colors.Ink, 16);
    });

    private static readonly Picture s_written = Picture.Draw("writing on a sheet", 200, 200, static p =>
    {
        p.Draw(Sheet, Rect.Around(new(-20, 0), Sheet.Size));
        p.Draw(Pictures.Get("crayon"), Rect.Around(new(56, -36), new(96)));
    });

    private static readonly Picture s_shown = Picture.Draw("sheet before a computer", 200, 200, static p =>
    {
        p.Draw(Pictures.Get("laptop"), Rect.Around(new(0, 20), new(190)));
        p.Draw(Sheet, Rect.Around(new(0, 51), Sheet.Size * 0.45f));
    });
}
