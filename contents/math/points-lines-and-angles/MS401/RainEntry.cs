namespace Tovana.Contents.Math.MS401;

/// <summary>The music waits for the first game, so that the film is heard alone.</summary>
public sealed class RainEntry : TickEntry
{
    protected override void PlayBGM() { }
}
