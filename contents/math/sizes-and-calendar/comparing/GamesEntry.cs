namespace Tovana.Contents.Math.Comparing;

/// <summary>Each game has music of its own, which goes on where the next one has the same.</summary>
public sealed class GamesEntry : TickEntry
{
    private string _music = "";

    /// <summary>The key of the music that belongs to a stage.</summary>
    public Func<ISharedStageData, string> musicOf = static _ => "";

    /// <summary>Each stage brings its music along.</summary>
    protected override void PlayBGM() { }

    protected override void OnStageStart(ISharedStageData stageData)
    {
        base.OnStageStart(stageData);
        var music = musicOf(stageData);
        if (music == _music)
            return;
        _music = music;
        SoundLoader.PlayBgm(music);
    }
}
