namespace Tovana.Contents.Social.SE418.Scripts;

/// <summary>He climbs to the wheel, and sees somebody outside.</summary>
public sealed class ClimbStage : PasserByStage
{
    private const float ClimbSeconds = 1, Height = 70, PassSeconds = 2.4f;

    /// <summary>The seat at the wheel.</summary>
    public Vector2 seat;

    /// <summary>How far the woman outside comes.</summary>
    public float passesTo;

    protected override async Task Act()
    {
        SoundLoader.PlaySfxFromKey(SE418_SoundKey.safetyBeltTouch);
        await friend.Node.JumpTo(seat, Height, ClimbSeconds).Finished(Visit);
        otherChaSpine.Go(otherChaSpine.Node.Position with { X = passesTo }, Gait.Walk, SE418_SoundKey.walking, Visit, PassSeconds).Forget();
        friend.LookAt(otherChaSpine.Node);
    }
}
