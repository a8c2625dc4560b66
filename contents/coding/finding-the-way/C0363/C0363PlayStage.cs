namespace Tovana.Contents.Coding.C0363;

/// <summary>The child tells a polar bear how to stand, sit and lie, and how large to be. Its friends can be tapped and carried about meanwhile.</summary>
public sealed class C0363PlayStage : ProgrammingPlayStage
{
    private const float PoseSeconds = 2, SoundSeconds = 0.5f, ChangeSeconds = 0.5f;

    public enum Command
    {
        Stand,
        Sit,
        LieDown,
        Grow,
        Shrink,
    }

    protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        switch ((Command)block.Command)
        {
            case Command.Grow:
                await Scale(block, 1, C0363_SoundKey.Grow, run);
                break;
            case Command.Shrink:
                await Scale(block, -1, C0363_SoundKey.Shrink, run);
                break;
            case var pose:
                var (animation, already) = pose switch
                {
                    Command.Stand => ("idle", C0363_SoundKey.StandsAlready),
                    Command.Sit => ("sit", C0363_SoundKey.SitsAlready),
                    _ => ("sleep", C0363_SoundKey.SleepsAlready),
                };
                // Whoever has chosen nothing else would wonder why it doesn't move.
                var isNothingNew = isLast && pawn.figure.State.Current()?.Is(animation) == true && Commands.All(other => other.Command.Equals(block.Command));
                // One sees it get up, or lie down.
                pawn.figure.State.Set(0, animation, loop: true).MixDuration = ChangeSeconds;
                await Task.WhenAll(EnterCommandBlock(block, PoseSeconds, run), Growl(run));
                if (isNothingNew)
                    await SoundLoader.Say(already, run);
                break;
        }
        return true;
    }

    /// <summary>Once it has taken its pose.</summary>
    private static async Task Growl(CancellationToken run)
    {
        await Wait.Seconds(SoundSeconds, run);
        SoundLoader.PlaySfxFromKey(C0363_SoundKey.Bear);
    }
}
