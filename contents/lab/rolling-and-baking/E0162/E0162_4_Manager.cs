namespace Tovana.Contents.Exp.E0162;

/// <summary>A fallen tree lies in the way. On a steep ramp the wagon rolls back, on a gentle one it comes over.</summary>
public sealed class E0162_4_Manager : FennikExpStage
{
    private const float ToWheel = 150, ToPuller = 330, StandSeconds = 0.9f, AwaySeconds = 4.5f, Stalled = 0.55f;

    public Ride wagonRoot = null!;

    /// <summary>Who has the boards, and who pulls.</summary>
    public SkeletonRenderer poAnim = null!, bimAnim = null!;
    public TrialCards buttons = null!;

    /// <summary>The boards over the tree, steep and gentle. They are out of sight until they are chosen.</summary>
    public Node[] bevelObj = [];

    /// <summary>Where the tree lies.</summary>
    public Vector2 tree;
    public ParticleSystem clearEffect = null!;

    private FallenTree? _ramp;
    private float _x, _start;

    protected override void OnCreate()
    {
        _x = _start = wagonRoot.Node.LocalPosition.X;
        foreach (var boards in bevelObj)
            boards.IsSwitchedOn = false;
    }

    protected override Func<Storyboard> FirstFilm => HomeStory.TreeInTheWay;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(FirstFilm);
        await ChangeScene(() => expShare.EndVideo(0));
        SoundLoader.PlayBgm(E0162_SoundKey.BGM017);
        poAnim.State.PlayOnce("talk");
        if (await Choose(E0162_SoundKey.po_4) == 0)
        {
            await RollBack();
            SoundManager.Instance.PauseBGM();
            await PlayVideo_1(HomeStory.SteepIsHard, isPlayBgm: true);
            SoundManager.Instance.UnPauseBGM();
            bevelObj[0].IsSwitchedOn = false;
            expShare.EndVideo(0);
            await Choose(E0162_SoundKey.bi_08);
        }
        await GoOver();
        await PlayVideo_1(HomeStory.PapaWalks);
        SoundLoader.PlayBgm(E0162_SoundKey.BGM001);
        CompleteStage();
    }

    private async Task<int> Choose(string task)
    {
        var choice = await buttons.Choose(task, Visit);
        Hit();
        _ramp = choice == 0 ? FallenTree.Steep : FallenTree.Gentle;
        SoundLoader.PlaySfxFromKey(E0162_SoundKey.wheel);
        bevelObj[choice].IsSwitchedOn = true;
        bevelObj[choice].PopUp();
        await Pause(StandSeconds);
        return choice;
    }

    /// <summary>Bimo pulls as hard as he can. Then the wagon draws him back.</summary>
    private async Task RollBack()
    {
        var foot = tree.X - FallenTree.Steep.Half - ToWheel;
        await Roll(foot, 1.6f, Ease.InOutSine);
        SoundLoader.PlaySfxFromKey(E0162_SoundKey.wheeloop_2);
        await Roll(foot + (FallenTree.Steep.Half * Stalled), 1.6f, Ease.OutQuad);
        wagonRoot.Node.ShakePlace(new(5, 3), StandSeconds);
        bimAnim.State.Set(0, "tug", loop: true);
        await Pause(StandSeconds);
        bimAnim.State.Set(0, "surprise");
        SoundLoader.PlaySfxFromKey(E0162_SoundKey.wheeloop_2);
        await Roll(_start, 1.3f, Ease.OutCubic, isPulled: false);
        Rest();
        await Pause(StandSeconds);
    }

    private async Task GoOver()
    {
        SoundLoader.PlaySfxFromKey(E0162_SoundKey.wheeloop_2);
        await Roll(tree.X - (FallenTree.Gentle.Half / 2), 2, Ease.InOutSine);
        // On the way up one sees why it goes so well.
        await PlayVideo_2(HomeStory.GentleIsEasy, isPlayBgm: true);
        expShare.EndVideo(1);
        await Roll(tree.X, 2, Ease.InOutSine);
        SoundLoader.PlaySfxFromKey(E0162_SoundKey.clear);
        SoundLoader.PlaySfxFromKey(E0162_SoundKey.wheeloop_2);
        clearEffect.PlayOnce(wagonRoot.Node.Position + new Vector3(0, 300, 0));
        SoundLoader.PlayFromKey(E0162_SoundKey.tobi_over);
        poAnim.State.Set(0, "cheer", loop: true);
        await Roll(tree.X + 1500, AwaySeconds, Ease.InSine);
    }

    /// <summary>All wheels stay on the ground, or on the boards, and Bimo's feet too.</summary>
    private async Task Roll(float to, float seconds, Ease ease, bool isPulled = true)
    {
        wagonRoot.Front.State.Set(0, isPulled ? "move" : "back", loop: true);
        if (isPulled)
            bimAnim.State.Set(0, "walk", loop: true);
        await Tween.Value(() => _x, Stand, to, seconds).On(wagonRoot).Ease(ease).Finished(Visit);
    }

    private void Rest()
    {
        wagonRoot.Front.State.Set(0, "idle", loop: true);
        bimAnim.State.Set(0, "idle", loop: true);
    }

    private void Stand(float x)
    {
        _x = x;
        var (back, front) = (GroundAt(x - ToWheel), GroundAt(x + ToWheel));
        wagonRoot.Node.LocalPosition = new(x, (back + front) / 2, 0);
        wagonRoot.Node.LocalAngles = new(0, 0, MathF.Atan2(front - back, ToWheel * 2) * 180 / MathF.PI);
        bimAnim.Node.LocalPosition = new(x + ToPuller, GroundAt(x + ToPuller), 0);
    }

    private float GroundAt(float x) => tree.Y + (_ramp?.HeightAt(x - tree.X) ?? 0);
}
