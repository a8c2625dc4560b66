using Tovana.Common.Script.Global.L10n.Scripts;
using Tovana.Common.Script.Manager.Look;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.LectureState.LectureStateComplete;

/// <summary>A friend appears over the dimmed scene and praises the child by its name.</summary>
public sealed class LectureStateCompleteContainer : Component
{
    public const float ShowCompleteTime = 5;

    private const float FadeSeconds = 0.5f, Darkness = 0.8f, Rise = 25, RiseSeconds = 0.4f, TextSeconds = 0.3f, TitleDelay = 0.1f, NameOpacity = 0.5f;
    private const float FriendScale = 1.25f, SpotSize = 660, NameSize = 72, TitleSize = 130, NameY = -245, TitleY = -360;

    private static readonly SkeletonData[] s_friends = [Cast.Bimo, Cast.Vezo, Cast.Dozo, Cast.Vezez, Cast.Zerodavi];
    private static readonly string[] s_moves = ["correct", "clear", "dance"];

    private Canvas _canvas = null!;
    private Image _dark = null!, _spot = null!;
    private SkeletonGraphic _friend = null!;
    private TextGraphic _name = null!, _title = null!;
    private TaskCompletionSource? _end;
    private Sequence? _entry, _confetti;

    /// <summary>Ends after five seconds, or when the child taps; the view stays until it is hidden.</summary>
    /// <param name="duration">So many seconds before that, no more confetti comes.</param>
    public async Task Show(float duration)
    {
        _end?.TrySetResult();
        Clear();
        Node.IsSwitchedOn = true;
        (_name.Text, _title.Text) = (CallOf(GameDataManager.Instance.UserInfo.nickname), Game.Locales.Text("WellDone"));
        _friend.Data = Game.Random.Pick(s_friends);
        _friend.State.Set(0, Game.Random.Pick(s_moves), loop: true);
        _entry = new Sequence(Node)
            .Then(_dark.FadeTo(Darkness, FadeSeconds))
            .Then(() => Shoot(duration))
            .Then(_friend.FadeTo(1, FadeSeconds)).With(_spot.FadeTo(0.14f, FadeSeconds))
            .With(Enter(_name, NameOpacity, NameY, 0)).With(Enter(_title, 1, TitleY, TitleDelay));
        var end = _end = new TaskCompletionSource();
        await Task.WhenAny(end.Task, Wait.Seconds(ShowCompleteTime, Lifetime.Token));
        end.TrySetResult();
    }

    /// <summary>Ends when the scene is free again.</summary>
    public async Task Hide()
    {
        _entry?.Kill();
        StopConfetti();
        foreach (var thing in new IColored[] { _friend, _spot, _name, _title })
            thing.FadeTo(0, FadeSeconds);
        _entry = new Sequence(Node).Then(_dark.FadeTo(0, FadeSeconds)).Then(() => Node.IsSwitchedOn = false);
        await _entry.Finished(Lifetime.Token);
    }

    /// <summary>A tap ends the praise once, where it is.</summary>
    public void OnCancelHandler()
    {
        if (_end is not { Task.IsCompleted: false } end)
            return;
        _entry?.Kill();
        end.TrySetResult();
    }

    protected override void OnCreate()
    {
        _canvas = Node.Overlay("Praise", UiOrder.Celebration);
        _dark = _canvas.Panel(Palette.Night, name: "BG").Fill();
        _dark.Button(OnCancelHandler).GivesWay = false;
        _spot = _canvas.Panel(Color.White, SpotSize, "Spot").Place(new(0.5f), new(0, 110), new(SpotSize));
        _friend = _canvas.Friend(Cast.Bimo, "idle", new(0.5f), new(0, -140), FriendScale);
        (_name, _title) = (Line("Name", NameSize, NameY), Line("Title", TitleSize, TitleY));
        _spot.IsTarget = false;
        Clear();
        Node.IsSwitchedOn = false;
    }

    private TextGraphic Line(string name, float size, float y)
    {
        var line = _canvas.Text("", size, Color.White, name).Place(new(0.5f), new(0, y), new(1600, size * 1.4f));
        line.Style = line.Style with { Font = Fonts.Bold, Shrinks = true };
        return line;
    }

    private static Tween Enter(TextGraphic line, float alpha, float y, float delay)
    {
        line.Rect.AnchoredPosition = new(0, y - Rise);
        line.Rect.MoveYTo(y, RiseSeconds).Ease(Ease.OutQuart).After(FadeSeconds + delay);
        return line.FadeTo(alpha, TextSeconds).Ease(Ease.OutQuart).After(delay);
    }

    private void Shoot(float duration)
    {
        Celebration.Begin(_canvas, "confetti");
        Game.PlayEffect("applause");
        _confetti = new Sequence(Node).Wait(MathF.Max(0, ShowCompleteTime - duration)).Then(() =>
        {
            foreach (var shower in _canvas.Node.FindAll<ParticleSystem>())
                shower.Stop();
        });
    }

    private void Clear()
    {
        _entry?.Kill();
        StopConfetti();
        foreach (var thing in new IColored[] { _dark, _friend, _spot, _name, _title })
        {
            Game.Tweens.Kill(thing);
            thing.Color = thing.Color.WithAlpha(0);
        }
    }

    private void StopConfetti()
    {
        _confetti?.Kill();
        foreach (var shower in _canvas.Node.FindAll<ParticleSystem>().ToArray())
            shower.Node.Destroy();
    }

    /// <summary>The name as one calls it: Korean has an ending for that.</summary>
    private string CallOf(string? nickname) => nickname is not { Length: > 0 } name ? "" : Game.Locales.Fill(
        "PraiseName", LocalizationUtils.SelectedLocaleCode == ELocaleCode.KoKr ? Util.String.GetAppellationName(name, "아", "야") : name);
}
