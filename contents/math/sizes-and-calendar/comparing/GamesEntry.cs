namespace Tovana.Contents.Math.Comparing;

/// <summary>Each game has music of its own, and begins it anew.</summary>
public sealed class GamesEntry : TickEntry
{
    /// <summary>The key of the music that belongs to a stage.</summary>
    public Func<ISharedStageData, string> musicOf = static _ => "";

    /// <summary>Each stage brings its music along.</summary>
    protected override void PlayBGM() { }

    protected override void OnStageStart(ISharedStageData stageData)
    {
        base.OnStageStart(stageData);
        SoundLoader.PlayBgm(musicOf(stageData));
    }
}
