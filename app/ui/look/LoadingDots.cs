namespace Tovana.Common.Script.Manager.Look;

/// <summary>A row of dots that swell one after the other: something is on its way.</summary>
public sealed class LoadingDots : Component
{
    private const int Count = 3;
    private const float Size = 34, Apart = 78, Swollen = 1.5f, SwellSeconds = 0.2f;

    private Sequence? _pulse;

    /// <summary>Puts a row into the middle of its parent; it moves while it is switched on.</summary>
    public static LoadingDots Create(Component parent, Color color)
    {
        var row = parent.Box("ProgressItems");
        for (var i = 0; i < Count; i++)
        {
            var dot = row.Panel(color, Size / 2, $"ProgressItem{i + 1}").Place(new(0.5f), new((i - ((Count - 1) / 2f)) * Apart, 0), new(Size));
            (dot.HasShadow, dot.IsTarget) = (true, false);
        }
        return row.Node.Add<LoadingDots>();
    }

    protected override void OnEnable()
    {
        _pulse = new Sequence(Node);
        foreach (var dot in Node.Children)
            _pulse.Then(dot.ScaleTo(Swollen, SwellSeconds)).Then(dot.ScaleTo(1, SwellSeconds));
        _pulse.Repeat().Unscaled();
    }

    protected override void OnDisable()
    {
        _pulse?.Kill();
        foreach (var dot in Node.Children)
            dot.LocalScale = Vector3.One;
    }
}
