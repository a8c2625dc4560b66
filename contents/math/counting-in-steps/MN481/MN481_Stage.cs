namespace Tovana.Contents.Math.MN481;

/// <summary>In steps of four, with water nearby.</summary>
public sealed class MN481_Stage : MN481_DrawingStage
{
    private const float WaterSeconds = 10;

    protected override float OrthoSizeTarget => 280;

    protected override string GoalSound => DotSounds.Count;

    protected override string Tune => MN481_SoundKey.hawaisuccess02;

    protected override bool IsQuietWhileTuneRings => true;

    protected override async Task Intro()
    {
        await base.Intro();
        PlaySoundLoop().Forget();
    }

    private async Task PlaySoundLoop()
    {
        while (dotController.CurrentDot?.index < dotController.LastNumberIndex)
        {
            SoundLoader.PlayFromKey(MN481_SoundKey.e1562_water);
            await Pause(WaterSeconds);
        }
    }
}
