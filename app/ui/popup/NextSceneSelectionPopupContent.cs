using Tovana.Common.Script.Manager.Look;

namespace Tovana.Common.Script.Manager.Popup;

/// <summary>
/// What comes next? First the lecture that was just finished; then it makes room for the next one, and for the ways to play again or go home.
/// </summary>
internal static class NextSceneSelectionPopupContent
{
    private const float SecondsAlone = 1.5f, SlideSeconds = 0.5f, PlaceOfNext = 331, OutOfSight = 1450, ButtonSize = 170, PlaySize = 230;

    private static readonly Vector2 s_cardSize = new(560, 600);

    public static void Build(Canvas canvas, NextSceneSelectionPopupOption option)
    {
        var current = canvas.Card(option.Current, s_cardSize);
        PopupCanvas.Pop(current);
        if (option.Next is not { } next)
        {
            AddRetry(canvas, option);
            Add(canvas, Icons.Home, Color.Rgb(0x5AA6F2), PopupClickButtonType.NextSceneSelection_Home, option).Place(new(0.5f, 0), new(130, 120), new(ButtonSize));
            return;
        }
        var card = canvas.Card(next, s_cardSize);
        card.Button(() => option.confirmCallBack?.Invoke(PopupClickButtonType.NextSceneSelection_Next));
        card.RoundButton(Icons.Play, Color.Rgb(0x4DBF8B), PlaySize, () => option.confirmCallBack?.Invoke(PopupClickButtonType.NextSceneSelection_Next))
            .Place(new(1, 0), new(-30, 60), new(PlaySize));
        card.Rect.AnchoredPosition = new(OutOfSight, 0);
        new Sequence(canvas.Node)
            .Wait(SecondsAlone)
            .Then(card.Rect.MoveXTo(PlaceOfNext, SlideSeconds).Ease(Ease.OutBack))
            .With(current.Rect.MoveXTo(-PlaceOfNext, SlideSeconds))
            .Then(() =>
            {
                AddRetry(canvas, option);
                Add(canvas, Icons.Home, Color.Rgb(0x5AA6F2), PopupClickButtonType.NextSceneSelection_Home, option).Place(new(1), new(-132), new(ButtonSize));
            });
    }

    private static void AddRetry(Canvas canvas, NextSceneSelectionPopupOption option)
    {
        var place = new Vector2(option.Next is null ? -130 : -PlaceOfNext, 120);
        Add(canvas, Icons.Retry, Color.Rgb(0xFFA62B), PopupClickButtonType.NextSceneSelection_Retry, option).Place(new(0.5f, 0), place, new(ButtonSize));
    }

    private static Image Add(Canvas canvas, Picture icon, Color color, PopupClickButtonType choice, PopupOption option) =>
        canvas.RoundButton(icon, color, ButtonSize, () => option.confirmCallBack?.Invoke(choice));
}
