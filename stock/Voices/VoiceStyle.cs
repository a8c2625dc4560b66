namespace Tovana.Stock;

/// <summary>
/// How a speaker's voice differs from the one that the speech program has: the pitch, the size of the mouth
/// (a little above 1 is small and bright, below it large and dark; more than a touch costs clearness), and the tempo.
/// Any two differ so much that a child knows who speaks with closed eyes.
/// </summary>
internal readonly record struct VoiceStyle(float Pitch, float Mouth, float Tempo, bool IsEven = false)
{
    public static VoiceStyle Of(Speaker speaker) => speaker switch
    {
        Speaker.Bimo => new(1.24f, 1.02f, 0.96f),
        Speaker.Vezez => new(1.14f, 0.94f, 0.9f),
        Speaker.Dozo => new(0.84f, 0.93f, 0.84f),
        Speaker.Zerodavi => new(1, 0.9f, 1),
        Speaker.Vezo => new(1.5f, 1.04f, 1.04f),
        Speaker.Vovev => new(0.84f, 1, 0.98f),
        Speaker.Rudov => new(0.8f, 0.87f, 0.86f),
        Speaker.Dodu => new(1.26f, 0.91f, 0.82f),
        Speaker.Veziz => new(1.36f, 0.95f, 1.04f),
        Speaker.Girl => new(1.44f, 0.98f, 0.88f),
        Speaker.Boy => new(1.1f, 1.02f, 1),
        Speaker.Woman => new(0.96f, 0.95f, 0.95f),
        Speaker.Man => new(0.7f, 0.92f, 0.96f),
        // Always on the same note.
        Speaker.Robot => new(0.94f, 0.97f, 0.88f, IsEven: true),
        _ => new(1, 1, 0.9f),
    };
}
