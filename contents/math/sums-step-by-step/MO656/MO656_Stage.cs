namespace Tovana.Contents.Math.MO656.Scripts;

/// <summary>What is taken away stays where it is, and gets a red cross.</summary>
public sealed class MO656_Stage : StepStage
{
    private const float CrossSize = 46, PaleAlpha = 0.4f, FadeSeconds = 0.2f;

    protected override bool KeepsMistakes => true;

    protected override string SplitKey => "";

    protected override float LookSeconds => 0.2f;

    protected override void Remove(Node thing)
    {
        SoundLoader.PlaySfxFromKey(MO656_SoundKey.pen);
        thing.Get<SpriteRenderer>()!.FadeTo(PaleAlpha, FadeSeconds);
        thing.Picture(Pictures.Get("cross mark"), Vector2.Zero, CrossSize, order: 40).Node.Pulse(1.5f);
    }
}
