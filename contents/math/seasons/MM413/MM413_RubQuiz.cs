namespace Tovana.Contents.Math.MM413.Scripts;

/// <summary>A spot that is rubbed away with a tool.</summary>
public sealed class MM413_RubQuiz : MM413_Quiz
{
    private const float BackAfter = 0.3f, BackSeconds = 0.7f, HomeSeconds = 0.3f, Smallest = 0.4f, Palest = 0.3f;

    public Rubbing rubbing = null!;

    /// <summary>What is seen of the dirt; dust shrinks before it fades, what is drawn on a window only fades.</summary>
    public SpriteRenderer dirt = null!;
    public LoosePiece tool = null!;

    /// <summary>Where what is drawn on a window shows; it widens as that is drawn.</summary>
    public Node? ink;

    /// <summary>The key of what is heard: at each stroke, or as long as the tool is in the child's hand, when it has a motor.</summary>
    public string soundKey = "";
    public bool hasMotor;

    /// <summary>The key of what is said to whoever puts the tool down there before all is clean.</summary>
    public string goOn = "";

    /// <summary>Told how often the child has put the tool down, and it still isn't clean.</summary>
    public event Action<int>? Tried;

    private int _heard, _tries;
    private Node? _motor;
    private bool _isOn, _hasCleaned;

    public override IEnumerable<Node> Waiting => [tool.Node];

    protected override void OnCreate()
    {
        // Where it is put down is no answer, and nothing has slipped.
        tool.GoesHome = false;
        tool.KeepHome();
        tool.OnBeginDragEvent += (_, _) =>
        {
            _hasCleaned = false;
            SoundLoader.PlaySfxFromKey(MM413_SoundKey.mo523_03_dragtouch);
            if (hasMotor)
                SwitchOn().Forget();
        };
        tool.OnEndDragEvent += (_, _) => SwitchOff();
        tool.Dropped += _ => PutBack().Forget();
        SwellFor(tool);
        rubbing.Rubbed += () =>
        {
            if (rubbing.Strokes != _heard && !hasMotor)
                SoundLoader.PlaySfxFromKey(soundKey);
            _heard = rubbing.Strokes;
            Show(1 - rubbing.Progress);
        };
        rubbing.Finished += () =>
        {
            SwitchOff();
            (_tries, _hasCleaned) = (0, true);
            Cheer();
            if (hasMotor)
                Clean();
            // It goes home by itself: here it has nothing to do any more.
            tool.Enabled = false;
            tool.Enabled = true;
        };
    }

    protected override void OnDestroy() => _motor?.Destroy();

    /// <summary>It goes home. A window only counts as clean when the towel is back.</summary>
    private async Task PutBack()
    {
        var home = tool.GoHome(HomeSeconds);
        if (!_hasCleaned)
        {
            SoundLoader.PlaySfxFromKey(MM413_SoundKey.mo523_02_back);
            if (!IsCleaned)
                Tried?.Invoke(++_tries);
        }
        await home;
        if (_hasCleaned && !IsCleaned)
            Clean();
    }

    /// <summary>One hears the switch first, and then the motor.</summary>
    private async Task SwitchOn()
    {
        _isOn = true;
        await Wait.Seconds(SoundLoader.PlaySfxFromKey(MM413_SoundKey.mm413_vaccumon_2), Lifetime.Token);
        if (_isOn)
            _motor ??= SoundLoader.PlaySfxLoopFromKey(soundKey);
    }

    private void SwitchOff()
    {
        if (!_isOn)
            return;
        _isOn = false;
        SoundLoader.PlaySfxFromKey(MM413_SoundKey.mm413_vaccumoff_1);
        _motor?.Destroy();
        _motor = null;
    }

    /// <summary>It comes while the friend acts; only then can it be rubbed away again.</summary>
    protected override void Scatter() => Tween.Between(0, 1, BackSeconds, ComeBack).On(dirt.Node).After(BackAfter).OnComplete(rubbing.StartOver);

    private void ComeBack(float share)
    {
        Show(ink is null ? share : 1);
        ink?.LocalScale = new(share, 1, 1);
    }

    private void Show(float share)
    {
        dirt.Node.LocalScale = new(hasMotor ? float.Lerp(Smallest, 1, MathF.Max(0, (share * 2) - 1)) : 1);
        // What is left can still be seen.
        dirt.Node.ExSetAlpha(share <= 0 ? 0 : float.Clamp(hasMotor ? share * 2 : share, Palest, 1));
    }
}
