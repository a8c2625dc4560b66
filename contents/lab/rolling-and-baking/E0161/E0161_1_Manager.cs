namespace Tovana.Contents.Exp.E0161;

/// <summary>Three things may wake papa bear. The child tries them all, in any order.</summary>
public sealed class E0161_1_Manager : FennikExpStage, IKnowsNextMoves
{
    /// <summary>The things to choose from; the first belongs to the first try.</summary>
    public TrialCards slots = null!;
    public E0161_1_DirectionBase[] selectionDirection = [];

    /// <summary>Who has brought the things, and says what has come of each.</summary>
    public Node profileImg = null!;

    private E0161_1_DirectionBase? _direction;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteract: true } ? _direction?.NextMoves() ?? [] : [];

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        SoundLoader.PlayBgm(E0161_SoundKey.BGM001);
        await Say(E0161_SoundKey.bear_1_1);
        await Say(E0161_SoundKey.bi_7);
        var task = E0161_SoundKey.green_01;
        while (slots.HasMore)
        {
            await Try(selectionDirection[await slots.Choose(task, Visit)]);
            task = E0161_SoundKey.bi_5;
        }
        await Say(E0161_SoundKey.bi_8);
        expShare.SetNextStageProgress();
        await PlayVideo_1(HeavyPapa.SleepsOn);
        CompleteStage();
    }

    private async Task Try(E0161_1_DirectionBase direction)
    {
        direction.Show();
        _direction = direction;
        GiveTask(direction.Task);
        ShowNextMove(Visit).Forget();
        await direction.StartDirection(Visit);
        _direction = null;
        CloseTurn();
        Hit();
        direction.Hide();
        profileImg.Pulse(1.1f);
        await Say(direction.Comment);
        await Pause(0.5f);
    }
}
