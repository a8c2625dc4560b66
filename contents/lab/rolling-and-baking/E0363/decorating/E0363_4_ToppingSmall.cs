namespace Tovana.Contents.Exp.E0363;

/// <summary>Sprinkles: they fall where the finger goes, and the eraser takes them away.</summary>
public sealed class E0363_4_ToppingSmall : E0363_4_Topping
{
    private const float Step = 26;

    public PaintSurface surface = null!;
    public PlavoPaintPalette palette = null!;
    public Sprinkles sprinkles = null!;

    private Vector3? _last;

    public override bool IsUsed => sprinkles.Count > 0;

    protected override void OnCreate()
    {
        surface.Painted += Follow;
        surface.IsPainting.Subscribe(_ => _last = null).AddTo(this);
    }

    /// <summary>A quick finger is told of only now and then: sprinkles fall on all of its way.</summary>
    private void Follow(Vector3 finger)
    {
        var start = _last ?? finger;
        var steps = (int)MathF.Max(1, Vector3.Distance(start, finger) / Step);
        for (var i = 1; i <= steps; i++)
        {
            var place = Vector3.Lerp(start, finger, (float)i / steps);
            if (palette.SelectedPaintTool is SprinkleTool tool)
                sprinkles.Strew(place, tool.looks);
            else
                sprinkles.Wipe(place);
        }
        _last = finger;
    }
}
