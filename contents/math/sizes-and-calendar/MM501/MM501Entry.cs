namespace Tovana.Contents.Math.MM501.Scripts;

/// <summary>Trains have music of their own; in the garden and under water another piece is heard.</summary>
public sealed class MM501Entry : BasicEntry
{
    private string _music = "";

    /// <summary>Each stage brings its music along.</summary>
    protected override void PlayBGM() { }

    protected override void OnStageStart(ISharedStageData stageData)
    {
        base.OnStageStart(stageData);
        var music = stageData is MM501TrainStage ? MM501_SoundKey.BGM002 : MM501_SoundKey.BGM001;
        if (music == _music)
            return;
        _music = music;
        SoundLoader.PlayBgm(music);
    }
}
