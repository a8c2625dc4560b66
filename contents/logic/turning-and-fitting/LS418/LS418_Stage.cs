namespace Tovana.Contents.Logic.LS418;

/// <summary>A gap on the way up to the clouds and down again.</summary>
public sealed class LS418_Stage : JourneyStage
{
    protected override RailSounds Sounds { get; } = new(
        LS418_SoundKey.trainloop, LS418_SoundKey.trainStop, LS418_SoundKey.choisOn, LS418_SoundKey.dragGuideStart, LS418_SoundKey.objRotate, LS418_SoundKey.fail, LS418_SoundKey.connect,
        LS418_SoundKey.tooHigh, LS418_SoundKey.tooLow)
    {
        Back = LS418_SoundKey.failObjBack,
        Chosen = LS418_SoundKey.success,
    };

    protected override void Cheer() => SoundLoader.PlaySfxFromKey(LS418_SoundKey.connect_cha);
}
