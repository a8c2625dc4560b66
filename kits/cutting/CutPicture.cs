namespace Tovana.Modules.Cutting;

/// <summary>A thing that the child cuts along dashed lines, in any order. With each cut it opens a little, and at last all parts move apart.</summary>
public sealed class CutPicture : Component
{
    private const float Gap = 9, OpenSeconds = 0.18f;

    private readonly List<(Node Node, Vector2 Middle)> _parts = [];
    private Cuttable _thing = null!;
    private CutPlan _plan = null!;

    /// <summary>All lines are cut.</summary>
    public event Action? Parted;

    /// <summary>One line is cut.</summary>
    public event Action? Cut;

    /// <summary>The child has let go of the tool too soon.</summary>
    public event Action? Missed;

    /// <summary>The parts, in the order of the plan. Each can be carried away.</summary>
    public IReadOnlyList<Node> Parts => [.. _parts.Select(static part => part.Node)];

    public IReadOnlyList<CutLine> Lines { get; private set; } = [];

    /// <summary>All of the thing, for whoever touches it and not a tool. It is gone when all lines are cut.</summary>
    public Node Surface { get; private set; } = null!;

    public bool IsParted => Lines.All(static line => line.IsDone);

    /// <param name="tool">One of <see cref="CutTools"/>; each line has its own.</param>
    public static CutPicture Add(Node parent, Cuttable thing, CutPlan plan, Vector2 at, Picture tool, float toolSize = 1, int order = 0)
    {
        var cut = new Node(thing.Picture.Name, parent) { LocalPosition = new(at, 0) }.Add<CutPicture>();
        (cut._thing, cut._plan) = (thing, plan);
        foreach (var cell in plan.Parts)
        {
            var (picture, middle) = thing.Part(cell, []);
            cut._parts.Add((cut.Node.Picture(picture, middle, order: order).Node, middle));
        }
        cut.Surface = new Node("surface", cut.Node);
        cut.Surface.Area(thing.Outline.Bounds.Size);
        cut.Lines = [.. plan.Lines.Select(line => CutLine.Add(cut.Node, line, tool, toolSize, thing.Inside, order + 1))];
        foreach (var line in cut.Lines)
        {
            line.Done += cut.Open;
            line.Missed += () => cut.Missed?.Invoke();
        }
        return cut;
    }

    /// <summary>The next tool cuts along its line by itself.</summary>
    public void CutNext() => Lines.FirstOrDefault(static line => !line.IsDone)?.CutAlone();

    /// <summary>Moves the parts away from the middle, to so many times their distance from it.</summary>
    public void Spread(float times, float seconds, float size = 1)
    {
        foreach (var (part, middle) in _parts)
        {
            part.MoveLocalTo(middle * times, seconds).Ease(Ease.OutBack);
            part.ScaleTo(size, seconds);
        }
    }

    private void Open()
    {
        int[] done = [.. Lines.Index().Where(static line => line.Item.IsDone).Select(static line => line.Index)];
        foreach (var (i, (part, middle)) in _parts.Index())
        {
            part.Get<SpriteRenderer>()!.Sprite = new Sprite(_thing.Part(_plan.Parts[i], done.Select(line => _plan.Lines[line])).Picture);
            if (_plan.GoesThrough)
                part.MoveLocalTo(middle + done.Aggregate(Vector2.Zero, (sum, line) => sum + (_plan.AcrossOf(line) * _plan.SideOf(line, middle) * Gap)), OpenSeconds).Ease(Ease.OutBack);
        }
        Cut?.Invoke();
        if (!IsParted)
            return;
        Surface.IsSwitchedOn = false;
        foreach (var (part, _) in _parts)
            part.Area(part.Get<SpriteRenderer>()!.LocalBounds.Size);
        Parted?.Invoke();
    }
}
