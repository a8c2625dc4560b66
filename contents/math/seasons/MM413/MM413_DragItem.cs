namespace Tovana.Contents.Math.MM413.Scripts;

/// <summary>Something that lies about, with an outline until it is tidied away. A toy jumps into its box, a book stands on its shelf at once.</summary>
public sealed class MM413_DragItem : LoosePiece
{
    private const float JumpSeconds = 0.5f, LowestJump = 150, HighestJump = 200, PopSeconds = 1, Smallest = 0.7f;

    public Node outline = null!;
    public bool jumps;

    protected override void OnCreate()
    {
        base.OnCreate();
        Settled += () => outline.IsSwitchedOn = false;
        CameHome += () => outline.IsSwitchedOn = true;
    }

    protected override Tween Enter(DropPlace place, Vector3 spot)
    {
        var goal = place.Node.ToWorld(spot);
        if (jumps)
        {
            Sink().Forget();
            return Node.JumpTo(goal, Game.Random.Range(LowestJump, HighestJump), JumpSeconds);
        }
        (Node.Position, outline.IsSwitchedOn) = (goal, false);
        PutDown();
        return Node.PopUp(PopSeconds, Smallest).Ease(Ease.OutElastic);
    }

    /// <summary>On its way down it is behind the front of the box.</summary>
    private async Task Sink()
    {
        await Wait.Seconds(JumpSeconds / 2, Lifetime.Token);
        PutDown();
    }
}
