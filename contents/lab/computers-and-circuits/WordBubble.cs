namespace Tovana.Contents.Exp;

/// <summary>A bubble with a new word, which is there as long as somebody says it.</summary>
public sealed class WordBubble : Component
{
    private const float Letters = 78, LetterWidth = 44, Room = 130, Height = 150;

    /// <param name="text">The key of the word.</param>
    /// <param name="tail">From which side it comes: -1 is the left.</param>
    public static WordBubble Add(Node parent, string text, Vector2 at, int order, float tail = -0.5f)
    {
        var word = Game.Current.Locales.Text(text);
        var bubble = parent.Picture(Things.SpeechBubble((word.Length * LetterWidth) + Room, Height, tail), at, order: order).Node;
        bubble.Words(word, new(0, 4), Letters, Colors.Ink, order + 1);
        bubble.IsSwitchedOn = false;
        return bubble.Add<WordBubble>();
    }

    /// <summary>Comes with the line that has the word, and goes with it.</summary>
    public async Task During(Task line)
    {
        SoundLoader.PlaySfxFromKey(Laptop_SoundKey.e0561_bubble_01);
        Exp_TweenAni.ObjectShowTween(Node);
        await line;
        Exp_TweenAni.ObjectHideTween(Node);
    }
}
