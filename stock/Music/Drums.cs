namespace Tovana.Stock;

/// <summary>Soft percussion. The length is its own, and the pitch only varies the noise, since no two strokes are the same.</summary>
internal static class Drums
{
    public static float[] Kick(float pitch, float seconds) => Make.Tone(0.22f, [120, 62, 50, 46], Envelope.Hit, Wave.Sine);

    public static float[] Shaker(float pitch, float seconds) => Make.Noise(0.08f, [6500, 7500], [0, 1.5f, 2.5f, 1, 0.4f, 0], 0.9f, (uint)pitch);

    public static float[] Brush(float pitch, float seconds) => Make.Noise(0.2f, [2600, 3400], [1.2f, 2, 1, 0.5f, 0.2f, 0], 1.3f, (uint)pitch);

    public static float[] Snap(float pitch, float seconds) => Make.Noise(0.09f, [2100, 1700], [6, 2.5f, 1, 0.4f, 0.1f, 0], 0.6f, (uint)pitch);

    public static float[] Wood(float pitch, float seconds) => Make.Struck(0.12f, 780, (1, 2, 0.09f), (2.6f, 0.8f, 0.05f));

    public static float[] Triangle(float pitch, float seconds) =>
        Make.Struck(1.1f, 2637, (1, 0.5f, 1.4f), (1.56f, 0.35f, 1.1f), (2.41f, 0.25f, 0.8f), (3.2f, 0.12f, 0.5f));

    public static float[] Tom(float pitch, float seconds) => Make.Tone(0.3f, [150, 112, 100, 96], Envelope.Hit, Wave.Sine);
}
