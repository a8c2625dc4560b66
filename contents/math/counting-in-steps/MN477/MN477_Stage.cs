namespace Tovana.Contents.Math.MN477;

/// <summary>In jumps of five. At the end of the last way stands a rocket.</summary>
public sealed class MN477_Stage : JumpStage
{
    private const float RiseSeconds = 3, Rise = 1500;

    protected override bool IsFestive => true;
    protected override string Tune => MN477_SoundKey.mn401_02_stageclear;

    protected override bool JudgesLandings => true;

    protected override async Task Finish()
    {
        if (!IsLastStage)
        {
            await base.Finish();
            return;
        }
        var rocket = giftBox.Node;
        Go(rocket.Position.X - 150, TravelSeconds);
        await JumpTo(rocket.Position - new Vector3(330, 0, 0));
        character.FadeTo(0, 0.3f).After(0.7f);
        await character.GoBy(rocket.Position.X - character.Node.Position.X, Gait.Walk, Visit, 1);
        giftBox.Seat(character.Data!);
        await Say(lines.Prize);
        SoundLoader.PlaySfxFromKey(MN477_SoundKey.mn415_robot_wake_1);
        giftBox.State.Set(0, "move", loop: true);
        clearParticle.PlayOnce(rocket.Position);
        rocket.MoveYTo(rocket.Position.Y + Rise, RiseSeconds).Ease(Ease.InQuad);
        await Pause(RiseSeconds * 0.65f);
    }
}
