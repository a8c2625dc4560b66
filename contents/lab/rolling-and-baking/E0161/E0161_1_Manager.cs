/*
 * Leads the child through the trials until no card is left, then plays the film that follows. Run
 * lets the child choose a card, and Try shows the matching thing, waits for its StartDirection and
 * has Bimo comment on it. While a trial waits for the child, _direction holds it, and the hints
 * ask it for the next moves.
 */
namespace Tovana.Contents.Exp.E0161;

/// <summary>Three things may wake papa bear. The child tries them all, in any order.</summary>
public sealed class E0161_1_Manager : FennikExpStage, IKnowsNextMoves
{
    private const float BeforeCards = 0.5f, LookSeconds = 1, LastLook = 1.5f;

    /// <summary>The things to choose from; the first belongs to the first try.</summary>
    public TrialCards slots = null!;
    public E0161_1_DirectionBase[] selectionDirection = [];

    /// <summary>Who has brought the things, and says what has come of each.</summary>
    public SkeletonRenderer profileImg = null!;

    /// <summary>
    /// Null except while the child is to act; then there are no moves to hint at, and nothing
    /// counts as begun.
    /// </summary>
    private E0161_1_DirectionBase? _direction;

    public E0161_1_Manager() => noReactionGuideInterval = Hesitation.Short;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteract: true } ? _direction?.NextMoves() ?? [] : [];

    protected override bool IsBegun => _direction is { IsBegun: true };

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        SoundLoader.PlayBgm(E0161_SoundKey.BGM001);
        await Say(E0161_SoundKey.bear_1_1);
        await Tell(E0161_SoundKey.bi_7);
        var task = E0161_SoundKey.green_01;
        while (slots.HasMore)
        {
            await Pause(BeforeCards);
            await Try(selectionDirection[await slots.Choose(task, Visit)]);
            task = E0161_SoundKey.bi_5;
        }
        await Pause(LookSeconds);
        await Tell(E0161_SoundKey.bi_8);
        await Pause(LastLook);
        expShare.SetNextStageProgress();
        await PlayVideo_1(HeavyPapa.SleepsOn);
        CompleteStage();
    }

    private async Task Try(E0161_1_DirectionBase direction)
    {
        direction.Show();
        await Pause(direction.SeenAlone);
        // Set only after the pause, so that no move is offered while the thing is just to be
        // looked at.
        _direction = direction;
        GiveTask(direction.Task);
        ShowNextMove(Visit).Forget();
        await direction.StartDirection(Visit);
        _direction = null;
        CloseTurn();
        Hit();
        // The honey stays in sight during the comment, while papa eats. Feather and trumpet are
        // hidden first, which also puts him back to sleep, and the comment follows after their
        // Rest: 0 or 0.5 seconds.
        if (direction.GoesOn)
            await Tell(direction.Comment);
        direction.Hide();
        if (!direction.GoesOn)
        {
            await Pause(direction.Rest);
            await Tell(direction.Comment);
        }
        await Pause(LookSeconds);
    }

    /// <summary>One sees first who is going to speak.</summary>
    private async Task Tell(string line)
    {
        profileImg.Node.Pulse(1.1f);
        await Pause(LookSeconds);
        profileImg.State.Set(0, "talk", loop: true);
        await Say(line);
        profileImg.State.Set(0, "idle", loop: true);
    }
}
