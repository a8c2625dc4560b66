namespace Tovana.Contents.Math.MS401;

/// <summary>Some drops, one soon after the other.</summary>
internal static class Patter
{
    private const int Drops = 4;

    /// <param name="soundKey">Of each drop.</param>
    /// <param name="after">How many seconds the first one takes.</param>
    /// <param name="apart">The seconds from one to the next.</param>
    /// <param name="token">Ends it.</param>
    public static async Task Play(string soundKey, float after, float apart, CancellationToken token)
    {
        for (var i = 0; i < Drops; i++)
        {
            await Wait.Seconds(i == 0 ? after : apart, token);
            SoundLoader.PlaySfxFromKey(soundKey);
        }
    }
}
