namespace Tovana.Engine;

/// <summary>How much of something has arrived. The network counts on its own thread while the game looks on.</summary>
public sealed class Transfer(long expected = 0)
{
    private long _received;
    private long _expected = expected;

    public long Received => Volatile.Read(ref _received);

    /// <summary>The whole size in bytes; 0 as long as it is unknown.</summary>
    public long Expected => Volatile.Read(ref _expected);

    /// <summary>The part that has arrived, from 0 to 1.</summary>
    public float Fraction => Expected <= 0 ? 0 : Math.Min(1, (float)((double)Received / Expected));

    internal void Expect(long? size)
    {
        if (size is { } known)
            Volatile.Write(ref _expected, known);
    }

    internal void Add(long bytes) => Interlocked.Add(ref _received, bytes);
}
