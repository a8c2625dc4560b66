/*
 * Plays the cow's program block by block. PlayCommand turns the number in a block into a Command
 * and awaits Walk or Act, which start a movement and a sound and return the EnterCommandBlock
 * task, given as many seconds as the movement needs. When the whole program is through,
 * PlayCommandsRoutine returns the cow to its starting animation.
 */
namespace Tovana.Contents.Coding.C0463;

/// <summary>The child tells a cow where to go and what to do there. The other animals can be carried about meanwhile.</summary>
public sealed class C0463PlayStage : ProgrammingPlayStage
{
    private const float MoveSpeed = 200, WalkSeconds = 2, RestSeconds = 0.4f;

    /// <summary>
    /// The scene makes its blocks and its answer from these values, and PlayCommand casts them
    /// back. A new one needs a case there and a BlockKind in the scene.
    /// </summary>
    public enum Command
    {
        Left,
        Right,
        Jump,
        Dance,
        Eat,
        Sleep,
    }

    /// <summary>Some animals can't stay everywhere.</summary>
    public void SayTooHigh() => SoundLoader.PlayFromKeyIfNonePlaying(C0463_SoundKey.TooHigh);

    protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        switch ((Command)block.Command)
        {
            case Command.Left:
                await Walk(block, EDirection.Left, run);
                break;
            case Command.Right:
                await Walk(block, EDirection.Right, run);
                break;
            case Command.Jump:
                await Act(block, "jump", C0463_SoundKey.Jump, run);
                break;
            case Command.Dance:
                await Act(block, "dance", C0463_SoundKey.Dance, run);
                break;
            case Command.Eat:
                await Act(block, "eat", C0463_SoundKey.Eat, run);
                break;
            case Command.Sleep:
                await Act(block, "sleep", C0463_SoundKey.Snore, run);
                break;
        }
        // A value without a case also ends here, having played nothing and taken no time.
        return true;
    }

    protected override async Task PlayCommandsRoutine(CancellationToken run)
    {
        await base.PlayCommandsRoutine(run);
        // Waits for the base routine, so that it doesn't cut into a block's movement. If that
        // routine throws, this is not reached.
        pawn.PlayAnimation(pawn.animRefStart, loop: true);
    }

    private Task Walk(PlavoCommandBlock block, EDirection direction, CancellationToken run)
    {
        // One block is 200 * 2 = 400 units. Go isn't waited for; the same WalkSeconds below keep
        // the block in step with it.
        pawn.Go(direction, MoveSpeed * WalkSeconds, WalkSeconds);
        SoundLoader.PlaySfxFromKey(C0463_SoundKey.Cow);
        return EnterCommandBlock(block, WalkSeconds, run);
    }

    /// <summary>Once for each block. With a moment's rest, one sees that two jumps are two.</summary>
    private Task Act(PlavoCommandBlock block, string animation, string sound, CancellationToken run)
    {
        var movement = pawn.figure.State.PlayOnce(animation, pawn.animRefStart);
        SoundLoader.PlaySfxFromKey(sound);
        return EnterCommandBlock(block, movement.Duration + RestSeconds, run);
    }
}
