namespace Tovana.Contents.Exp;

/// <summary>Tells whoever keeps letting go of things beside their place where they belong: with the third miss, the sixth, the ninth.</summary>
internal sealed class MissHelp
{
    private const int Apart = 3;

    private int _misses;

    /// <param name="line">The key of what is said then.</param>
    public void Offer(string line)
    {
        if (++_misses % Apart == 0)
            SoundLoader.PlayFromKey(line);
    }
}
