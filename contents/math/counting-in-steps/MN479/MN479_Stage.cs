namespace Tovana.Contents.Math.MN479;

/// <summary>In jumps of three. At the end of the last way a whale takes the friend along.</summary>
public sealed class MN479_Stage : JumpStage
{
    private const float SwimSeconds = 4, Way = 1700;

    protected override bool IsFestive => true;

    protected override async Task Finish()
    {
        if (!IsLastStage)
        {
            await base.Finish();
            return;
        }
        var whale = giftBox.Node;
        Go(whale.Position.X - 100, TravelSeconds);
        await JumpTo(whale.Position + new Vector3(-60, giftBox.LocalBounds.Height * 0.72f, 0));
        SoundLoader.PlaySfxFromKey(MN479_SoundKey.Splash);
        clearParticle.PlayOnce(whale.Position + new Vector3(0, 300, 0));
        character.State.Set(0, "clear", loop: true);
        await Say(lines.Prize);
        giftBox.State.Set(0, "swim", loop: true);
        whale.MoveXTo(whale.Position.X + Way, SwimSeconds).Ease(Ease.InQuad);
        character.Node.MoveXTo(character.Node.Position.X + Way, SwimSeconds).Ease(Ease.InQuad);
        await Pause(SwimSeconds * 0.55f);
    }
}
