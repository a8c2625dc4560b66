using ClickableObject = Tovana.Common.Script.BaseFramework.Touch.ClickableObject;

namespace Tovana.Contents.Math.MN413.Scripts;

/// <summary>An open box full of things: the child touches each once, they are counted, and the lid closes.</summary>
public sealed class MN413_Stage : StageBase, IKnowsNextMoves
{
    private const float LidFalls = 950;

    public SkeletonRenderer hero = null!;
    public Node[] items = [];

    /// <summary>Waits above the box.</summary>
    public Node lid = null!;

    /// <summary>The number of all things; it lights up when all are counted.</summary>
    public TextRenderer number = null!;
    public Color numberColor;

    /// <summary>The keys of the task, and of the sound that the things make.</summary>
    public string task = "", touched = "";

    private readonly List<ClickableObject> _left = [];

    /// <summary>One may count in any order.</summary>
    protected override bool IsAllRight => true;
    protected override bool RingsAtEnd => true;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteract: true } ? _left.Select(static touch => new Move.Tap(touch.Node)) : [];

    protected override Task Run()
    {
        foreach (var item in items)
        {
            ClickableObject touch = null!;
            _left.Add(touch = WhenTapped(item, () => Count(touch).Forget()));
        }
        Node.Add<CountingFinger>(finger => finger.left = () => _left.Select(static touch => touch.Node));
        // These two always answer, also while the box is closed.
        WhenTouched(hero.Node, _ =>
        {
            SoundLoader.PlaySfxFromKey(MN413_SoundKey.mn413_apear_02);
            React("touch");
        });
        WhenTouched(number.Node.Parent!, _ =>
        {
            // Whoever taps on and on hears each number to its end.
            if (Game.Tweens.IsAnyPlaying(number.Node.Parent!))
                return;
            SoundLoader.PlaySfxFromKey(MN413_SoundKey.mo503_03_touch);
            number.Node.Parent!.Pulse(1.2f, 0.5f);
            if (Interact is not { CanInteract: true })
            {
                SoundLoader.PlayFromKeyIfNonePlaying(SpokenNumber.KeyOf(items.Length));
                return;
            }
            SpokenNumber.Say(items.Length);
            // Some think that this is all.
            AskAgain();
        });
        GiveTask(task);
        return Task.CompletedTask;
    }

    protected override void OnCreate() => lid.LocalPosition += new Vector3(0, LidFalls, 0);

    protected override Task OnNoReactionGuideStart(CancellationToken token) => RepeatTask(token, _left.Select(static touch => touch.Node), 1.15f);

    private async Task Count(ClickableObject touch)
    {
        // Whoever counts something twice hears what to look for.
        if (!_left.Remove(touch))
        {
            SoundLoader.PlayFromKeyIfNonePlaying(MN413_SoundKey.Counted);
            return;
        }
        Hit();
        var count = items.Length - _left.Count;
        SoundLoader.PlaySfxFromKey(touched);
        SoundLoader.PlaySfxFromKey(MN413_SoundKey.mo503_03_touch);
        var seconds = SoundLoader.PlayFromKey(count == 9 ? MN413_SoundKey.kr_m_na_09_01 : MN413_SoundKey.kr_m_na.Of(count));
        touch.Node.Pulse(1.25f);
        // A ring tells what has been counted.
        touch.Node.Children[0].IsSwitchedOn = true;
        React("touch");
        if (_left.Count > 0)
            return;
        Interact!.CanInteract = false;
        await Pause(seconds);
        await Close();
    }

    private async Task Close()
    {
        number.Style = number.Style with { Color = numberColor };
        SoundLoader.PlaySfxFromKey(MN413_SoundKey.mn607_07_marimba);
        lid.MoveBy(new(0, -LidFalls), 0.6f).Ease(Ease.OutBounce);
        await Pause(0.25f);
        SoundLoader.PlaySfxFromKey(MN413_SoundKey.mn413_boxclose_03);
        // It has lain there for a second.
        await Pause(1.35f);
        number.Node.Parent!.Pulse(1.2f, 1);
        var total = Say(items.Length == 8 ? MN413_SoundKey.kr_m_na_168_01_01 : MN413_SoundKey.kr_m_na_170_01_01);
        await Pause(1);
        hero.State.Set(0, "clear", loop: true);
        await Task.WhenAll(total, Pause(2));
        await CompleteStage(MN413_SoundKey.mn413_stageclear_03);
    }

    private void React(string animation) => hero.State.PlayOnce(animation, then: hero.State.Current()?.Is("clear") == true ? "clear" : "idle");
}
