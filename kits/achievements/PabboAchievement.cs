using Tovana.Common.Script.Manager.Look;

namespace Tovana.Modules.Pabbo.Achievements;

/// <summary>
/// Tells whoever can read that the child has done something special: a banner unfolds, and goes after a few seconds. It stands beside the stages of
/// a lecture, and tells of each achievement once.
/// </summary>
public sealed class PabboAchievement : Component
{
    private const float Width = 620, Height = 124, Icon = 88, SubjectSize = 36, DescriptionSize = 28;
    private const float InSeconds = 0.35f, WideAfter = 0.5f, WideSeconds = 0.3f, TextAfter = 0.65f, Seconds = 5;

    /// <summary>Above all that belongs to a stage, and below what covers it.</summary>
    private const int Order = 1000;

    /// <summary>Below the stars and a way that is shown there.</summary>
    private static readonly Vector2 s_place = new(40, -290);

    private readonly HashSet<PabboACHIEVEMENT> _told = [];
    private Canvas? _canvas;

    /// <summary>The keys of what is heard as it comes, and as it goes.</summary>
    public string sound = "", soundOut = "";

    /// <summary>Whether it is seen now.</summary>
    public bool IsActive => _canvas.Alive();

    public void ON(PabboACHIEVEMENT achievement)
    {
        if (!_told.Contains(achievement))
            ON(achievement, Game.Locales.Text($"Achievement{achievement:D}"), Game.Locales.Text($"Achievement{achievement:D}What"));
    }

    /// <summary>Shows texts of the lecture's own, in place of what is still shown.</summary>
    public void ON(PabboACHIEVEMENT achievement, string subject, string description = "")
    {
        if (achievement != PabboACHIEVEMENT.NOTHING && !_told.Add(achievement))
            return;
        if (_canvas.Alive())
            _canvas.Node.Destroy();
        _canvas = UiNodes.Canvas("Achievement", order: Order, parent: Node);
        _canvas.SortingLayer = SortingLayers.Foreground;
        Show(_canvas, subject, description).Forget();
    }

    private async Task Show(Canvas canvas, string subject, string description)
    {
        var gone = canvas.Lifetime.Token;
        var banner = canvas.Panel(Palette.Violet, Height / 2, "Banner");
        banner.Rect.Pivot = new(0, 0.5f);
        banner.Place(Corner.TopLeft, s_place, new(Height)).HasShadow = true;
        var icon = banner.Image(new Sprite(Pictures.Get("trophy"))).Place(Corner.Left, new(Height / 2, 0), new(Icon));
        (banner.IsTarget, icon.IsTarget) = (false, false);
        SoundLoader.PlaySfxFromKey(sound);
        banner.Node.PopUp(InSeconds);
        await Wait.Seconds(WideAfter, gone);
        banner.Rect.SizeTo(new(Width, Height), WideSeconds);
        await Wait.Seconds(TextAfter - WideAfter, gone);
        Write(banner, subject, SubjectSize, description.Length > 0 ? 20 : 0);
        Write(banner, description, DescriptionSize, -26);
        await Wait.Seconds(Seconds - TextAfter, gone);
        SoundLoader.PlaySfxFromKey(soundOut);
        banner.Node.ScaleTo(0, InSeconds).Ease(Ease.InBack).OnComplete(canvas.Node.Destroy);
    }

    private static void Write(Image banner, string words, float size, float y)
    {
        const float room = Width - (1.4f * Height);
        var text = banner.Text(words).Place(Corner.Left, new(Height + (room / 2), y), new(room, size * 1.3f));
        text.Style = new() { Font = Fonts.Bold, Size = size, Align = new(0, 0.5f), Wraps = false, Shrinks = true };
        text.IsTarget = false;
        text.FadeTo(1, InSeconds).From(0);
    }
}

/// <summary>Something special that a child has done. Each has two texts in the files of the languages: <c>Achievement2</c> and <c>Achievement2What</c>.</summary>
public enum PabboACHIEVEMENT
{
    /// <summary>Whatever may be told again and again.</summary>
    NOTHING = 0,
    /// <summary>A car has reached its top speed.</summary>
    _2 = 2,
    /// <summary>The same backwards.</summary>
    _3 = 3,
    /// <summary>Two friends dance at the same time.</summary>
    _7 = 7,
    /// <summary>A bird was seen as it came out of its egg.</summary>
    _10 = 10,
}
