namespace Tovana.Stock;

/// <summary>Brings a written sign, however large, into the small picture in which the net knows it.</summary>
public static class WrittenSign
{
    /// <summary>The side of the picture, and that of the sign in it.</summary>
    public const int Side = 28, SignSide = 20;

    private const int MostPoints = 8;

    /// <summary>Fits a sheet, row by row, on which the sign reaches all four edges: as large as it may be, with its weight in the middle.</summary>
    public static float[] Fit(float[] ink, int width)
    {
        var height = ink.Length / width;
        var scale = Math.Max(width, height) / (float)SignSide;
        var corner = MiddleOf(ink, width) - new Vector2(Side * scale / 2);
        var sign = new float[Side * Side];
        for (var i = 0; i < sign.Length; i++)
            sign[i] = Average(ink, width, corner + (new Vector2(i % Side, i / Side) * scale), scale);
        var darkest = MathF.Max(sign.Max(), float.Epsilon);
        return Array.ConvertAll(sign, pixel => pixel / darkest);
    }

    private static Vector2 MiddleOf(float[] ink, int width)
    {
        var sum = Vector3.Zero;
        for (var i = 0; i < ink.Length; i++)
            sum += ink[i] * new Vector3((i % width) + 0.5f, (i / width) + 0.5f, 1);
        return new Vector2(sum.X, sum.Y) / sum.Z;
    }

    /// <summary>The ink in one square of the sheet.</summary>
    private static float Average(float[] ink, int width, Vector2 corner, float side)
    {
        var points = Math.Clamp((int)MathF.Ceiling(side), 2, MostPoints);
        var sum = 0f;
        for (var i = 0; i < points * points; i++)
        {
            var place = corner + (new Vector2((i % points) + 0.5f, (i / points) + 0.5f) * side / points) - new Vector2(0.5f);
            var (x, y) = ((int)MathF.Floor(place.X), (int)MathF.Floor(place.Y));
            var (right, up) = (place.X - x, place.Y - y);
            sum += (((At(x, y) * (1 - right)) + (At(x + 1, y) * right)) * (1 - up)) + (((At(x, y + 1) * (1 - right)) + (At(x + 1, y + 1) * right)) * up);
        }
        return sum / (points * points);

        float At(int x, int y) => x >= 0 && x < width && y >= 0 && y < ink.Length / width ? ink[(y * width) + x] : 0;
    }
}
