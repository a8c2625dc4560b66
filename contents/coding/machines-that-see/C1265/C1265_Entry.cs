using EPhaseType = Tovana.Contents.Coding.C1265.C1265_MainStage.EPhaseType;

namespace Tovana.Contents.Coding.C1265;

/// <summary>The marks tell of the mirror, the choice of a job, its game and its end, and begin anew with the next job.</summary>
public sealed class C1265_Entry : TickEntry
{
    private const int Marks = 4;

    public C1265_MainStage mainStage = null!;

    private int _nextRecord;

    public C1265_Entry() => _autoStageStateView = false;

    /// <summary>Once one is inside, only the tick leads out.</summary>
    protected override bool CanLeave => shareData.currentStageData is C1265_Intro;

    protected override void InitStageStateView(int stageLength)
    {
        base.InitStageStateView(Marks);
        mainStage.Phase.Subscribe(phase => Light((EPhaseType)phase)).AddTo(this);
    }

    protected override void OnStageStart(ISharedStageData stageData)
    {
        // What was left out is done, too.
        for (; _nextRecord < stageData.StartIndex; _nextRecord++)
        {
            StartStageSaveProgress(_nextRecord);
            EndStageSaveProgress(_nextRecord, 0);
        }
        _nextRecord = stageData.StartIndex + 1;
        base.OnStageStart(stageData);
        if (!CanLeave)
            TakeBack();
        if (stageData is C1265_Stage1)
            _stageStateView?.ActiveItemUpToIndex(0);
        // Nobody has to say goodbye and look back to the end.
        if (stageData is ISkippableStage farewell)
            OfferEnd(farewell.Skip);
    }

    /// <summary>The film has celebrated already.</summary>
    protected override Task ShowLectureParticleCompleteView() => Wait.NextFrame(Lifetime.Token);

    protected override Task HandOver() => ((C1265_ShareData)shareData).PhotoSaveWorker.PostCourseWork();

    private void Light(EPhaseType phase)
    {
        var mark = phase switch
        {
            EPhaseType.Phase2_1 => 1,
            >= EPhaseType.Phase3_1 and <= EPhaseType.Phase3_6 => 2,
            EPhaseType.Phase4 => 3,
            _ => -1,
        };
        if (mark >= 0)
            _stageStateView?.ActiveItemUpToIndex(mark);
    }
}
