namespace Tovana.Contents.Social.SE618.Scripts;

/// <summary>Whoever is lost asks somebody who works there.</summary>
public sealed class AskStage : SE618_Stage
{
    private const float Beside = 370;

    public SkeletonRenderer helper = null!;

    protected override async Task Act()
    {
        await friend.Go(friend.Node.Position with { X = helper.Node.Position.X - Beside }, Gait.Walk, Visit);
        await Say(SE618_SoundKey.lost);
        SoundLoader.PlaySfxFromKey(SE618_SoundKey.what);
        helper.State.PlayOnce("nod");
    }
}
