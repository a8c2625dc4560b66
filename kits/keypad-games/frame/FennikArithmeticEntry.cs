namespace Tovana.Modules.Common.Fennik.Arithmetic;

/// <summary>The entry of a game of sums: each question has its own part in the child's record. A quiz, which may end earlier, is one part.</summary>
public sealed class FennikArithmeticEntry : FennikNormalEntry
{
    /// <summary>The mistakes at each question since the last record was sent: whoever tries again doesn't undo them.</summary>
    private readonly Dictionary<int, int> _mistakes = [];

    private bool _isStoryTold;

    /// <summary>How many parts of the record come before the first question.</summary>
    private int Story => Manager.recordsStory ? 1 : 0;

    private KeypadGame Manager => (KeypadGame)shareData;

    /// <summary>Whoever has played to a result has finished the lecture, also with a lost game, and where each game counts also with one of another day.</summary>
    protected override bool IsFinished => Manager.IsSuccess is not null || (Manager.countsEachGame && sceneDataInfo is { IsCompleted: true });

    protected override Task InitializeAsync()
    {
        if (!Manager.IsQuiz)
        {
            Manager.QuestionStarted += Begin;
            Manager.QuestionEnded += End;
        }
        Manager.Recorded += () =>
        {
            CallContentCompleteAPI().Forget();
            _mistakes.Clear();
        };
        return base.InitializeAsync();
    }

    protected override void CreateStageProgress(int stageLength) => base.CreateStageProgress(Manager.IsQuiz ? stageLength : Manager.QuestionCount + (2 * Story));

    protected override void OnStageStart(ISharedStageData stageData)
    {
        if (Manager.IsQuiz)
            base.OnStageStart(stageData);
        else if (Manager.recordsStory)
            StartStageSaveProgress(0);
    }

    protected override void OnStageComplete(ISharedStageData stageData)
    {
        if (Manager.IsQuiz)
            base.OnStageComplete(stageData);
    }

    protected override void LectureComplete()
    {
        showsSelectNextScenePopup = Manager.IsQuiz || Manager.IsSuccess == true;
        if (Manager.recordsStory)
            EndStageSaveProgress(Manager.QuestionCount + Story, 0);
        CompleteEntry(IsFinished);
    }

    private void Begin(int question)
    {
        // Whoever tries again hears no story.
        if (Manager.recordsStory && !_isStoryTold)
            EndStageSaveProgress(0, 0);
        _isStoryTold = true;
        StartStageSaveProgress(question + Story);
    }

    private void End(int question, int mistakes)
    {
        EndStageSaveProgress(question + Story, _mistakes[question] = _mistakes.GetValueOrDefault(question) + mistakes);
        if (Manager.recordsStory && question + 1 == Manager.QuestionCount)
            StartStageSaveProgress(question + Story + 1);
    }

    // Nobody celebrates a lost quiz.
    protected override Task ShowLectureParticleCompleteView() => Manager is { IsQuiz: true, IsSuccess: false } ? Task.CompletedTask : base.ShowLectureParticleCompleteView();
}
