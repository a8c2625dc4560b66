namespace Tovana.Modules.Cutting;

/// <summary>A dashed line over a thing, and the tool that the child takes along it. Whoever lets go too soon begins anew.</summary>
public sealed class CutLine : Component
{
    private const float DashLength = 30, DashWidth = 10, SlitWidth = 16, TipSize = 110, BackSeconds = 0.3f, CutSeconds = 0.7f, FadeSeconds = 0.25f;

    /// <summary>So much of a line may be missing at its end.</summary>
    private const float Missing = 0.1f;

    /// <summary>A finger farther beside the line cuts no more: it is on its way to a corner.</summary>
    private const float Astray = 130;

    private readonly RisingNotes _notes = new(RisingNotes.Scale);
    private TraceInput _way = null!;
    private Node _dashes = null!;
    private LineRenderer _slit = null!;
    private (Vector2 From, Vector2 To) _line;
    private Tween? _back;

    /// <summary>The child has cut to the end of the line.</summary>
    public event Action? Done;

    /// <summary>The child has let go of the tool on the way.</summary>
    public event Action? Missed;

    public bool IsDone => _way.IsFinished;

    public bool IsHeld => _way.IsHeld;

    /// <summary>The way of the tool, for a hand that shows it.</summary>
    public IReadOnlyList<Vector3> Way => _way.GeometryContainer.Rest(0);

    internal static CutLine Add(Node parent, (Vector2 From, Vector2 To) line, Picture tool, float size, Color inside, int order)
    {
        var cut = new Node("line to cut", parent).Add<CutLine>();
        cut._line = line;
        cut._dashes = Dashes(cut.Node, line, order);
        cut._slit = new Node("slit", cut.Node).Add<LineRenderer>(slit =>
        {
            (slit.StartWidth, slit.EndWidth, slit.Color) = (SlitWidth, SlitWidth, inside.Darker(0.45f));
            (slit.FollowsNode, slit.Enabled, slit.SortingLayer, slit.SortingOrder) = (true, false, SortingLayers.Object, order + 1);
        });
        // The finger holds the grip, and the edge goes ahead of it.
        var ahead = CutTools.Ahead * size;
        var grip = Vector2.Normalize(line.From - line.To) * ahead;
        var way = cut._way = cut.Node.Rail(line.From + grip, Route.Straight(new Vector3(line.To + grip, 0)), tool, tool.Size.Y * size, order + 10);
        // Many take it by its tip, where the line begins.
        way.TracePainter.BrushObject.Area(new(ahead + TipSize, TipSize), new(ahead / 2, 0));
        way.TracePainter.handSparkles!.Node.LocalPosition = new(ahead, 0, 0);
        way.TracePainter.handSparkles!.Settings = Particles.Sparkle with { Colors = [inside, inside.Darker(0.15f)], Looks = Particles.Burst.Also[0].Looks, Size = (10, 24) };
        (way.reach, way.endSlack) = (Astray, Missing * Vector2.Distance(line.From, line.To));
        way.OnGeometryStart += () => cut._back?.Kill();
        way.OnProgress += cut.Cut;
        way.OnGeometryCancel += cut.GoBack;
        way.OnAllGeometryFinish += cut.Finish;
        return cut;
    }

    /// <summary>The tool cuts to the end by itself. Meanwhile nobody can take another one.</summary>
    internal void CutAlone()
    {
        var gate = Interact.Above(Node);
        gate?.AddInteractionCount();
        _back?.Kill();
        Tween.Between(_way.Progress, 1, CutSeconds, progress =>
        {
            _way.Progress = progress;
            Cut(progress);
            _notes.Play(progress);
        }).On(this).OnComplete(() =>
        {
            gate?.RemoveInteractionCount();
            Finish();
        });
    }

    private void Cut(float progress)
    {
        _slit.Enabled = progress > 0 && !IsDone;
        _slit.SetPoints(new Vector3(_line.From, 0), new Vector3(Vector2.Lerp(_line.From, _line.To, progress), 0));
        // At the end nobody holds it any more, and the last note is heard.
        if (_way.IsHeld || IsDone)
            _notes.Play(progress);
    }

    private void GoBack()
    {
        if (IsDone)
            return;
        _notes.Reset();
        _back = Tween.Between(_way.Progress, 0, BackSeconds, progress =>
        {
            _way.Progress = progress;
            Cut(progress);
        }).On(this);
        Missed?.Invoke();
    }

    private void Finish()
    {
        _dashes.IsSwitchedOn = _slit.Enabled = false;
        _way.Node.ExFadeActive(false, FadeSeconds);
        Done?.Invoke();
    }

    private static Node Dashes(Node parent, (Vector2 From, Vector2 To) line, int order)
    {
        var (middle, length) = ((line.From + line.To) / 2, Vector2.Distance(line.From, line.To));
        var count = (int)(length / DashLength / 1.8f);
        var picture = Picture.Draw($"dashes {length}", length + 20, DashWidth * 4, p =>
        {
            for (var i = 0; i < count; i++)
            {
                var dash = Craft.Box((i + 0.5f - (count / 2f)) * length / count, 0, DashLength, DashWidth, DashWidth / 2);
                p.Stroke(dash, Colors.Ink.WithAlpha(0.55f), 8);
                p.Fill(dash, Color.White);
            }
        });
        var dashes = parent.Picture(picture, middle, order: order).Node;
        dashes.LocalAngles = new(0, 0, float.RadiansToDegrees(MathF.Atan2(line.To.Y - line.From.Y, line.To.X - line.From.X)));
        return dashes;
    }
}
