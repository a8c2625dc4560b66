namespace Tovana.Contents.Coding.C1265;

/// <summary>
/// Four questions, each with two answers, find a job. The child touches an answer, or holds its nose on it in the mirror. Whoever has had enough of them pushes
/// the tick, and gets a surprise.
/// </summary>
public sealed class C1265_Phase2_2 : C1265_Phase
{
    private const int Nose = 54;
    private const float Aside = 375, Height = -120, FlySeconds = 0.4f, LookSeconds = 1, ShowSeconds = 1;

    public FaceMirror mirror = null!;
    public MirrorHelp help = null!;

    /// <summary>Marks the nose.</summary>
    public Node noseHeartImage = null!;
    public IReadOnlyList<C1265_Phase2_2_Quiz> quizzes = [];
    public ParticleSystem particle = null!;

    private C1265_Phase2_2_Quiz? _asked;
    private bool _isFlying, _hasAsked;

    public C1265_Phase2_2() => isInRoom = true;

    /// <summary>The child also hears how one answers.</summary>
    public override string? FindReminder(int hints) => hints % 2 == 1 ? C1265_SoundKey.kr_c1265_na3_06 : null;

    protected override async Task Run()
    {
        foreach (var quiz in quizzes)
            quiz.Show(false);
        mirror.lostNarration = C1265_SoundKey.kr_c1265_na3_04;
        // The first time one sees who is in the mirror.
        await Task.WhenAll(mirror.Open(c1265Share.cameraPermissionChecker), Pause(_hasAsked ? 0 : LookSeconds));
        if (!mirror.HasCamera)
        {
            await Say(C1265_SoundKey.NoMirror);
            Surprise();
            return;
        }
        Stage.room.ShowFriends(false);
        await help.Show(C1265_SoundKey.HelpTask, Visit);
        Stage.room.ShowFriends(true);
        Stage.CloseTurn();
        await Say(C1265_SoundKey.kr_c1265_na3_06);
        Stage.main.OfferEnd(Surprise);
        await Pause(LookSeconds);
        var result = 0;
        foreach (var quiz in quizzes)
            result = (result * 2) + await Ask(quiz);
        _hasAsked = true;
        c1265Share.SelectedJobData.SetIndexWithQuizResult(result);
        GoTo(C1265_MainStage.EPhaseType.Phase2_3);
    }

    protected override void OnUpdate()
    {
        if (_isFlying)
            return;
        var nose = mirror.PlaceOf(Nose);
        noseHeartImage.IsSwitchedOn = nose is not null;
        noseHeartImage.LocalPosition = new(nose ?? default, 0);
        if (_asked is { } quiz)
            foreach (var answer in quiz.Answers)
                if (answer.CheckInsideObject(nose is null ? null : noseHeartImage.Position))
                    Take(answer.Node);
    }

    protected override void OnExit()
    {
        (_asked, _isFlying) = (null, false);
        Stage.main.TakeBack();
        Stage.room.ShowFriends(true);
        mirror.Close();
        base.OnExit();
    }

    private void Surprise()
    {
        SoundLoader.PlaySfxFromKey(C1265_SoundKey.c0262_01_waterpop);
        c1265Share.SelectedJobData.SetIndexRandomly();
        GoTo(C1265_MainStage.EPhaseType.Phase2_3);
    }

    /// <summary>The answer: 0 or 1.</summary>
    private async Task<int> Ask(C1265_Phase2_2_Quiz quiz)
    {
        quiz.Show(true);
        SoundLoader.PlaySfxFromKey(C1265_SoundKey.elevator01);
        foreach (var (answer, side) in quiz.Answers.Zip([-1, 1]))
            answer.Node.LocalPosition = new(side * Aside, Height, 0);
        Node[] answers = [.. quiz.Answers.Select(static answer => answer.Node)];
        Stage.GiveTask(_hasAsked ? quiz.Again : quiz.Question, answers);
        var choice = Choose(quiz.Question, answers);
        WatchNose(quiz, choice).Forget();
        var chosen = await choice;
        SoundLoader.StopNarration();
        (_asked, _isFlying) = (null, true);
        SoundLoader.PlaySfxFromKey(C1265_SoundKey.Found);
        particle.PlayOnce(chosen.Position);
        chosen.Pulse(1.25f);
        await noseHeartImage.MoveTo(chosen.Position, FlySeconds).Finished(Visit);
        await Pause(ShowSeconds);
        quiz.Show(false);
        _isFlying = false;
        return chosen.Get<QuizObject>()!.Index;
    }

    /// <summary>A finger may answer at once. A nose may still be where the last answer was, and counts when the question has been asked.</summary>
    private async Task WatchNose(C1265_Phase2_2_Quiz quiz, Task choice)
    {
        await SoundLoader.Quiet(Visit);
        if (!choice.IsCompleted)
            _asked = quiz;
    }
}
