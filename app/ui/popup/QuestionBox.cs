using Tovana.Common.Script.Manager.Look;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.Popup;

/// <summary>A box on which a friend stands, with a short sentence and big round answers.</summary>
public static class QuestionBox
{
    private const float Radius = 64, TitleSize = 60, TitleFromTop = 96, ButtonSize = 216, ButtonsApart = 300, ButtonsFromBottom = 200, LabelFromBottom = 62, LabelSize = 38;
    private const float FriendScale = 0.95f, FriendRoom = 130, CloseSize = 124;

    /// <param name="parent">Where it appears.</param>
    /// <param name="size">The size of box and friend.</param>
    /// <param name="friend">Who asks, and how.</param>
    /// <param name="title">What it says.</param>
    /// <param name="answers">From left to right.</param>
    public static Image Build(Component parent, Vector2 size, (SkeletonData Who, string Animation)? friend, string title, params Answer[] answers)
    {
        var box = parent.Panel(Palette.Paper, Radius, "Box").Place(new(0.5f), new(0, -FriendRoom), size - new Vector2(0, FriendRoom));
        box.HasShadow = true;
        if (friend is { } asking)
            box.Friend(asking.Who, asking.Animation, new(0.5f, 1), new(0, -14), FriendScale);
        var text = box.Text(title, TitleSize, UiNodes.Ink, "Title").Place(new(0.5f, 1), new(0, -TitleFromTop), new(size.X - (2 * Radius), TitleSize * 2.4f));
        text.Style = text.Style with { Font = Fonts.Bold, Shrinks = true };
        for (var i = 0; i < answers.Length; i++)
        {
            var (icon, color, word, clicked) = answers[i];
            var x = (i - ((answers.Length - 1) / 2f)) * ButtonsApart;
            PopupCanvas.Pop(box.RoundButton(icon, color, ButtonSize, clicked).Place(new(0.5f, 0), new(x, ButtonsFromBottom)), 0.1f);
            box.Text(word, LabelSize, UiNodes.Ink).Place(new(0.5f, 0), new(x, LabelFromBottom), new(ButtonsApart, LabelSize * 1.3f));
        }
        PopupCanvas.Pop(box);
        return box;
    }

    /// <summary>Adds a way out at the corner.</summary>
    public static void AddClose(Image box, Action clicked) =>
        PopupCanvas.Pop(box.RoundButton(Icons.Close, Palette.Violet, CloseSize, clicked).Place(new(1), new(-12), new(CloseSize)), 0.1f);

    /// <summary>A round button with a word below it.</summary>
    public sealed record Answer(Picture Icon, Color Color, string Word, Action Clicked);
}
