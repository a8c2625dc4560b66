namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>A whole and its parts. One of the numbers is missing, and the child finds it.</summary>
public sealed class BondStage : ToldStage
{
    private const float FadeSeconds = 0.3f, ComeSeconds = 1, LineSeconds = 1.5f;
    private const int OverAll = 200;

    public ISkeletonView friend = null!;

    /// <summary>In the order in which they are told.</summary>
    public CountTag[] tags = [];

    public int[] numbers = [];

    /// <summary>Which of them is missing.</summary>
    public int asked;

    /// <summary>From the whole to its parts.</summary>
    public DrawnLines? lines;

    /// <summary>What hides the things that are asked for.</summary>
    public Node? cover;

    public int[] wrong = [];
    public NumberTray tray = null!;

    /// <summary>The key of what is heard of a wrong number that was brought, and not only touched.</summary>
    public string brought = Joining_SoundKey.c0361_12_blockfail;

    /// <summary>So long one looks at the number that was missing, once it is there, before all is told.</summary>
    public float lookSeconds;

    /// <summary>Whether wrong numbers are written into the child's record.</summary>
    public bool keepsMistakes = true;

    /// <summary>The keys: what is known, what is asked, and how it all belongs together.</summary>
    public string story = "", question = "", result = "";

    protected override bool KeepsMistakes => keepsMistakes;

    /// <summary>So long a wrong number shakes.</summary>
    protected override float SecondsAfterMistake => 0.75f;

    protected override string AskedSum
    {
        get
        {
            // The whole is the largest.
            var whole = Array.IndexOf(numbers, numbers.Max());
            string[] seen = [.. numbers.Select((number, i) => i == asked ? "?" : $"{number}")];
            return $"{string.Join(" + ", seen.Where((_, i) => i != whole))} = {seen[whole]}";
        }
    }

    protected override async Task Run()
    {
        if (lines is not null)
        {
            SoundLoader.PlayFromKey(Joining_SoundKey.pen);
            lines.Grow(LineSeconds).Forget();
        }
        await Explain(story, [.. tags.Where((_, i) => i != asked).Select(static tag => tag.Node)]);
        tray.Offer(numbers[asked], wrong, tags[asked].Node, cover is null ? [] : [cover]);
        tray.Node.ExSetAlpha(0);
        tray.Node.ExFadeTo(1, ComeSeconds);
        await Pause(ComeSeconds);
        GiveTask(question, tags[asked].Node);
        var card = await Find(tray.Cards, tray.IsRight, static _ => "", Err, question);
        SoundLoader.PlayFromKey(Joining_SoundKey.d0262_04_smalldown);
        friend.State.PlayOnce("correct");
        Burst(tags[asked].Node);
        tags[asked].Reveal(numbers[asked], ComeSeconds);
        cover?.ExFadeActive(false, FadeSeconds);
        Bring(card);
        tray.Node.ExFadeActive(false, ComeSeconds);
        await Pause(ComeSeconds + lookSeconds);
        await Tell(result, [.. tags.Select(static tag => tag.Node)]);
        Ring();
        friend.State.Set(0, "clear", loop: true);
        await Pause(tuneSeconds);
        CompleteStage();
    }

    /// <summary>It fades into the number that was missing. What was only touched flies there, over all else.</summary>
    private void Bring(Node card)
    {
        card.SetParent(Node);
        foreach (var renderer in card.FindAll<Renderer>())
            renderer.SortingOrder += OverAll;
        card.MoveTo(tags[asked].Node.Position, ComeSeconds);
        card.ExFadeActive(false, ComeSeconds);
    }

    private void Err(Node card)
    {
        var isTouched = card.LocalPosition == card.Get<NumberCard>()!.Home;
        Regret(isTouched ? Joining_SoundKey.c0361_12_blockfail : brought, friend)(card);
        SwellForHelp(tray.Cards.Where(tray.IsRight));
    }

    protected override bool CountsSlips => true;

    protected override void OnCreate()
    {
        foreach (var (i, tag) in tags.Index())
            if (i == asked)
                tag.Ask();
            else
                tag.Show(numbers[i]);
    }
}
