namespace Tovana.Modules.Charts;

/// <summary>How one reads a chart aloud.</summary>
public static class Reading
{
    private const float LightSeconds = 0.5f, RiseSeconds = 1.2f;

    /// <summary>Cell after cell shines, with rising notes.</summary>
    public static async Task LightUp(this GraphBar bar, CancellationToken token)
    {
        for (var cell = 0; cell < bar.Count; cell++)
        {
            SoundLoader.PlaySfxFromKey(RisingNotes.Scale[cell]);
            bar.Light(cell);
            await Wait.Seconds(LightSeconds, token);
        }
    }

    /// <summary>One bar after the other grows over its cells.</summary>
    /// <param name="rest">How long one looks at each of them.</param>
    public static async Task RiseInTurn(this Graph chart, CancellationToken token, float rest = 0.5f)
    {
        foreach (var (i, bar) in chart.Bars.Index())
        {
            SoundLoader.PlaySfxFromKey(i % 2 == 0 ? Chart_SoundKey.BarGraph3dRise2Nd : Chart_SoundKey.BarGraph3dRise1St);
            await bar.Rise(RiseSeconds);
            await Wait.Seconds(rest, token);
        }
    }
}
