namespace Tovana.Contents.Math.MO430;

/// <summary>A river with two stones, and a friend on the other side.</summary>
public abstract class MO430_Crossing : AskingStage
{
    public MO430_Dozo dozo = null!;

    /// <summary>Who waits for him.</summary>
    public SkeletonRenderer friend = null!;

    /// <summary>The number that both stones make.</summary>
    public Node sign = null!;

    public Node firstStone = null!;
    public MO430_QuestionStone questionStone = null!;

    /// <summary>Where he arrives.</summary>
    public Vector2 goalPoint;

    /// <summary>Over both stones to the other side, where both are glad.</summary>
    protected async Task Cross()
    {
        await dozo.Jump(MO430_QuestionStone.Top(firstStone));
        await dozo.Jump(MO430_QuestionStone.Top(questionStone.Node));
        await dozo.Jump(goalPoint);
        dozo.Play("clear");
        friend.State.Set(0, "clear", loop: true);
    }
}
