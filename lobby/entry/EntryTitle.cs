namespace Tovana.Lobby.Entry.Script;

/// <summary>The title behind the splash: letters that drop in one by one, and the mascot with its friends.</summary>
internal sealed class EntryTitle : Component
{
    private const float LetterSize = 250, LetterStep = 188, LettersY = 190, DropHeight = 700, DropSeconds = 0.55f, BetweenLetters = 0.11f, FriendsY = 96, GreetSeconds = 3.4f;

    private static readonly (SkeletonData Who, float X, float Size)[] s_friends =
        [(Cast.Dozo, -640, 0.78f), (Cast.Vezez, -330, 0.8f), (Cast.Zerodavi, 330, 0.8f), (Cast.Vovev, 610, 0.82f), (Cast.Bimo, 0, 0.95f)];

    private readonly List<SkeletonGraphic> _cast = [];
    private UiRect _letters = null!;

    /// <summary>Puts the title below everything that lies on a canvas or view.</summary>
    public static EntryTitle Create(Component parent)
    {
        var box = parent.Box("Title").Fill();
        box.Node.SiblingIndex = 0;
        var title = box.Node.Add<EntryTitle>();
        box.Image(new Sprite(Backdrops.FairyLand.ToPicture()), "Place").Place(Corner.Middle);
        title._letters = box.Box("Letters").Place(Corner.Middle, new(0, LettersY));
        foreach (var (who, x, size) in s_friends)
        {
            // Behind the terms nobody sees them breathe, and the computer would draw the whole land for it.
            var friend = box.Friend(who, "idle", Corner.Bottom, new(x, FriendsY), size);
            friend.TimeScale = 0;
            title._cast.Add(friend);
        }
        return title;
    }

    /// <summary>Lets the letters drop in; then everybody is happy. Ends when that is over.</summary>
    public async Task Greet()
    {
        Game.PlayEffect("fanfare");
        var word = Game.Locales.Text("EntryTitle");
        for (var i = 0; i < word.Length; i++)
            Drop($"{word[i]}", (i - ((word.Length - 1) / 2f)) * LetterStep, i);
        foreach (var friend in _cast)
        {
            friend.TimeScale = 1;
            friend.State.PlayOnce("clear", "dance");
        }
        await Wait.Seconds(GreetSeconds, Lifetime.Token);
    }

    private void Drop(string letter, float x, int index)
    {
        var text = _letters.Text(letter).Place(Corner.Middle, new(x, DropHeight), new(LetterSize * 1.2f));
        text.Style = new() { Font = Fonts.Bold, Size = LetterSize, Color = Colors.Eight[index % Colors.Eight.Count].Lighter(0.1f), Wraps = false };
        var back = _letters.Text(letter).Place(Corner.Middle, new(x, DropHeight), new(LetterSize * 1.2f));
        back.Style = text.Style with { Color = Color.White };
        back.Node.SiblingIndex = 0;
        text.Rect.MoveYTo(8, DropSeconds).Ease(Ease.OutBounce).After(index * BetweenLetters);
        back.Rect.MoveYTo(-2, DropSeconds).Ease(Ease.OutBounce).After(index * BetweenLetters);
    }
}
