namespace Tovana.Contents.Math.MS411;

/// <summary>A board with shapes comes down on the table, and the child finds what is just the same as its card.</summary>
public abstract class MS411_Stage : StageBase
{
    protected const float Above = 1000, ComingSeconds = 1;

    public SkeletonRenderer friend = null!;

    /// <summary>The board with all that is on it.</summary>
    public Node desk = null!;
    public ParticleSystem stepParticle = null!;

    /// <summary>The key of what is said about the shapes at the end.</summary>
    public string ending = "";

    protected override async Task Run()
    {
        // Later the cover leaves this time to look at the table.
        if (IsFirstStage)
            await Pause(ComingSeconds);
        SoundLoader.PlaySfxFromKey(MS411_SoundKey.ms605_wood_drag_01);
        desk.MoveBy(new(0, -Above), ComingSeconds);
        await Pause(ComingSeconds);
        await Ask();
    }

    protected override void OnCreate() => desk.LocalPosition = new(0, Above, 0);

    /// <summary>Says the task, and opens the turn.</summary>
    protected abstract Task Ask();

    /// <summary>Begins the answer to what the child has chosen: nobody talks about the task any more.</summary>
    protected void BeginReply()
    {
        CloseTurn();
        SoundLoader.StopNarration();
    }

    protected void Praise(Node thing)
    {
        SoundLoader.PlaySfxFromKey(MS411_SoundKey.d0262_04_smalldown);
        stepParticle.PlayOnce(thing.Position);
    }

    /// <summary>The child may try again, and is shown the right answer when it needs that.</summary>
    protected async Task AskAgain(string task, bool needsHelp)
    {
        OpenTurn(task);
        if (needsHelp)
            await ShowNextMove(Visit);
    }

    /// <summary>What goes at the end; else one looks at the board for a moment.</summary>
    protected virtual Task PutAway() => Pause(ComingSeconds);

    protected async Task Finish()
    {
        friend.State.PlayOnce("clear");
        await Say(ending);
        if (!IsLastStage)
        {
            await PutAway();
            SoundLoader.PlaySfxFromKey(MS411_SoundKey.mn413_stageclear_03);
        }
        CompleteStage();
    }
}
