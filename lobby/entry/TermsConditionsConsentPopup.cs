using Tovana.Common.Script.Global.L10n.Scripts;
using Tovana.Common.Script.Manager.AppSetting.LockLecture.LockSetting.ParentConfirm;

namespace Tovana.Lobby.ConsentPopup.Scripts;

/// <summary>A word to parents, and their agreement to it. Nobody goes on before the box is ticked.</summary>
public sealed class TermsConditionsConsentPopup : Component
{
    private const float Width = 1300, TitleSize = 54, TextSize = 34, Padding = 80, Edge = 44, Gap = 20, ToggleSize = 88, ButtonWidth = 420;

    private readonly TaskCompletionSource<bool> _answer = new();
    private Image _box = null!;
    private PopupCanvas? _grownUps;
    private float _height = Edge;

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
        // Whoever touches what is no button can't read, either.
        ground.Button(popup.CallParents).GivesWay = false;
        popup.Build(ground);
        return popup._answer.Task;
    }

    protected override void OnDestroy() => _answer.TrySetResult(false);

    private void CallParents()
    {
        if (!SoundManager.Instance.IsPlayingNar)
            this.Say("EntryCallParents").Forget();
    }

    private void Build(Image ground)
    {
        _box = ground.Panel(Palette.Paper, 64, "Box");
        _box.HasShadow = true;
        // Once: whoever reads on wants it quiet.
        _box.Friend(Cast.Bimo, "idle", Corner.TopRight, new(-180, -236), 0.5f).State.Set(0, "greeting");
        Line(Game.Locales.Text(GlobalStringKeyDefine.Entry_1), TitleSize, Fonts.Bold);
        Line(Game.Locales.Text(GlobalStringKeyDefine.Entry_2), TextSize);
        _height += Gap;
        Line(Game.Locales.Text(GlobalStringKeyDefine.Entry_4), TextSize * 1.15f, Fonts.Bold);
        foreach (var text in (string[])[Privacy.Text(GlobalStringKeyDefine.Entry_5), Game.Locales.Text(GlobalStringKeyDefine.Entry_6), .. Privacy.Elsewhere(), Game.Locales.Text("Entry_16")])
            Line(text, TextSize);
        _height += Gap;
        var toggle = AddToggle();
        Line(Game.Locales.Text(GlobalStringKeyDefine.Entry_9), TextSize);
        Line(Game.Locales.Text("Entry_15"), TextSize);

        var start = _box.PillButton(Game.Locales.Text(GlobalStringKeyDefine.Entry_8), Palette.Green, ButtonWidth, Accept);
        start.Place(Corner.Bottom, new(0, Edge + (start.Rect.Size.Y / 2)));
        start.Node.Name = "Start";
        _box.Place(Corner.Middle, size: new(Width, _height + Gap + start.Rect.Size.Y + Edge));
        var button = start.Node.Get<Button>()!;
        Open(toggle.IsOn);
        toggle.Changes.Subscribe(isOn =>
        {
            Game.PlayEffect(TouchSounds.Touch);
            Open(isOn);
        }).AddTo(toggle);
        PopupCanvas.Pop(_box);

        // A child who touches it too early is heard as anywhere else on the page.
        void Open(bool isOpen) => (button.Interactable, start.IsTarget) = (isOpen, isOpen);
    }

    private Toggle AddToggle()
    {
        var middle = -_height - (ToggleSize / 2);
        var toggle = _box.Toggle(Palette.Green, AcceptedTermsConditionsConsent, "Agree").Place(Corner.TopLeft, new(Padding + (ToggleSize / 2), middle));
        var label = _box.Panel(Color.Clear, name: "AgreeText");
        label.Rect.Span(Corner.TopLeft, Corner.TopRight, new(Padding + ToggleSize + 28, middle - (ToggleSize / 2)), new(-Padding, middle + (ToggleSize / 2)));
        label.Text(Game.Locales.Text(GlobalStringKeyDefine.Entry_7)).Fill().Style = new() { Font = Fonts.Bold, Size = TextSize * 1.1f, Color = UiNodes.Ink, Align = Corner.Left, Shrinks = true };
        // The words are easier to hit than the box.
        label.Button(() => toggle.IsOn = !toggle.IsOn).GivesWay = false;
        _height += ToggleSize + 16;
        return toggle;
    }

    /// <summary>Writes below what is there already.</summary>
    private void Line(string text, float size, string font = "")
    {
        var line = _box.Text(text);
        line.Style = new() { Font = font, Size = size, Color = UiNodes.Ink, Align = Corner.TopLeft, Shrinks = true };
        var height = line.Style.Measure(line.Text, Width - (2 * Padding)).Y + (size * 0.1f);
        line.Rect.Span(Corner.TopLeft, Corner.TopRight, new(Padding, -_height - height), new(-Padding, -_height));
        _height += height + 10;
    }

    /// <summary>What leaves this computer isn't for a child to decide.</summary>
    private void Accept()
    {
        if (Privacy.Server is null)
        {
            Agree();
            return;
        }
        _grownUps ??= new PopupCanvas(Node, "GrownUps", UiOrder.Buttons);
        _grownUps.Show(0.8f, canvas => ParentConfirmView.Ask(canvas, Agree, _grownUps.Hide));
    }

    private void Agree()
    {
        AcceptedTermsConditionsConsent = true;
        _answer.TrySetResult(true);
        Node.Destroy();
    }

    private sealed class Memory;
}
