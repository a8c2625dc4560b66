namespace Tovana.Contents.Math.MS603.Scripts;

/// <summary>A stage is done: it bursts again and again, in three places by turns.</summary>
internal static class MS603_Clear
{
    private const int Bursts = 8;
    private const float Apart = 0.3f;

    private static readonly Vector3[] s_places = [new(-480, 120, 0), new(0, 220, 0), new(480, 120, 0)];

    /// <summary>Ends when all of them have been seen.</summary>
    public static async Task Play(Node stage, CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(MS603_SoundKey.stageClear);
        for (var i = 0; i < Bursts; i++)
        {
            stage.Effect(Particles.Burst, order: 70).PlayOnce(s_places[i % s_places.Length]);
            await Wait.Seconds(Apart, token);
        }
        await Wait.Seconds(Apart, token);
    }
}
