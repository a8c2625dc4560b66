namespace Tovana.Contents.Social.SE418.Scripts;

/// <summary>He opens his belt.</summary>
public sealed class BeltStage : SE418_Stage
{
    private const float TugSeconds = 0.6f, SecondsAfterTug = 0.5f, OpenSeconds = 0.4f;

    public Node belt = null!;

    protected override async Task Tell()
    {
        await base.Tell();
        SoundLoader.PlaySfxFromKey(SE418_SoundKey.safetyBeltTouch);
        belt.ShakePlace(new(14, 6), TugSeconds);
        await Pause(TugSeconds + SecondsAfterTug);
    }

    protected override Task Act()
    {
        SoundLoader.PlaySfxFromKey(SE418_SoundKey.safetyBelt);
        belt.ExFadeActive(false, OpenSeconds);
        friend.State.PlayOnce("clear");
        return Pause(OpenSeconds);
    }
}
