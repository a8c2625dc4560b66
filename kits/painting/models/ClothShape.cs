namespace Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;

/// <summary>
/// Where a painting lies on a piece of clothing: all of it is seen there, however wide or narrow the cloth is. Its middle keeps its form, and
/// its sides are drawn to the edges of the cloth.
/// </summary>
internal sealed class ClothShape
{
    /// <summary>The widest row is at most so many times as wide as a painting that isn't stretched. From 1.5 on its sides would fold over.</summary>
    private const float MostStretched = 1.35f;

    private readonly int _width, _bottom, _top;
    private readonly float _size;
    private readonly (float Middle, float Half)[] _rows;

    /// <param name="width">How many pixels a row has.</param>
    /// <param name="isCloth">Whether there is cloth, for each pixel, from the lowest row on.</param>
    /// <param name="hiddenFrom">The row from which on sleeves hide its sides: the painting ends there.</param>
    public ClothShape(int width, bool[] isCloth, int hiddenFrom)
    {
        _width = width;
        _rows = [.. isCloth.Chunk(width).Select(static row =>
        {
            var (first, end) = (Array.IndexOf(row, true), Array.LastIndexOf(row, true) + 1);
            return ((first + end) / 2f, (end - first) / 2f);
        })];
        _bottom = Array.IndexOf(isCloth, true) / width;
        _top = Math.Clamp(hiddenFrom - 1, _bottom, Array.LastIndexOf(isCloth, true) / width);
        _size = MathF.Max(_top + 1 - _bottom, 2 * _rows.Max(static row => row.Half) / MostStretched);
    }

    /// <summary>
    /// Which place of the painting, whose sides are 1 long, comes onto this pixel of the cloth. From where sleeves hide the cloth, it is above
    /// the painting.
    /// </summary>
    public Vector2 PlaceOn(int pixel)
    {
        var (x, y) = (pixel % _width, pixel / _width);
        var (middle, half) = _rows[y];
        var fromMiddle = x + 0.5f - middle;
        var stretch = 0.5f - (half / _size);
        return new(0.5f + (fromMiddle / _size) + (stretch * MathF.Pow(fromMiddle / half, 3)), (y + 0.5f - _bottom) / (_top + 1 - _bottom));
    }
}
