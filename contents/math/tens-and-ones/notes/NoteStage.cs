namespace Tovana.Contents.Math.Notes;

/// <summary>
/// A number is played: first its tens, as large notes, then its ones, as small ones. Each line shows its sum, and both cards join. Nothing can be wrong.
/// </summary>
public sealed class NoteStage : StageBase, IKnowsNextMoves
{
    private const float MoveSeconds = 2, FadeSeconds = 0.3f, JoinSeconds = 0.5f, Dimmed = 0.5f;

    public NoteLine line10 = null!, line1 = null!;

    /// <summary>Conducts, and dances to each tone.</summary>
    public SkeletonRenderer hero = null!;

    /// <summary>A touch beside the notes shows the next one.</summary>
    public Node bg = null!;

    private NoteLine _line = null!;
    private bool _isPlayed;

    protected override bool IsAllRight => true;

    private int Number => line10.card.Number + line1.card.Number;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteract: true } && _line.Next is { } note ? [new Move.Tap(note.Node)] : [];

    protected override async Task Run()
    {
        foreach (var line in new[] { line10, line1 })
            foreach (var note in line.notes)
                WhenTouched(note.Node, _ => Touch(note));
        Node.Add<CountingFinger>(finger => finger.left = () => _line.notes.Where(static note => !note.IsDone).Select(static note => note.Node));
        WhenTapped(bg, ShowNext);
        await Ask(line10);
    }

    private async Task Ask(NoteLine line)
    {
        _line = line;
        line.Appear();
        // The first notes can be played while the others still come.
        await Pause(0.5f);
        if (Index < 2)
            line.Next!.PointOut();
        GiveTask(NoteSounds.Task(Index, isTens: line == line10));
    }

    private void ShowNext()
    {
        SoundLoader.PlaySfxFromKey(NoteSounds.ObjectActive);
        _line.Next?.PointOut();
    }

    /// <summary>Instruments always sound. Only in the child's turn that counts.</summary>
    private void Touch(Note note)
    {
        note.Sound();
        hero.State.PlayOnce("dance", then: _isPlayed ? "clear" : "idle");
        if (note.IsDone || Interact is not { CanInteract: true })
            return;
        Hit();
        note.Solve();
        if (!_line.IsDone)
            return;
        Interact.CanInteract = false;
        (_line == line10 ? PlayNoteRoutine() : Complete()).Forget();
    }

    /// <summary>The tens are done, and make room for the ones.</summary>
    private async Task PlayNoteRoutine()
    {
        await ShowCard(line10);
        SoundLoader.PlaySfxFromKey(NoteSounds.LineRootMove);
        foreach (var line in new[] { line10, line1 })
            line.Node.MoveLocalYTo(line.upPosition, MoveSeconds).After(0.5f);
        await Pause(MoveSeconds);
        if (line1.notes.Length == 0)
        {
            await Complete();
            return;
        }
        await Ask(line1);
    }

    /// <summary>Both cards come together, and the ones cover the zero of the tens.</summary>
    private async Task Complete()
    {
        await ShowCard(line1);
        SoundLoader.PlaySfxFromKey(NoteSounds.LineRootMove);
        var middle = (line10.card.Node.Position + line1.card.Node.Position) / 2;
        foreach (var line in new[] { line10, line1 })
        {
            line.card.Node.MoveTo(middle, MoveSeconds);
            line.Dance();
        }
        await Pause(MoveSeconds);
        SoundLoader.PlaySfxFromKey(NoteSounds.CardAdd);
        var number = Number;
        line1.card.Node.IsSwitchedOn = false;
        line10.card.Show(number, isSolved: false);
        _isPlayed = true;
        hero.State.Set(0, "clear", loop: true);
        await Pause(JoinSeconds);
        Fade(Dimmed);
        await Pause(FadeSeconds);
        line10.card.Show(number, isSolved: true);
        line10.card.Node.Pulse(1.4f, 1);
        Fade(1);
        await Pause(1 - JoinSeconds - FadeSeconds);
        await Pause(SpokenNumber.Say(number) + FadeSeconds);
        CompleteStage();
    }

    private void Fade(float alpha)
    {
        foreach (var line in new[] { line10, line1 })
            line.Node.ExFadeTo(alpha, FadeSeconds);
    }

    private async Task ShowCard(NoteLine line)
    {
        line.ShowCard();
        await Pause(MathF.Max(1, line.card.Number > 0 ? SpokenNumber.Say(line.card.Number) : 0));
    }
}
