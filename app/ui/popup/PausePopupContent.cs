using Tovana.Common.Script.Manager.Look;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.Popup;

/// <summary>The lecture rests until the child goes on or leaves.</summary>
internal static class PausePopupContent
{
    private static readonly Vector2 s_size = new(802, 602);

    public static void Build(Canvas canvas, PopupOption option)
    {
        var locales = canvas.Game.Locales;
        QuestionBox.Build(canvas, s_size, (Cast.Bimo, "sleep"), locales.Text("PausePopupTitle"),
            new(Icons.Home, Palette.Red, locales.Text("ClosePopup_Yes"), () => option.cancelCallBack?.Invoke(PopupClickButtonType.Button)),
            new(Icons.Play, Palette.Green, locales.Text("ClosePopup_No"), () => option.confirmCallBack?.Invoke(PopupClickButtonType.Button)))
            .AskAloud("PausePopupTitle").Forget();
    }
}
