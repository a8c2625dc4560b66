namespace Tovana.SchoolDebug.Looks;

/// <summary>A picture as the light that reaches the eye, in cells: how bright each is, and how red.</summary>
/// <param name="width">So many cells side by side.</param>
/// <param name="pixels">So many in a row of a cell, which is their mean.</param>
internal sealed class SeenLight(int width, int height, int pixels)
{
    /// <summary>The light that each value of a pixel stands for.</summary>
    private static readonly float[] s_light = [.. Enumerable.Range(0, 256).Select(static value => MathF.Pow(value / 255f, 2.2f))];

    /// <summary>From 0, black, to 1, white.</summary>
    public float[] Brightness { get; } = new float[width * height];

    /// <summary>False where it is so bright that still more light does no harm.</summary>
    public bool[] IsNotBright { get; } = new bool[width * height];

    /// <summary>Red beyond all other light.</summary>
    public float[] Redness { get; } = new float[width * height];

    /// <summary>Where there is hardly any light but red.</summary>
    public bool[] IsPureRed { get; } = new bool[width * height];

    public void See(Texture picture)
    {
        var all = picture.GetPixels();
        for (var cell = 0; cell < Brightness.Length; cell++)
        {
            var (red, green, blue) = (0f, 0f, 0f);
            var first = ((cell / width * width * pixels) + (cell % width)) * pixels;
            for (var i = 0; i < pixels * pixels; i++)
            {
                var pixel = all[first + (i / pixels * width * pixels) + (i % pixels)];
                red += s_light[pixel.R];
                green += s_light[pixel.G];
                blue += s_light[pixel.B];
            }
            var share = 1f / pixels / pixels;
            Brightness[cell] = share * ((0.2126f * red) + (0.7152f * green) + (0.0722f * blue));
            IsNotBright[cell] = Brightness[cell] < 0.8f;
            Redness[cell] = share * MathF.Max(0, red - green - blue);
            IsPureRed[cell] = red > 0.8f * (red + green + blue);
        }
    }
}
