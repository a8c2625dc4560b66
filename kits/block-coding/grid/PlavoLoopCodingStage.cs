namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>Beside the child's script there is a fixed block that runs for ever.</summary>
public abstract class PlavoLoopCodingStage : CodingTaskStage
{
    private static readonly Color s_atRest = Color.Rgb(0xA0A0A0);

    /// <summary>The block that never ends.</summary>
    public PlavoCommandBlock loopBlock = null!;

    /// <summary>Whether it lies in a script of its own that is locked: what the child brings there comes into the other one.</summary>
    public bool isLoopScript;

    /// <summary>Whether that block is grey as long as no script runs.</summary>
    public bool isLoopGrey;

    /// <summary>Shows that nobody can change that block. It goes while a script runs.</summary>
    public Node? loopLock;

    protected override void OnCreate()
    {
        base.OnCreate();
        if (isLoopScript)
            ((PlavoCodingController)codingController).scriptArea.beside = loopBlock.ParentBlock!.Node;
        Light(false);
    }

    protected override async Task PlayScriptRoutine(CancellationToken run)
    {
        Light(true);
        await base.PlayScriptRoutine(run);
        Light(false);
    }

    private void Light(bool isRunning)
    {
        loopLock?.IsSwitchedOn = !isRunning;
        if (!isLoopGrey)
            return;
        foreach (var part in loopBlock.ParentBlock!.Node.FindAll<SpriteRenderer>())
            part.Color = isRunning ? Color.White : s_atRest;
    }
}
