/*
 * Plays several scripts in turn, each with its own dancer. PlayCommandsRoutine sets scripts.Stream
 * to one friend after another and lets the base play that script; PlayCommand reads the same
 * Stream to find who moves. The order of friends must therefore match that of the scripts.
 */
namespace Tovana.SchoolDebug.Pieces;

/// <summary>Two friends with a script each: they dance one after the other.</summary>
public sealed class DanceStage : PlavoCodingStage
{
    private const float StepSeconds = 1.2f;

    public Drisso_PlavoMultiStreamCodingController scripts = null!;

    /// <summary>From left to right, as their scripts.</summary>
    public IReadOnlyList<SkeletonRenderer> friends = [];

    public DanceStage() => useNoReactionGuide = false;

    public enum EDance
    {
        Jump,
        Clap,
        Greeting,
    }

    protected override async Task Run()
    {
        await ShowPanel();
        OpenTurn();
    }

    /// <summary>
    /// One filled script is enough to play.
    /// </summary>
    protected override void RewindPlayButtonInteractable() => playButton.Interactable = scripts.scriptAreas.Any(static script => script.IsFilled);

    protected override async Task PlayCommandsRoutine(CancellationToken run)
    {
        for (var friend = 0; friend < friends.Count; friend++)
        {
            // Must come before the base routine, which leads to PlayCommand.
            scripts.Stream = friend;
            await base.PlayCommandsRoutine(run);
        }
    }

    protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        // The command's name in lower case names the animation: Jump plays "jump".
        friends[scripts.Stream].State.PlayOnce($"{block.Command}".ToLowerInvariant());
        await EnterCommandBlock(block, StepSeconds, run);
        return true;
    }
}
