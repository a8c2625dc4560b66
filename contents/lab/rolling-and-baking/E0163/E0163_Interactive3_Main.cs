namespace Tovana.Contents.Exp.E0163;

/// <summary>Papa bear walks in his sleep, and the child leads him through the snow to his house.</summary>
public sealed class E0163_Interactive3_Main : FennikExpStage
{
    private const float SnowyFrom = 0.72f, SnowFalls = 0.75f, SecondsToSee = 1;

    public TraceInput DragLineInput = null!;

    /// <summary>Papa bear, who goes along with the finger: as he sets out, and later, when his fur is full of snow.</summary>
    public SkeletonRenderer[] GomAni = [];

    /// <summary>He tells the way.</summary>
    public SkeletonRenderer bimo = null!;

    /// <summary>What falls onto his head from a tree, and what stays there.</summary>
    public ParticleSystem SnowAni = null!;
    public Picture snowCap = null!;
    public ParticleSystem CompletEffect = null!;

    private bool _isDone;

    private SkeletonRenderer Papa => GomAni[DragLineInput.Progress < SnowyFrom ? 0 : 1];

    public E0163_Interactive3_Main() => noReactionGuideInterval = Hesitation.Short;

    protected override void OnCreate()
    {
        ShowPapa();
        DragLineInput.Sing(E0163_SoundKey.marimba);
        DragLineInput.OnReach(SnowFalls, SnowOnHisHead);
        DragLineInput.OnProgress += _ => ShowPapa();
        DragLineInput.OnGeometryStart += () => Act("walk");
        DragLineInput.OnUpBrshObject += () => Act("idle");
        DragLineInput.OnDownWrongArea += () => DragLineInput.Call(E0163_SoundKey.FromPapaBear);
        DragLineInput.AsksToGoOn(this, OnNoReactionGuideStart);
        DragLineInput.OnLeftLine += static () => SoundLoader.PlayFromKeyIfNonePlaying(E0163_SoundKey.StayOnPath);
        DragLineInput.OnAllGeometryFinish += () => _isDone = true;
    }

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        SoundLoader.PlayBgm(E0163_SoundKey.BGM017);
        bimo.State.PlayOnce("talk");
        GiveTask(E0163_SoundKey.kr_E0163_bi_01);
        ShowHow(alsoWhich: true);
        await Wait.Until(() => _isDone, Visit);
        CloseTurn();
        Hit();
        SoundLoader.PlaySfxFromKey(E0163_SoundKey.smalldown);
        CompletEffect.PlayOnce(Papa.Node.Position + new Vector3(0, 120, 0));
        await Pause(SecondsToSee);
        bimo.State.Set(0, "cheer", loop: true);
        await Say(E0163_SoundKey.bi_02);
        await Pause(SecondsToSee / 2);
        await PlayCall(RockStory.PapaWakesUp);
        CompleteStage();
    }

    private void Act(string animation)
    {
        foreach (var papa in GomAni)
            papa.State.Set(0, animation, loop: true);
    }

    private void ShowPapa()
    {
        foreach (var papa in GomAni)
            papa.Node.IsSwitchedOn = papa == Papa;
    }

    /// <summary>Not even that wakes him up.</summary>
    private void SnowOnHisHead()
    {
        SoundLoader.PlaySfxFromKey(E0163_SoundKey.snowdrop);
        SnowAni.PlayOnce(Papa.Node.Position + new Vector3(0, 190, 0));
        Papa.Wear(snowCap);
    }
}
