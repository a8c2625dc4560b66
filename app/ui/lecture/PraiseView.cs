using Tovana.Common.Script.Manager.Look;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.LectureState;

/// <summary>A friend appears over the dimmed scene and praises the child.</summary>
public sealed class PraiseView : Component
{
    private const float LongestSeconds = 5, FadeSeconds = 0.5f, Darkness = 0.8f, Rise = 25, RiseSeconds = 0.4f;
    private const float FriendScale = 1.25f, SpotSize = 660, NameSize = 72, PraiseSize = 130;

    private static readonly string[] s_moves = ["correct", "clear", "dance"];

    private Canvas _canvas = null!;
    private Image _dark = null!;
    private CanvasGroup _front = null!;
    private SkeletonGraphic _friend = null!;
    private TextGraphic _name = null!, _praise = null!;
    private TaskCompletionSource? _end;

    /// <summary>Ends after five seconds, or when the child taps; the view stays until it is hidden.</summary>
    public async Task Show(string? childName = null)
    {
        Node.IsSwitchedOn = true;
        Game.Tweens.Kill(_dark);
        Game.Tweens.Kill(_front);
        _name.Text = childName ?? "";
        _praise.Text = Game.Locales.Text("WellDone");
        _friend.Data = Game.Random.Pick(Cast.All);
        _friend.State.Set(0, Game.Random.Pick(s_moves), loop: true);
        _dark.FadeTo(Darkness, FadeSeconds);
        _front.FadeTo(1, FadeSeconds).After(FadeSeconds / 2);
        RiseInto(_name, 0);
        RiseInto(_praise, 0.1f);
        Celebration.Begin(_canvas, "confetti");
        Game.PlayEffect("applause");
        var end = _end = new TaskCompletionSource();
        await Task.WhenAny(end.Task, Wait.Seconds(LongestSeconds, Lifetime.Token));
    }

    public async Task Hide()
    {
        _end?.TrySetResult();
        foreach (var shower in _canvas.Node.FindAll<ParticleSystem>().ToArray())
            shower.Node.Destroy();
        _front.FadeTo(0, FadeSeconds);
        await _dark.FadeTo(0, FadeSeconds).OnComplete(() => Node.IsSwitchedOn = false).Finished(Lifetime.Token);
    }

    protected override void OnCreate()
    {
        _canvas = UiNodes.Canvas("Praise", CanvasMode.Overlay, UiOrder.Celebration, Node);
        _dark = _canvas.Panel(Palette.Night.WithAlpha(0), name: "BG").Fill();
        _dark.Button(() => _end?.TrySetResult()).GivesWay = false;
        var front = _canvas.Box("Front").Fill();
        _front = front.Node.Add<CanvasGroup>();
        (_front.Alpha, _front.BlocksPointers) = (0, false);
        front.Panel(Color.White.WithAlpha(0.14f), SpotSize, "Spot").Place(new(0.5f), new(0, 110), new(SpotSize));
        _friend = front.Friend(Cast.Bimo, "idle", new(0.5f), new(0, -140), FriendScale);
        _name = Line(front, NameSize, -245);
        _praise = Line(front, PraiseSize, -360);
        Node.IsSwitchedOn = false;
    }

    private static TextGraphic Line(UiRect parent, float size, float y)
    {
        var line = parent.Text("", size, Color.White).Place(new(0.5f), new(0, y), new(1600, size * 1.4f));
        line.Style = line.Style with { Font = Fonts.Bold, Shrinks = true };
        return line;
    }

    private void RiseInto(TextGraphic line, float delay)
    {
        Game.Tweens.Complete(line.Rect);
        var place = line.Rect.AnchoredPosition.Y;
        line.Rect.AnchoredPosition = new(0, place - Rise);
        line.Rect.MoveYTo(place, RiseSeconds).After(delay);
    }
}
