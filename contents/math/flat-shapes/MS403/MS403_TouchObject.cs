namespace Tovana.Contents.Math.MS403;

/// <summary>A line on a sheet of paper, which lights up when it is found.</summary>
public sealed class MS403_TouchObject : Component
{
    private const float Width = 400, Height = 330, LineWidth = 26, Shadow = 40;

    private Node _fill = null!;
    private string _narration = "";

    /// <param name="stage">Holds it.</param>
    /// <param name="at">Its middle.</param>
    /// <param name="turn">How the sheet lies, in degrees.</param>
    /// <param name="line">From the middle of the sheet.</param>
    /// <param name="narration">The key of what is said of it then.</param>
    public static MS403_TouchObject Add(Node stage, Vector2 at, float turn, Shape line, Color color, string narration)
    {
        var node = new Node("line", stage) { LocalPosition = new(at, 0) };
        node.Area(new(Width, Height));
        Sheet(Colors.Cream, 10);
        var fill = Sheet(Color.Rgb(0xFFE27A), 11);
        fill.ExSetAlpha(0);
        BrightEdge.Add(node);
        node.Picture(Picture.Draw($"line {line.Bounds} {color}", Width, Height, p => p.Stroke(line, color, LineWidth)), default, Height, order: 12);
        return node.Add<MS403_TouchObject>(own => (own._fill, own._narration) = (fill, narration));

        Node Sheet(Color paper, int order)
        {
            var sheet = node.Picture(DrawSheet(paper), default, Height + Shadow, order).Node;
            sheet.LocalAngles = new(0, 0, turn);
            return sheet;
        }
    }

    /// <summary>Lights it up, and says what kind of line it is.</summary>
    public async Task Show(float seconds, CancellationToken token)
    {
        _fill.ExFadeTo(1, seconds);
        Node.Pulse(1.12f);
        await SoundLoader.Say(_narration, token);
    }

    private static Picture DrawSheet(Color paper) => Picture.Draw($"sheet for a line {paper}", Width + Shadow, Height + Shadow, p =>
    {
        var sheet = Craft.Box(0, 0, Width, Height, 18);
        p.Lift(sheet);
        p.Fill(sheet, paper);
    });
}
