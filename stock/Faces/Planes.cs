namespace Tovana.Stock;

/// <summary>What a net sees after a layer: square pictures of one size, one behind the other.</summary>
internal sealed class Planes(int count, int side)
{
    private const int Reach = 3;

    public int Count { get; } = count;
    public int Side { get; } = side;
    public float[] Values { get; } = new float[count * side * side];

    private int Size => Side * Side;

    public Span<float> this[int plane] => Values.AsSpan(plane * Size, Size);

    /// <summary>Looks for small forms that go through all planes.</summary>
    /// <param name="weights">A weight for each place of a form, each plane and each form.</param>
    public Planes Convolve(float[] weights, float[] biases, int stride = 1)
    {
        var result = new Planes(biases.Length, ((Side - Reach) / stride) + 1);
        for (var to = 0; to < result.Count; to++)
        {
            result[to].Fill(biases[to]);
            for (var from = 0; from < Count; from++)
                for (var at = 0; at < Reach * Reach; at++)
                    AddShifted(from, at, weights[(((at * Count) + from) * result.Count) + to], stride, result, to);
        }
        return result;
    }

    /// <summary>Looks for a form in each plane by itself, and then mixes the planes.</summary>
    public Planes Separate(float[] forms, float[] mix, float[] biases, int stride = 1)
    {
        // What lies beyond the edge is empty; a step of two needs no more than one row of it.
        var wide = stride == 1 ? Widen(1, 1) : Widen(0, 1);
        var seen = new Planes(Count, ((wide.Side - Reach) / stride) + 1);
        for (var plane = 0; plane < Count; plane++)
            for (var at = 0; at < Reach * Reach; at++)
                wide.AddShifted(plane, at, forms[(at * Count) + plane], stride, seen, plane);
        return seen.Mix(mix, biases);
    }

    /// <summary>Makes new planes, each a mixture of all.</summary>
    public Planes Mix(float[] weights, float[] biases)
    {
        var result = new Planes(biases.Length, Side);
        for (var to = 0; to < result.Count; to++)
        {
            var sum = result[to];
            sum.Fill(biases[to]);
            for (var from = 0; from < Count; from++)
                Numbers.Add(this[from], weights[(from * result.Count) + to], sum);
        }
        return result;
    }

    /// <summary>Keeps the strongest of four neighbours.</summary>
    public Planes Strongest(int stride = 2)
    {
        var result = new Planes(Count, (Side + stride - 1) / stride);
        for (var plane = 0; plane < Count; plane++)
        {
            var from = this[plane];
            var to = result[plane];
            for (var y = 0; y < result.Side; y++)
                for (var x = 0; x < result.Side; x++)
                {
                    var (left, right, low, high) = (x * stride, Math.Min((x * stride) + 1, Side - 1), y * stride * Side, Math.Min((y * stride) + 1, Side - 1) * Side);
                    to[(y * result.Side) + x] = MathF.Max(MathF.Max(from[low + left], from[low + right]), MathF.Max(from[high + left], from[high + right]));
                }
        }
        return result;
    }

    /// <summary>Keeps only so much of what is below nothing.</summary>
    public Planes Rectify(float leak = 0)
    {
        for (var i = 0; i < Values.Length; i++)
            Values[i] = MathF.Max(Values[i], Values[i] * leak);
        return this;
    }

    /// <summary>New planes, to which others may have been added.</summary>
    public Planes Plus(Planes? other)
    {
        var sum = new Planes(Count, Side);
        Values.CopyTo(sum.Values, 0);
        if (other is not null)
            Numbers.Add(other.Values, 1, sum.Values);
        return sum;
    }

    /// <summary>Adds empty rows before and behind, and as many columns.</summary>
    public Planes Widen(int before, int behind)
    {
        var wide = new Planes(Count, Side + before + behind);
        for (var plane = 0; plane < Count; plane++)
            for (var y = 0; y < Side; y++)
                this[plane].Slice(y * Side, Side).CopyTo(wide[plane][(((y + before) * wide.Side) + before)..]);
        return wide;
    }

    /// <summary>Adds what one place of a form sees of a plane.</summary>
    private void AddShifted(int plane, int at, float weight, int stride, Planes result, int to)
    {
        var (dx, dy) = (at % Reach, at / Reach);
        for (var y = 0; y < result.Side; y++)
        {
            var from = this[plane][((((y * stride) + dy) * Side) + dx)..];
            var sum = result[to].Slice(y * result.Side, result.Side);
            if (stride == 1)
                Numbers.Add(from[..sum.Length], weight, sum);
            else
                for (var x = 0; x < sum.Length; x++)
                    sum[x] += from[x * stride] * weight;
        }
    }
}
