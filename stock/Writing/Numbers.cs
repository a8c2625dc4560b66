namespace Tovana.Stock;

/// <summary>Rows of numbers, as many at once as the processor takes.</summary>
public static class Numbers
{
    /// <summary>Adds a row, multiplied, to another one of the same length.</summary>
    public static void Add(ReadOnlySpan<float> row, float factor, Span<float> to)
    {
        var i = 0;
        for (var many = new Vector<float>(factor); i <= to.Length - Vector<float>.Count; i += Vector<float>.Count)
            (new Vector<float>(to[i..]) + (new Vector<float>(row[i..]) * many)).CopyTo(to[i..]);
        for (; i < to.Length; i++)
            to[i] += row[i] * factor;
    }

    /// <summary>The sum of the products of two rows of the same length.</summary>
    public static float Multiply(ReadOnlySpan<float> one, ReadOnlySpan<float> other)
    {
        var (i, sums) = (0, Vector<float>.Zero);
        for (; i <= one.Length - Vector<float>.Count; i += Vector<float>.Count)
            sums += new Vector<float>(one[i..]) * new Vector<float>(other[i..]);
        var sum = Vector.Sum(sums);
        for (; i < one.Length; i++)
            sum += one[i] * other[i];
        return sum;
    }
}
