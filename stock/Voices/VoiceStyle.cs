namespace Tovana.Stock;

/// <summary>
/// How a speaker's voice differs from the one that the speech program has: the pitch, the size of the mouth
/// (a little above 1 is small and bright, below it large and dark; more than a touch costs clearness), and the tempo.
/// </summary>
internal readonly record struct VoiceStyle(float Pitch, float Mouth, float Tempo)
{
    public static VoiceStyle Of(Speaker speaker) => speaker switch
    {
        Speaker.Bimo => new(1.3f, 1, 0.94f),
        Speaker.Vezez => new(1.12f, 0.97f, 0.92f),
        Speaker.Dozo => new(0.84f, 0.93f, 0.86f),
        Speaker.Zerodavi => new(0.95f, 0.92f, 0.98f),
        Speaker.Vezo => new(1.42f, 1, 0.94f),
        Speaker.Vovev => new(0.88f, 0.98f, 0.96f),
        Speaker.Rudov => new(0.78f, 0.91f, 0.9f),
        Speaker.Dodu => new(1.2f, 0.94f, 0.86f),
        Speaker.Veziz => new(1.22f, 1, 1),
        Speaker.Girl => new(1.36f, 0.99f, 0.92f),
        Speaker.Boy => new(1.25f, 0.98f, 0.93f),
        Speaker.Woman => new(1.06f, 0.97f, 0.95f),
        Speaker.Man => new(0.72f, 0.9f, 0.92f),
        Speaker.Robot => new(1, 0.95f, 0.9f),
        _ => new(1, 1, 0.9f),
    };
}
