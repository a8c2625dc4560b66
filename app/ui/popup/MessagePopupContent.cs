using Tovana.Common.Script.Manager.Look;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.Popup;

/// <summary>Tells grown-ups what is missing: the internet, room on the disk, a part of the app.</summary>
internal static class MessagePopupContent
{
    private const float Width = 1040, Height = 720, Radius = 64, Margin = 80, SignSize = 230, TitleSize = 50, TextSize = 38, Apart = 36, FromBottom = 110;

    public static void Build(Canvas canvas, PopupOption option, Action hide)
    {
        string Word(string key) => canvas.Game.Locales.Text(key);

        var isNetwork = option.popupType == PopupType.NetWork;
        var box = canvas.Panel(Palette.Paper, Radius, "Box").Place(new(0.5f), size: new(Width, Height));
        box.HasShadow = true;
        var spot = box.Panel((isNetwork ? Palette.Blue : Palette.Orange).WithAlpha(0.2f), SignSize).Place(new(0.5f, 1), new(0, -Margin - (SignSize / 2) + 20), new(SignSize));
        spot.Image(new Sprite(Pictures.Get(isNetwork ? "satellite-antenna" : "puzzle-piece"))).Place(new(0.5f), size: new(SignSize * 0.66f));

        var title = Or(option.title, Word(isNetwork ? "NetworkPopupContentTitle" : "NotFindPopupContentTitle"));
        Line(box, title, TitleSize, option.subjectTitle is null ? -20 : 10).Style = new() { Font = Fonts.Bold, Size = TitleSize, Color = UiNodes.Ink, Shrinks = true };
        if (option.subjectTitle is { } text)
            Line(box, text, TextSize, -88);

        var row = box.Box("Buttons").Place(new(0.5f, 0), new(0, FromBottom));
        var line = row.Node.Add<LineLayout>(static line => (line.Spacing, line.FitsWidth) = (Apart, true));
        if (option.useCancelButton)
            AddAnswer(row, Word("Cancel"), Palette.Violet, option.cancelButtonMinWidth, () => Answer(option.cancelCallBack, PopupClickButtonType.CancelButton, hide));
        var confirm = option.popupOptionType == PopupOptionType.NotFindRetry ? "Retry" : "Confirm";
        if (option.useConfirmButton)
            AddAnswer(row, Or(option.confirmButtonTitle, Word(confirm)), Palette.Green, option.confirmButtonMinWidth, () => Answer(option.confirmCallBack, PopupClickButtonType.Button, hide));
        line.Rebuild();
        PopupCanvas.Pop(box);
    }

    private static TextGraphic Line(Image box, string text, float size, float y) =>
        box.Text(text, size, UiNodes.Ink).Place(new(0.5f), new(0, y), new(Width - (2 * Margin), size * 2.6f));

    /// <summary>Each answer can be given once.</summary>
    private static void AddAnswer(UiRect row, string text, Color color, float width, Action answer)
    {
        Image pill = null!;
        pill = row.PillButton(text, color, width, () =>
        {
            pill.Button().Interactable = false;
            answer();
        });
    }

    private static string Or(string? text, string other) => string.IsNullOrEmpty(text) ? other : text;

    private static void Answer(Action<PopupClickButtonType>? callback, PopupClickButtonType button, Action hide)
    {
        if (callback is null)
            hide();
        else
            callback(button);
    }
}
