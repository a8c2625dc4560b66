namespace Tovana.Modules.Talks;

/// <summary>A bubble with words in it. A tap lets them be heard, unless that is an answer already; who carries them to somebody answers.</summary>
public sealed class WordCard : LoosePiece
{
    public const float Width = Gesture.Width + 44, Height = Gesture.Height + 40;

    private const float Swelling = 1.12f, SecondsOfASwelling = 1;

    public Saying Saying { get; private set; } = null!;

    /// <summary>Whether a tap is an answer, too.</summary>
    internal bool AnswersTaps { get; set; }

    /// <param name="speaker">Who shall say it, and is seen saying it.</param>
    /// <param name="tail">Where its tail hangs, from -1 at the left to 1 at the right.</param>
    public static WordCard Add(Node parent, SkeletonData speaker, Saying saying, Vector2 at, float tail, int order)
    {
        var look = saying.Gesture.Of(speaker).On(Things.SpeechBubble(Width, Height, tail), new(Gesture.Width, Gesture.Height));
        var node = parent.Picture(look, at, order: order).Node;
        node.Area(new(Width, Height));
        var card = node.Add<WordCard>(card =>
        {
            card.Saying = saying;
            card.Tapped += _ =>
            {
                if (card.AnswersTaps)
                    return;
                card.Stir();
                // Who taps it again hears it out.
                if (!SoundLoader.IsSaying(card.Saying.Line))
                    card.Speak();
            };
        });
        // Its own edge is white.
        BrightEdge.Add(node, node.Picture(look.Outline(Colors.Yellow, BrightEdge.Width), default, order: order - 1));
        // A wrong one may be touched again while it still lies in the bubble.
        card.KeepHome();
        return card;
    }

    /// <summary>Says its words.</summary>
    public void Speak()
    {
        Interact.Above(Node)?.ClickInteraction();
        var seconds = SoundLoader.PlayFromKey(Saying.Line);
        Swell(Math.Max(1, (int)MathF.Round(seconds / SecondsOfASwelling))).Forget();
    }

    /// <summary>As long as it speaks: when another one does, or when it is taken, it lies still.</summary>
    private async Task Swell(int times)
    {
        do
            await Node.Pulse(Swelling, SecondsOfASwelling).Finished(Lifetime.Token);
        while (--times > 0 && !IsDragging && SoundLoader.IsSaying(Saying.Line));
    }

    /// <summary>What doesn't fit flies back in a curve.</summary>
    protected override Tween Homeward(float seconds) => TrovikTweenPresets.Comeback(Node, Node.Parent!.ToWorld(Home), seconds);

    /// <summary>It is chosen: other words fall silent, so that nobody takes the answer for one to them. Its own are heard out.</summary>
    internal void Choose()
    {
        if (!SoundLoader.IsSaying(Saying.Line))
            SoundManager.Instance.StopNar();
        SoundLoader.PlaySfxFromKey(Talk_SoundKey.take);
    }

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        SoundManager.Instance.StopNar();
        Choose();
        base.OnBeginDragContents(pointer);
    }
}
