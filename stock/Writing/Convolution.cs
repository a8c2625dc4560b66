namespace Tovana.Stock;

/// <summary>A layer of a net that looks for the same small forms everywhere in its pictures, and keeps the strongest of each four neighbours.</summary>
public sealed class Convolution(int inputs, int side, int outputs)
{
    /// <summary>The side of the forms.</summary>
    public const int Reach = 5;

    /// <summary>How many pictures come in, and how many go out.</summary>
    public int Inputs { get; } = inputs;
    public int Outputs { get; } = outputs;

    /// <summary>The sides of the pictures that come in, of those that are looked at, and of those that go out.</summary>
    public int Side { get; } = side;
    public int SeenSide => Side - Reach + 1;
    public int OutputSide => SeenSide / 2;

    /// <summary>A form for each pair of pictures, one after the other, and what is added to each picture that goes out.</summary>
    public float[] Weights { get; } = new float[outputs * inputs * Reach * Reach];
    public float[] Biases { get; } = new float[outputs];

    /// <summary>Fills in what is seen, and from it what goes out.</summary>
    public void Run(float[] input, float[] seen, float[] output)
    {
        for (var o = 0; o < Outputs; o++)
            Array.Fill(seen, Biases[o], o * SeenSide * SeenSide, SeenSide * SeenSide);
        var weight = 0;
        for (var o = 0; o < Outputs; o++)
            for (var i = 0; i < Inputs; i++)
                for (var dy = 0; dy < Reach; dy++)
                    for (var dx = 0; dx < Reach; dx++, weight++)
                        for (var y = 0; y < SeenSide; y++)
                            Numbers.Add(input.AsSpan(InputAt(i, dx, y + dy), SeenSide), Weights[weight], seen.AsSpan(SeenAt(o, 0, y), SeenSide));
        for (var o = 0; o < Outputs; o++)
            for (var y = 0; y < OutputSide; y++)
                for (var x = 0; x < OutputSide; x++)
                    output[(((o * OutputSide) + y) * OutputSide) + x] = MathF.Max(0, seen[Strongest(seen, o, x, y)]);
    }

    /// <summary>Where the strongest of the four neighbours stands that became one in the picture that went out.</summary>
    public int Strongest(float[] seen, int picture, int x, int y)
    {
        var best = SeenAt(picture, x * 2, y * 2);
        foreach (var other in (ReadOnlySpan<int>)[best + 1, best + SeenSide, best + SeenSide + 1])
            best = seen[other] > seen[best] ? other : best;
        return best;
    }

    public int InputAt(int picture, int x, int y) => (((picture * Side) + y) * Side) + x;
    public int SeenAt(int picture, int x, int y) => (((picture * SeenSide) + y) * SeenSide) + x;
}
