using Tovana.Common.Script.Manager.Look;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.Popup;

/// <summary>
/// What comes next? First the lecture that was just finished; then it makes room for the next one, and for the ways to play again or go home.
/// </summary>
internal sealed class NextSceneSelectionPopupContent(Canvas canvas, NextSceneSelectionPopupOption option, Action<PopupClickButtonType> choose)
{
    private const float SecondsAlone = 1.5f, SlideSeconds = 0.5f, PlaceOfNext = 331;
    private const float ButtonSize = 168, PlaySize = 236, HeaderSize = 72, RingWidth = 14, PlaceOfCards = -20, HeartRoom = 80;

    private static readonly Vector2 s_cardSize = new(560, 580), s_corner = new(-120, -112);

    private PopupCanvas? _login;
    private Image? _again;

    /// <summary>The heart of the finished lecture, when hearts are kept.</summary>
    public LikeButton? Like { get; private set; }

    public void Build()
    {
        var current = canvas.Card(option.Current, s_cardSize);
        current.Rect.AnchoredPosition = new(0, PlaceOfCards);
        PopupCanvas.Pop(current.Badge(Icons.Confirm, Palette.Green), 0.4f);
        PopupCanvas.Pop(current);
        var header = canvas.Text(canvas.Game.Locales.Text("WellDone"), HeaderSize, Color.White, "Header")
            .Place(new(0.5f, 1), new(0, -120), new(1200, HeaderSize * 1.4f));
        header.Style = header.Style with { Font = Fonts.Bold };
        header.Say("WellDone").Forget();
        if (option.Next is not { } next)
        {
            Beckon(Button(current, Icons.Home, Palette.Blue, PlaySize, PopupClickButtonType.NextSceneSelection_Home).Place(new(0.5f, 0), new(120, -70)));
            AddRetry(current, -120);
            AddLike(current);
            return;
        }
        var offer = Offer(next);
        // A child may choose before all of it has come: then the rest must not come either.
        new Sequence(header.Node)
            .Wait(SecondsAlone)
            .Then(() =>
            {
                header.Text = canvas.Game.Locales.Text("WhatNext");
                header.Say("WhatNext").Forget();
            })
            .Then(offer.Rect.MoveXTo(PlaceOfNext, SlideSeconds).Ease(Ease.OutBack))
            .With(current.Rect.MoveXTo(-PlaceOfNext, SlideSeconds))
            .Then(() =>
            {
                AddRetry(current, 0);
                AddLike(current);
                PopupCanvas.Pop(Button(canvas, Icons.Home, Palette.Blue, ButtonSize, PopupClickButtonType.NextSceneSelection_Home).Place(new(1), s_corner));
            })
            .Unscaled();
    }

    /// <summary>The next lecture's card in a golden frame, out of sight at first. All of it can be pressed.</summary>
    private Image Offer(SceneDataInfo next)
    {
        var outOfSight = ((canvas.Rect.Size.X + s_cardSize.X) / 2) + (4 * RingWidth);
        var frame = canvas.Panel(Colors.Yellow, 58, "Next").Place(new(0.5f), new(outOfSight, PlaceOfCards), s_cardSize + new Vector2(2 * RingWidth));
        frame.HasShadow = true;
        var card = frame.Card(next, s_cardSize);
        card.HasShadow = false;
        card.TouchButton(() => choose(PopupClickButtonType.NextSceneSelection_Next), TouchSounds.Choice);
        if (next is LectureDataInfo { isNew: true })
            card.Badge(Pictures.Get("sparkles"), Palette.Violet);
        Beckon(Button(frame, Icons.Play, Palette.Green, PlaySize, PopupClickButtonType.NextSceneSelection_Next).Place(new(0.5f, 0), new(0, -70)));
        return frame;
    }

    /// <summary>That is where most go on.</summary>
    private static void Beckon(Image button) => button.Node.ScaleTo(1.07f, 0.6f).Ease(Ease.InOutSine).BackAndForth().Unscaled();

    /// <summary>The card of what was played leads there again, as its button does. Whoever misses the heart at its corner stays.</summary>
    private void AddRetry(Image card, float x)
    {
        _again = card.Panel(Color.Clear, name: "Again").Fill(HeartRoom, HeartRoom, HeartRoom, HeartRoom);
        _again.TouchButton(() => choose(PopupClickButtonType.NextSceneSelection_Retry), TouchSounds.Choice);
        PopupCanvas.Pop(Button(card, Icons.Retry, Palette.Orange, ButtonSize, PopupClickButtonType.NextSceneSelection_Retry).Place(new(0.5f, 0), new(x, -70)));
    }

    private void AddLike(Image card)
    {
        if (option.Current.courseCode is { } code)
            Like = new LikeButton(card, code, AskForLogin);
    }

    /// <summary>Says over the choice why nothing can be liked yet.</summary>
    private void AskForLogin()
    {
        var words = canvas.Game.Locales;
        // Whoever takes the question back with two touches doesn't mean the card below.
        _again!.IsTarget = false;
        _login ??= new PopupCanvas(canvas.Node, "Login", UiOrder.Popups + 1);
        _login.Show(0.6f, question => QuestionBox.Build(question, new(860, 640), (Cast.Bimo, "curious"), words.Text("LikeNeedsLogin"),
            new(Icons.Back, Palette.Violet, words.Text("Cancel"), _login.Hide),
            new(Icons.Confirm, Palette.Green, words.Text("Login"), () =>
            {
                _login.Hide();
                choose(PopupClickButtonType.NextSceneSelection_Login);
            })));
    }

    private Image Button(Component parent, Picture icon, Color color, float size, PopupClickButtonType choice) =>
        parent.RoundButton(icon, color, size, () => choose(choice), TouchSounds.Choice);
}
