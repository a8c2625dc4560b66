namespace Tovana.Engine;

/// <summary>Gives a painter back its place, and all that shows of it, as they were.</summary>
internal readonly struct SavedCanvas : IDisposable
{
    private readonly Painter _painter;
    private readonly int _saves;
    private readonly ulong _surroundings;

    public SavedCanvas(Painter painter)
    {
        _painter = painter;
        _saves = painter.Canvas.Save();
        _surroundings = painter.Tracer?.Surroundings ?? 0;
    }

    public void Dispose()
    {
        _painter.Canvas.RestoreToCount(_saves);
        _painter.Tracer?.Surroundings = _surroundings;
    }
}
