namespace Tovana.Modules.Common.Selk;

/// <summary>Makes cloth of what a child has painted, in four patterns, and an icon for each.</summary>
public class PatternTextureManager : IDisposable
{
    private const int IconSize = 242;

    private static readonly EPatternType[] s_types = [EPatternType.Center, EPatternType.Repeat, EPatternType.Smallrepeat, EPatternType.Rotate];

    private readonly Dictionary<EPatternType, (BitmapSurface Cloth, BitmapSurface Icon)> _patterns = [];
    private PaintSurface? _painting;

    /// <summary>Told when all patterns show the newest painting.</summary>
    public event Action? OnRefresh;

    public void Setup(PaintSurface painting)
    {
        _painting = painting;
        foreach (var type in s_types)
            _patterns[type] = (new(painting.Texture.Width, painting.Texture.Height), new(IconSize, IconSize));
    }

    /// <summary>Shows what is painted now, wherever the patterns and icons are seen.</summary>
    public void Refresh()
    {
        foreach (var (type, (cloth, icon)) in _patterns)
        {
            Print(cloth, CopiesOf(type));
            Print(icon, IconOf(type));
        }
        OnRefresh?.Invoke();
    }

    /// <summary>The icon of a pattern in this size; null for none. It shows the newest painting by itself.</summary>
    public Sprite? GetPatternSprite(EPatternType type, float height = IconSize) =>
        _patterns.TryGetValue(type, out var pattern) ? new Sprite(pattern.Icon.Texture) { PixelsPerUnit = IconSize / height } : null;

    /// <summary>The cloth with this pattern, as large as the painting; null for none.</summary>
    public Texture? GetPatternTexture(EPatternType type) => _patterns.TryGetValue(type, out var pattern) ? pattern.Cloth.Texture : null;

    public void Dispose()
    {
        foreach (var (cloth, icon) in _patterns.Values)
        {
            cloth.Dispose();
            icon.Dispose();
        }
        _patterns.Clear();
        GC.SuppressFinalize(this);
    }

    protected virtual IReadOnlyList<PatternCopy> CopiesOf(EPatternType type) => type switch
    {
        EPatternType.Repeat => PatternCopy.Grid(3),
        EPatternType.Smallrepeat => PatternCopy.Grid(6),
        EPatternType.Rotate => PatternCopy.Grid(6, turns: true),
        _ => PatternCopy.Grid(1),
    };

    /// <summary>An icon is small, so it has fewer copies.</summary>
    protected virtual IReadOnlyList<PatternCopy> IconOf(EPatternType type) => type switch
    {
        EPatternType.Repeat => [new(0, 0.25f, 0.5f), new(0.5f, 0.25f, 0.5f)],
        EPatternType.Smallrepeat => PatternCopy.Grid(2),
        EPatternType.Rotate => PatternCopy.Grid(2, turns: true),
        _ => PatternCopy.Grid(1),
    };

    private void Print(BitmapSurface cloth, IReadOnlyList<PatternCopy> copies)
    {
        var (size, painting) = (new Vector2(cloth.Width, cloth.Height), _painting!.Texture);
        var motif = new Vector2(painting.Width, painting.Height);
        cloth.Paint(painter =>
        {
            painter.Erase(Shape.Box(Rect.Around(Vector2.Zero, size)));
            foreach (var copy in copies)
            {
                // The whole painting has room in its place, also when it lies on its side.
                var (room, turned) = (size * copy.Size, copy.Turns % 2 == 0 ? motif : new(motif.Y, motif.X));
                var scale = MathF.Min(room.X / turned.X, room.Y / turned.Y);
                var middle = (new Vector2(copy.X, copy.Y) * size) + ((room - size) / 2);
                painter.At(Craft.Turned(middle.X, middle.Y, -90 * copy.Turns, scale), painter => painter.Draw(painting, new(0, 0, 1, 1), Rect.Around(Vector2.Zero, motif)));
            }
        });
    }
}
