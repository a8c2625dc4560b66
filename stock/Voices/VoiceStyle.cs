namespace Tovana.Stock;

/// <summary>
/// How a speaker's voice differs from the narrator's, for lines that nobody has recorded: the pitch, the size of the mouth
/// (a little above 1 is small and bright, below it large and dark; more than a touch costs clearness), and the tempo.
/// Any two differ so much that a child knows who speaks with closed eyes.
/// </summary>
internal readonly record struct VoiceStyle(float Pitch, float Mouth, float Tempo, bool IsEven = false)
{
    public static VoiceStyle Of(Speaker speaker) => speaker switch
    {
        Speaker.Bimo => new(1.18f, 1.05f, 0.9f),
        Speaker.Vezez => new(0.9f, 0.94f, 0.84f),
        Speaker.Dozo => new(0.68f, 0.93f, 0.79f),
        Speaker.Zerodavi => new(1.08f, 0.98f, 1.04f),
        Speaker.Vezo => new(1.36f, 1.08f, 0.98f),
        Speaker.Vovev => new(0.84f, 1.02f, 0.92f),
        Speaker.Rudov => new(0.68f, 0.87f, 0.8f),
        Speaker.Dodu => new(1.04f, 0.9f, 0.77f),
        Speaker.Veziz => new(1.24f, 0.95f, 0.98f),
        Speaker.Komi => new(1.12f, 1.08f, 0.82f),
        Speaker.Ziri => new(1.44f, 1.02f, 1.06f),
        Speaker.Vuda => new(1.26f, 1.12f, 0.86f),
        Speaker.Zoder => new(0.6f, 0.9f, 0.9f),
        Speaker.Girl => new(1.32f, 0.98f, 0.83f),
        Speaker.Boy => new(1.02f, 1.06f, 0.94f),
        Speaker.Woman => new(0.9f, 0.95f, 0.9f),
        Speaker.Man => new(0.6f, 0.94f, 0.9f),
        Speaker.Granny => new(0.8f, 0.9f, 0.8f),
        Speaker.Grandpa => new(0.52f, 0.92f, 0.78f),
        Speaker.Santa => new(0.74f, 0.86f, 0.76f),
        Speaker.Sloth => new(0.84f, 1, 0.62f),
        // Always on the same note.
        Speaker.Robot => new(0.94f, 0.97f, 0.83f, IsEven: true),
        _ => new(1, 1, 0.85f),
    };
}
