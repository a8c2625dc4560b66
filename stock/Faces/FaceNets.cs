using System.Runtime.InteropServices;

namespace Tovana.Stock;

/// <summary>What two small nets have learned: one finds the face in a picture, the other its points. They come packed with the pictures.</summary>
internal sealed class FaceNets
{
    private const float Leak = 0.1f;
    private const int SideOfPicture = 224, SideOfFace = 112, Blocks = 4, LayersOfBlock = 4;

    // The shapes of faces to start from, in cells of the picture, and the mean colours that are taken away.
    private static readonly Vector2[] s_shapes = [new(1.603231f, 2.094468f), new(6.041143f, 7.080126f), new(2.882459f, 3.518061f), new(4.266906f, 5.178857f), new(9.041765f, 10.66308f)];
    private static readonly float[] s_meanOfPicture = [117.001f, 114.697f, 97.404f], s_meanOfFace = [122.782f, 117.001f, 104.298f];

    private readonly float[][] _finder, _pointer;

    public FaceNets(BinaryReader knowledge) => (_finder, _pointer) = (Read(knowledge), Read(knowledge));

    public static FaceNets Load()
    {
        using var reader = new BinaryReader(File.OpenRead(Path.Combine(AppContext.BaseDirectory, "stock", "faces.pack")));
        return new(reader);
    }

    /// <summary>The likeliest face in a square of a picture, in shares of the square, from its upper left; and how likely it is.</summary>
    public (Rect Area, float Likely) Find(Texture picture, RectInt square)
    {
        var layers = new Layers(_finder);
        var planes = Look(picture, square, SideOfPicture, s_meanOfPicture).Convolve(layers.Next(), layers.Next()).Rectify(Leak).Strongest();
        for (var layer = 1; layer <= 5; layer++)
            planes = planes.Separate(layers.Next(), layers.Next(), layers.Next()).Rectify(Leak).Strongest(layer < 5 ? 2 : 1);
        planes = planes.Mix(layers.Next(), layers.Next());

        // Five numbers for each shape: where its middle is, how much larger it is, and how likely it is a face.
        var (best, cell, shape) = (float.MinValue, 0, 0);
        for (var s = 0; s < s_shapes.Length; s++)
            for (var c = 0; c < planes.Side * planes.Side; c++)
                if (planes[(s * 5) + 4][c] > best)
                    (best, cell, shape) = (planes[(s * 5) + 4][c], c, s);
        float Of(int number) => planes[(shape * 5) + number][cell];
        var middle = new Vector2((cell % planes.Side) + Share(Of(0)), (cell / planes.Side) + Share(Of(1))) / planes.Side;
        var size = new Vector2(MathF.Exp(Of(2)), MathF.Exp(Of(3))) * s_shapes[shape] / planes.Side;
        return (Rect.Around(middle, size), Share(best));
    }

    /// <summary>The 68 points of a face that fills the square, in shares of it.</summary>
    public Vector2[] Point(Texture picture, RectInt square)
    {
        var layers = new Layers(_pointer);
        var planes = Look(picture, square, SideOfFace, s_meanOfFace);
        for (var block = 0; block < Blocks; block++)
        {
            planes = block == 0 ? planes.Widen(0, 1).Convolve(layers.Next(), layers.Next(), stride: 2) : planes.Separate(layers.Next(), layers.Next(), layers.Next(), stride: 2);
            planes.Rectify();
            // Each layer adds to what all before it have found.
            for (var layer = 1; layer < LayersOfBlock; layer++)
                planes = planes.Plus(planes.Plus(null).Rectify().Separate(layers.Next(), layers.Next(), layers.Next()));
            planes.Rectify();
        }
        var thoughts = Enumerable.Range(0, planes.Count).Select(plane => Average(planes[plane])).ToArray();
        var (weights, points) = (layers.Next(), layers.Next().ToArray());
        for (var i = 0; i < thoughts.Length; i++)
            Numbers.Add(weights.AsSpan(i * points.Length, points.Length), thoughts[i], points);
        return MemoryMarshal.Cast<float, Vector2>(points).ToArray();
    }

    /// <summary>A square of a picture in another size: red, green and blue, without the colour that most pictures have. What lies beyond its edges is black.</summary>
    private static Planes Look(Texture picture, RectInt square, int side, float[] mean)
    {
        using var part = picture.Cut(square);
        using var small = part.Resize(side, side);
        var (planes, pixels) = (new Planes(3, side), small.GetPixels());
        for (var i = 0; i < pixels.Length; i++)
        {
            // Textures begin with the lowest row, nets with the highest.
            var (pixel, to) = (pixels[i], ((side - 1 - (i / side)) * side) + (i % side));
            (planes[0][to], planes[1][to], planes[2][to]) = ((pixel.R - mean[0]) / 255, (pixel.G - mean[1]) / 255, (pixel.B - mean[2]) / 255);
        }
        return planes;
    }

    private static float Average(ReadOnlySpan<float> plane)
    {
        var sum = 0f;
        foreach (var value in plane)
            sum += value;
        return sum / plane.Length;
    }

    private static float Share(float value) => 1 / (1 + MathF.Exp(-value));

    /// <summary>Each layer is kept in bytes, with the value of the lowest and the step from one to the next.</summary>
    private static float[][] Read(BinaryReader knowledge)
    {
        var layers = new float[knowledge.ReadInt32()][];
        for (var i = 0; i < layers.Length; i++)
        {
            var (step, lowest, length) = (knowledge.ReadSingle(), knowledge.ReadSingle(), knowledge.ReadInt32());
            layers[i] = Array.ConvertAll(knowledge.ReadBytes(length), value => lowest + (value * step));
        }
        return layers;
    }

    /// <summary>What was learned, one after the other.</summary>
    private sealed class Layers(float[][] all)
    {
        private int _next;

        public float[] Next() => all[_next++];
    }
}
