namespace Tovana.Modules.Printing;

/// <summary>
/// The working part of a printer, a paver or a painting machine: it moves along over things and sprays on them from above, and what it passes
/// fills from side to side. For each kind of work it has a tool of its own.
/// </summary>
public sealed class PrintingHead : Component
{
    /// <summary>How far its tools reach down from its middle.</summary>
    public const float Reach = 118;

    private const float ToolHeight = 92, ToolDown = -74, ToolUp = -6, ChangeSeconds = 0.2f, SprayHeight = 100;

    private static readonly Picture s_lamp = Picture.Draw("lamp", 44, 44, static p =>
    {
        p.Fill(Shape.Circle(20), Color.White);
        p.Fill(Shape.Circle(new(-6, 7), 5), Color.White);
    });

    private readonly Dictionary<Enum, Node> _tools = [];
    private SpriteRenderer _spray = null!, _lamp = null!;

    /// <summary>The tool that is out.</summary>
    private Enum? _tool;

    /// <param name="tools">For each kind of work what comes out of the head.</param>
    public static PrintingHead Add(Node parent, Vector2 at, int order, Color color, params IReadOnlyList<(Enum Kind, Picture Look)> tools)
    {
        var node = new Node("printing head", parent) { LocalPosition = new(at, 0) };
        node.Add<SortingGroup>(group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, order));
        return node.Add<PrintingHead>(head =>
        {
            head._spray = node.Picture(Things.PrinterSpray(), default, SprayHeight);
            head._spray.Node.IsSwitchedOn = false;
            foreach (var (kind, look) in tools)
            {
                head._tools[kind] = node.Picture(look, new(0, ToolUp), ToolHeight, order: 1).Node;
                head._tools[kind].IsSwitchedOn = false;
            }
            node.Picture(Things.PrinterCarriage(color), default, order: 2);
            head._lamp = node.Picture(s_lamp, new(46, -6), order: 3);
            head._lamp.Color = Colors.Green;
        });
    }

    /// <summary>Another tool comes out.</summary>
    /// <param name="tool">The work that it does.</param>
    /// <param name="token">Stops it.</param>
    /// <param name="soundKey">Heard when the last tool goes in, and when the new one comes out.</param>
    public async Task Change(Enum tool, CancellationToken token, string soundKey = "")
    {
        if (tool.Equals(_tool))
            return;
        await PutAway(token, soundKey);
        _tool = tool;
        SoundLoader.PlaySfxFromKey(soundKey);
        _tools[tool].IsSwitchedOn = true;
        await _tools[tool].MoveLocalYTo(ToolDown, ChangeSeconds).Ease(Ease.OutBack).Finished(token);
    }

    /// <summary>The tool goes in again.</summary>
    public async Task PutAway(CancellationToken token, string soundKey = "")
    {
        if (_tool is not { } last)
            return;
        SoundLoader.PlaySfxFromKey(soundKey);
        await _tools[last].MoveLocalYTo(ToolUp, ChangeSeconds).Finished(token);
        _tools[last].IsSwitchedOn = false;
        _tool = null;
    }

    /// <summary>Sprays on something from its left side to its right one, and comes back to where it was.</summary>
    /// <param name="area">Where, in the world.</param>
    /// <param name="coat">What appears there; without it all falls down.</param>
    /// <param name="back">The seconds of the way back, if it sprays there, too. Else that is a quick one.</param>
    public async Task Spray(Rect area, SideFill? coat, Color color, float seconds, CancellationToken token, float? back = null)
    {
        var home = Node.Position.X;
        if (MathF.Abs(home - area.Left) > 1)
            await Node.MoveXTo(area.Left, seconds * 0.2f).Finished(token);
        var tip = -Reach + 8;
        var fall = ((Node.Position.Y - area.Bottom) / Node.Scale.Y) + tip;
        _spray.Color = color;
        (_spray.Node.LocalScale, _spray.Node.LocalPosition) = (new(1, fall / SprayHeight, 1), new(0, tip - (fall / 2), 0));
        _spray.Node.IsSwitchedOn = true;
        try
        {
            await Tween.Between(0, 1, seconds * 0.55f, share =>
            {
                Node.Position = Node.Position with { X = area.Left + (area.Width * share) };
                if (coat is not null)
                    coat.Share = share;
            }).On(Node).Ease(Ease.Linear).Finished(token);
            if (back is { } slowly)
                await Node.MoveXTo(home, slowly).Ease(Ease.Linear).Finished(token);
        }
        finally
        {
            _spray.Node.IsSwitchedOn = false;
        }
        if (back is null)
            await Node.MoveXTo(home, seconds * 0.25f).Finished(token);
    }

    /// <summary>Its lamp flashes red: something is wrong.</summary>
    public async Task Alert(float seconds, CancellationToken token)
    {
        await _lamp.ColorTo(Colors.Red, seconds / 4).BackAndForth(4).Finished(token);
        _lamp.Color = Colors.Green;
    }
}
