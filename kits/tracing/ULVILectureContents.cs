namespace Tovana.Modules.Ulvi.Contents;

/// <summary>A stage in which something comes, the child is told what to do, does it, and sees what comes of it.</summary>
public abstract class ULVILectureContents : StageBase
{
    protected override async Task Run()
    {
        Interact!.CanInteract = false;
        await Prepare();
        OpenTurn();
        await Play();
        Interact.CanInteract = false;
        NoReactionGuide?.StopDelayGuide();
        AllDone();
        await Result();
        CompleteStage();
    }

    /// <summary>Brings what the stage is about.</summary>
    protected virtual Task Begin() => Task.CompletedTask;

    /// <summary>Says what to do.</summary>
    protected abstract Task Tell();

    /// <summary>The child's turn. It ends when all is done.</summary>
    protected abstract Task Play();

    /// <summary>Shows what comes of it.</summary>
    protected abstract Task Result();

    /// <summary>All that comes before the child's turn.</summary>
    protected virtual async Task Prepare()
    {
        await Begin();
        await Tell();
    }
}
