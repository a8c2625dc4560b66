namespace Tovana.Contents.Exp;

/// <summary>The little robot that tidies up space, with a tool that the child has chosen for it.</summary>
public sealed class Cleaner : Component
{
    private const float FlickerSeconds = 0.1f;
    private const int ArmOrder = 3, BodyOrder = 4, ToolOrder = 6;

    private Func<SpaceTool> _kind = null!;
    private Node _frame = null!, _flame = null!;
    private int _order;

    /// <summary>Its body, which shows what it feels; all parts hang on it.</summary>
    public SkeletonRenderer Figure { get; private set; } = null!;

    public CatchingTool Tool { get; private set; } = null!;

    /// <param name="at">The middle of its body.</param>
    /// <param name="kind">It is asked when the cleaner is first seen: until then the child may choose.</param>
    public static Cleaner Add(Node parent, Vector2 at, Func<SpaceTool> kind, float size, int order)
    {
        var node = new Node("space cleaner", parent) { LocalPosition = new(at, 0), LocalScale = new(size, size, 1) };
        return node.Add<Cleaner>(cleaner =>
        {
            (cleaner._kind, cleaner._order) = (kind, order);
            var figure = cleaner.Figure = node.Figure(Rigs.Prop(CleanerParts.Body, CleanerParts.Height), new(0, -CleanerParts.Height / 2), order: order + BodyOrder);
            var frame = cleaner._frame = new Node("parts", figure.Bone("body")) { LocalPosition = new(0, CleanerParts.Height / 2, 0) };
            cleaner._flame = frame.Picture(CleanerParts.Flame, CleanerParts.EngineAt - new Vector2(82, 0), order: order).Node;
            foreach (var (i, (look, place)) in new[] { (CleanerParts.Wings, CleanerParts.WingsAt), (CleanerParts.Engine, CleanerParts.EngineAt) }.Index())
                frame.Picture(look, place, order: order + 1 + i);
        });
    }

    /// <summary>Its engine burns, or rests.</summary>
    public void Burn(bool isBurning) => _flame.IsSwitchedOn = isBurning;

    protected override void OnCreate()
    {
        _frame.Picture(CleanerParts.ArmFor(_kind()), CleanerParts.ArmAt, order: _order + ArmOrder);
        Tool = CatchingTool.Add(_frame, _kind(), CleanerParts.ToolAt, 1, _order + ToolOrder);
    }

    protected override void OnStart() => _flame.ScaleTo(new Vector3(0.8f, 0.9f, 1), FlickerSeconds).Ease(Ease.InOutSine).BackAndForth();
}
