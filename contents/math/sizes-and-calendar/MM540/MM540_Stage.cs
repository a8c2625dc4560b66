namespace Tovana.Contents.Math.MM540.Scripts;

/// <summary>Two cups are filled, and the child finds the one with more juice, or with less.</summary>
public sealed class MM540_Stage : AskingStage, IKnowsNextMoves
{
    private const float PourSeconds = 2.5f, HeardSeconds = 1.23f;

    /// <summary>The left and the right cup.</summary>
    public MM540_Cup[] cups = [];

    /// <summary>The side of the right answer.</summary>
    public Arrow Answer;

    /// <summary>What is said before the juice comes, and what explains the answer: of the right cup, and then of the other.</summary>
    public string[] opening = [], explanation = [];

    /// <summary>The key of what is said about the other cup.</summary>
    public string why = "";

    private MM540_Cup answerCup => cups.First(cup => cup.arrow == Answer);

    private MM540_Cup Other => cups.First(cup => cup.arrow != Answer);

    protected override IEnumerable<Node> Choices => cups.Select(static cup => cup.Node);

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteractAndNotInteracting: true } ? [new Move.Tap(answerCup.Node)] : [];

    protected override async Task Run()
    {
        Interact!.CanInteract = false;
        Interact.OnCanInteractChange += isOpen => Array.ForEach(cups, cup => cup.glass.Shines = isOpen);
        foreach (var cup in cups)
            WhenTapped(cup.Node, () => OnClick(cup));
        foreach (var line in opening)
            await Say(line);
        await Task.WhenAll([PourTwice(), .. cups.Select(cup => cup.Fill(PourSeconds, Visit))]);
        SoundLoader.PlaySfxFromKey(MM540_SoundKey.ld409_03_success_03);
        await Say(task);
        SoundLoader.PlaySfxFromKey(MM540_SoundKey.mn607_13_touch);
        OpenTurn();
    }

    /// <summary>The sound is half as long as the juice runs.</summary>
    private async Task PourTwice()
    {
        SoundLoader.PlaySfxFromKey(MM540_SoundKey.Pour);
        await Pause(HeardSeconds);
        SoundLoader.PlaySfxFromKey(MM540_SoundKey.Pour);
    }

    private void OnClick(MM540_Cup cup)
    {
        if (cup == answerCup)
        {
            CloseTurn();
            Hit();
            cup.friend.State.Set(0, "clear", loop: true);
            ClearStage().Forget();
            return;
        }
        MissAndHelp(MM540_SoundKey.mm501_wrongtouch_3, cup.friend, why);
        cup.Node.SayNo();
    }

    private async Task ClearStage()
    {
        SoundLoader.PlaySfxFromKey(MM540_SoundKey.mn607_07_marimba);
        ((MM540_ShareData)shareData!).stageClear.PlayOnce(answerCup.Node.Position + new Vector3(0, MM540_Cup.Height / 2, 0));
        await Pause(0.5f);
        await Explain(explanation[0], answerCup.Node);
        await Explain(explanation[1], Other.Node);
        CompleteStage();
    }
}
