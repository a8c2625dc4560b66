namespace Tovana.Contents.Math.MN404;

/// <summary>Counting to four: friends and living sweets take their seats in a train, one after the other, and then it leaves.</summary>
public sealed class MN404 : LectureWithDragAndDropEntry
{
    private const float Away = 2400, MoveSeconds = 1.5f;

    private static readonly string[] s_countingSoundsKeys = [MN404_SoundKey.kr_m_na_01_02, MN404_SoundKey.kr_m_na_02_02, MN404_SoundKey.kr_m_na_03_02, MN404_SoundKey.kr_m_na_04_02];

    /// <summary>The train of each stage, and the sign that says how many it takes.</summary>
    public List<MN404Train> trains = [];

    public List<Node> stageNumbers = [];

    private MN404Train Train => GetCurrentStageItem(trains);

    private Node Number => GetCurrentStageItem(stageNumbers);

    protected override string TaskKey => Train.task;

    protected override async Task PrepareStage()
    {
        SoundLoader.PlayFromKey(MN404_SoundKey.mn404_06_trainstop);
        await Train.Drive(from: -Away, to: 0, MoveSeconds, Ease.OutQuad);
        if (StageIndex == 0)
            ShowHand(Lifetime.Token).Forget();
        if (StageIndex > 1)
            GorlundTweenUtil.MakeYoyo(Number);
        SoundLoader.PlayFromKey(TaskKey);
    }

    protected override void DragStart(DraggableObject piece) => SoundLoader.PlayFromKey(Train.taken);

    protected override void DropSuccess(DraggableObject piece, DropPlace place)
    {
        SoundLoader.PlayFromKey(MN404_SoundKey.ld409_03_success_01);
        SoundLoader.PlayFromKey(s_countingSoundsKeys[place.Pieces.Count - 1]);
        piece.Settled += () => TakeSeat(piece, place);
    }

    protected override void DropFail(DraggableObject piece)
    {
        SoundLoader.PlayFromKey(MN404_SoundKey.lc401_01_fail);
        SoundLoader.PlayFromKey(MN404_SoundKey.NotOnTrain);
    }

    protected override async Task CompleteStage()
    {
        await Pause(1);
        GorlundTweenUtil.MakeYoyo(Number);
        // Of as many riders it is told in two ways, in turns.
        var before = trains.Take(StageIndex).Count(train => train.Riders == Train.Riders);
        var told = Say((Train.Riders, before % 2 == 0) switch
        {
            (3, true) => MN404_SoundKey.kr_m_na_13_01_02,
            (3, false) => MN404_SoundKey.ThreeSeated,
            (_, true) => MN404_SoundKey.kr_m_na_14_01_02,
            _ => MN404_SoundKey.FourSeated,
        });
        if (!IsLastStage)
            await Leave();
        await told;
    }

    /// <summary>The train sets out while one still hears how many it takes along.</summary>
    private async Task Leave()
    {
        await Pause(0.25f);
        SoundLoader.PlayFromKey(MN404_SoundKey.mn401_02_stageclear);
        await Pause(0.75f);
        await Train.Drive(from: 0, to: Away, MoveSeconds, Ease.InQuad);
    }

    private void TakeSeat(DraggableObject piece, DropPlace place)
    {
        Train.wagon.Take(piece.Node, place.Pieces.ToList().IndexOf(piece));
        GorlundTweenUtil.MakeShake(Train.Node);
    }
}
