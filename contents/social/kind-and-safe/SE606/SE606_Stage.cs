namespace Tovana.Contents.Social.SE606.Scripts;

/// <summary>Something happens to somebody, and the child finds the words for what is felt inside.</summary>
public abstract class SE606_Stage : TalkStage, IShowsOnCard
{
    private const float Near = 330, FaceUp = 260, ThereSeconds = 0.5f, BackSeconds = 0.7f, Tremble = 12, TrembleSeconds = 2, Depth = 2400, Smallest = 0.75f, GrowSeconds = 0.2f;

    /// <summary>For who is only slowly seen to feel something.</summary>
    protected const float SlowSeconds = 4;

    public SkeletonRenderer hero = null!;
    public WordCards words = null!;

    /// <summary>How the hero feels then, and the keys of the task and of what it says when all is over.</summary>
    public Mood mood;
    public string task = "", recap = "";

    Node IShowsOnCard.OnCard => Node;

    protected override float SecondsToSee => 1;

    protected sealed override async Task Talk()
    {
        await Happen();
        await Game.Screen.MainCamera!.GoTo(new(default, Seconds: BackSeconds)).Finished(Visit);
        // The right words go right through whoever feels it.
        foreach (var card in words.Cards)
        {
            card.Settled += () =>
            {
                SoundLoader.PlaySfxFromKey(SE606_SoundKey.stageClear);
                hero.Node.ShakePlace(new(Tremble), TrembleSeconds);
            };
            card.Slipped += static _ => SoundLoader.PlaySfxFromKey(Talk_SoundKey.wrong);
            ShrinkOnItsWay(card);
        }
        await Find(words, task);
        words.Leave();
        await GoOn();
    }

    /// <summary>What happens before the question.</summary>
    protected abstract Task Happen();

    /// <summary>How all is well again; the hero speaks about it.</summary>
    protected virtual async Task GoOn()
    {
        hero.Feel(Mood.Glad);
        hero.State.Set(0, "smile", loop: true);
        await Say(recap);
    }

    /// <summary>The bubble is farther away than the cards: the higher one is carried, the smaller it gets.</summary>
    private static void ShrinkOnItsWay(WordCard card)
    {
        var home = card.Node.Position.Y;
        card.OnDragEvent += (_, _) => card.Node.LocalScale = new(float.Clamp(1 - ((card.Node.Position.Y - home) / Depth), Smallest, 1));
        card.OnEndDragEvent += (_, _) => card.Node.ScaleTo(1, GrowSeconds);
    }

    /// <summary>Shows the hero's face from near, and what it says.</summary>
    protected async Task LookAtFace(string line, float seconds = ThereSeconds)
    {
        hero.Feel(mood);
        SaysAgain(hero, line);
        await Task.WhenAll(Game.Screen.MainCamera!.GoTo(new(hero.Node.Position.AsVector2() + new Vector2(0, FaceUp), Near, Seconds: seconds)).Finished(Visit), Say(line));
    }
}
