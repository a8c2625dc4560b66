namespace Tovana.Contents.Logic.LS601;

/// <summary>A gap on the way to the sea, with a signal that turns green when it is closed.</summary>
public sealed class LS601_Stage : JourneyStage
{
    private Signal signObj = null!;

    protected override RailSounds Sounds { get; } = new(
        LS601_SoundKey.trainloop, LS601_SoundKey.trainStop, LS601_SoundKey.choisOn, LS601_SoundKey.dragGuideStart, LS601_SoundKey.objRotate, LS601_SoundKey.fail, LS601_SoundKey.connect,
        LS601_SoundKey.tooHigh, LS601_SoundKey.tooLow)
    {
        Back = LS601_SoundKey.failObjBack,
        Chosen = LS601_SoundKey.success,
    };

    protected override void OnCreate()
    {
        base.OnCreate();
        signObj = Signal.Add(railway.Node, railway.GapEnd + new Vector2(60, 0), order: 9);
    }

    protected override void Cheer()
    {
        SoundLoader.PlaySfxFromKey(LS601_SoundKey.connect_cha);
        SoundLoader.PlaySfxFromKey(LS601_SoundKey.greenLightOn);
        signObj.IsGreen = true;
        signObj.Node.Pulse();
    }
}
