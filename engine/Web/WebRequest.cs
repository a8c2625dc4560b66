namespace Tovana.Engine;

/// <summary>What is asked of an address on the web.</summary>
public sealed record WebRequest(string Method, string Address)
{
    public byte[]? Body { get; init; }
    public IReadOnlyDictionary<string, string>? Headers { get; init; }

    /// <summary>Whether another address may be asked when this one says so. What is private is meant for one address only.</summary>
    public bool FollowsRedirects { get; init; } = true;

    /// <summary>The most bytes that are taken; a longer answer is refused.</summary>
    public int LongestAnswer { get; init; } = 64 << 20;

    /// <summary>How many seconds of real time the whole answer may take.</summary>
    public float LongestWait { get; init; } = 100;
}
