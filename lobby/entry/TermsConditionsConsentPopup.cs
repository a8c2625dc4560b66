using Tovana.Common.Script.Global.L10n.Scripts;

namespace Tovana.Lobby.ConsentPopup.Scripts;

/// <summary>A word to parents, and their agreement to it. Nobody goes on before the box is ticked.</summary>
public sealed class TermsConditionsConsentPopup : Component
{
    private const float TitleSize = 54, TextSize = 36, Padding = 80, ToggleSize = 88, AgreeY = 376, ButtonWidth = 420;
    private static readonly Vector2 s_size = new(1240, 924);

    private readonly TaskCompletionSource<bool> _answer = new();
    private Image _box = null!;

    /// <summary>Whether somebody has agreed since the app was started: then the box is ticked already.</summary>
    public static bool AcceptedTermsConditionsConsent
    {
        get => Game.Current.Services.Find<Memory>() is not null;
        set
        {
            Game.Current.Services.Remove<Memory>();
            if (value)
                Game.Current.Services.Set(new Memory());
        }
    }

    /// <summary>Asks over a canvas or view. The answer is false when that goes before anybody has agreed.</summary>
    public static Task<bool> Show(Component parent)
    {
        var ground = parent.Panel(Palette.Night.WithAlpha(0.6f), name: nameof(TermsConditionsConsentPopup)).Fill();
        var popup = ground.Node.Add<TermsConditionsConsentPopup>();
        popup.Build(ground);
        return popup._answer.Task;
    }

    protected override void OnDestroy() => _answer.TrySetResult(false);

    private void Build(Image ground)
    {
        _box = ground.Panel(Palette.Paper, 64, "Box").Place(Corner.Middle, size: s_size);
        _box.HasShadow = true;
        // Once: whoever reads on wants it quiet.
        _box.Friend(Cast.Bimo, "idle", Corner.TopRight, new(-180, -258), 0.54f).State.Set(0, "greeting");
        var top = -56f;
        Line(Game.Locales.Text(GlobalStringKeyDefine.Entry_1), TitleSize, ref top, Fonts.Bold);
        Line(Game.Locales.Text(GlobalStringKeyDefine.Entry_2), TextSize, ref top);
        top -= 24;
        Line(Game.Locales.Text(GlobalStringKeyDefine.Entry_4), TextSize * 1.15f, ref top, Fonts.Bold);
        Line(Privacy.Text(GlobalStringKeyDefine.Entry_5), TextSize, ref top);
        Line(Game.Locales.Text(GlobalStringKeyDefine.Entry_6), TextSize, ref top);

        var toggle = _box.Toggle(Palette.Green, AcceptedTermsConditionsConsent, "Agree").Place(Corner.BottomLeft, new(Padding + (ToggleSize / 2), AgreeY));
        var label = _box.Panel(Color.Clear, name: "AgreeText");
        label.Rect.Span(Corner.BottomLeft, Corner.BottomRight, new(Padding + ToggleSize + 28, AgreeY - (ToggleSize / 2)), new(-Padding, AgreeY + (ToggleSize / 2)));
        label.Text(Game.Locales.Text(GlobalStringKeyDefine.Entry_7)).Fill().Style = new() { Font = Fonts.Bold, Size = TextSize * 1.1f, Color = UiNodes.Ink, Align = Corner.Left, Shrinks = true };
        // The words are easier to hit than the box.
        label.Button(() => toggle.IsOn = !toggle.IsOn).GivesWay = false;
        top = AgreeY - (ToggleSize / 2) - 16 - s_size.Y;
        Line(Game.Locales.Text(GlobalStringKeyDefine.Entry_9), TextSize, ref top);
        Line(Game.Locales.Text("Entry_15"), TextSize, ref top);

        var start = _box.PillButton(Game.Locales.Text(GlobalStringKeyDefine.Entry_8), Palette.Green, ButtonWidth, Accept).Place(Corner.Bottom, new(0, 110));
        start.Node.Name = "Start";
        var button = start.Node.Get<Button>()!;
        button.Interactable = toggle.IsOn;
        toggle.Changes.Subscribe(isOn =>
        {
            Game.PlayEffect(TouchSounds.Touch);
            button.Interactable = isOn;
        }).AddTo(toggle);
        PopupCanvas.Pop(_box);
    }

    private void Line(string text, float size, ref float top, string font = "")
    {
        var line = _box.Text(text);
        line.Style = new() { Font = font, Size = size, Color = UiNodes.Ink, Align = Corner.TopLeft, Shrinks = true };
        var height = line.Style.Measure(line.Text, s_size.X - (2 * Padding)).Y + (size * 0.1f);
        line.Rect.Span(Corner.TopLeft, Corner.TopRight, new(Padding, top - height), new(-Padding, top));
        top -= height + 10;
    }

    private void Accept()
    {
        AcceptedTermsConditionsConsent = true;
        _answer.TrySetResult(true);
        Node.Destroy();
    }

    private sealed class Memory;
}
