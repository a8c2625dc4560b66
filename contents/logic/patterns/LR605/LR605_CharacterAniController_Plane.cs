namespace Tovana.Contents.Logic.LR605;

/// <summary>An airplane that comes out of the distance.</summary>
public sealed class LR605_CharacterAniController_Plane : LR605_AnimationGrop
{
    private const float HeardSeconds = 1, FlightSeconds = 1;

    public Vector2 MovePos;

    public override async Task StageStartAnimation()
    {
        SoundLoader.PlaySfxFromKey(LR605_SoundKey.ls413_09_plane);
        await Pause(HeardSeconds);
        await Node.MoveTo(MovePos, FlightSeconds).Ease(Ease.OutQuad).Finished(Lifetime.Token);
    }
}
