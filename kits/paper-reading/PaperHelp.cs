namespace Tovana.Modules.PaperReading;

/// <summary>
/// Shows how a number on a sheet can be read: written large, held before the camera, and then the red button. It lies over the camera's picture, and tells that
/// again and again until the child closes it.
/// </summary>
public sealed class PaperHelp : Component
{
    private const float StepsApart = 180, StepSize = 165, CloseSize = 100, OpenSeconds = 0.5f, RestSeconds = 2, Swollen = 1.2f;

    /// <summary>What is said of each step, and how long it is quiet then.</summary>
    private static readonly (string Advice, float Quiet)[] s_advice =
        [(PaperReader_SoundKey.HelpWrite, OpenSeconds), (PaperReader_SoundKey.HelpShow, 0), (PaperReader_SoundKey.HelpPress, RestSeconds)];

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

    /// <summary>Each step swells while it is told. Ends when the child closes it.</summary>
    /// <param name="told">Happens whenever all has been told.</param>
    public async Task Show(Action told, CancellationToken token)
    {
        (_isClosed, Node.IsSwitchedOn) = (false, true);
        Node.PopUp();
        await Stay(OpenSeconds, token);
        await Tell(PaperReader_SoundKey.ShowSheet, token);
        for (var step = 0; !_isClosed; step = (step + 1) % _steps.Count)
        {
            var (advice, quiet) = s_advice[step];
            await Tell(advice, token, _steps[step]);
            if (step == _steps.Count - 1 && !_isClosed)
                told();
            await Stay(quiet, token);
        }
        Node.IsSwitchedOn = false;
    }

    /// <summary>Whoever closes it knows enough: it falls silent, too.</summary>
    public void Close() => _isClosed = true;

    private async Task Tell(string line, CancellationToken token, Node? step = null)
    {
        if (_isClosed)
            return;
        var seconds = SoundLoader.PlayFromKey(line);
        step?.Pulse(Swollen, seconds);
        await Stay(seconds, token);
        if (_isClosed)
            SoundLoader.StopSaying(line);
    }

    private Task Stay(float seconds, CancellationToken token)
    {
        var until = Game.Clock.Time + seconds;
        return Wait.Until(() => _isClosed || Game.Clock.Time >= until, token);
    }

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
