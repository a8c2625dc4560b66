namespace Tovana.Contents.Math.MM412;

/// <summary>Its music goes on softly under films and questions.</summary>
public sealed class MM412_Entry : PlavoVideoEntry
{
    private const float FadeSeconds = 2;

    protected override void PlayBGM() => SoundLoader.PlayBgm(FadeSeconds);
}
