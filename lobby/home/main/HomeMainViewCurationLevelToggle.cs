using Tovana.Common.Script.Global.Hoxen;
using Tovana.Common.Script.Global.L10n.Scripts;

namespace Tovana.Lobby.HomeMain.Views;

/// <summary>Chooses the age for which series are shown: each by a sign that needs no reading, and a word to grown-ups behind the question mark.</summary>
public sealed class HomeMainViewCurationLevelToggle : Component, IUiPart, IDisposable
{
    private const float Height = 64, Width = 108, Rim = 5, LabelSize = 32, SlideSeconds = 0.25f, InfoSize = 62, TipWidth = 560, TipLine = 62, SignWidth = 90;

    private static readonly (EKidLevel Level, string Sign, string Text)[] s_levels =
    [
        (EKidLevel.FourAge, "4–5", GlobalStringKeyDefine.CurriculumFirstCourse),
        (EKidLevel.SixAge, "6–7", GlobalStringKeyDefine.CurriculumSecondCourse),
        (EKidLevel.SchoolCourse, "", GlobalStringKeyDefine.CurriculumSchoolCourse),
    ];

    private readonly List<TextGraphic> _labels = [];
    private EKidLevel _level;
    private Image _highlight = null!, _tip = null!;

    public UiRect Rect => Node.Rect!;

    /// <summary>Tells each other age that is chosen.</summary>
    public Subject<EKidLevel> SelectedKidLevel { get; } = new();

    public static HomeMainViewCurationLevelToggle Create(Component parent)
    {
        var box = parent.Box("Levels").Place(Corner.Middle, size: new((s_levels.Length * Width) + InfoSize + 14, Height));
        var toggle = box.Node.Add<HomeMainViewCurationLevelToggle>();
        toggle.Build();
        return toggle;
    }

    /// <summary>Marks an age without telling anybody.</summary>
    public void Show(EKidLevel kidLevel)
    {
        _level = kidLevel;
        Highlight(0);
    }

    public void Dispose() => SelectedKidLevel.Dispose();

    protected override void OnDisable()
    {
        if (_tip is not null)
            _tip.Node.IsSwitchedOn = false;
    }

    private void Build()
    {
        var rail = this.Panel(Color.White, Height / 2, "Rail").Place(Corner.Left, new(s_levels.Length * Width / 2, 0), new(s_levels.Length * Width, Height));
        rail.HasShadow = true;
        _highlight = rail.Panel(Palette.Violet, Height / 2, "Highlight").Place(Corner.Left, size: new(Width - (2 * Rim), Height - (2 * Rim)));
        for (var i = 0; i < s_levels.Length; i++)
        {
            var (level, sign, _) = s_levels[i];
            var spot = rail.Panel(Color.Clear, name: $"{level}").Place(Corner.Left, new((i + 0.5f) * Width, 0), new(Width, Height));
            spot.TouchButton(() => SetKidLevel(level), HomeMainSoundKey.Drop);
            var label = spot.Text(sign).Fill();
            label.Style = new() { Font = Fonts.Bold, Size = LabelSize, Wraps = false };
            _labels.Add(label);
            if (sign.Length == 0)
                spot.Image(new Sprite(Pictures.Get("backpack"))).Place(Corner.Middle, size: new(Height * 0.66f)).IsTarget = false;
        }
        this.RoundButton(Icons.Help, Palette.Violet.Lighter(0.45f), InfoSize, OnInfoClick).Place(Corner.Right, new(-InfoSize / 2, 0), new(InfoSize));
        _tip = this.Panel(Palette.Night, 34, "Tip").Place(Corner.BottomRight, new(-TipWidth / 2, -(s_levels.Length * TipLine / 2) - 44), new(TipWidth, (s_levels.Length * TipLine) + 36));
        for (var i = 0; i < s_levels.Length; i++)
        {
            var (_, sign, text) = s_levels[i];
            var line = _tip.Box("Line");
            line.Span(Corner.TopLeft, Corner.TopRight, new(36, -18 - ((i + 1) * TipLine)), new(-24, -18 - (i * TipLine)));
            line.Text(sign).Fill().Style = new() { Font = Fonts.Bold, Size = LabelSize, Align = Corner.Left, Wraps = false };
            if (sign.Length == 0)
                line.Image(new Sprite(Pictures.Get("backpack"))).Place(Corner.Left, new(SignWidth / 3, 0), new(TipLine * 0.8f));
            line.Text(Game.Locales.Text(text)).Fill(SignWidth).Style = new() { Size = LabelSize, Align = Corner.Left, Shrinks = true, Wraps = false };
        }
        _tip.Button(() => _tip.Node.IsSwitchedOn = false);
        _tip.Node.IsSwitchedOn = false;
        Highlight(0);
    }

    private void SetKidLevel(EKidLevel kidLevel)
    {
        _tip.Node.IsSwitchedOn = false;
        if (kidLevel == _level)
            return;
        _level = kidLevel;
        Highlight(SlideSeconds);
        SelectedKidLevel.OnNext(kidLevel);
    }

    private void Highlight(float seconds)
    {
        var chosen = Array.FindIndex(s_levels, one => one.Level == _level);
        Game.Tweens.Kill(_highlight.Rect);
        _highlight.Rect.MoveXTo((chosen + 0.5f) * Width, seconds).Ease(Ease.OutBack);
        for (var i = 0; i < _labels.Count; i++)
            _labels[i].Color = i == chosen ? Color.White : UiNodes.Ink;
    }

    private void OnInfoClick()
    {
        _tip.Node.IsSwitchedOn = !_tip.Node.IsSwitchedOn;
        if (_tip.Node.IsSwitchedOn)
            Hoxen.Instance.Log(Hoxen.GetHomeViewName(GameDataManager.Instance.homeDataInfo.homeViewType), HoxenEventActionNameDefine.LevelTip, null, Hoxen.Action);
    }
}
