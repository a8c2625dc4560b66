namespace Tovana.Contents.Math.MN664;

/// <summary>Robots that whirr whenever they get something, and are wide awake from then on.</summary>
public sealed class MN664_RobotsStage : DealGroupsStage
{
    /// <summary>How they feel before.</summary>
    public Mood mood;

    protected override void OnCreate()
    {
        base.OnCreate();
        Feel(mood);
    }

    protected override Task<bool> Receive(LoosePiece piece, DropPlace place)
    {
        SoundLoader.PlaySfxFromKey(MN664_SoundKey.e0462_robot_move_2);
        Feel(Mood.Glad);
        return base.Receive(piece, place);
    }

    private void Feel(Mood mood)
    {
        foreach (var robot in friends)
            robot.Feel(mood);
    }
}
